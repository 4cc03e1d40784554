#include <string_view>

#include "entities/entity_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/globals_scenario.h"
#include "level/globals_stats.h"
#include "level/level_start.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "runtime/room.h"

// The end of the story depends on the journey. What happens stands in the maps of its three levels; here is decided
// which of it, and where the level leads.

using namespace global;

namespace {

void set_off(std::string_view name) {
  for (EntityObject& entity : all<EntityObject>())
    if (entity.e_name == name) entity.set("e_activated", true);
}

bool is(const Value& storage, double value) { return storage.number() == value; }

}  // namespace

// Abel sits at the organ and knows what was done. `storage09` names the scene that he plays for it, `storage10` the
// answer of whom somebody has attacked, and `storage11` what follows his advice to sing: souls that were saved, or
// his verdict.
ROOM_CREATION(rm_level_organ) {
  begin_level();

  update_self_defence();
  const bool fit_for_home = stats_self_defence && !player_maniac_state && is(storage00, 0);
  const bool forgiven = fit_for_home && stats_unforgiven_kills <= 0;
  const bool hurt_nobody = stats_kills_total + stats_soulkill_total == 0;
  storage09 = forgiven       ? "AbelConsoles"
              : fit_for_home ? "AbelJudgesMildly"
              : hurt_nobody  ? "AbelIsWrong"
                             : "AbelJudgesHarshly";

  constexpr int was_attacked = 160, no_answer = -1;
  storage10 = stats_kills_total > 0 ? was_attacked : no_answer;
  storage11 = stats_soulsave_total > 0 ? "diag_168" : "Verdict";
}

// The way home on New Year's Eve, or the house on the morning after.
ROOM_CREATION(rm_level_intro) {
  begin_level();
  if (gamemode_arcade || !is(storage01, 1)) return;
  level_next = "rm_level_outro";
  set_off("MorningAfter");
}

// The last evening ends well, or in blood: for whom Abel has condemned (0), and for who has killed him, or is out of her
// mind (-1).
ROOM_CREATION(rm_level_final) {
  begin_level();
  if (gamemode_arcade) return;
  if (is(storage02, 1)) {
    level_next = "rm_credits";
    set_off("EndsWell");
  } else {
    level_next = "rm_level_outro";
    set_off("EndsInBlood");
    if (is(storage02, 0)) set_off("WasJudged");
  }
}
