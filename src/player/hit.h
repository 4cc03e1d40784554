#pragma once

#include "core/globals_game.h"
#include "runtime/collision.h"
#include "runtime/instance.h"
#include "runtime/sound.h"

// Something that hurts touches something. Whoever can be hit says in one place what that does to it:
//
//   // A pipe that leaks once it was hit.
//   TAKES_HITS { if (break_once()) hit.stop(); }
//
// It comes anew in every frame of the touch, also from a weapon that has already struck somebody else: see spent(). While
// the world stands still, nothing hits.
class Hit {
 public:
  enum Kind {
    shot, blow,       // of the player's weapons
    spit,             // whatever monsters throw
    teleball, shaft,  // of the player's spells
    blast,            // a burning piece of an explosion
    gore,             // a piece of somebody
  };

  explicit Hit(Instance& weapon);

  const Kind kind;
  bool by_weapon() const { return kind == shot || kind == blow || kind == spit; }
  Instance& weapon;
  const double damage;  // of shots and blows

  // Blows hurt more whoever didn't expect them.
  double damage_to(bool unaware) const { return kind == blow && unaware ? 2 * damage : damage; }

  bool spent() const;
  void spend();  // it ends here: shots burst, a blow strikes nobody else, a piece of an explosion goes out
  void stop();   // the same, but a blow goes on

  // Whether it wounds a creature now: no wall lies between, and a blow has reached the frame in which it strikes. Then
  // it is spent, and the creature bleeds.
  bool wounds(const Instance& creature, collision::Shape sight = collision::Shape::box);

  // Whether it strikes a prop now: a blow strikes one prop in its life and goes on, all else ends there.
  bool strikes_prop();
  bool struck_prop() const;  // it is a blow that has

  // A teleball turns back from a prop.
  void bounce_off(const Instance& prop);
};

// What a shot sounds like in flesh.
Sound sound_of_flesh();

// In a type: all that can hit it reaches its be_hit(), which the types below may override.
#define TAKES_HITS                                                          \
  COLLISION("obj_weapon_projectile", hit_by_weapon) { take(other); }        \
  COLLISION("obj_enemyProjectile", hit_by_monster) { take(other); }         \
  COLLISION("obj_teleball", hit_by_teleball) { take(other); }               \
  COLLISION("obj_shaft", hit_by_shaft) { take(other); }                     \
  COLLISION("obj_part_explo_piece", hit_by_explosion) { take(other); }      \
  COLLISION("obj_gib", hit_by_gore) { take(other); }                        \
  void take(Instance& weapon) {                                             \
    if (global::game_freeze) return;                                        \
    Hit hit(weapon);                                                        \
    be_hit(hit);                                                            \
  }                                                                         \
  virtual void be_hit(Hit& hit)
