#include "console/console_command.h"
#include "console/globals_cheats.h"
#include "console/strong_cheats.h"
#include "enemies/enemy_object.h"
#include "enemies/monster_spawn_claudia_object.h"
#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "player/cursor_object.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/explosion.h"
#include "world/props/rave_object.h"

using namespace global;

namespace {

bool toggle(bool& cheat) {
  cheat = !cheat;
  return true;
}

bool toggle_health_bars(ConsoleLine& line) {
  toggle(cheat_forcehealthbars);
  if (!gamemode_arcade) line.mark_cheat();  // there they are an ordinary preference
  return true;
}

bool toggle_god_mode(ConsoleLine&) {
  toggle(cheat_godmode);
  overfill_meters();
  return true;
}

bool toggle_notarget(ConsoleLine&) {
  toggle(cheat_notarget);
  if (cheat_notarget)
    for (EnemyObject& monster : all_even_switched_off<EnemyObject>()) monster.on_alert = false;
  return true;
}

bool toggle_invisibility(ConsoleLine&) {
  for (PlayerObject& player : all<PlayerObject>()) {
    if (player.e_sprite == "!Invisible")
      player.reappear();
    else
      player.e_term_sprite = std::exchange(player.e_sprite, "!Invisible");
  }
  return true;
}

bool toggle_speed(double factor) {
  player_speed_multiplier = player_speed_multiplier == 1 ? factor : 1;
  return true;
}

bool toggle_noclip(ConsoleLine& line) {
  if (!player_alive()) return true;
  toggle(cheat_noclip);
  line.mark_cheat();
  return true;
}

bool begin_death_cinematic() {
  if (sequence_enabled) return false;
  if (!death_cinematic_lock) death_cinematic = 0;
  return true;
}

bool kill_player(ConsoleLine&) {
  if (!begin_death_cinematic()) return true;
  cheat_godmode = false;
  player_sanity -= 666;
  return true;
}

bool drop_nuke(ConsoleLine& line) {
  if (!begin_death_cinematic()) return true;
  for (PlayerObject& player : all<PlayerObject>())
    part_explosion(player, {.damage = 101, .by_player = true, .power = 10});
  line.mark_cheat();
  return true;
}

bool add_deathrun_lap(ConsoleLine&) {
  ++gamemode_deathrun;
  return true;
}

struct Rune {
  bool& on;
  double Powers::*seconds, Powers::*timer;
};
const Rune quad{rune_quad, &Powers::quadSeconds, &Powers::quadTimer},
    vision{rune_vision, &Powers::visionSeconds, &Powers::visionTimer},
    nuke{rune_nuke, &Powers::nukeSeconds, &Powers::nukeTimer};

// One that counts from here outlasts every level.
bool toggle_rune(const Rune& rune) {
  toggle(rune.on);
  for (ControllerObject& level : all<ControllerObject>())
    level.powers.*rune.seconds = level.powers.*rune.timer = rune.on ? -999999999 : 0;
  return true;
}

bool toggle_maniac(ConsoleLine&) {
  player_maniac_score = player_maniac_state ? 0 : 26;
  return true;
}

bool spawn_claudia(ConsoleLine& line) {
  const Instance* cursor = first<CursorObject>();
  const Position place = cursor ? Position{cursor->x, cursor->y} : line.origin.place;
  create<MonsterSpawnClaudiaObject>(place.x, place.y, 0);
  return true;
}

bool begin_party(ConsoleLine& line) {
  for (PlayerObject& player : all<PlayerObject>()) {
    create<RaveObject>(player.x, player.y, depth_of_type, [](RaveObject& rave) { rave.temporal = true; });
    line.mark_cheat();
  }
  return exists<PlayerObject>();
}

const ConsoleCommands cheats_commands{{
    {.words = {"force healthbars", "forcehealthbars", "включи хелсбары", "включить хелсбары", "healthbars", "хелсбары",
               "fo he", "вк хе"},
     .cheat = Cheat::by_itself,
     .run = toggle_health_bars},
    {.words = {"vacuum cleaner", "cleaner", "succ", "вакуумный пылесос", "пылесос"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return toggle(cheat_auto_pickup); }},
    {.words = {"iddqd", "god", "бог", "б-г", "бессмертие", "жизнь"}, .cheat = Cheat::marks, .run = toggle_god_mode},
    {.words = {"notarget", "no target", "invisibility", "inv", "уди", "незаметность", "нез"},
     .cheat = Cheat::marks,
     .run = toggle_notarget},
    {.words = {"real invisibility", "r inv", "настоящая незаметность", "н нез"}, .run = toggle_invisibility},
    {.words = {"speed", "скорость"}, .cheat = Cheat::marks, .run = [](ConsoleLine&) { return toggle_speed(3); }},
    {.words = {"super speed", "ultra speed", "ультра скорость", "супер скорость"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return toggle_speed(5); }},
    {.words = {"noshake", "no shake", "безтряски", "без тряски"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return toggle(cheat_no_shake); }},
    {.words = {"idclip", "noclip", "no clip", "fly", "дух", "душа"}, .cheat = Cheat::by_itself, .run = toggle_noclip},
    {.words = {"kill all", "убить всех"}, .cheat = Cheat::marks, .run = just<kill_all_monsters>},
    {.words = {"kill", "die", "смерть", "suicide", "смэрть", "суицид"}, .run = kill_player},
    {.words = {"drop nuke", "уронить ядерку"}, .cheat = Cheat::by_itself, .run = drop_nuke},
    {.words = {"deathrun add", "deathrun +", "забег +"},
     .arcade_only = true,
     .cheat = Cheat::marks,
     .run = add_deathrun_lap},
    {.words = {"idbeholdb", "idbeholdq", "give quad", "quad", "give damage", "bonk", "дать квад", "квад", "дать урон",
               "боньк", "бонк"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return toggle_rune(quad); }},
    {.words = {"idbeholdl", "idbeholdv", "give vision", "vision", "turn on light", "turn on lights", "light",
               "дать зрение", "зрение", "включите свет", "включить свет", "свет"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return toggle_rune(vision); }},
    {.words = {"idbeholdn", "give nuke", "nuke", "дать взрыв", "взрыв", "дать взрывы", "взрывы", "oh man"},
     .cheat = Cheat::marks,
     .run = [](ConsoleLine&) { return toggle_rune(nuke); }},
    {.words = {"idbeholdm", "give maniac", "maniac", "дать маньяк", "маньяк", "дать маньяка"},
     .cheat = Cheat::marks,
     .run = toggle_maniac},
    {.words = {"spawn claudia head", "do claudia spawn", "make claudia spawn", "uwu"},
     .cheat = Cheat::marks,
     .run = spawn_claudia},
    {.words = {"party", "вечеринка"}, .cheat = Cheat::by_itself, .run = begin_party},
}};

}  // namespace
