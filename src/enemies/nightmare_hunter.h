#pragma once

#include "enemies/enemy_object.h"

// What the nightmare and the nightmarish share: they also attack from afar.
class NightmareHunter : public EnemyObject {
 public:
  // Known by name in either type; see SLIME_FIELDS.
  double slimeTimer = 0;      // units since the last shot
  bool slimeStarted = false;  // an attack from afar was chosen
  bool slimeAtack = false;    // and is seen

  void step() override;
  void draw() override;

 protected:
  using EnemyObject::EnemyObject;

  void monster_attack() override;

  void throw_slime(double aside = 0);  // degrees
  double aim(double speed) const;      // for something that flies so many pixels per unit

 private:
  virtual std::size_t cells_from_afar() const { return 6; }  // their row of the pictures
  virtual void begin_from_afar() {}
  virtual void act_from_afar(int frame) = 0;  // that was just entered
  virtual void end_from_afar() { monsterAtack = false; }
  void attack_from_afar();
};

#define SLIME_FIELDS                                                                                           \
  static inline const VariableDeclaration slime_timer_declared_{type(), "slimeTimer", &Self::slimeTimer, false};       \
  static inline const VariableDeclaration slime_started_declared_{type(), "slimeStarted", &Self::slimeStarted, false}; \
  static inline const VariableDeclaration slime_atack_declared_{type(), "slimeAtack", &Self::slimeAtack, false};
