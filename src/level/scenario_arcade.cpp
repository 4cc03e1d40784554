#include "core/globals_time.h"
#include "core/level_music.h"
#include "core/service_statistics.h"
#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/room_changes.h"
#include "level/scenarios.h"
#include "runtime/draw.h"
#include "runtime/sound.h"
#include "world/levelflow/arcade_void_object.h"
#include "world/levelflow/noise_screen.h"
#include "world/levelflow/scripted_sequence_object.h"

using namespace global;

namespace {

// Where the scenario keeps its state.
constexpr std::size_t finish = 0;             // of `scene`: 1 while the run ends
constexpr std::size_t flash = 0, clock_ = 1;  // of `scenario_timer`
constexpr std::size_t end_stem = 9;           // of `arcade_track`

constexpr double time_of_the_finish = 90;

void begin_finish(ScriptedSequenceObject& director) {
  game_music_stop();
  count_statistic(gamemode_custommap ? Statistic("STAT_CUSTOMLEV") : Statistic("STAT_LEVELS"));
  if (gamemode_randomrun) count_statistic("STAT_RANDOMRUN");
  if (level_music) sound::play(Sound::from(director.entry(director.arcade_track, end_stem).asset()));
  sequence_enabled = true;
  director.entry(director.scenario_timer, flash) = 1;
  director.entry(director.scene, finish) = 1;
}

void end_run() {
  for (ArcadeVoidObject& hole : all<ArcadeVoidObject>()) hole.destroy();
  sequence_enabled = arcade_finish = false;
  if (ControllerObject* level = first<ControllerObject>()) level->level_completed = true;
  suppress_room_goto("rm_menu_totalstats");
}

}  // namespace

void scenario_arcade(ScriptedSequenceObject& director) {
  if (!gamemode_arcade || !arcade_finish) return;
  if (!director.entry(director.scene, finish).truth()) return begin_finish(director);

  NoiseScreen{.left = 0, .top = 0, .columns = 20, .rows = 15, .first = 0, .last = 4}.draw();
  Value& white = director.entry(director.scenario_timer, flash);
  {
    const draw::Keep keep;
    draw::set_color(color::white);
    draw::set_alpha(white.number());
    draw::rectangle(-80, -16, 399, 255);
  }
  if (white.number() > 0) white = white.number() - 0.01 * delta_speed;
  Value& time = director.entry(director.scenario_timer, clock_);
  time = time.number() + delta_speed;
  if (time.number() > time_of_the_finish) end_run();
}
