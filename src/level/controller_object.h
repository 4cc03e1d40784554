#pragma once

#include <string>
#include <utility>
#include <vector>

#include "core/timer.h"
#include "core/world_hold.h"
#include "level/inspector_names.h"
#include "level/level_map.h"
#include "render/screen_overlays.h"
#include "runtime/instances.h"
#include "runtime/sound.h"
#include "runtime/surface.h"

// Marks a thing that the player can use, for one frame.
struct InteractionMarker {
  double x, y;
  int type;  // frame of its sign: 3 pickup, 4 sigil, 5 corpse or soul, 6 gift, 7 locked door, 9 tomb, 10 usable thing
};

// A hint's request, the frame of its animation, and how often that was shown.
#define LEVEL_HINT(name)                 \
  VARIABLE_NOT_SAVED(bool, name, false)  \
  VARIABLE_NOT_SAVED(double, name##_frame, 0) \
  VARIABLE_NOT_SAVED(int, name##_times, 0)

// The rules of a level, one for each level room: meters, powers, saving, death, camera, and what sleeps. Its position
// is the point that the camera follows.
//
// Durations count thirtieths of a second.
class ControllerObject : public Instance {
  OBJECT(ControllerObject, "obj_controller", Instance)

  // Things that the player can use tell so in every frame.
  void interaction_add(const InteractionMarker& marker);
  std::vector<InteractionMarker> interactions;

  // The view is there in this frame, and what lies there is awake.
  void look_at_once(double x, double y);

  void sorceryStart();
  void sorceryAbort();
  void on_level_finish_or_abandon();

  // Health bars above all monsters of a type.
  void hud_draw_monsterhp(Sprite bar, const ObjectType& type);
  void hud_draw_monsterhp_hd(const ObjectType& type);

  // How the level began and how it ends.
  VARIABLE(int, delta_fix, 0)  // frames since the start, up to 2; in the first the world stands still
  VARIABLE(bool, level_init, false)  // the first frame of the rules is over
  VARIABLE(bool, level_completed, false)  // an exit was taken
  VARIABLE(double, level_fade_alpha, 1)   // of the black over the level
  VARIABLE(bool, event_giftInit, false)   // looked whether it is Christmas
  LevelMap map;

  // Meters.
  VARIABLE(double, restore_sanity_timer, 0)
  VARIABLE(double, restore_toxins_timer, 0)
  VARIABLE(double, restore_health_timer, 0)
  VARIABLE(double, restore_maniac_timer, 0)
  VARIABLE(bool, player_alive_term, false)      // as this frame began
  VARIABLE(bool, player_infection_term, false)  // infected, or in the personal hell
  VARIABLE(bool, playerRaiseScream, false)      // back from the hell, the player had the chance to say so
  VARIABLE(double, personalreturn_timer, 0)

  // Powers: whole seconds, and the units of the current one.
  VARIABLE(double, sorceryTimer, 0)
  VARIABLE(double, sorcerySeconds, 0)
  VARIABLE(double, sorceryAlpha, 0)
  PlayingSound sorcery_music;
  VARIABLE(double, quadTimer, 0)
  VARIABLE(double, quadSeconds, 0)
  VARIABLE(double, protectionTimer, 0)
  VARIABLE(double, protectionSeconds, 0)
  VARIABLE(double, visionTimer, 0)
  VARIABLE(double, visionSeconds, 0)
  VARIABLE(double, nukeTimer, 0)
  VARIABLE(double, nukeSeconds, 0)
  VARIABLE(double, nuke_L, -64)  // heights of the two glows at the sides of the screen
  VARIABLE(double, nuke_R, 304)
  VARIABLE(double, nuke_fx_timer, 0)
  VARIABLE(bool, nuke_fx_pos, false)

  // Death.
  VARIABLE(bool, deathIsPlayed, false)
  VARIABLE(double, timerToDeath, 100)
  VARIABLE(double, deathAlpha, 1)
  VARIABLE(double, bloodscreen_scaleA, 0)
  VARIABLE(double, bloodscreen_scaleB, 0)
  VARIABLE(double, lanternAlpha, 0)
  VARIABLE(bool, soundLanternPlayed, false)
  VARIABLE(int, death_screen_color, 11842815)
  VARIABLE(int, hell_preparation, 0)
  VARIABLE(bool, personal_enter, false)  // the level is left for the personal hell
  VARIABLE(bool, personal_leave, false)  // the personal hell is left for the level

  // Saving.
  WorldHold saving_hold;
  VARIABLE(bool, game_autosave, false)
  VARIABLE(int, onsave_state, 0)
  VARIABLE(double, onsave_alpha, 0)
  VARIABLE(double, onsave_index, 0)  // frame of the saving animation
  VARIABLE(bool, game_save_progress, false)
  VARIABLE(double, timer_game_saved, 0)
  VARIABLE(bool, term_game_saved, false)
  VARIABLE(bool, deathrunDelete, false)

  // The camera looks once at whom the player aims.
  VARIABLE(bool, auto_aiming, false)
  VARIABLE(InstanceRef, auto_aiming_target_id, {})

  // What the screen shows.
  LegacyHealthOverlay overlay_wounds{"spr_overlay_wounds", 20, 50};
  LegacyHealthOverlay overlay_toxins{"spr_overlay_toxins", 28.75, 46};
  LegacyAgonyPulse agony_wounds{"spr_agonyScreen", color::red, 0, 20, 0.5};
  LegacyAgonyPulse agony_toxins{"spr_poisonedScreen", color::olive, 0, 23, 0.75};
  Surface surface_bloom, surface_lightmap;
  double diagonal = 0;  // of the view when those were made
  VARIABLE(double, pain_alpha, 0)  // 1 while the flash runs
  VARIABLE(double, painRGB, 0)     // it turns from red to white
  VARIABLE(double, protecAlpha, 0)
  VARIABLE(bool, panic_screamer, false)
  VARIABLE(double, panicPulseAmnim, 0)
  Timer panic_timer{1};
  VARIABLE(bool, maniac_screen_draw, false)
  VARIABLE(double, maniac_screen_alpha, 0)
  VARIABLE(double, infection_alpha, 0)
  VARIABLE(double, infection_image, 0)
  VARIABLE(double, noise, 0)  // frame of the film grain
  VARIABLE(bool, voidout, false)
  VARIABLE(bool, secretMessage, false)
  VARIABLE(double, secretMessageTimer, 0)

  // The HUD.
  VARIABLE(bool, hud_term_monsterhp, false)
  VARIABLE(Sprite, hud_portrait, "spr_HUD_Zoz_default")
  VARIABLE(double, hud_image_index, 0)
  VARIABLE(double, hud_item_index, 0)
  VARIABLE(bool, hud_maniac_term, false)
  VARIABLE(ListRef, hud_key_custom, std::make_shared<List>())
  Timer hud_noise_timer{1};
  // Frame of the glare on a cell whose thing was just picked up, -1 for none.
  struct PickupGlare {
    double melee = -1, fireball = -1, plasma = -1, shaft = -1, teleport = -1, sorcery = -1;
    double key_steel = -1, key_brass = -1, key_copper = -1;
  };
  PickupGlare hud_item_pickup;
  std::vector<std::pair<double, std::string>> inspector_array;  // depths and names of what lies under the cursor
  InspectorNames exp_objects;

  // The door that the player stands at, for developers.
  VARIABLE(InstanceRef, doorFixDoorID, {})
  VARIABLE(InstanceRef, doorFixDoorWallID, {})

  // Volumes that the console's music-only switch has put aside; -1 none.
  VARIABLE(double, stored_config_sound, -1)
  VARIABLE(double, stored_config_voice, -1)

  // Hints. The last two last for one frame.
  LEVEL_HINT(hint_run)
  LEVEL_HINT(hint_sneak)
  LEVEL_HINT(hint_flashlight)
  LEVEL_HINT(hint_map)
  LEVEL_HINT(hint_knife)
  LEVEL_HINT(hint_needles)
  LEVEL_HINT(hint_wrench)
  LEVEL_HINT(hint_fireball)
  LEVEL_HINT(hint_plasma)
  LEVEL_HINT(hint_shaft)
  LEVEL_HINT(hint_modifier_melee)
  LEVEL_HINT(hint_modifier_fireball)
  LEVEL_HINT(hint_modifier_plasma)
  LEVEL_HINT(hint_teleball)
  LEVEL_HINT(hint_sorcery)
  LEVEL_HINT(hint_modifier_tele)
  LEVEL_HINT(hint_voidball)
  LEVEL_HINT(hint_voidout)
  VARIABLE(double, hint_panic_timer, 0)
  VARIABLE(int, hint_current, -1)
  VARIABLE(bool, hint_interact, false)
  VARIABLE(bool, hint_sacrifice, false)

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

  // One frame of the rules, in this order.
  void play_by_the_rules();
  void look_for_christmas();
  void recover();
  void obey_god_mode();
  void recover_from_hell();
  void panic();
  void pay_for_kills();
  void run_sorcery();
  void feed_overlays();
  void bleed_over_the_screen();
  void follow_the_maniac();
  void feel_pain();
  void flash();
  void die();
  void end_invulnerability();
  void suffer_infection();
  void die_by_the_lantern();
  void run_runes();
  void glare_at_pickups();
  void save_at_the_start();
  void count_time();
  void run_save();
  void show_saved_notice();
  void age_secret_message();
  void fade_level();
  void delete_deathrun_saves();
  void watch_for_achievements();
  void show_hints();

  // Steps of the above.
  void sweep_nuke_glows();
  void play_death();
  void go_to_personal_hell();
  void write_requested_save();
  void note_save(const std::string& path, bool written);
  void cull();
  void follow_player();
  void follow(double x, double y, double inertia);
  void place_view();
  void roll_view();

  WorldHold opening_hold_;
  std::string unwritten_save_;  // the file of a save that failed, until the player is told
  bool checkcursor_ = false, checkhud_ = false;  // the interface as it was before the level
};
