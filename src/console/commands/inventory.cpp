#include "console/console_command.h"
#include "player/globals_inventory.h"
#include "player/inventory.h"

using namespace global;

// What the player carries, and sets of it to try levels with.

namespace {

bool give(bool& item) { return item = true; }

bool give_keys(ConsoleLine&) { return inventory_key_steel = inventory_key_brass = inventory_key_copper = true; }

// How many modifiers each spell has.
bool give_teleport(int modifiers) {
  mod_teleport = modifiers;
  return give(inventory_teleport);
}
bool give_fireball(int modifiers) {
  mod_fireball = modifiers;
  return give(inventory_fireball);
}
bool give_plasma(int modifiers) {
  mod_plasma = modifiers;
  return give(inventory_plasma);
}

void add_charges(int shaft, int sorcery) {
  inventory_shaft += shaft;
  inventory_sorcery += sorcery;
}

bool give_melee(ConsoleLine&) {
  return inventory_melee = mod_melee_wrench = mod_melee_needles = mod_melee_knife = true;
}

bool give_weapons(ConsoleLine& line) {
  give_teleport(2);
  give_fireball(2);
  give_plasma(2);
  add_charges(25, 15);
  give(inventory_map);
  return give_melee(line);
}

bool give_all(ConsoleLine& line) { return give_keys(line) && give_weapons(line); }

bool give_kit_3(ConsoleLine&) {
  give_teleport(2);
  give_fireball(1);
  give_plasma(1);
  add_charges(5, 3);
  return inventory_melee = mod_melee_knife = mod_melee_wrench = true;
}

bool give_kit_2(ConsoleLine&) {
  give_teleport(0);
  give_fireball(1);
  give_plasma(0);
  return inventory_melee = mod_melee_knife = mod_melee_wrench = true;
}

bool give_kit_1(ConsoleLine&) {
  give_teleport(0);
  give_fireball(0);
  return inventory_melee = mod_melee_knife = true;
}

bool clear(ConsoleLine&) {
  empty_bags();
  inventory_map = false;
  return true;
}

const ConsoleCommands inventory_commands{{
    {.words = {"give all keys", "all keys", "дать всё ключи", "всё ключи", "дать все ключи", "все ключи", "give keys",
               "keys", "дать ключи", "ключи"},
     .cheat = Cheat::marks,
     .run = give_keys},
    {.words = {"give steel key", "give steel", "steel key", "give blue key", "give blue", "blue key", "give white key",
               "give white", "white key", "дать стальной ключ", "дать стальной", "стальной ключ", "дать синий ключ",
               "дать синий", "синий ключ", "дать белый ключ", "дать белый", "белый ключ"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return give(inventory_key_steel); }},
    {.words = {"give brass key", "give brass", "brass key", "give green key", "give green", "green key",
               "give yellow key", "give yellow", "yellow key", "дать латунный ключ", "дать латунный", "латунный ключ",
               "дать зелёный ключ", "дать зелёный", "зелёный ключ", "дать зеленый ключ", "дать зеленый", "зеленый ключ",
               "дать жёлтый ключ", "дать жёлтый", "жёлтый ключ", "дать желтый ключ", "дать желтый", "желтый ключ"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return give(inventory_key_brass); }},
    {.words = {"give copper key", "give copper", "copper key", "give red key", "give red", "red key", "give hot key",
               "give hot", "hot key", "дать медный ключ", "дать медный", "медный ключ", "give красный ключ",
               "give красный", "красный ключ", "дать красивый ключ", "дать красивый", "красивый ключ"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return give(inventory_key_copper); }},
    {.words = {"idmp", "give map", "map", "дать карту", "карта", "я карта"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return give(inventory_map); }},
    {.words = {"idtp", "give teleball", "teleball", "give teleportation", "teleportation", "дать телепорт", "телепорт"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return give_teleport(2); }},
    {.words = {"idkfa", "give all", "impulse 9", "impulse 101", "дать все", "дать всё", "дай все", "дай всё",
               "дать еще", "дать ещё"},
     .cheat = Cheat::marks,
     .run = give_all},
    {.words = {"idfa", "test kit 4", "тестовый набор 4", "give all weapons", "дать всё оружия", "дать все оружия",
               "дать всё оружие", "дать все оружие", "supplies", "снаряжение"},
     .cheat = Cheat::marks,
     .run = give_weapons},
    {.words = {"idchompers", "idplumbers", "give all melee", "дать всё ближнебойное", "дать все ближнебойное",
               "give melee", "дать ближнебойное", "melee", "мелишка"},
     .cheat = Cheat::marks,
     .run = give_melee},
    {.words = {"test kit 3", "тестовый набор 3"}, .cheat = Cheat::marks, .run = give_kit_3},
    {.words = {"test kit 2", "тестовый набор 2"}, .cheat = Cheat::marks, .run = give_kit_2},
    {.words = {"test kit 1", "тестовый набор 1"}, .cheat = Cheat::marks, .run = give_kit_1},
    {.words = {"clear inventory", "clear", "очистить инвентарь", "очистить"}, .cheat = Cheat::marks, .run = clear},
}};

}  // namespace
