#pragma once

#include <vector>

#include "core/position.h"
#include "core/variable_notes.h"
#include "entities/core/relay_entity.h"

// Moves others, its slaves: at once onto a place, along a way of points, or flying in a direction. Set off again, it
// stops them. It fires as they arrive.
class MovementEntity : public RelayEntity {
  OBJECT(MovementEntity, "ent_movement", RelayEntity)
  SHARED_FIELDS(activation, timers, sorting, second_sorting)  // the second way finds where to
  VARIABLE(std::string, e_slave, "")
  VARIABLE(std::string, e_jump_target, "")  // a name or "!Player": they are put there at each activation
  VARIABLE(std::string, e_move_target, "")  // the first point of their way
  VARIABLE(int, e_move_type, 0)             // walks round what is solid (0) or structures (1); from 2 on it flies
  VARIABLE(double, e_move_spd, 1)           // pixels a unit
  VARIABLE(Value, e_move_dir, 0)            // of a flight: degrees, "!Player", or the name of whom it follows
  VARIABLE(double, e_move_dist, -1)         // that far at most; -1 without end
  VARIABLE(double, e_term_dist, 0)          // kept for saves; nothing asks for it
  VARIABLE(bool, e_progress, false)         // they are on their way

  // Where that way had led when the game was saved: the next point, and what each slave is, where it stood and whence it
  // came.
  VARIABLE(std::string, e_term_destination, "")
  VARIABLE(ListRef, e_term_slaves, {})
  SAVES_MAY_LACK("e_term_destination", "e_term_slaves")
  MAPS_LEAVE_OUT("e_term_destination", "e_term_slaves")

  void step() override;
  void note_way();  // before a save is written

 protected:
  void started() override;
  void on_activate() override;

 private:
  struct Slave {
    InstanceRef instance;
    Position start;
    InstanceRef bound_for = {};
    double heading = 0;  // it may look elsewhere
  };
  bool flies() const { return e_move_type >= 2; }

  Selected selected_slaves() const;
  Instance* point(const std::string& name) const;
  const Instance* aim() const;

  void jump();
  void set_out();
  void halt();
  void move();
  void walk(Slave& slave, Instance& walker);
  void fly(Instance& slave, const Instance* aimed) const;
  void arrive();
  void entity_setchain();

  std::vector<Slave> slaves_;
  InstanceRef destination_;  // of all of them: the first to reach it goes on for all
};
