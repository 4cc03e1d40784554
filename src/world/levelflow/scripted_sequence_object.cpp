#include "world/levelflow/scripted_sequence_object.h"

#include "core/game_time.h"
#include "core/globals_game.h"
#include "level/arcade_music.h"
#include "level/controller_object.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/one_of_a_kind.h"
#include "level/scenarios.h"
#include "runtime/draw.h"
#include "runtime/motion.h"
#include "runtime/numbers.h"
#include "runtime/room.h"

using namespace global;

namespace {

bool in(Room room) { return room::current() == room; }

}  // namespace

void ScriptedSequenceObject::created() {
  if (leaves_as_second(*this)) return;
  credits.depth = depth;
  xx = x;
  yy = y;
}

Value& ScriptedSequenceObject::entry(const ListRef& list, std::size_t index) {
  if (list->size() <= index) list->resize(index + 1, 0);
  return (*list)[index];
}

void ScriptedSequenceObject::put_at(double new_x, double new_y) {
  x = xx = new_x;
  y = yy = new_y;
  spd = 0;
}

void ScriptedSequenceObject::step() {
  speed = 0;
  if (in("rm_credits")) run_credits();
  if (gamemode_arcade && !arcade_finish && !in("rm_level_personalHell")) {
    scenario_arcade_init(*this);
    arcade_music_init(*this);
  }
  lead_camera();
}

void ScriptedSequenceObject::run_credits() {
  achiev_stat_ending = true;  // a good evening leads straight here
  if (!credits.enabled) credits.enable();
  credits.update();
}

void ScriptedSequenceObject::lead_camera() {
  const Instance* followed = sequence_enabled ? customFollow.instance() : first<ControllerObject>();
  if (followed) {
    x = followed->x;
    y = followed->y;
  } else if (sequence_enabled && wpt) {
    go_on();
  }
}

// Whoever sent it waits until it stands on its goal. It may call a place one step short of it its goal.
void ScriptedSequenceObject::go_on() {
  if (distance_between(x, y, xx, yy) <= spd) return put_at(x, y);
  spd = cam_spd * frame_units();
  motion::straight_step(*this, xx, yy, spd);
}

void ScriptedSequenceObject::draw() {
  if (developer) draw::sprite("spr_ent_sequencer", 0, x, y);
}

void ScriptedSequenceObject::draw_gui() {
  if (!in("rm_level_personalHell")) scenario_player_voice();
  if (in("rm_level_outro"))
    scenario_final(*this);
  else if (in("rm_level_personalHell"))
    scenario_hell(*this);
  else if (in("rm_credits"))
    credits.draw_gui();
  else
    scenario_arcade(*this);
}

void ScriptedSequenceObject::clean_up() {
  hold.give_back();
  if (in("rm_level_outro") && !is_second(*this)) scenario_final_ends();
}
