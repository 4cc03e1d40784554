#pragma once

#include "core/hold.h"
#include "core/variable_notes.h"
#include "enemies/enemy_base_object.h"
#include "entities/motion/approach.h"
#include "entities/entity_object.h"
#include "player/player_object.h"

// Directs a scene. It puts the player, people, monsters and the camera in their places and sends them on their ways from
// waypoint to waypoint, while the player's keys rest. Once all have arrived, it fires. Set off again meanwhile, it ends
// the scene where it is.
class SequencerEntity : public EntityObject {
  OBJECT(SequencerEntity, "ent_sequencer", EntityObject)
  SHARED_FIELDS(target, delay, delay_timer, sorting, second_sorting)

  // The sequence mode, in which the keys rest and the camera follows the scene.
  VARIABLE(bool, e_sequence, false)     // it switches the mode,
  VARIABLE(bool, e_sequence_on, true)   // on or off as the scene begins; without it player and camera stay
  VARIABLE(bool, e_sequence_off, true)  // and off at the end
  VARIABLE(bool, e_sequence_stop_enemy, true)
  VARIABLE(double, e_sequence_dur, -1)  // the longest that the scene may last; below 0: no limit
  VARIABLE(bool, e_force_complete, true)         // after that time all are put where they wanted to go;
  VARIABLE(bool, e_force_complete_smart, false)  // the player flies there
  VARIABLE(bool, e_disable_flashlight, false)

  // Who takes part besides the player, by name.
  VARIABLE(std::string, e_slave_npc, "")
  VARIABLE(std::string, e_slave_monst, "")
  VARIABLE(std::string, e_slave_any, "")  // people and monsters

  // Where they are put first.
  VARIABLE(std::string, e_jump_player, "")
  VARIABLE(std::string, e_jump_npc, "")
  VARIABLE(std::string, e_jump_monst, "")
  VARIABLE(std::string, e_jump_any, "")
  VARIABLE(std::string, e_jump_cam, "")  // may name anybody
  VARIABLE(bool, e_jump_cam_smooth, true)  // the view glides there

  // The first points of their ways.
  VARIABLE(std::string, e_move_player, "")
  VARIABLE(int, e_move_player_type, 1)  // 0 sneaks, 1 walks, 2 runs, 3 flies, else e_move_player_spd
  VARIABLE(double, e_move_player_spd, 2)  // pixels a sixtieth of a second
  VARIABLE(std::string, e_move_npc, "")
  VARIABLE(int, e_move_npc_type, 1)  // 0 sneaks, 1 walks, 2 runs, else e_move_npc_spd
  VARIABLE(double, e_move_npc_spd, 2)
  VARIABLE(std::string, e_move_monst, "")
  VARIABLE(std::string, e_move_any, "")
  VARIABLE(std::string, e_move_cam, "")  // or "!Player"
  VARIABLE(double, e_move_cam_spd, 2)
  VARIABLE(std::string, e_follow_cam, "")  // whom the camera follows instead; "!null" nobody any more

  // Who is still on the way.
  VARIABLE(bool, e_progress, false)
  VARIABLE(double, e_timer_sequence, 0)
  VARIABLE(bool, e_term_move_player, false)
  VARIABLE(bool, e_term_move_npc, false)
  VARIABLE(bool, e_term_move_monst, false)
  VARIABLE(bool, e_term_move_any, false)
  VARIABLE(bool, e_term_move_camera, false)
  SAVES_MAY_LACK("e_progress")

  void begin_step() override;
  void step() override;
  void destroyed() override {  // or the player would wait for its end
    if (e_progress) end_early();
  }
  void clean_up() override;

 protected:
  void started() override;
  void on_activate() override;

 private:
  struct Walk {
    Ref<EnemyBaseObject> who;
    Approach approach;
    bool there = false;
  };
  // People or monsters of one name. All go to the first point; the last of them goes on and decides when they have arrived.
  struct Crew {
    std::vector<const ObjectType*> types;  // the first of which there is somebody
    const std::string &name, &jump, &way;
    int state;  // how they go
    bool& moving;
    std::vector<Walk>& walks;
  };
  std::vector<Crew> crews();

  static void wake_everybody();
  bool is_to_lead_somebody();  // and not only to hold the player, or to let them go
  void begin();
  void end_early();
  void end();
  void abort_sequence();
  bool anybody_moves() const;
  bool holds_keys() const;

  void stop_the_world();
  void put_everybody();
  void jump_camera();

  bool send_player(EntityObject* point);
  const Instance* camera_goal(const EntityObject* point) const;  // the player, or else that point of its way
  bool send_camera(const Instance* point);
  bool send(Crew& crew, EntityObject* point, bool resumed = false);
  bool follow_with_camera();
  bool camera_is_there();
  void let_camera_go();

  void follow_the_ways();
  template <class Walker>
  bool is_there(Walker& walker, Approach& approach) const;
  void lead_player();
  void lead_player_to(const Instance& point);
  void lead_camera();
  void lead(Crew& crew);
  static void let_go(Crew& crew);

  void run_out();
  void complete();
  void fly_to_the_end(PlayerObject& player);
  void go_on_after_load();

  void forget_gait();  // they walk as they like again
  void take_gait(PlayerObject& player);
  double step_of_player() const;  // at a speed of its own
  void take_off(PlayerObject& player);

  SceneHold hold_;
  bool begins_ = false;  // in this frame
  std::vector<Walk> npc_, monst_, any_;
  Approach player_approach_;
  bool camera_alone_ = false;  // it goes to whom it follows, and nobody else moves
  Progress camera_progress_;
};
