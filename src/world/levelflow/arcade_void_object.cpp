#include "world/levelflow/arcade_void_object.h"

#include "core/game_time.h"
#include "world/levelflow/level_exit.h"

void ArcadeVoidObject::step() {
  if ((void_rotation += world_units()) > 360) void_rotation = 0;
}

void ArcadeVoidObject::touch_player(Instance&) { finish_run(); }
