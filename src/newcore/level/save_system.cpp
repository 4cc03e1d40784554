/*
 * Keeps a list of character records for each room and builds the characters anew from it.
 * save_level files the list in level_data_ under a path made from the room's name, load_level
 * looks up the same path, and when a record is there the characters are replaced before the level
 * starts.
 */
#include "newcore/level/save_system.h"

#include <algorithm>

#include "newcore/character/character_object.h"
#include "newcore/combat/projectile_object.h"
#include "newcore/game_controller.h"
#include "newcore/nested_records.h"
#include "runtime/room.h"

namespace {

// All maps that players bring share one room, and each of them begins as it is drawn, with everybody in it.
std::string place_in_memory() {
  std::string name = room::name();
  if (name.empty() || room::current() == Room("rm_custommap")) return "";
  // A dot would split the path into nested records, so "cave 2.1" becomes "cave_2_1" and stays one
  // key.
  std::ranges::replace_if(name, [](char c) { return c == ' ' || c == '.'; }, '_');
  return name + ".instances";
}

}  // namespace

void SaveSystem::save_level() {
  if (const std::string place = place_in_memory(); !place.empty()) {
    const Value characters = characters_of_room();
    struct_set_nested(level_data_, place,
                      Value::record({{"character_number", characters.as_list()->size()}, {"character_data", characters}}));
  }
}

void SaveSystem::load_level() { load_instances(struct_get_nested(level_data_, place_in_memory())); }

Value characters_of_room() {
  List characters;
  for (CharacterObject& character : all<CharacterObject>())
    characters.push_back(std::make_shared<Record>(character.get_data_to_save()));
  // The newest is found first, so that who was first is made last.
  std::ranges::reverse(characters);
  return Value::list(std::move(characters));
}

void make_characters(const List& characters) {
  // An empty list therefore still clears the room of characters and projectiles.
  destroy_all<CharacterObject, ProjectileObject>();
  for (const Value& character : characters) {
    const Record* data = character.as_record();
    if (!data) continue;
    Instance& instance = create_with(CharacterObject::type(), data->get("x").number(), data->get("y").number(), 0, *data);
    static_cast<CharacterObject&>(instance).set_data_from_save(character);
  }
}

bool SaveSystem::load_instances(const Value& room_record) {
  const Record* record = room_record.as_record();
  if (!record) return false;
  // The characters must stand before start_level, which may destroy the one led here and land
  // another.
  if (const List* characters = record->get("character_data").as_list()) make_characters(*characters);
  new_core().level_controller.start_level();
  return true;
}
