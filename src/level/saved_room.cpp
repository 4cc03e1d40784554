#include "level/saved_room.h"

void game_nload_room() {}
