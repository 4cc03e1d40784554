#include "entities/motion/sequencer_entity.h"

#include <algorithm>
#include <initializer_list>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "enemies/corpse_object.h"
#include "enemies/enemy_object.h"
#include "enemies/monster_lantern_object.h"
#include "enemies/npc_object.h"
#include "enemies/soul_object.h"
#include "entities/core/instance_selectors.h"
#include "entities/motion/way.h"
#include "level/controller_object.h"
#include "level/globals_level.h"
#include "player/globals_player.h"
#include "player/item_object.h"
#include "player/meters.h"
#include "runtime/numbers.h"
#include "world/levelflow/scripted_sequence_object.h"
#include "world/ways/put_elsewhere.h"

using namespace global;

namespace {

int state_of_gait(int e_move_npc_type) {
  switch (e_move_npc_type) {
    case 0: return NPCObject::sneaking;
    case 1: return NPCObject::walking;
    case 2: return NPCObject::running;
    default: return NPCObject::moving;
  }
}

// By the order of the types, of one type the newest.
Instance* first_called(const std::string& name, std::initializer_list<const ObjectType*> types) {
  for (const ObjectType* type : types)
    if (Instance* found = newest_named(*type, name)) return found;
  return nullptr;
}

template <class Mover>
void head_for(Mover& mover, const Instance& point) {
  mover.xx = point.x;
  mover.yy = point.y;
  mover.wpt = point;
}

template <class Mover>
void put_on(Mover& mover, const Instance& point) {
  put_elsewhere(mover, point.x, point.y);
  mover.depth = -point.y;
}

void put_player_on(const Instance& point) {
  for (PlayerObject& player : all<PlayerObject>()) {
    put_on(player, point);
    if (!player.player_custom_teleport) player.teleport_materialize();  // a scene's flight may go on from there
  }
}

void stop(PlayerObject& player) {
  player.end_way();
  player.wpt = {};
}

void stop(EnemyBaseObject& creature) {
  creature.current_state = NPCObject::idle;
  creature.stand();
  creature.wpt = {};
}

bool stands_still(const PlayerObject& player) {
  return player.x == player.xx && player.y == player.yy && player.spd == 0;
}

EntityObject* point_after(const InstanceRef& point) {
  return point ? next_point(*point.instance()) : nullptr;
}

EntityObject* nearest_point(const std::string& way, double x, double y) {
  const std::vector<EntityObject*> points = way_from(point_named(way));
  const auto distance = [&](const EntityObject* point) { return distance_between(x, y, point->x, point->y); };
  const auto nearest = std::ranges::min_element(points, {}, distance);
  return nearest == points.end() ? nullptr : *nearest;
}

template <class Act>
void for_members(const std::vector<const ObjectType*>& types, const std::string& name, Act&& act) {
  for (const ObjectType* type : types)
    for (const InstanceRef& found : all_named(*type, name)) act(static_cast<EnemyBaseObject&>(*found.instance()));
}

}  // namespace

std::vector<SequencerEntity::Crew> SequencerEntity::crews() {
  return {
      {{&NPCObject::type()},
       e_slave_npc, e_jump_npc, e_move_npc, state_of_gait(e_move_npc_type), e_term_move_npc, npc_},
      {{&EnemyObject::type(), &MonsterLanternObject::type()},
       e_slave_monst, e_jump_monst, e_move_monst, NPCObject::walking, e_term_move_monst, monst_},
      {{&EnemyBaseObject::type()},
       e_slave_any, e_jump_any, e_move_any, NPCObject::walking, e_term_move_any, any_},
  };
}

bool SequencerEntity::anybody_moves() const {
  return e_term_move_player || e_term_move_camera || e_term_move_npc || e_term_move_monst || e_term_move_any;
}

void SequencerEntity::on_activate() {
  if (e_disable_flashlight) flashlight = false;
  if (begins_) return;  // the player has stepped on the seam of two triggers, and would never get the keys back
  if (e_progress)
    end_early();
  else
    begin();
  begins_ = e_progress;
}

void SequencerEntity::begin_step() {
  Super::begin_step();
  begins_ = false;
}

void SequencerEntity::step() {
  if (game_freeze) return;
  obey_request();
  if (e_progress) {
    const bool may_end = player_alive(), is_limited = sequence_enabled && e_sequence_dur > -1;
    if (may_end && is_limited) {
      if (e_timer_sequence < e_sequence_dur)
        e_timer_sequence += frame_units();
      else
        run_out();
    }
    follow_the_ways();
    if (camera_alone_ && !is_limited && camera_is_there()) camera_alone_ = false;
    if (may_end && !anybody_moves() && !camera_alone_) end();
  }
  count_down();
}

void SequencerEntity::clean_up() {
  hold_.give_back();
  forget_gait();  // who leaves the level in the middle of a run walks in the next one
  let_camera_go();
  Super::clean_up();
}

// Setting out.

// Out of sight they sleep, and can't be found by their names. Whoever isn't needed sleeps again in the next frame.
void SequencerEntity::wake_everybody() {
  for (const ObjectType* type :
       {&EnemyBaseObject::type(), &ItemObject::type(), &CorpseObject::type(), &SoulObject::type()})
    switch_on(*type);
}

bool SequencerEntity::is_to_lead_somebody() {
  const bool leads_view = !e_move_cam.empty() || !(e_follow_cam.empty() || e_follow_cam.starts_with('!'));
  return !e_move_player.empty() || leads_view || std::ranges::any_of(crews(), [](const Crew& crew) {
    return !crew.name.empty() && !crew.way.empty();
  });
}

void SequencerEntity::begin() {
  wake_everybody();
  if (e_sequence) stop_the_world();
  put_everybody();
  if (!e_jump_cam.empty()) jump_camera();
  bool anybody = false;
  if (e_sequence_on) {
    anybody |= send_player(point_named(e_move_player));
    anybody |= follow_with_camera() || send_camera(camera_goal(point_named(e_move_cam)));
  }
  for (Crew& crew : crews()) anybody |= send(crew, point_named(crew.way));
  e_progress = anybody;
  camera_alone_ = anybody && !anybody_moves();
  camera_progress_ = {};
  if (!anybody || !holds_keys()) hold_.give_back();  // the next scene to end lets the player go
  if (anybody) return;
  if (is_to_lead_somebody()) abort_sequence();  // who is dead by now keeps nobody waiting
  begin_firing();
}

// People go on with their ways when the keys are back, so a scene of theirs may leave these to another.
bool SequencerEntity::holds_keys() const { return e_sequence_off || e_term_move_player || e_term_move_camera; }

// Scenes may overlap. The last to end gives the keys back, or one that does nothing else.
void SequencerEntity::stop_the_world() {
  SceneHold::set(e_sequence_on);
  if (e_sequence_on) {
    hold_.take();
    for (PlayerObject& player : all<PlayerObject>()) player.end_way();
  } else {
    for (SequencerEntity& scene : all_even_switched_off<SequencerEntity>()) scene.hold_.give_back();
  }
  if (e_sequence_stop_enemy)
    for (EnemyObject& monster : all<EnemyObject>()) stop(monster);
}

void SequencerEntity::put_everybody() {
  const auto place = [](const std::string& name) { return newest_named(EntityObject::type(), name); };
  if (const Instance* point = place(e_jump_player)) put_player_on(*point);
  for (const Crew& crew : crews())
    if (const Instance* point = place(crew.jump))
      for_members(crew.types, crew.name, [&](EnemyBaseObject& creature) {
        creature.current_state = NPCObject::idle;
        put_on(creature, *point);
      });
}

void SequencerEntity::jump_camera() {
  const Instance* place =
      first_called(e_jump_cam, {&PlayerObject::type(), &EntityObject::type(), &EnemyBaseObject::type(),
                                &ItemObject::type(), &CorpseObject::type(), &SoulObject::type()});
  auto* scene = first<ScriptedSequenceObject>();
  if (!place || !scene) return;
  scene->put_at(place->x, place->y);
  if (e_jump_cam_smooth) return;
  for (ControllerObject& level : all<ControllerObject>()) level.look_at_once(scene->x, scene->y);
}

bool SequencerEntity::send_player(EntityObject* point) {
  PlayerObject* player = first<PlayerObject>();
  if (player && e_move_player.empty()) player->teleport_materialize();
  e_term_move_player = player && point;
  if (!e_term_move_player) return false;
  take_gait(*player);
  if (player->player_custom_teleport) sound::play("sound_playerTeleport1");
  lead_player_to(*point);
  return true;
}

void SequencerEntity::take_gait(PlayerObject& player) {
  const int gait = e_move_player_type;
  constexpr int sneak = 0, run = 2, fly = 3;
  if (gait == fly) return take_off(player);
  player.teleport_materialize();
  player.player_custom_teleport = false;
  player.player_custom_speed = gait < sneak || gait > fly;
  if (player.player_custom_speed) {
    player.spd = step_of_player();
  } else {
    player.player_sneaking = gait == sneak;
    player_run = gait == run;
  }
}

double SequencerEntity::step_of_player() const { return 2 * e_move_player_spd * frame_units(); }

void SequencerEntity::take_off(PlayerObject& player) {
  player.player_custom_speed = false;
  player.player_custom_teleport = player_teleport = true;
  player_is_suspected_in_teleportation = 30;
}

const Instance* SequencerEntity::camera_goal(const EntityObject* point) const {
  if (e_move_cam == "!Player") return first<PlayerObject>();
  return point;
}

bool SequencerEntity::send_camera(const Instance* point) {
  auto* scene = first<ScriptedSequenceObject>();
  e_term_move_camera = scene && point;
  if (!e_term_move_camera) return false;
  head_for(*scene, *point);
  scene->cam_spd = e_move_cam_spd;
  return true;
}

bool SequencerEntity::follow_with_camera() {
  if (e_follow_cam == "!noone" || e_follow_cam == "!undefined" || e_follow_cam == "!null") {
    let_camera_go();
    return false;
  }
  const Instance* followed =
      first_called(e_follow_cam, {&PlayerObject::type(), &EnemyBaseObject::type(), &EntityObject::type(),
                                  &ItemObject::type(), &SoulObject::type(), &CorpseObject::type()});
  if (!followed) return false;
  for (ScriptedSequenceObject& scene : all<ScriptedSequenceObject>()) scene.customFollow = followed;
  return true;
}

// Or as near to whom it follows as it gets.
bool SequencerEntity::camera_is_there() {
  const auto* level = first<ControllerObject>();
  const auto* scene = first<ScriptedSequenceObject>();
  const Instance* followed = scene ? scene->customFollow.instance() : nullptr;
  if (!level || !followed) return true;
  constexpr double near = 4;
  const double distance = distance_between(level->x, level->y, followed->x, followed->y);
  return distance < near || camera_progress_.stalls(distance);
}

void SequencerEntity::let_camera_go() {
  if (e_follow_cam.empty()) return;
  for (ScriptedSequenceObject& scene : all<ScriptedSequenceObject>()) scene.customFollow = {};
}

bool SequencerEntity::send(Crew& crew, EntityObject* point, bool resumed) {
  crew.walks.clear();
  for (const ObjectType* type : crew.types) {
    if (!point || !crew.walks.empty()) break;
    for_members({type}, crew.name, [&](EnemyBaseObject& creature) {
      if (!creature.can_walk()) return;  // or the scene would wait for ever
      creature.current_state = crew.state;
      if (crew.state == NPCObject::moving) creature.spd_custom = e_move_npc_spd;
      crew.walks.push_back({creature, resumed ? Approach::resumed(creature, *point) : Approach(creature, *point)});
    });
  }
  return crew.moving = !crew.walks.empty();
}

// On the way.

void SequencerEntity::follow_the_ways() {
  if (e_term_move_player) lead_player();
  if (e_term_move_camera) lead_camera();
  for (Crew& crew : crews())
    if (crew.moving) lead(crew);
}

// A scene without a limit of its own may hold the player, but not for ever.
template <class Walker>
bool SequencerEntity::is_there(Walker& walker, Approach& approach) const {
  if (approach.ends(walker)) return true;
  if (!sequence_enabled || e_sequence_dur > -1 || !approach.finds_no_way()) return false;
  approach.put(walker);
  return true;
}

void SequencerEntity::lead_player() {
  if (!player_alive()) return;
  PlayerObject* player = first<PlayerObject>();
  const bool flies = player && player->player_custom_teleport;  // through everything
  if (player && !(flies ? stands_still(*player) : is_there(*player, player_approach_))) {
    if (player->player_custom_speed) player->spd = step_of_player();
    return;
  }
  if (EntityObject* next = player ? point_after(player->wpt) : nullptr) {
    take_gait(*player);
    return lead_player_to(*next);
  }
  if (player) player->wpt = {};
  forget_gait();
}

void SequencerEntity::lead_player_to(const Instance& point) {
  PlayerObject& player = *first<PlayerObject>();
  player_approach_ = Approach(player, point);
  if (player.player_custom_teleport) head_for(player, point);  // whom no wall stops
}

void SequencerEntity::forget_gait() {
  const bool has_chosen_gait = e_term_move_player && e_move_player_type >= 0 && e_move_player_type < 3;
  e_term_move_player = false;
  if (!has_chosen_gait) return;
  player_run = false;
  for (PlayerObject& player : all<PlayerObject>()) player.player_sneaking = false;
}

// It may stop a little short of its goal.
void SequencerEntity::lead_camera() {
  auto* scene = first<ScriptedSequenceObject>();
  const double near = 2 * e_move_cam_spd;
  if (scene && (scene->spd != 0 || distance_between(scene->x, scene->y, scene->xx, scene->yy) >= near)) return;
  if (send_camera(scene ? point_after(scene->wpt) : nullptr)) return;
  if (scene) scene->wpt = {};
}

void SequencerEntity::lead(Crew& crew) {
  for (Walk& walk : crew.walks)
    if (EnemyBaseObject* walker = walk.who; walker && !walk.there) walk.there = is_there(*walker, walk.approach);
  EnemyBaseObject* leader = crew.walks.empty() ? nullptr : crew.walks.back().who;
  if (leader && !crew.walks.back().there) return;
  if (EntityObject* next = leader ? point_after(leader->wpt) : nullptr) {
    leader->current_state = crew.state;
    crew.walks.back() = {*leader, Approach(*leader, *next)};
    return;
  }
  if (leader) stop(*leader);
  let_go(crew);
}

// The end.

void SequencerEntity::end() {
  let_camera_go();
  abort_sequence();
  e_progress = false;
  begin_firing();
}

void SequencerEntity::end_early() {
  if (PlayerObject* player = first<PlayerObject>(); player && e_term_move_player) stop(*player);
  if (auto* scene = first<ScriptedSequenceObject>(); scene && e_term_move_camera) {
    scene->put_at(scene->x, scene->y);
    scene->wpt = {};
  }
  for (const Crew& crew : crews())
    if (crew.moving) for_members(crew.types, crew.name, [](EnemyBaseObject& creature) { stop(creature); });
  let_camera_go();
  abort_sequence();
  e_progress = false;
  e_timer_delay = 0;
}

// Who keeps a waypoint takes no notice of the player, and another scene would wait for them.
void SequencerEntity::let_go(Crew& crew) {
  for (const Walk& walk : crew.walks)
    if (walk.who && walk.approach.leads(*walk.who)) walk.who->wpt = {};
  crew.walks.clear();
  crew.moving = false;
}

void SequencerEntity::abort_sequence() {
  for (Crew& crew : crews()) let_go(crew);
  forget_gait();
  e_term_move_camera = camera_alone_ = false;
  e_timer_sequence = 0;
  hold_.give_back();
  if (e_sequence && e_sequence_off) SceneHold::set(false);
}

void SequencerEntity::run_out() {
  PlayerObject* player = first<PlayerObject>();
  if (!e_force_complete && player && e_term_move_player) stop(*player);
  abort_sequence();
  if (e_force_complete) complete();
}

void SequencerEntity::complete() {
  PlayerObject* player = first<PlayerObject>();
  if (player && e_force_complete_smart && !e_move_player.empty()) {
    fly_to_the_end(*player);
  } else if (const auto way = way_from(point_named(e_move_player)); player && !way.empty()) {
    player->wpt = {};
    put_player_on(*way.back());
  }
  for (const Crew& crew : crews())
    if (const auto way = way_from(point_named(crew.way)); !way.empty())
      for_members(crew.types, crew.name, [&](EnemyBaseObject& creature) {
        creature.current_state = NPCObject::idle;
        put_on(creature, *way.back());
      });
}

void SequencerEntity::fly_to_the_end(PlayerObject& player) {
  EntityObject* from = player.wpt ? player.wpt.instance()->as<EntityObject>() : point_named(e_move_player);
  const auto way = way_from(from);
  player.wpt = {};
  if (way.empty() || (player.x == way.back()->x && player.y == way.back()->y)) return;
  player.xx = way.back()->x;
  player.yy = way.back()->y;
  take_off(player);
  sound::play("sound_playerTeleport1");
}

// A saved scene goes on from where everybody was.

void SequencerEntity::started() {
  if (e_progress || anybody_moves()) go_on_after_load();
}

void SequencerEntity::go_on_after_load() {
  wake_everybody();
  e_progress = true;
  if (e_sequence && e_sequence_on && holds_keys()) hold_.take();
  if (e_sequence_on && follow_with_camera()) e_term_move_camera = false;
  camera_alone_ = !anybody_moves();
  if (PlayerObject* player = first<PlayerObject>(); player && e_term_move_player)
    send_player(nearest_point(e_move_player, player->xx, player->yy));
  if (auto* scene = first<ScriptedSequenceObject>(); scene && e_term_move_camera)
    send_camera(camera_goal(nearest_point(e_move_cam, scene->x, scene->y)));
  for (Crew& crew : crews()) {
    if (!crew.moving || !send(crew, point_named(crew.way), true)) continue;
    EnemyBaseObject& leader = *crew.walks.back().who;
    crew.walks.back() = {leader, Approach::resumed(leader, *nearest_point(crew.way, leader.xx, leader.yy))};
  }
}
