#include "core/program/game.h"

#include "core/globals_game.h"
#include "core/read_only_constants.h"
#include "level/controller_object.h"
#include "save/globals_save.h"

const program::Game& the_game() {
  static const program::Game game{.title = "Nocthera",
                                  .first_room = "rm_loading",
                                  .before_first_room = build_read_only_constants,
                                  .world_rests = &global::game_freeze,
                                  .saves = [] { return global::game_save_block && exists<ControllerObject>(); }};
  return game;
}
