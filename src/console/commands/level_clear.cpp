#include "console/console_command.h"
#include "console/dev_gameconsole_object.h"
#include "enemies/monster_spawn_claudia_object.h"
#include "entities/entity_object.h"
#include "level/destroy_silently.h"
#include "level/level_start.h"
#include "player/player_object.h"
#include "render/dev_controller_bot_object.h"
#include "runtime/room.h"

// An empty room to build in.

namespace {

// Without these there is no level to build. Consoles go by themselves when their line is done.
bool is_kept(const Instance& instance) {
  return belongs_to_basis(instance) || instance.is<PlayerObject>() || instance.is<DevGameconsoleObject>();
}

enum class Pictures { stay, go };
enum class Entities { stay, go };

void clear_pictures() {
  for (Layer* layer : room::layers()) {
    if (!layer->picture && !layer->background) continue;
    if (room::instances_on(*layer).empty()) {
      room::destroy_layer(*layer);
    } else {
      layer->picture.reset();
      layer->background = {};
    }
  }
}

bool clear(Pictures pictures, Entities entities) {
  std::vector<InstanceRef> going;
  for (Instance& instance : all_even_switched_off<Instance>()) {
    if (is_kept(instance) || (entities == Entities::stay && instance.is<EntityObject>())) continue;
    going.emplace_back(&instance);
  }
  for (const InstanceRef& reference : going) {
    Instance* instance = reference.instance();
    if (!instance) continue;
    if (auto* claudia = instance->as<MonsterSpawnClaudiaObject>()) claudia->swallowed_objects = {};
    destroy_silently(*instance);
  }
  if (pictures == Pictures::go) clear_pictures();
  return true;
}

void clear_decals() {
  for (DevControllerBotObject& painter : all<DevControllerBotObject>()) painter.clear_decals();
}

const ConsoleCommands level_clear_commands{{
    {.words = {"level clear full noent", "очистить уровень полностью неэнт", "level clear noent full",
               "очистить уровень неэнт полностью"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return clear(Pictures::go, Entities::stay); }},
    {.words = {"level clear full", "очистить уровень полностью"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return clear(Pictures::go, Entities::go); }},
    {.words = {"level clear noent", "очистить уровень неэнт"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return clear(Pictures::stay, Entities::stay); }},
    {.words = {"level clear", "очистить уровень"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return clear(Pictures::stay, Entities::go); }},
    {.words = {"decals clear", "очистить декали"}, .run = just<clear_decals>},
}};

}  // namespace
