#include <algorithm>
#include <cmath>
#include <map>
#include <optional>

#include "console/console_command.h"
#include "console/known_names.h"
#include "core/game_centre.h"
#include "core/message_box.h"
#include "core/replace_all.h"
#include "core/saved_games.h"
#include "runtime/numbers.h"

namespace {

constexpr char help_of_shuffle[] =
    "Command \"{0}\" allow you to shuffle instaces positions of the specific objects. \n\n"
    "Structure of command is :\n\n{0} shuffled_object_type_1 [shuffled_object_type_2] [shuffled_object_type_3] "
    "[etc..]\n\nNote, this treated by game as simple copying of object instaces properties from ones to anothers "
    "(thus e_target, drop etc will NOT be triggered). By default this command did not preserve any object properties "
    "(except for x, y, xx, yy, xprevious, yprevious). But you can supply additional argument \"-keep\" and following "
    "after it arguments with names of keeped properties. All arguments before -keep determine what object types will "
    "be shuffled with each others .\n\nHere is usage examples :\n\n{0} obj_item //shufle items\n\n"
    "{0} obj_enemy_base obj_item //shuffle monsters and items with each others\n\n"
    "{0} obj_enemy_base -keep monster_hp spawnHp //shuffle monsters but not their health points, you can get "
    "interesting combinations like Wandering with 500 hp and nightmare with 100 hp\n\n"
    "{0} obj_enemy_base obj_item obj_changelevel obj_arcadevoid //same as above + exit from level now will be in "
    "different place\n\n{0} obj_dev_lamps ent_light //shuffle lights\n\n{0} obj_legacy_wall obj_legacy_halfwall "
    "-keep image_xscale image_yscale //shuffle solid and projectile penetratable walls but keep their sizes - "
    "monters now can see you in new places trhough walls plus you can teleport/shoot throught some walls (and vise "
    "versa)\n\n{0} obj_interact obj_cycler obj_window obj_illusionary //shuffle decor of the level\n\n"
    "\n\n\n\n\n\n\n\n\n\n\n\n\n\n\n";

constexpr char help_of_replace[] =
    "Command \"{0}\" allow you to replace instaces of specific objects with instances of another specific object.\n\n"
    "Structure of command is :\n\n{0} replaced_object_type_1 [replaced_object_type_2] [replaced_object_type_3] "
    "[etc...] result_object_type\n\nNote, this treated by game as delete+create_new object instance (thus e_target, "
    "drop, etc WILL BE triggered). By default this command did not preserve any object properties (except for x, y, "
    "xprevious, yprevious). But you can supply additional argument \"-keep\" and following after it arguments with "
    "names of preserved properties. All arguments before -keep except last one determine what objects will be "
    "replaced . And last argument before -keep determine result object of the replacement.\n\n"
    "Here is usage examples :\n\n{0} obj_item_plant obj_item_shaft //replace plants with a shaft spells\n\n"
    "{0} obj_monster_wandering obj_monster_howling obj_monster_lost //replace wanderings and howlings with a losts\n\n"
    "{0} obj_legacy_wall obj_legacy_halfwall -keep image_xscale image_yscale // replace all solid walls with ones "
    "that can be penetrated by projectiles , and ensure that size of new objects are same as previous\n\n"
    "\n\n\n\n\n\n\n\n\n";

constexpr char how_to_stand_in[] =
    "\" property. If you are trying to shuffle different objects types and supplied property in -keep exist only in "
    "one of them, please add default property from which missing value will be gained. E.g. {0} obj_item_medkit "
    "obj_item_bandage -keep restore_poison=restore_health //since bondage don't have restore_poison but we want to "
    "keep it (for some reason ._.), we tell command to set missing value to be equal to restore_health. Also note, "
    "that you can write just restore_poison=zerro, this will force command to set missing value to 0.";

// "obj_item obj_key -keep image_xscale": types, and what is kept of them beside their places.
struct Request {
  std::vector<const ObjectType*> types;
  std::vector<std::string> kept;
};

// The named types are awake then. None with a message when there is no such type.
std::optional<Request> read_request(const ConsoleLine& line, const std::string& refusal,
                                    std::vector<std::string> kept) {
  Request request{{}, std::move(kept)};
  bool names_types = true;
  for (std::size_t place = 0; !line.argument(place).empty(); ++place) {
    const std::string& text = line.argument(place);
    if (!names_types) {
      request.kept.push_back(text);
    } else if (text == "-keep") {
      names_types = false;
    } else if (const ObjectType* type = type_called(text)) {
      switch_on(*type);
      request.types.push_back(type);
    } else {
      show_message_smart(refusal + " There is no object with name \"" + text +
                         "\" in the game. Please use \"object list\" command to get a full list of game objects in the "
                         "current game version.");
      return {};
    }
  }
  return request;
}

// What a thing has under a name, which typed lines write in small letters.
std::optional<Value> variable_of(const Instance& thing, const std::string& name) {
  const std::string variable = thing.has(name) ? name : as_spelled_in(thing.variable_names(), name);
  if (!thing.has(variable)) return {};
  return thing.get(variable);
}

void set_variable(Instance& thing, const std::string& name, const Value& value) {
  thing.set(thing.has(name) ? name : as_spelled_in(thing.variable_names(), name), value);
}

// What is dealt out, and for things that lack it, what stands in.
class Hand {
 public:
  explicit Hand(const std::vector<std::string>& kept) {
    for (const std::string& text : kept) {
      const std::size_t equals = text.find('=');
      const std::string name = text.substr(0, equals);
      if (std::ranges::find(names_, name) == names_.end()) names_.push_back(name);
      if (equals == std::string::npos) continue;
      const std::string source = text.substr(equals + 1);
      stand_ins_[name] = source.substr(0, source.find('='));
    }
  }

  // The name of what the thing lacks goes into `missing`.
  std::optional<std::vector<Value>> take(const Instance& thing, std::string& missing) const {
    std::vector<Value> values;
    for (const std::string& name : names_) {
      std::optional<Value> value = variable_of(thing, name);
      if (!value) value = stand_in(thing, name);
      if (!value) {
        missing = name;
        return {};
      }
      values.push_back(*value);
    }
    return values;
  }

  void give(Instance& thing, const std::vector<Value>& values) const {
    const double y = thing.y;
    for (std::size_t i = 0; i < names_.size(); ++i) set_variable(thing, names_[i], values[i]);
    // What stands on the floor is as near as its foot.
    if (thing.depth < 0 && std::abs(thing.depth + y) <= 32) thing.depth += y - thing.y;
  }

 private:
  std::optional<Value> stand_in(const Instance& thing, const std::string& name) const {
    const auto source = stand_ins_.find(name);
    if (source == stand_ins_.end()) return {};
    return source->second == "zerro" ? Value(0) : variable_of(thing, source->second);
  }

  std::vector<std::string> names_;
  std::map<std::string, std::string> stand_ins_{{"xx", "x"}, {"yy", "y"}};
};

bool shuffle(ConsoleLine& line) {
  const auto request = read_request(line, "Shuffle aborted.", {"x", "y", "xx", "yy", "xprevious", "yprevious"});
  if (!request) return false;
  const Hand hand(request->kept);
  std::vector<Instance*> things;
  std::vector<std::vector<Value>> dealt;
  for (const ObjectType* type : request->types) {
    for (Instance& thing : all(*type)) {
      std::string missing;
      auto values = hand.take(thing, missing);
      if (!values) {
        show_message_smart("Shuffle aborted. Object with id " + std::to_string(thing.id()) + " doesn't have \"" +
                           missing + replace_all(how_to_stand_in, "{0}", line.word));
        return false;
      }
      things.push_back(&thing);
      dealt.push_back(std::move(*values));
    }
  }
  chance::shuffle(things);
  for (std::size_t i = 0; i < things.size(); ++i) hand.give(*things[i], dealt[i]);
  return true;
}

bool replace(ConsoleLine& line) {
  const auto request = read_request(line, "Replace aborted .", {"x", "y", "xprevious", "yprevious"});
  if (!request) return false;
  std::vector<InstanceRef> old_ones;
  for (std::size_t i = 0; i + 1 < request->types.size(); ++i)
    for (const Instance& thing : all(*request->types[i]))
      if (std::ranges::find(old_ones, InstanceRef(thing)) == old_ones.end()) old_ones.emplace_back(thing);
  for (const InstanceRef& reference : old_ones) {
    Instance* old = reference.instance();
    if (!old) continue;  // another's end has taken it along
    Instance& thing = create(*request->types.back(), old->x, old->y, 0);
    keep_in_saves(thing);
    for (const std::string& name : request->kept)
      if (const auto value = variable_of(*old, name)) set_variable(thing, name, *value);
    old->destroy();
  }
  replace_lost_game_centre(0, 0, 0);
  return true;
}

const ConsoleCommands shuffle_and_replace_commands{{
    {.words = {"chaos", "discord", "shuffle"}, .help = help_of_shuffle, .cheat = Cheat::marks, .run = shuffle},
    {.words = {"replace", "rp", "change", "ch"}, .help = help_of_replace, .cheat = Cheat::marks, .run = replace},
}};

}  // namespace
