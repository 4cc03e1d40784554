#pragma once

#include <array>
#include <optional>
#include <string>

#include "core/variable_notes.h"
#include "player/character_look.h"
#include "runtime/instances.h"
#include "runtime/sound.h"
#include "runtime/surface.h"
#include "world/ways/own_step.h"

// The player's character. Its meters, runes and weapons are globals, since they outlive the room; here is what belongs
// to the body: where it walks, how it looks and what holds it.
class PlayerObject : public Instance {
  OBJECT(PlayerObject, "obj_Player", Instance)

  // Looks.
  VARIABLE(std::string, e_name, "!Player")
  // "" the custom character, "!Zoz" … a preset, "!Invisible", or the name of a picture.
  VARIABLE(std::string, e_sprite, "")
  VARIABLE(std::string, e_assets_folder, "")  // of the picture
  VARIABLE(std::string, e_term_sprite, "")  // what it looked like before the console made it invisible
  VARIABLE(bool, e_player_male, false)      // its voice
  VARIABLE(Sprite, e_temp_sprite, Sprite())  // the loaded picture; none while it is put together from parts
  VARIABLE(std::string, e_temp_sprite_name, "")
  VARIABLE(std::string, e_temp_asset_folder, "")
  VARIABLE(bool, player_sprite_set, false)  // put together from parts
  MAPS_LEAVE_OUT("e_temp_sprite", "e_temp_sprite_name", "xx", "yy")
  VARIABLE(int, sprite, 0)  // its facing: a row of the pictures
  VARIABLE(double, image_indexx, 0)     // frame of its animation
  VARIABLE(double, image_lindexx, 666)  // the one before
  VARIABLE(bool, dance, false)
  VARIABLE(double, anim_dance, 0)
  VARIABLE(bool, anim_dance_side, false)  // the half of the dance that isn't mirrored
  VARIABLE(bool, seat, false)
  VARIABLE(bool, scarf_enabled, false)
  VARIABLE(int, wounds_state, 0)     // 0 well to 3 badly hurt
  VARIABLE(bool, ded, false)         // the death animation has begun
  VARIABLE(bool, telefraged, false)  // torn apart by a teleport: there is no body
  VARIABLE(bool, magic_is_charging, false)
  VARIABLE(double, magic_charging_image, 0)
  VARIABLE(bool, horn_light_on, false)
  VARIABLE(double, horn_y, 0)  // across: the tip of the horn
  VARIABLE(double, horn_x, 0)  // down
  VARIABLE(int, horn_color, 0xffffff)

  // The light of the vision rune, blue (a) and white (b).
  VARIABLE(double, vision_alpha_a, 0)
  VARIABLE(double, vision_alpha_b, 1)
  VARIABLE(bool, vision_side, true)
  VARIABLE(double, vision_timer, 0)

  // The protection of a sigil: 2 when the player saves, 0 two seconds later.
  VARIABLE(double, player_sigil_buff, 0)
  VARIABLE(bool, player_sigil_buff_visible, true)
  VARIABLE(double, player_sigil_buff_y_offset, 14)

  // Walking.
  VARIABLE(double, xx, 0)  // where it walks to
  VARIABLE(double, yy, 0)
  VARIABLE(double, spd, 0)  // pixels walked in this step; 0 when it stands
  VARIABLE(int, control_classic_move, 32)  // key: Space
  VARIABLE(int, control_rpg_move, 2)       // mouse button: the right one
  VARIABLE(bool, control_shooter_up, false)
  VARIABLE(bool, control_shooter_down, false)
  VARIABLE(bool, control_shooter_left, false)
  VARIABLE(bool, control_shooter_right, false)
  VARIABLE(bool, manual_control, false)   // moved by the player's own hand in this frame
  VARIABLE(bool, joystick_on_use, false)  // by a stick
  VARIABLE(bool, player_sneaking, false)
  VARIABLE(bool, player_custom_speed, false)     // a scripted scene sets `spd`
  VARIABLE(bool, player_custom_teleport, false)  // a scripted scene flies it
  VARIABLE(InstanceRef, wpt, InstanceRef())      // the waypoint of the scene
  VARIABLE(double, npcstuck, 0)  // units for which those who follow it keep out of its way
  VARIABLE(double, another_brick_in_the_wall, 0)  // units spent walking into a wall
  VARIABLE(int, frostbite_level, 0)  // 0 to 3
  VARIABLE(double, freeze_timer, 60)
  VARIABLE(bool, hooked, false)

  // Where it is, as the last collisions told, and where it last stood safely.
  VARIABLE(bool, player_stuck, false)
  VARIABLE(bool, player_in_zone, false)
  VARIABLE(bool, player_near_door, false)
  VARIABLE(double, player_last_x, 0)
  VARIABLE(double, player_last_y, 0)
  VARIABLE(double, player_far_from_door_last_x, 0)
  VARIABLE(double, player_far_from_door_last_y, 0)

  // What monsters and darkness notice.
  VARIABLE(bool, scary_crawling, false)  // it crawls past a monster
  VARIABLE(bool, shot_moment, false)     // a shot was fired in this frame
  VARIABLE(bool, is_flashlight_free, false)  // the flashlight follows the cursor, not the face

  VARIABLE(bool, allow_monster_telefrag, false)  // it has just materialised: whom it touches is torn apart
  VARIABLE(double, panic_times, 0)  // presses against the infection
  static constexpr double panic_that_frees = 25;  // one more does
  VARIABLE(double, panic_timer, 100)

  Emitter teleport_emitter;  // lent to its teleballs
  PlayingSound flashlight_burn_sound;

  // What shadows are made of.
  Sprite shadow_sprite;
  double shadow_frame = 0;
  Surface player_surface, shadow_surface;

  // Its voice. Whoever lets it speak picks one line at random.
  std::array<Sound, 3> death_sound;  // of wounds, toxins and fear
  std::array<Sound, 3> player_voice_pain_low, player_voice_pain_med, player_voice_pain_high, player_voice_pain_critical;
  std::array<Sound, 4> player_voice_panic;
  std::array<Sound, 4> player_voice_kill_low{"sound_player_vo_killLow0", "sound_player_vo_killLow1",
      "sound_player_vo_killLow2", "sound_player_vo_killLow3"};
  std::array<Sound, 4> player_voice_kill_med{"sound_player_vo_killMed0", "sound_player_vo_killMed1",
      "sound_player_vo_killMed2", "sound_player_vo_killMed3"};
  std::array<Sound, 4> player_voice_kill_high{"sound_player_vo_killHigh0", "sound_player_vo_killHigh1",
      "sound_player_vo_killHigh2", "sound_player_vo_killHigh3"};
  std::array<Sound, 4> player_voice_tele_low{"sound_player_vo_teleLow0", "sound_player_vo_teleLow1",
      "sound_player_vo_teleLow2", "sound_player_vo_teleLow3"};
  std::array<Sound, 4> player_voice_tele_high{"sound_player_vo_teleHigh0", "sound_player_vo_teleHigh1",
      "sound_player_vo_teleHigh2", "sound_player_vo_teleHigh3"};
  std::array<Sound, 4> player_voice_locked{"sound_player_vo_locked0", "sound_player_vo_locked1",
      "sound_player_vo_locked2", "sound_player_vo_locked3"};
  std::array<Sound, 4> player_voice_empty{"sound_player_vo_empty0", "sound_player_vo_empty1",
      "sound_player_vo_empty2", "sound_player_vo_empty3"};
  std::array<Sound, 4> player_voice_raise_low{"sound_player_vo_raiseLow0", "sound_player_vo_raiseLow1",
      "sound_player_vo_raiseLow2", "sound_player_vo_raiseLow3"};
  std::array<Sound, 4> player_voice_raise_high{"sound_player_vo_raiseHigh0", "sound_player_vo_raiseHigh1",
      "sound_player_vo_raiseHigh2", "sound_player_vo_raiseHigh3"};

  void created() override;
  void begin_step() override;
  void input() override;
  void step() override;
  void end_step() override;
  void draw() override;
  void clean_up() override;

  void end_way();  // it wants to be where it is
  void stop_short() {  // a touch ends its way, unless a scene leads it
    if (!wpt) end_way();
  }
  void stand();    // and doesn't move on in this step

  // Moves by a stick, -1 to 1 each way. Against an infection every change of side counts as a press.
  void set_joystick_move(double across, double down);

  // Ends a flight: the body is back where it is now. `cost` is paid in late laps of the deathrun.
  void teleport_materialize(double cost = 1, bool destroy_teleballs = true);
  void start_infection();
  void freeze();  // a bit more
  void do_panic(double presses);

  // Applies `e_sprite`; true when the look is put together from parts.
  bool player_set_character();
  void reappear();  // whom the console made invisible
  void dress();     // in the story she is Zoz, elsewhere the character that the player has built

  // A rectangle of the character's sheet, with what the game has left on it.
  void draw_custom_character(const SheetPlace& place) const;
  void draw_preset_character(const SheetPlace& place) const;

  COLLISION("obj_solidstructure", touch_structure);
  COLLISION("obj_solidwall", touch_wall);
  COLLISION("obj_legacy_halfwall", touch_halfwall);
  COLLISION("obj_doorwall", touch_doorwall);
  COLLISION("obj_checkbox", touch_zone);
  COLLISION("obj_dev_materials", touch_floor);
  COLLISION("obj_cycler_diningChairF", touch_chair);
  COLLISION("obj_illusionary_pillowA", touch_pillow);
  COLLISION("obj_Slime", touch_slime);
  COLLISION("obj_wraithPike", touch_wraith_pike);
  COLLISION("obj_NightmarishPike", touch_nightmarish_pike);
  COLLISION("obj_NightmarishHook", touch_hook);

 private:
  // What a frame consists of.
  void live();
  void player_setup();
  void notice_doors();
  void follow_hook();
  void crawl_past_monsters();
  void act();
  void publish_noise();
  void animate();
  void die();
  void burn_darkness();
  void fade_sigil_buff();
  void push_followers();
  void count_walls();
  void pulse_vision();

  // Walking.
  void read_controls();
  void update_movement_modifiers();
  void player_control_shooter();
  void player_control_classic();
  void player_control_rpg();
  void walk_to_cursor(bool held, bool released);
  void player_control_joystick(double across, double down);
  void push_along(double across, double down);
  void player_speed_set();
  void walk_to_destination();
  void player_movement_sequence();
  void step_to_destination();
  double way_left() const;

  // Flight, infection and walls.
  void follow_teleball();
  void panic();
  void exit_solid();
  void back_from_door();
  void be_telefragged();
  void be_pierced(Instance& pike, bool freezes);

  // Looks.
  bool draws_from_picture() const;
  CharacterLook look() const;
  CharacterMarks marks() const;
  std::optional<SheetPlace> current_cell() const;
  void render_character();
  void draw_charge();

  Foothold foothold_;
  double last_across_ = 0, last_down_ = 0;  // of the stick during an infection
};
