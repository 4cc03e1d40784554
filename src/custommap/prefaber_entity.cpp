#include "custommap/prefaber_entity.h"

#include <filesystem>

#include "core/array_tools.h"
#include "core/game_centre.h"
#include "core/globals_game.h"
#include "core/message_box.h"
#include "core/replace_all.h"
#include "core/text_values.h"
#include "custommap/globals_custommap.h"
#include "custommap/map_globals.h"
#include "custommap/prefab.h"
#include "custommap/prefab_layers.h"
#include "custommap/tiled_dump.h"
#include "entities/assets/entities_raw_asset_controller.h"
#include "entities/core/full_room.h"
#include "entities/core/programming.h"
#include "entities/core/unique_id.h"
#include "entities/targets.h"
#include "level/destroy_silently.h"
#include "player/player_object.h"
#include "runtime/files.h"
#include "runtime/numbers.h"

using namespace prefaber_mode;

namespace {

ListRef arguments_in(const std::string& text) {
  ListRef arguments = std::make_shared<List>();
  for (const std::string& piece : string_split_ext_with_escaped_symbols(text, {";"}))
    arguments->push_back(parse_user_input_string(piece));
  return arguments;
}

// Words for the groups that map makers save most.
constexpr std::pair<std::string_view, std::string_view> aliases[] = {
    {"!Entity", "obj_entity"},
    {"!Enemy", "obj_enemy;obj_monster_lantern"},
    {"!Item", "obj_item"},
    {"!Noone", "!noone"}};

std::vector<const ObjectType*> types_in(std::string names) {
  for (const auto& [alias, meaning] : aliases) names = replace_all(std::move(names), alias, meaning);
  std::vector<std::string> wanted;
  for (const std::string& name : string_split_ext_with_escaped_symbols(names, {";"})) array_push_unique(wanted, name);
  std::vector<const ObjectType*> types;
  for (const std::string& name : wanted) {
    if (name == "!noone") continue;
    if (const ObjectType* type = ObjectType::named(name); type && type != &Instance::type())
      types.push_back(type);
    else
      report_recoverable_fault("Prefaber error : object with name \"" + name + "\" does not exists in game!");
  }
  return types;
}

// Two that save each other would tell ever more of each other, and soon fill the memory.
bool can_carry(const std::vector<Instance*>& group) {
  constexpr std::size_t most_stored = 10'000'000;
  std::size_t stored = 0;
  for (Instance* instance : group)
    if (const PrefaberEntity* other = instance->as<PrefaberEntity>()) stored += other->e_pref_internal_storage.size();
  if (stored > most_stored)
    report_recoverable_fault("Prefaber error : the prefabers that it saves have too much in their own storages!");
  return stored <= most_stored;
}

// Whatever the name leads back from: a prefab is never written over another file.
bool is_name_of_prefab(const std::string& name) {
  const std::filesystem::path path = replace_all(name, "\\", "/");
  return name.starts_with(prefab_prefix) && path.lexically_normal().string().starts_with(prefab_prefix);
}

}  // namespace

void PrefaberEntity::created() {
  Super::created();
  alarms[0] = 1;  // by then its map has given it its size
}

void PrefaberEntity::alarm(int) {
  if (!e_pref_distance_offset_set_middle) return;
  e_pref_distance_offset_x = sprite_width() / 2;
  e_pref_distance_offset_y = sprite_height() / 2;
}

void PrefaberEntity::step() {
  if (global::game_freeze) return;
  obey_request();
  follow_player();
  if (!e_pref_activate_on_mode_switching) return;
  if (e_pref_mode != e_term_last_pref_mode && e_term_last_pref_mode != -1) entity_activate();
  e_term_last_pref_mode = e_pref_mode;
}

void PrefaberEntity::on_activate() {
  if (!accept_call()) return;
  const int wanted_after = saves() ? 2 : 1;
  if (saves())
    save();
  else
    load();
  end_run(e_pref_target_activation == 3 || e_pref_target_activation == wanted_after);
}

bool PrefaberEntity::saves() const { return e_pref_mode == save_file || e_pref_mode == save_storage; }

void PrefaberEntity::load() {
  if (room_is_full()) return;
  if (e_pref_mode == load_storage) {
    // Whoever comes near for the first time finds the group still standing there.
    if (e_pref_internal_storage.empty() && e_pref_mode_switching_on_distance != 0) return;
    if (const RecordRef prefab = prefab_in_storage(e_pref_internal_storage)) place(*prefab);
  } else if (!e_pref_file.empty()) {
    if (const RecordRef prefab = read_prefab(e_pref_file, e_assets_folder, e_pref_cache_file)) place(*prefab);
  }
}

void PrefaberEntity::place(const Record& prefab) {
  set_globals_using_array_of_structs(prefab.get("properties"));
  if (e_pref_make_unique) {
    make_unique_id();
    e_pref_last_unique_id = global::prefabers_unique_id_last;
  }
  global::prefabers_last_load_prefaber = this;
  global::prefabers_last_arguments = arguments_in(e_pref_arguments);
  const bool from_file = e_pref_mode != load_storage;
  create_layers_of_prefab(
      prefab, {from_file ? e_pref_file : "", e_assets_folder, from_file ? "" : e_pref_internal_storage},
      {.image_layers = e_pref_create_image_layers,
               .tile_layers = e_pref_create_tile_layers,
               .x = e_pref_intances_load_offset_x + (e_pref_relative_coordinates ? x() : 0),
               .y = e_pref_intances_load_offset_y + (e_pref_relative_coordinates ? y() : 0),
               .make_unique = e_pref_make_unique,
               .assets_folder = e_assets_folder});
}

void PrefaberEntity::save() {
  const std::vector<Instance*> saved = group();
  if (!can_carry(saved)) return;
  const std::string text = gm_to_tiled_dump(
      saved, {.one_layer = true,
              .offset_x = e_pref_intances_save_offset_x - (e_pref_relative_coordinates ? x() : 0),
              .offset_y = e_pref_intances_save_offset_y - (e_pref_relative_coordinates ? y() : 0)});
  if (e_pref_mode == save_storage)
    e_pref_internal_storage = text;
  else if (!write_file(text))
    return;
  if (!e_pref_destroy_saved) return;
  for (Instance* instance : saved) destroy_silently(*instance);
}

// What stands in the rectangle, borders included, asleep or not. The game itself belongs to no group.
std::vector<Instance*> PrefaberEntity::group() const {
  const auto [left, right] = std::minmax({x(), x + sprite_width()});
  const auto [top, bottom] = std::minmax({y(), y + sprite_height()});
  std::vector<Instance*> group;
  std::vector<const ObjectType*> collected;
  for (const ObjectType* type : types_in(e_pref_saved_types)) {
    for (Instance& instance : all_even_switched_off(*type)) {
      const bool inside = instance.x >= left && instance.x <= right && instance.y >= top && instance.y <= bottom;
      const bool known = std::ranges::any_of(collected, [&](const ObjectType* before) { return instance.is(*before); });
      if (inside && !known && &instance != this && &instance != game_centre()) group.push_back(&instance);
    }
    collected.push_back(type);
  }
  return group;
}

bool PrefaberEntity::write_file(const std::string& text) const {
  const std::string refusal = "Can't save in to file \"" + e_pref_file + "\"!";
  if (!is_name_of_prefab(e_pref_file)) {
    report_fault(refusal + " Prefab file should have \"!prefab\" in the begining of his name!");
    return false;
  }
  const std::string path = prefab_path(e_pref_file, e_assets_folder);
  // Whoever has drawn the prefab can go back to that, with its tiles and pictures, which no prefaber saves.
  std::string backup = path + ".backup";
  for (int number = 2; files::exists(backup); ++number) backup = path + ".backup" + std::to_string(number);
  const bool drawing_is_kept = !is_drawn_by_hand(path) || files::copy(path, backup);
  if (!drawing_is_kept || !files::write(path, text)) {
    report_fault(refusal + " The disk is full, or the game may not write there.");
    return false;
  }
  the<EntitiesRawAssetController>()->forget_json(path);
  return true;
}

// Comes after every run, whatever became of it.
void PrefaberEntity::end_run(bool fires) {
  entity_target_make_unique(*this, e_pref_last_unique_id_output);
  if (fires) entity_target_activation(*this, with_unique_id(e_target, e_pref_last_unique_id));
  if (e_destroy_self) destroy();
  if (e_delayed_destroy_self > 0 && --e_delayed_destroy_self == 0) e_destroy_self = true;
  if (!e_pref_mode_switching_on_activation) return;
  turn_mode(!saves());
  e_term_last_pref_mode = e_pref_mode;
}

void PrefaberEntity::turn_mode(bool to_saving) {
  if (e_pref_mode == load_file || e_pref_mode == save_file) e_pref_mode = to_saving ? save_file : load_file;
  if (e_pref_mode == load_storage || e_pref_mode == save_storage) e_pref_mode = to_saving ? save_storage : load_storage;
}

void PrefaberEntity::follow_player() {
  const double limit = e_pref_mode_switching_on_distance;
  const PlayerObject* player = limit != 0 ? first<PlayerObject>() : nullptr;
  if (!player) return;
  const double distance =
      distance_between(x + e_pref_distance_offset_x, y + e_pref_distance_offset_y, player->x, player->y);
  turn_mode((distance > std::abs(limit)) == (limit > 0));
}
