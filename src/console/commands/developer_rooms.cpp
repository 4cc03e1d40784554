#include "console/console_command.h"
#include "console/leave_room.h"
#include "level/globals_gamemode.h"
#include "runtime/dialog.h"
#include "save/globals_save.h"

namespace {

// Nobody goes on with a game there: the autosave stays that of the player's own.
bool visit(Room room, bool (*go)(Room) = jump) {
  global::game_autosave_block = true;
  return go(room);
}

bool visit_entity_test(ConsoleLine&) {
  global::gamemode_arcade = dialog::question("DEBUG : arcade ?");
  return visit("rm_entitytest");
}

const ConsoleCommands developer_rooms_commands{{
    {.words = {"devroom", "map devroom", "карта разраб"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return visit("rm_devroom"); }},
    {.words = {"entity", "entityroom", "map entitytest", "map entity"}, .run = visit_entity_test},
    {.words = {"monstertest", "map monstertest", "карта монстры"},
     .run = [](ConsoleLine&) { return visit("rm_monstertest"); }},
    {.words = {"map tiled", "карта тайлид"},
     .run = [](ConsoleLine&) { return visit("rm_import_from_tiled", leave_as_wished); }},
}};

}  // namespace
