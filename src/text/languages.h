#pragma once

// The languages in the order of the player's preference, whose file counts them: a new one goes to the end.
// EVERY_LANGUAGE(menu::) is the list "menu::english, menu::russian", and so on.
#define EVERY_LANGUAGE(of)                                                                                       \
  of english, of russian, of french, of belarusian, of polish, of ukrainian, of german, of hungarian, of czech, \
      of spanish, of norwegian

namespace language {
enum : int { EVERY_LANGUAGE(), count };
}
