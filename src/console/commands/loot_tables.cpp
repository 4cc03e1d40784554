#include <algorithm>

#include "console/console_command.h"
#include "console/known_names.h"
#include "core/message_box.h"
#include "level/globals_level.h"
#include "level/random_run_lists.h"
#include "world/props/illusionary_error_object.h"

using namespace global;

// What random runs draw from.

namespace {

constexpr char help_of_loot_tables[] =
    "Command \"{0}\" allow you to change loottables of the random run mode.\n\n"
    "Structure of command is :\n\n{0} _name_of_loottable name_of_action [object_type_1] [object_type_2] "
    "[object_type_3] [etc...]\n\nRigt now there is only 3 types of loottables in the game - \"itemlist\", \""
    "monsterlist\" and \"monsterlistfly\".\nname_of_action determine what you will do with loottable. Action names "
    "are : \"get\" will just show entire loottable to you, \"add\" will push specified object types in to the end of "
    "loottable, \"delete\" will remove all entries of specifed object types, \"set\" will clear entire loottable and "
    "pushed new specified objects types into it and finally \"reset\" will discard any changes to specified "
    "loottable and restore vanilla state of it.\nAlso note - loottables are just simple arrays under the game hood. "
    "This work like this - if monsterlistfly loottable consist of [ obj_monster_howling , obj_monster_flyingwraith ] "
    "then both of them have 50% chance to appear in the void on random run. But if you add another "
    "obj_monster_flyingwraith to them (so now it will be [ obj_monster_howling , obj_monster_flyingwraith , "
    "obj_monster_flyingwraith ]) now howlings will have 33% chance and flying wraiths will have 66% chance to appear "
    "in the void on random run.\n\nHere is usage examples :\n\n{0} itemlist get\n\n"
    "{0} itemlist add obj_item_nuke obj_item_nuke obj_item_nuke //make nuke rune way more common\n\n"
    "{0} monsterlist delete obj_monster_wandering //ban wanderings from your random runs\n\n"
    "{0} monsterlist set obj_monster_nightmare //all grounded enemies now will be nightmares\n\n"
    "{0} monsterlist reset //discard all your changes made to monsterlist\n\n"
    "\n\n\n\n\n\n\n\n\n\n\n\n\n";

struct Pool {
  std::string_view name;
  ListRef& types;
  int& last;
  const ListRef& usual;
};
const Pool pools[] = {
    {"itemlist", itemlist, itemlist_size, vanilla_itemlist},
    {"monsterlist", monsterlist, monsterlist_size, vanilla_monsterlist},
    {"monsterlistfly", monsterlistfly, monsterlistfly_size, vanilla_monsterlistfly},
};

bool fail(const std::string& reason) {
  show_message_smart(reason);
  return false;
}

bool show(const Pool& pool) {
  std::string names;
  for (const Value& type : *pool.types) names += (names.empty() ? "" : " ,") + type.asset().name();
  show_message_smart("loottable \"" + std::string(pool.name) + "\" right now consist of [ " + names + " ] .");
  return true;
}

using Change = void (*)(List& pool, const List& named);

void add(List& pool, const List& named) { pool.insert(pool.end(), named.begin(), named.end()); }
void set(List& pool, const List& named) { pool = named; }
void remove(List& pool, const List& named) {
  std::erase_if(pool, [&](const Value& type) { return std::ranges::find(named, type) != named.end(); });
  if (!pool.empty()) return;
  show_message_smart(
      "Warning : empty loot table detected! Loot table will be consist of [ obj_illusionary_error ] to "
      "prevent errors.");
  pool.emplace_back(IllusionaryErrorObject::type().asset());
}

// Undefined with a message when there is no type of that name.
Value type_named(const std::string& name) {
  const ObjectType* type = type_called(name);
  if (type) return type->asset();
  show_message_smart("Loottable operation canceled. There is no object type with name \"" + name + "\"");
  return {};
}

bool change(const Pool& pool, Change change, const ConsoleLine& line) {
  constexpr std::size_t first_name = 2;
  if (line.argument(first_name).empty() || line.argument(first_name) == " ")
    return fail("Loottable operation canceled. Name of object type can't be empty!");
  if (!line.typed()) auto_reset_loot_tables = true;
  List named;
  for (std::size_t place = first_name; !line.argument(place).empty(); ++place) {
    named.push_back(type_named(line.argument(place)));
    if (!named.back().defined()) return false;
  }
  List types = *pool.types;
  change(types, named);
  pool.types = std::make_shared<List>(std::move(types));
  return true;
}

bool edit(ConsoleLine& line) {
  const std::string &name = line.argument(0), &action = line.argument(1);
  const auto* pool = std::ranges::find(pools, name, &Pool::name);
  if (pool == std::end(pools))
    return fail("Wrong name of loottable - \"" + name +
                "\". Possible variants are : \"itemlist\", \"monsterlist\" and \"monsterlistfly\"");
  if (action == "get") return show(*pool);

  constexpr std::pair<std::string_view, Change> changes[] = {{"add", add}, {"delete", remove}, {"set", set}};
  const auto* known = std::ranges::find(changes, action, &std::pair<std::string_view, Change>::first);
  if (known != std::end(changes)) {
    if (!change(*pool, known->second, line)) return false;
  } else if (action == "reset") {
    pool->types = std::make_shared<List>(*pool->usual);
  } else {
    return fail("Wrong action \"" + action +
                "\" against loottable. Possible variants are : \"get\", \"add\", \"delete\", \"set\" and \"reset\".");
  }
  pool->last = static_cast<int>(pool->types->size()) - 1;
  line.mark_cheat();
  return true;
}

const ConsoleCommands loot_tables_commands{{
    {.words = {"loottable", "loot table"}, .help = help_of_loot_tables, .cheat = Cheat::by_itself, .run = edit},
}};

}  // namespace
