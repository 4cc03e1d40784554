#pragma once

#include "newcore/assets/asset_manager.h"
#include "newcore/input/cursor.h"
#include "newcore/input/gamepad_manager.h"
#include "newcore/input/player_controller.h"
#include "newcore/level/entity_manager.h"
#include "newcore/level/level_controller.h"
#include "newcore/level/save_system.h"
#include "newcore/render/camera.h"
#include "newcore/render/film_grain.h"
#include "newcore/render/flare_system.h"
#include "newcore/render/light_system.h"
#include "newcore/render/particle_controller.h"
#include "newcore/render/player_gui.h"

// Owns every service of the new core and runs them in their order. The hooks of rooms and of the program are called
// in both cores, those of each frame only in the new one. Members meet each other only after all are made.
class GameController {
 public:
  void early_update() {}
  void update();
  void late_update();
  void draw();
  void draw_gui();
  void room_start();
  void room_end();
  void programme_start();
  void programme_end();
  void async_system(const Record& event);
  void clear();

  AssetManager asset_manager;
  PlayerController player_controller;
  PlayerGUI player_gui;
  Camera camera{320, 180};
  LightSystem light_system;
  LensFlareSystem flare_system;
  Cursor cursor;
  FilmGrain film_grain{true, 0.1};
  ParticleController particle_controller;
  LevelController level_controller;
  SaveSystem save_system;
  EntityManager entity_manager;
  GamepadManager gamepad_manager;
};

// The one that the program runs.
GameController& new_core();
