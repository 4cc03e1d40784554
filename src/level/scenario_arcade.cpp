#include <vector>

#include "core/game_time.h"
#include "core/level_music.h"
#include "core/screen_anchors.h"
#include "core/service_statistics.h"
#include "enemies/enemy_object.h"
#include "enemies/monster_lantern_object.h"
#include "level/arcade_music.h"
#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/lap_rules.h"
#include "level/random_run_lists.h"
#include "level/room_changes.h"
#include "level/scene_state.h"
#include "level/scenarios.h"
#include "level/seasonal_events.h"
#include "player/item_object.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"
#include "world/levelflow/arcade_void_object.h"
#include "world/levelflow/noise_screen.h"
#include "world/levelflow/scripted_sequence_object.h"
#include "world/ways/trigger_autosave_object.h"

using namespace global;

namespace {

constexpr std::size_t end_stem = 9;  // of `arcade_track`

constexpr double time_of_the_finish = 90;

void exchange_monsters_and_items() {
  std::vector<Ref<ItemObject>> items;  // what the new monsters bring along stays
  for (ItemObject& item : all<ItemObject>()) items.emplace_back(item);
  for (EnemyObject& monster : all<EnemyObject>()) rrun_replace_monster(monster);
  for (const Ref<ItemObject>& item : items)
    if (item) rrun_replace_item(*item);
}

bool lanterns_invade() {
  if (!level_lantern_allowed) return false;
  return gamemode_lanterns || (chance::one_in(26) && exists<EnemyBaseObject>());
}

void begin_finish(ScriptedSequenceObject& director) {
  game_music_stop();
  count_statistic(gamemode_custommap ? Statistic("STAT_CUSTOMLEV") : Statistic("STAT_LEVELS"));
  if (gamemode_randomrun) count_statistic("STAT_RANDOMRUN");
  if (level_music) sound::play(Sound::from(director.entry(director.arcade_track, end_stem).asset()));
  director[arcade_scene::flash] = 1;
  director[arcade_scene::finish] = 1;
}

void end_run(ScriptedSequenceObject& director) {
  destroy_all<ArcadeVoidObject>();
  arcade_finish = false;
  director.hold.give_back();
  if (ControllerObject* level = first<ControllerObject>()) level->level_completed = true;
  suppress_room_goto("rm_menu_totalstats");
}

void run_finish(ScriptedSequenceObject& director) {
  NoiseScreen{.left = 0, .top = 0, .columns = 20, .rows = 15, .first = 0, .last = 4}.draw();
  Value& white = director[arcade_scene::flash];
  fill_screen(color::white, white.number());
  if (white.number() > 0) white = white.number() - 0.01 * frame_units();
  Value& time = director[arcade_scene::since_finish];
  time = time.number() + frame_units();
  if (time.number() > time_of_the_finish) end_run(director);
}

}  // namespace

void scenario_arcade_init(ScriptedSequenceObject& director) {
  Value& prepared = director[arcade_scene::prepared];
  if (prepared.truth()) return;
  if (in_force(LapRule::one_save_a_sigil)) destroy_all<TriggerAutosaveObject>();
  if (gamemode_randomrun) exchange_monsters_and_items();
  if (exists<MonsterLanternObject>()) level_lantern = true;
  if (lanterns_invade()) {
    event_lanterns_start();
    director[arcade_scene::invasion] = 1;
  }
  prepared = 1;
}

void scenario_arcade(ScriptedSequenceObject& director) {
  if (!arcade_finish) {
    if (!gamemode_arcade) return;
    if (level_lantern || director[arcade_scene::invasion].truth()) {
      level_lightmap = color::black;
      level_lightmap_alpha = 1;
      play_arcade_stems(director, lantern_stems);
    }
    if (level_music) arcade_music(director);
  } else {
    director.hold.take();
    director[arcade_scene::finish].truth() ? run_finish(director) : begin_finish(director);
  }
}
