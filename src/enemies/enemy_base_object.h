#pragma once

#include <array>
#include <string>

#include "core/variable_notes.h"
#include "level/placement_flags.h"
#include "player/facing.h"
#include "runtime/instances.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"
#include "world/ways/own_step.h"

enum class Kill;
class Hit;
class PlayerObject;

// The pictures of a monster or a person: rows 0 to 3 are the facings right, back, left and front, standing and
// walking. Row 4 is the corpse, whole and gibbed; row 5 the blow to the left and to the right, or how a person sits.
// From row 6 on come what a few monsters do from afar.
using SpriteTable = std::array<std::array<Sprite, 2>, 9>;

// What all monsters and people share. When one goes in play, it leaves `drop` behind and sets off `e_target`.
class EnemyBaseObject : public Instance {
  OBJECT(EnemyBaseObject, "obj_enemy_base", Instance)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  VARIABLE(std::string, e_target, "")  // activated when it is gone
  VARIABLE(std::string, drop, "")      // the type that it leaves behind
  VARIABLE(bool, e_fx, true)           // in a puff of smoke
  VARIABLE_NOT_SAVED(bool, level_end_block, false)  // it goes without either
  VARIABLE(bool, lantern_immunity, false)    // the lanterns leave it alone
  VARIABLE(bool, randomrun_immunity, false)  // random runs leave it as it is
  PLACEMENT_FLAGS

  VARIABLE(double, monster_hp, 100)
  VARIABLE(double, spawnHp, 100)  // full health
  VARIABLE(bool, init, false)     // its first frame is over

  // Wandering: pixels each way, and units between two walks and on the way.
  VARIABLE(bool, wandering, false)
  VARIABLE(int, wandering_distance, 64)
  VARIABLE(int, wandering_minwait, 150)
  VARIABLE(int, wandering_maxwait, 300)
  VARIABLE(int, wandering_minstop, 90)
  VARIABLE(int, wandering_maxstop, 150)
  VARIABLE_NOT_SAVED(double, wait_timer, 0)
  VARIABLE_NOT_SAVED(double, stop_timer, 0)

  VARIABLE(double, xx, 0)  // where it walks to
  VARIABLE(double, yy, 0)
  VARIABLE(int, current_state, 0)  // what people do
  VARIABLE_NOT_SAVED(double, spd, 0)  // pixels walked in this step
  VARIABLE_NOT_SAVED(double, spd_custom, 0)  // how fast a scripted scene moves people
  VARIABLE_NOT_SAVED(InstanceRef, wpt, InstanceRef())  // the waypoint of the scene

  VARIABLE_NOT_SAVED(bool, on_alert, false)  // it chases the player
  VARIABLE_NOT_SAVED(bool, monsterAtack, false)
  VARIABLE_NOT_SAVED(double, monster_chase_time, 0)   // units that it chases on, beyond its kind's
  VARIABLE_NOT_SAVED(double, forget_player_timer, 0)  // units without sight of the player
  VARIABLE(bool, wrenchTerm, true)  // nothing but wrenches has hit it

  VARIABLE_NOT_SAVED(int, sprite, 0)  // its facing: a row of the pictures
  VARIABLE_NOT_SAVED(double, image_indexx, 0)
  VARIABLE_NOT_SAVED(double, image_lindexx, 666)
  SpriteTable spr{};

  // What shadows are made of.
  Sprite shadow_sprite;
  double shadow_frame = 0;

  VARIABLE(Sound, snd_alert, Sound())
  VARIABLE(Sound, snd_pain, Sound())
  VARIABLE(Sound, snd_death, Sound())
  VARIABLE(Sound, snd_gore, "snd_violence_gore")
  VARIABLE(Sound, snd_gibbed, "snd_violence_gibbed")
  VARIABLE(Sound, snd_telefrag, "sound_playerTelefrag1")
  MAPS_LEAVE_OUT("xx", "yy", "monster_chase_time", "snd_alert", "snd_pain", "snd_death")  // not an asset among them
  Emitter e_temp_emitter;  // its remains keep it, so that the death cry is heard to its end

  EnemyBaseObject() { image_speed = 0; }

  void created() override;
  void begin_step() override;
  void room_end() override { level_end_block = true; }
  void clean_up() override;

  // Moves it there, or to the nearest place where it can stand.
  void set_position(double x, double y);
  // Looks for a place to wander to and makes it the goal.
  bool wayfind(double range);
  virtual bool can_walk() const { return true; }
  void stand();  // the way ends here
  void stop_short() {  // a touch ends it, unless a scene leads them
    if (!wpt) stand();
  }
  // Where it was put it steps out of what is solid, as it does where it was made.
  void find_footing() { frames_to_find_footing_ = time_to_find_footing; }
  bool wander(bool walked);  // `walked`: it moved in the frame before. True when it sets out

  void monster_animation(bool walks);  // turns it to where it goes

  // Its picture for where it looks and whether it walks.
  Sprite current_cell() const { return spr[static_cast<std::size_t>(known_facing(sprite))][spd > 0]; }

  // On its emitter.
  PlayingSound monster_audio_play(Sound sound);

  // The ways to die. Each leaves its remains and removes it.
  void monster_death(bool by_player = false);
  void monster_death_violent(double direction, bool by_player = false);  // blown to pieces, that way
  void monster_death_violent() { monster_death_violent(chance::whole(0, 360)); }
  void monster_telefrag(bool by_player = false);

  COLLISION("obj_dev_materials", touch_floor);
  COLLISION("obj_world", touch_world);
  COLLISION("obj_event_gift", touch_gift);

 protected:
  Foothold foothold_;

  // What touches do to whoever has a body. Nobody moves whoever stands free, but monsters and people keep apart. Only whom a
  // scene leads gets past those who aren't standing on the very place.
  bool slips_past(const Instance& other) const { return wpt && !other.box().contains(xx, yy); }
  void meet_structure(Instance& structure);
  void meet_player(PlayerObject& player);
  virtual void make_room(const Instance& other);

  bool bursts_from(const Hit& shot) const;
  virtual void award(Kill kill);  // the player has killed it: what that counts

 private:
  void leave_drop();

  static constexpr int time_to_find_footing = 2;  // frames: the touches of this one may be over
  int frames_to_find_footing_ = time_to_find_footing;
};
