#pragma once

#include <string>
#include <string_view>

#include "core/variable_notes.h"
#include "entities/assets/external_asset_audio.h"
#include "entities/core/entity_directory.h"
#include "entities/core/screen_layers.h"
#include "entities/core/shared_fields.h"
#include "level/placement_flags.h"
#include "runtime/instances.h"

// How a target name finds its targets: "e_sort_method" and its companions.
struct Selection {
  int method = 0;  // 0 by name; 1 and 2 the n-th nearest or furthest; 3, 4 and 5 up to n: nearest, furthest, at random
  std::string tag, type = "!Entity";
  int position = 1;       // n
  double radius = 0;      // above 0: at most that far; below: at least
  double ox = 0, oy = 0;  // from the entity's place
};

// A shadow that a picture throws; without a sprite none.
struct ThrownShadow {
  Sprite sprite;
  double frame = 0;
  bool from_feet = false;  // otherwise a copy beside the picture
  double lift = 0;         // of the feet
};

// What map makers wire their levels with. All map entities derive from it.
//
// A type says in on_activate() which steps of an activation it takes, and in what order:
//
//   void CounterEntity::on_activate() {
//     if (accept_call() && goal_reached() && !cooling()) begin_firing();
//   }
//   void CounterEntity::step() {
//     if (global::game_freeze) return;
//     obey_request();
//     count_down();
//   }
class EntityObject : public Instance {
  OBJECT(EntityObject, "obj_entity", Instance)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  VARIABLE(bool, e_activated, false)  // asks for an activation in the next step; other types tell their own use
  PLACEMENT_FLAGS
  VARIABLE_NOT_SAVED(int, e_term_call_in_frame, 0)  // activations since this frame began
  VARIABLE_NOT_SAVED(bool, e_term_init, false)
  MAPS_LEAVE_OUT("e_term_init", "e_temp_output")  // who has begun would never begin on the new map

  // Shared by many types. By name they are known only in those that declare them; see shared_fields.h.
  std::string e_target;  // fired with the entity
  double e_delay = 0;    // from an accepted activation to the firing; 30 are a second
  double e_refresh = 0;  // before the next activation is accepted; below 0: never
  std::string e_sound;
  std::string e_assets_folder;  // where its files are looked for
  double e_falloff_ref = 100, e_falloff_dist = 350, e_falloff_factor = 1;  // how far its place is heard
  double e_timer_delay = 0, e_timer_refresh = 0;

  Selection selection, second_selection;

  std::string e_output_target, e_output_parm;         // where a result is written
  int e_array_1st_dim = -4, e_array_2nd_dim = -4;     // the element of a list that is written; below 0: none
  bool e_disable = true;                              // one job an activation; or off and on, and a job in every step
  Value e_temp_output = -4, e_temp_who_grabbed = -4;  // the last result, and whom it was read from

  EntityDirectory::Place directory_place{*this};

  EntityObject() { image_speed = 0; }

  // The one door for targets, switches, pickups, monsters, souls and the console. Beyond so many in a frame all are
  // refused: scenes accept any number, and two that set off each other and themselves double it at each step.
  void entity_activate();
  static constexpr int most_activations_in_frame = 100'000;
  static bool frame_is_full();  // all further ones are refused

  // The first thing in its life, whoever reaches it first: it goes if the game's mode or difficulty excludes it, or
  // sets itself up. Doing it twice is doing it once.
  void start();

  // Sets up pictures and sounds from the fields. Runs in every frame, so it must cost next to nothing.
  virtual void initialize() {}

  // Of fogs, cinematics, displays, dialogues and fades: where they lie over the whole screen in this frame, and what is
  // drawn in each of these places.
  virtual ScreenPlaces screen_places() const { return {}; }
  virtual void draw_on_screen() {}

  virtual ThrownShadow thrown_shadow() const { return {}; }
  virtual Instance* own_wall() const { return nullptr; }

  sound::Falloff sound_reach() const { return {e_falloff_ref, e_falloff_dist, e_falloff_factor}; }

  // Of zones, whose scale is their size in pixels.
  Box area() const { return {x, y, x + image_xscale, y + image_yscale}; }

  void begin_step() override;
  void end_step() override { initialize(); }
  void draw() override;  // the marker that level makers see
  void clean_up() override { external_audio.clear(); }

 protected:
  virtual void on_activate() { e_activated = !e_activated; }
  virtual void started() {}  // once, after the first initialize()

  // The steps of an activation. False refuses it.
  bool accept_call();  // ends activations that run in a circle, with a message
  bool cooling() const { return e_timer_refresh > 0 || (e_timer_refresh != 0 && e_refresh < 0); }
  void begin_firing();  // sets both timers; without a delay it fires at once
  virtual void fire();  // the target
  void play_sound(const ExternalAssetAudio::How& how = {});  // e_sound

  // It has done its work and goes; its sound may be heard to the end.
  void retire();

  // The steps of a frame in which the game isn't frozen.
  void obey_request();  // e_activated asks for an activation
  void count_down();    // fires when the delay has passed
  virtual void rested() {}  // the cooldown is over

  virtual void entity_dojob() {}  // what most types do once or in every frame; each says when

  // For types with an order of their own.
  void fire_after_delay();
  void count_delay_down();
  void entity_set_delay() { e_timer_delay = e_delay; }
  void entity_set_refresh() {
    if (e_refresh >= 0) e_timer_refresh = e_refresh;
  }
  void entity_set_delay_and_refresh() {
    entity_set_delay();
    entity_set_refresh();
  }

  ExternalAssetAudio external_audio{*this};
};
