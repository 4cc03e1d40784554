#include "core/game.h"

const program::Game& the_game() {
  static const program::Game game{.title = "Nocthera", .first_room = "rm_loading", .before_first_room = [] {}};
  return game;
}
