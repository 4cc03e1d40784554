#include "core/program/game.h"

#include "core/globals_game.h"
#include "core/read_only_constants.h"

const program::Game& the_game() {
  static const program::Game game{.title = "Nocthera",
                                  .first_room = "rm_loading",
                                  .before_first_room = build_read_only_constants,
                                  .world_rests = &global::game_freeze};
  return game;
}
