#pragma once

#include "text/thoughts.h"

// In the story she thinks it in passing when it is news to her: the first time in a game.
void think_once(bool& known, text::thought::Id thought);
