#include <algorithm>
#include <cmath>
#include <vector>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/level_music.h"
#include "core/line_breaks.h"
#include "core/preferences.h"
#include "core/saved_games.h"
#include "core/screen_anchors.h"
#include "core/service_statistics.h"
#include "enemies/mass_object.h"
#include "level/controller_object.h"
#include "level/globals_level.h"
#include "level/personal_ball_object.h"
#include "level/personal_heart_object.h"
#include "level/personal_hell.h"
#include "level/personal_spawners.h"
#include "level/scenarios.h"
#include "player/combat_system_object.h"
#include "player/globals_player.h"
#include "player/item_personal_object.h"
#include "player/player_object.h"
#include "render/dev_lamps_object.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "runtime/sound.h"
#include "text/messages.h"
#include "world/levelflow/scripted_sequence_object.h"

// In the personal hell the player gathers shards, brings them to the heart and asks it to let them go.

using namespace global;
using namespace hell_scene;

namespace {

void scatter_shards() {
  constexpr int wanted = 12;
  std::vector<Instance*> places;
  switch_on<PersonalPersonalSpawnerObject>();
  for (PersonalPersonalSpawnerObject& place : all<PersonalPersonalSpawnerObject>()) places.push_back(&place);
  chance::shuffle(places);
  for (const Instance* place : places) {
    if (count<ItemPersonalObject>() >= std::min<int>(wanted, static_cast<int>(places.size()))) return;
    if (!collision::point<ItemPersonalObject>(place->x, place->y, collision::Shape::box))
      create<ItemPersonalObject>(place->x, place->y);
  }
}

// The darkness remembers who comes back.
void place_masses() {
  const ObjectType& kind =
      player_maniac_state ? PersonalMassSpawnerManiacObject::type() : PersonalMassSpawnerNormalObject::type();
  std::vector<Instance*> places;
  switch_on(kind);
  for (Instance& place : all(kind)) places.push_back(&place);
  chance::shuffle(places);
  const int wanted = personal_times <= 1 ? 0 : std::min(personal_times, 20);
  for (int i = 0; i < wanted; ++i) {
    if (places.empty()) {
      keep_in_saves(create<MassObject>(chance::whole(0, static_cast<int>(room::width())),
                                       chance::whole(0, static_cast<int>(room::height()))));
      continue;
    }
    Instance& place = *places.back();
    places.pop_back();
    if (collision::point<MassObject>(place.x, place.y))
      place.destroy();
    else
      turn_into(place, MassObject::type());
  }
}

void prompt() {
  const draw::Keep keep;
  const std::string question = with_line_breaks(text::extra_misc[config_language][text::notice::go_back]);
  draw::set_align(draw::Horizontal::center);
  draw::set_alpha(chance::real(1));
  draw::set_color(color::maroon);
  draw::text(160 - chance::whole(0, 1), 136 - chance::whole(0, 1), question);
  draw::set_color(color::red);
  draw::text(160 + chance::whole(0, 1), 136 + chance::whole(0, 1), question);
}

// Lightning at these moments, in units of time; each lasts one.
bool flashes_at(double unit) {
  constexpr int flashes[] = {4, 11, 15, 25, 48, 50, 56, 62, 73, 89};
  return std::ranges::find(flashes, unit) != std::end(flashes);
}

void flash(const PlayerObject& player) {
  constexpr int around_player = 96, around_glow = 32;
  const auto off = [](int reach) { return chance::whole(-reach, reach); };
  create<LightBigAquaObject>(player.x + off(around_player), player.y + off(around_player), 0);
  for (const LightBigAquaObject& glow : all<LightBigAquaObject>())
    create<LightBigObject>(glow.x + off(around_glow), glow.y + off(around_glow), 0);
}

class PersonalHell {
 public:
  explicit PersonalHell(ScriptedSequenceObject& director) : director_(director) {}

  void play() {
    furnish();
    if (director_[revival].truth())
      revive();
    else
      explore();
  }

 private:
  double timer(SceneClock clock) { return director_[clock].number(); }

  void furnish() {
    destroy_all<CombatSystemObject>();  // a loaded room has one again
    const int step = director_[set_up].whole();
    if (step > 1) return;
    if (step == 0) {
      scatter_shards();
    } else {
      place_masses();
    }
    director_[set_up] = step + 1;
  }

  void explore() {
    if (!sound::playing("music_personalHell")) {
      game_music_stop();
      set_level_music(sound::play("music_personalHell", {.loop = true}));
    }
    constexpr double reach = 128;
    const PersonalHeartObject* heart = first<PersonalHeartObject>();
    const PlayerObject* player = first<PlayerObject>();
    if (!heart || !player || distance_between(heart->x, heart->y, player->x, player->y) >= reach) return;
    hand_over_a_memory(*player);
    prompt();
    for (ControllerObject& level : all<ControllerObject>()) level.hints.hint_interact = true;
    if (interaction) begin_revival(*player);
  }

  void hand_over_a_memory(const PlayerObject& player) {
    constexpr double pause = 15;
    if (timer(memories) <= 0 || game_freeze) return;
    director_[since_memory] = timer(since_memory) + frame_units();
    if (timer(since_memory) <= pause) return;
    keep_in_saves(create<PersonalBallObject>(player.x, player.y));
    director_[since_memory] = 0;
    director_[memories] = timer(memories) - 1;
  }

  void begin_revival(const PlayerObject& player) {
    director_.hold.take();
    destroy_all<LightBigObject, LightHugeObject>();
    game_music_stop();
    sound::play("sound_FX_lowboom");
    sound::play("sound_FX_respawn");
    create<LightSmallLilacObject>(player.x, player.y);
    director_[darkness] = 0;
    director_[memories_at_revival] = timer(memories);
    for (MassObject& mass : all<MassObject>()) mass.shrinking = true;
    director_[revival] = 1;
  }

  void revive() {
    constexpr double until_dark = 60;
    director_.hold.take();  // a load has let go
    if (timer(memories) > 0) release_memories();
    if (timer(since_revival) >= until_dark) grow_dark();
    if (!game_freeze) flicker();
  }

  void release_memories() {
    constexpr double around = 128, most_memories = 100;  // a save may tell of any number
    for (double left = std::min(timer(memories_at_revival), most_memories); left > 0; --left)
      for (const PersonalHeartObject& heart : all<PersonalHeartObject>())
        keep_in_saves(create<PersonalBallObject>(
            heart.x + offset_x(chance::real(-around, around), chance::whole(0, 360)),
            heart.y + offset_y(chance::real(-around, around), chance::whole(0, 360))));
    director_[memories] = 0;
  }

  void grow_dark() {
    fill_screen(color::black, timer(darkness));
    if (game_freeze) return;
    director_[darkness] = timer(darkness) + 0.05 * frame_units();
    if (timer(darkness) < 1) return;
    count_statistic("STAT_PERSONAL_REVIVE");
    game_personal_return();
  }

  // The lights act sixty times a second, twice in each unit.
  void flicker() {
    const double before = timer(since_revival), now = before + frame_units();
    director_[last_since_revival] = before;
    director_[since_revival] = now;
    director_[light_step] = -1;
    for (double moment = std::floor(2 * before) + 1; moment <= std::floor(2 * now); ++moment) shine(std::floor(moment / 2));
  }
  void shine(double unit) {
    constexpr double lilac_fades = 54;
    director_[light_step] = unit;
    if (const PlayerObject* player = first<PlayerObject>(); player && flashes_at(unit)) flash(*player);
    if (flashes_at(unit - 1)) destroy_all<LightBigObject>();
    if (unit == lilac_fades) destroy_all<LightSmallLilacObject>();
  }

  ScriptedSequenceObject& director_;
};

}  // namespace

void scenario_hell(ScriptedSequenceObject& director) { PersonalHell(director).play(); }
