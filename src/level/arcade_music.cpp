#include "level/arcade_music.h"

#include "core/level_music.h"
#include "enemies/enemy_base_object.h"
#include "level/controller_object.h"
#include "level/campaign.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/scene_state.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/player_object.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "runtime/sound.h"
#include "world/levelflow/scripted_sequence_object.h"

using namespace global;

namespace {

// Places in `arcade_track`. The quiet pieces and those for fights come by the key: none, steel, brass, copper.
constexpr std::size_t intro = 0, quiet = 1, battle = 5, end = 9;

constexpr double lanterns_are_met = 200;  // pixels; they never rest, so only near ones make a fight

int stems_of_room() {
  const Level* level = gamemode_randomrun || gamemode_custommap ? nullptr : level_in(room::current());
  return level && level->arcade_music >= 0 ? level->arcade_music : chance::whole(0, lantern_stems - 1);
}

std::size_t best_key() { return inventory_key_copper ? 3 : inventory_key_brass ? 2 : inventory_key_steel ? 1 : 0; }

bool fight_goes_on(bool among_lanterns) {
  const PlayerObject* player = first<PlayerObject>();
  const double x = player ? player->x : 0, y = player ? player->y : 0;
  const EnemyBaseObject* creature = nearest<EnemyBaseObject>(x, y);
  if (!creature || (creature->spd <= 0 && !creature->monsterAtack)) return false;
  return !among_lanterns || distance_between(x, y, creature->x, creature->y) < lanterns_are_met;
}

bool player_suffers() {
  const ControllerObject* level = first<ControllerObject>();
  return player_infected || (level && level->feelings.pain_alpha > 0);
}

}  // namespace

void play_arcade_stems(ScriptedSequenceObject& director, int set) {
  const ArcadeStems& stems = arcade_stems(set);
  for (std::size_t place = 0; place < stems.size(); ++place) director.entry(director.arcade_track, place) = stems[place];
}

void arcade_music_init(ScriptedSequenceObject& director) {
  if (director.init) return;
  director.init = true;
  play_arcade_stems(director, stems_of_room());
}

void arcade_music(ScriptedSequenceObject& director) {
  if (sorcery_progress) return;
  const auto stem = [&](std::size_t place) { return Sound::from(director.entry(director.arcade_track, place).asset()); };
  const auto begin = [&](std::size_t place) {
    game_music_stop();
    set_level_music(sound::play(stem(place)));
  };
  const auto any_plays = [&](std::size_t from, std::size_t to) {
    for (std::size_t place = from; place < to; ++place)
      if (sound::playing(stem(place))) return true;
    return false;
  };

  Value& begun = director[arcade_scene::music];
  if (!begun.truth()) {
    begin(intro);
    begun = 1;
    return;
  }
  if (!any_plays(intro, end + 1)) {
    const bool among_lanterns = director[arcade_scene::invasion].truth();
    begin((fight_goes_on(among_lanterns) ? battle : quiet) + best_key());
  }
  // A wound doesn't wait for the end of a quiet piece.
  if (player_suffers() && !any_plays(battle, end)) begin(battle + best_key());
}
