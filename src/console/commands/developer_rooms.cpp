#include "console/console_command.h"
#include "console/leave_room.h"
#include "level/globals_gamemode.h"
#include "runtime/dialog.h"

namespace {

bool visit_entity_test(ConsoleLine&) {
  global::gamemode_arcade = dialog::question("DEBUG : arcade ?");
  return jump("rm_entitytest");
}

const ConsoleCommands developer_rooms_commands{{
    {.words = {"devroom", "map devroom", "карта разраб"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return jump("rm_devroom"); }},
    {.words = {"entity", "entityroom", "map entitytest", "map entity"}, .run = visit_entity_test},
    {.words = {"monstertest", "map monstertest", "карта монстры"},
     .run = [](ConsoleLine&) { return jump("rm_monstertest"); }},
    {.words = {"map tiled", "карта тайлид"},
     .run = [](ConsoleLine&) { return leave_as_wished("rm_import_from_tiled"); }},
}};

}  // namespace
