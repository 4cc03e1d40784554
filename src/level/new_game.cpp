#include "level/new_game.h"

#include "core/preferences.h"
#include "level/personal_hell.h"
#include "player/custom_character.h"
#include "runtime/variables.h"

// What maps have set, as it was before. Undefined: there was none.
GLOBAL_READ_ONLY(Value, globals_before_maps, Value::record())

namespace {

// Those of the player, or all others.
void restore(bool of_player) {
  Record& before = *global::globals_before_maps.as_record();
  const Record known = before;
  for (const auto& [name, value] : known) {
    if (globals::traits(name).of_player != of_player) continue;
    before.erase(name);
    if (globals::traits(name).saved) continue;
    if (value.defined())
      globals::set(name, value);
    else
      globals::reset(name);
  }
}

// Maps may add cells to the storage.
bool belongs_to_one_game(const std::string& name) {
  return globals::traits(name).of_game || name.starts_with("storage");
}

// What maps have made up, and the settings of play, the player's and the game's, that no save holds by itself.
bool is_for_saves_to_tell(const std::string& name) {
  const Value* before = global::globals_before_maps.as_record()->find(name);
  const GlobalTraits traits = globals::traits(name);
  return (before && !before->defined()) || (!traits.saved && (traits.of_game || traits.of_player));
}

}  // namespace

void new_game_start() {
  restore(false);
  for (const std::string& name : globals::names())
    if (belongs_to_one_game(name)) globals::reset(name);
  end_recovery_from_hell();
  config_player_give_back();
}

void forget_maps() {
  restore(false);
  give_back_what_is_the_players();
}

void keep_for_next_game(const std::string& name) {
  Record& before = *global::globals_before_maps.as_record();
  if (!before.has(name)) before[name] = variables::own_copy(globals::get(name));
}

void set_global_for_this_game(const std::string& name, const Value& value) {
  keep_for_next_game(name);
  config_let_map_change([&] { globals::set(name, value); });
}

Value set_by_maps() {
  Value variables = Value::record();
  for (const auto& [name, before] : *global::globals_before_maps.as_record())
    if (globals::has(name) && is_for_saves_to_tell(name)) (*variables.as_record())[name] = globals::get(name);
  return variables;
}

void set_again(const Record& variables) {
  for (const auto& [name, value] : variables)
    if (value.defined() && (!globals::has(name) || is_for_saves_to_tell(name))) set_global_for_this_game(name, value);
}

// Preferences return with each room.
bool is_set_by_map(const std::string& name) {
  return !name.starts_with("config_") && global::globals_before_maps.as_record()->has(name);
}

void give_back_preferences() {
  for (const std::string& name : globals::names())
    if (name.starts_with("config_")) global::globals_before_maps.as_record()->erase(name);
  config_load();
}

void give_back_what_is_the_players() {
  restore(true);
  config_player_give_back();
  config_load();  // the player may have changed them since
}
