#pragma once

#include "entities/entity_object.h"

// What a prefaber does when it is set off; "storage" is its own e_pref_internal_storage.
namespace prefaber_mode {
enum { load_file, save_file, load_storage, save_storage };
}

// A rectangle that places a prefab, a group of things in a file of its own, in the running room, or saves the things
// that stand in it as one. With a distance to the player it does both by itself, so that a large map keeps far groups
// out of memory.
class PrefaberEntity : public EntityObject {
  OBJECT(PrefaberEntity, "ent_prefaber", EntityObject)
  SHARED_FIELDS(target, assets_folder, sorting, second_sorting)

  VARIABLE(int, e_pref_mode, prefaber_mode::load_file)
  VARIABLE(std::string, e_pref_file, "")
  VARIABLE(std::string, e_pref_internal_storage, "")
  VARIABLE(bool, e_pref_cache_file, true)
  VARIABLE(int, e_pref_target_activation, 0)  // after 1 loading, 2 saving, 3 both
  VARIABLE(bool, e_pref_create_image_layers, false)
  VARIABLE(bool, e_pref_create_tile_layers, false)

  // Copies that don't answer to each other's names.
  VARIABLE(bool, e_pref_make_unique, false)
  VARIABLE(std::string, e_pref_last_unique_id, "000000000")
  VARIABLE(std::string, e_pref_last_unique_id_output, "")
  VARIABLE(std::string, e_pref_arguments, "")  // for the things of the copy to read, cut at ";"
  VARIABLE(std::string, e_pref_arguments_comment, "")

  VARIABLE(bool, e_pref_relative_coordinates, true)
  VARIABLE(double, e_pref_intances_load_offset_x, 0)
  VARIABLE(double, e_pref_intances_load_offset_y, 0)
  VARIABLE(double, e_pref_intances_save_offset_x, 0)
  VARIABLE(double, e_pref_intances_save_offset_y, 0)
  VARIABLE(std::string, e_pref_saved_types, "!Entity")
  VARIABLE(bool, e_pref_destroy_saved, false)

  // From loading to saving and back, by turns or by the player's distance.
  VARIABLE(bool, e_pref_mode_switching_on_activation, false)
  VARIABLE(double, e_pref_mode_switching_on_distance, 0)  // above 0 it loads when the player is near, below when far
  VARIABLE(bool, e_pref_activate_on_mode_switching, false)
  VARIABLE(bool, e_pref_distance_offset_set_middle, true)
  VARIABLE(double, e_pref_distance_offset_x, 0)
  VARIABLE(double, e_pref_distance_offset_y, 0)
  VARIABLE_NOT_SAVED(int, e_term_last_pref_mode, -1)  // of the last step

  VARIABLE(bool, e_destroy_self, false)
  VARIABLE(int, e_delayed_destroy_self, 0)  // runs before its last

  void created() override;
  void alarm(int) override;
  void step() override;

 protected:
  void on_activate() override;

 private:
  bool saves() const;
  void load();
  void place(const Record& prefab);
  void save();
  std::vector<Instance*> group() const;
  bool write_file(const std::string& text) const;
  void end_run(bool fires);
  void turn_mode(bool to_saving);
  void follow_player();
};
