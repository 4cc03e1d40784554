#pragma once

#include <vector>

#include "core/hold.h"
#include "level/inspector_names.h"
#include "level/level_map.h"
#include "level/rules/death.h"
#include "level/rules/feelings.h"
#include "level/rules/hints.h"
#include "level/rules/hud_memory.h"
#include "level/rules/powers.h"
#include "level/rules/recovery.h"
#include "level/rules/saving.h"
#include "render/view_square.h"
#include "runtime/instances.h"

// Marks a thing that the player can use, for one frame.
struct InteractionMarker {
  double x, y;
  int type;  // frame of its sign: 3 pickup, 4 sigil, 5 corpse or soul, 6 gift, 7 door, 9 tomb, 10 usable thing, 11 lock
  bool by_holding = false;  // the key must stay down
};

// The rules of a level, one for each level room: the groups below, the camera, and what sleeps. Its position is the
// point that the camera follows.
//
// Durations count thirtieths of a second.
class ControllerObject : public Instance {
  OBJECT(ControllerObject, "obj_controller", Instance)

  // Things that the player can use tell so in every frame.
  void interaction_add(const InteractionMarker& marker);
  std::vector<InteractionMarker> interactions;

  // The view is there in this frame, and what lies there is awake.
  void look_at_once(double x, double y);

  void on_level_finish_or_abandon();
  void give_back_volumes();  // if the console has put them aside

  // Health bars above all monsters of a type.
  void hud_draw_monsterhp(Sprite bar, const ObjectType& type);
  void hud_draw_monsterhp_hd(const ObjectType& type);

  // How the level began and how it ends.
  VARIABLE(int, delta_fix, 0)  // frames since the start, up to 2; in the first the world stands still
  VARIABLE(bool, level_init, false)  // the first frame of the rules is over
  VARIABLE(bool, level_completed, false)  // an exit was taken
  VARIABLE(double, level_fade_alpha, 1)   // of the black over the level
  VARIABLE(bool, event_giftInit, false)   // looked whether it is Christmas
  VARIABLE(bool, personal_leave, false)   // the personal hell is left for the level
  VARIABLE(bool, player_alive_term, false)  // as this frame began

  // The groups of rules.
  LevelMap map;
  PART(Recovery, recovery)
  PART(Feelings, feelings)
  PART(Death, death)
  PART(Powers, powers)
  PART(HudMemory, hud)
  PART(Saving, saving)
  PART(Hints, hints)

  // The camera looks once at whom the player aims.
  VARIABLE(bool, auto_aiming, false)
  VARIABLE(InstanceRef, auto_aiming_target_id, {})

  ViewSquare surface_bloom, surface_lightmap;
  VARIABLE(bool, voidout, false)
  InspectorNames exp_objects;

  // The door that the player stands at, for developers.
  VARIABLE(InstanceRef, doorFixDoorID, {})
  VARIABLE(InstanceRef, doorFixDoorWallID, {})

  // Volumes that the console's music-only switch has put aside; -1 none.
  VARIABLE(double, stored_config_sound, -1)
  VARIABLE(double, stored_config_voice, -1)

  void created() override;
  void room_start() override;
  void begin_step() override;
  void input() override;
  void step() override;
  void end_step() override;
  void draw() override;
  void draw_gui() override;
  void room_end() override;
  void clean_up() override;

 private:
  void open();
  void play_by_the_rules();
  void look_for_christmas();
  void count_time();
  void fade_level();
  void watch_for_achievements();
  void cull();
  void draw_health();
  void follow_player();
  void follow(double x, double y, double inertia);
  void place_view();
  void roll_view();

  WorldHold opening_hold_;
  bool has_ended_ = false;
  bool checkcursor_ = false, checkhud_ = false;  // the interface as it was before the level
};
