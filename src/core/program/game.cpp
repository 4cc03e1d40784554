#include "core/program/game.h"

#include "core/globals_game.h"
#include "core/read_only_constants.h"
#include "level/controller_object.h"
#include "level/globals_achievements.h"
#include "level/globals_level.h"
#include "level/room_changes.h"
#include "runtime/room.h"
#include "save/globals_save.h"
#include "world/levelflow/level_end_object.h"
#include "world/levelflow/level_exit.h"
#include "world/props/illusionary_devilbox_object.h"

namespace {

// Whoever closes the game keeps what they have won: a save that was asked for, a level that is over, since the next one
// begins with a save, and the end of the story or of a run, whose figures reward it. False once nothing is left to do.
bool keep_what_is_won() {
  using namespace global;
  for (IllusionaryDevilboxObject& cube : all<IllusionaryDevilboxObject>()) cube.lead_out();
  ControllerObject* level = first<ControllerObject>();
  if (level && arcade_finish) level->level_completed = true;  // the map hears that it was won
  const bool last_film = room::current() == Room("rm_level_outro") && achiev_stat_ending;
  if (last_film || room::current() == Room("rm_credits") || (level && arcade_finish))
    suppress_room_goto("rm_menu_totalstats");
  else if (exists<LevelEndObject>() || (level && level->level_completed))
    go_to_next_level();
  else
    return level && (game_save_block || !level->level_init);
  return true;
}

}  // namespace

const program::Game& the_game() {
  static const program::Game game{.title = "Nocthera",
                                  .first_room = "rm_loading",
                                  .before_first_room = build_read_only_constants,
                                  .world_rests = &global::game_freeze,
                                  .before_end = keep_what_is_won};
  return game;
}
