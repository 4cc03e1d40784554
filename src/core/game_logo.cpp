#include "core/game_logo.h"

GameLogo& game_logo() {
  static GameLogo logo;
  return logo;
}
