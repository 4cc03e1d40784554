#include "player/combat_system_object.h"

#include <algorithm>
#include <cmath>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "enemies/enemy_object.h"
#include "level/controller_object.h"
#include "level/globals_achievements.h"
#include "level/globals_level.h"
#include "level/one_of_a_kind.h"
#include "player/combat_conditions.h"
#include "player/cursor_object.h"
#include "player/facing.h"
#include "player/fireball_object.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/melee_attacks.h"
#include "player/meters.h"
#include "player/plasmaball_object.h"
#include "player/player_object.h"
#include "player/shaft_object.h"
#include "player/teleball_object.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/keyboard.h"
#include "runtime/numbers.h"
#include "runtime/pointer.h"
#include "save/globals_save.h"
#include "world/walls/walls.h"

using global::current_spell;

namespace {

using namespace weapon_slot;
using namespace melee_weapon;

bool owned(int slot) {
  return slot == melee      ? global::inventory_melee
         : slot == fireball ? global::inventory_fireball
         : slot == plasma   ? global::inventory_plasma
                            : slot == shaft && global::inventory_shaft > 0;
}

bool needles_in_hand() { return current_spell == melee && global::mod_melee_current == needles; }

double quadrupled(double damage) {
  if (!global::rune_quad) return damage;
  sound::stop("snd_item_quad_hit");
  sound::play("snd_item_quad_hit");
  return 4 * damage;
}

// A full charge counts as `full`.
void grow(double& charge, double by, double full = 100) {
  charge += by * frame_units();
  if (charge > 99) charge = full;
}

}  // namespace

CombatSystemObject::CombatSystemObject() : auto_aiming(PlayerObject::type(), {&EnemyObject::type()}) {}

void CombatSystemObject::created() { leaves_as_second(*this); }

void CombatSystemObject::begin_step() {
  if (!global::game_freeze && hears_presses(Screen::level)) read_keys();
}

void CombatSystemObject::read_keys() {
  using keyboard::held, keyboard::released;
  constexpr auto pressed = pressed_in_level;
  if (global::config_controls == control_scheme::classic || global::config_controls == control_scheme::rpg) {
    const auto follow = [](HeldInput& input, int key, auto press, auto release) {
      input.follow(pressed(key), held(key), released(key), press, release);
    };
    follow(aim_key_, 'Q', [this] { enable_auto_targeting(); }, [this] { disable_auto_targeting(); });
    follow(attack_key_, 'E', [this] { start_attack(); }, [this] { finish_attack(); });
    follow(teleport_key_, 'T', [this] { start_teleportation(); }, [this] { abort_teleportation(); });
    if (pressed('Y')) change_teleport_modifier();
    if (pressed('S')) start_sorcery();
    if (pressed('W') && held(key::alt)) previous_aiming_target();
    if (pressed('W') && !held(key::alt)) next_aiming_target();
  } else if (global::config_controls == control_scheme::shooter) {
    if (pressed('T')) change_teleport_modifier();
    if (pressed('R')) start_sorcery();
  }
  if (pressed('N')) next_weapon();
  if (pressed('M')) change_weapon_modifier();
  for (int slot = melee; slot < slots; ++slot)
    if (pressed('1' + slot)) select(slot);
  if (pressed(key::escape)) abort_charges();
  if (pressed(key::alt) && !auto_targeting()) manual_burst();
}

void CombatSystemObject::step() {
  PlayerObject* player = first<PlayerObject>();
  if (!player) return;
  x = player->x;
  y = player->y;
  abort_when_forced();
  if (!player_alive() || !global::player_allowcombat || global::sequence_enabled || global::game_freeze) return;
  sound_charge(*player);
  constexpr Color of_slot[] = {color::red, color::orange, color::lime, color::aqua};
  if (current_spell >= melee && current_spell < slots) aimcolor = of_slot[current_spell];
  charge_void_out(*player);
}

// A save ends a charge that nobody holds any more, a scripted scene any.
void CombatSystemObject::abort_when_forced() {
  const bool key = keyboard::held('E'), button = mouse::held(mouse::left);
  const int scheme = global::config_controls;
  const bool held = (scheme == control_scheme::classic && key) || (scheme == control_scheme::rpg && (key || button)) ||
                    (scheme == control_scheme::shooter && button);
  const bool scene_begins = global::sequence_enabled && !sequence_check_;
  sequence_check_ = global::sequence_enabled;
  if (scene_begins || (global::game_save_block && !held)) abort_charges();
}

void CombatSystemObject::sound_charge(PlayerObject& player) {
  const bool charges =
      is_charging && !global::player_infected && weapon_owned() && current_spell != shaft && !needles_in_hand();
  if (!charges) {
    if (charge_played) sound::stop("sound_playerCharge");
    charge_played = player.horn_light_on = false;
  } else if (!charge_played) {
    charge_played = player.horn_light_on = true;
    sound::play("sound_playerCharge");
    leave_missing_slot();
  }
}

// Selection.

void CombatSystemObject::select(int slot) {
  // A missing one is replaced by the one before it.
  int found = slot;
  while (found >= melee && !owned(found)) --found;
  if (found == slot && slot == current_spell)
    change_weapon_modifier();
  else if (found >= melee)
    current_spell = found;
  abort_attack();
}

void CombatSystemObject::switch_weapon(int step) {
  if (!global::player_allowcombat) return;
  const auto next = [step](int slot) { return ((slot + step) % slots + slots) % slots; };
  int slot = next(current_spell);
  for (int tried = 0; tried < slots && !owned(slot); ++tried) slot = next(slot);
  current_spell = owned(slot) ? slot : none;
  abort_attack();
}

// Whoever attacks with what they don't have takes what they do have.
void CombatSystemObject::leave_missing_slot() {
  if (current_spell < melee || current_spell >= slots || owned(current_spell)) return;
  constexpr int substitutes[slots][3] = {
      {fireball, plasma, shaft}, {melee, plasma, shaft}, {fireball, melee, shaft}, {plasma, fireball, melee}};
  for (const int slot : substitutes[current_spell]) {
    if (!owned(slot)) continue;
    current_spell = slot;
    return;
  }
  if (current_spell == shaft) current_spell = melee;
}

void CombatSystemObject::change_weapon_modifier() {
  const auto cycle = [](int& chosen, int most) { chosen = chosen >= most ? 0 : chosen + 1; };
  if (current_spell == fireball) cycle(global::mod_fireball_current, global::mod_fireball);
  if (current_spell == plasma) cycle(global::mod_plasma_current, global::mod_plasma);
  if (current_spell != melee) return;
  const bool have[] = {global::mod_melee_knife, global::mod_melee_needles, global::mod_melee_wrench};
  int& weapon = global::mod_melee_current;
  if (weapon < knife || weapon > wrench) weapon = knife;
  for (const int next : {(weapon + 1) % 3, (weapon + 2) % 3}) {
    if (!have[next]) continue;
    weapon = next;
    return;
  }
}

// Aiming.

void CombatSystemObject::enable_auto_targeting() {
  if (!global::game_freeze && player_alive() && !global::player_infected && weapon_owned())
    auto_aiming.enable_auto_targeting();
}

Instance* CombatSystemObject::aim() const {
  Instance* target = auto_targeting() ? target_.instance() : nullptr;
  return target ? target : first<CursorObject>();
}

double CombatSystemObject::towards_aim(double from_x, double from_y) const {
  const Instance* at = aim();
  if (at) return direction_to(from_x, from_y, at->x, at->y);
  const PlayerObject* player = first<PlayerObject>();
  return player ? player->direction : 0;
}

void CombatSystemObject::take_aim() {
  Instance* target = auto_aiming.get_selected_target();
  target_ = target;
  if (!target) return;
  draw_marker("spr_aim", 0, color::white);
  for (ControllerObject& level : all<ControllerObject>()) {
    level.auto_aiming = true;
    level.auto_aiming_target_id = target;
  }
}

// Attacks.

template <class Blow>
void CombatSystemObject::strike(PlayerObject& player, double damage) {
  const double towards = towards_aim(player.x, player.y);
  create<Blow>(player.x, player.y, player.depth, [&](Blow& blow) {
    blow.dmg = quadrupled(damage);
    blow.owner = player;
    blow.direction = towards;
    blow.image_angle = towards;
  });
}

// Shots leave from the horn, unless that is in a wall.
template <class Shot>
Shot& CombatSystemObject::shoot(PlayerObject& player, double damage, double spread) {
  Shot& shot = create<Shot>(x, y, player.depth);
  shot.dmg = quadrupled(damage);
  constexpr double across[] = {12, 1, -12, 1};
  const double horn_x = player.x + across[known_facing(player.sprite)], horn_y = player.y - 10;
  const bool free = !collision::at<SolidwallObject>(player, horn_x, horn_y);
  shot.x = free ? horn_x : player.x();
  shot.y = free ? horn_y : player.y();
  shot.direction = towards_aim(shot.x, shot.y) + spread;
  player.shot_moment = true;
  global::achiev_stat_Magic = global::achiev_stat_notWrenchOnce = true;
  return shot;
}

void CombatSystemObject::launch_fireball(PlayerObject& player) {
  FireballObject& ball = shoot<FireballObject>(player, std::max(1.0, fireball_damage * global::powerup_fireball));
  ball.modifiedSplash = global::mod_fireball_current == 1;
  ball.modifiedExplo = global::mod_fireball_current == 2;
  constexpr Sound cries[] = {"sound_playerAtack1", "sound_playerAtack2", "sound_playerAtack3"};
  sound::play(chance::choose(cries));
}

void CombatSystemObject::launch_bolt(PlayerObject& player) {
  constexpr int accuracy = 1, bounce = 2;
  const double spread = global::mod_plasma_current == accuracy ? 0 : chance::real(-10, 10);
  PlasmaballObject& bolt = shoot<PlasmaballObject>(player, 31 * global::powerup_plasma, spread);
  bolt.modified = global::mod_plasma_current == bounce;
  constexpr Sound shots[] = {"sound_playerPlasma1", "sound_playerPlasma2", "sound_playerPlasma3"};
  sound::play(chance::choose(shots));
}

void CombatSystemObject::start_attack() {
  if (!combat_allowed()) return;
  PlayerObject& player = *first<PlayerObject>();
  if (needles_in_hand() && owned(melee) && global::mod_melee_needles && count<NeedleAttackObject>() < 2) {
    strike<NeedleAttackObject>(player, 99 * global::powerup_needles);
    global::achiev_stat_Magic = global::achiev_stat_notWrenchOnce = true;
    return;
  }
  if (current_spell == shaft && owned(shaft)) {
    --global::inventory_shaft;
    create<ShaftObject>(player.x, player.y, player.depth).direction = towards_aim(player.x, player.y);
    global::achiev_stat_Magic = global::achiev_stat_notWrenchOnce = true;
    return;
  }
  leave_missing_slot();
  if (current_spell != shaft && weapon_owned()) is_charging = true;
}

void CombatSystemObject::finish_attack() {
  if (!is_charging) return;
  if (!combat_allowed() || !weapon_owned()) return abort_attack();
  PlayerObject& player = *first<PlayerObject>();
  is_charging = false;
  if (current_spell == melee) {
    global::achiev_stat_Magic = true;
    if (global::mod_melee_current == knife) {
      if (!exists<KnifeAttackObject>())
        strike<KnifeAttackObject>(player, std::max(1.0, melee_charge / 1.01 * global::powerup_knife));
      melee_charge = 0;
      global::achiev_stat_notWrenchOnce = true;
    } else if (global::mod_melee_current == wrench) {
      if (!exists<WrenchAttackObject>())
        strike<WrenchAttackObject>(player, std::max(1.0, melee_charge * 1.65 * global::powerup_wrench));
      melee_charge = 0;
    }
  }
  if (current_spell == fireball) launch_fireball(player);
  if (current_spell == plasma) plasma_progress = true;
  fireball_damage = 1;
}

void CombatSystemObject::abort_attack() {
  is_charging = charge_played = false;
  fireball_damage = plasma_counter = melee_charge = 0;
  sound::stop("sound_playerCharge");
}

void CombatSystemObject::start_sorcery() {
  if (!combat_allowed() || global::inventory_sorcery <= 0 || global::sorcery_progress) return;
  for (ControllerObject& level : all<ControllerObject>()) level.powers.sorceryStart();
  --global::inventory_sorcery;
  global::achiev_stat_Magic = true;
}

void CombatSystemObject::manual_burst() {
  for (RangedProjectileObject& shot : all<RangedProjectileObject>()) shot.manual_burst();
  for (TeleballObject& ball : all<TeleballObject>()) ball.manual_burst();
  for (ShaftObject& bolt : all<ShaftObject>()) bolt.manual_burst();
}

// Charges and the stream.

void CombatSystemObject::draw() {
  PlayerObject* player = first<PlayerObject>();
  if (!player) return;
  player->magic_is_charging = false;
  if (!player_alive() || !global::player_allowcombat || global::sequence_enabled || global::game_freeze) return;
  if (global::player_infected || !weapon_owned()) return;
  if (is_charging && current_spell != shaft) {
    player->magic_is_charging = true;
    player->magic_charging_image = player->spd > 0 ? player->image_indexx : 1;
  }
  take_aim();
  if (is_charging) grow_charge();
  if (plasma_progress && current_spell == plasma) run_stream(*player);
  if (current_spell != plasma) plasma_progress = false;
}

void CombatSystemObject::grow_charge() {
  double* charge = nullptr;
  if (current_spell == melee) {
    // The next blow waits for the one before.
    charge = &melee_charge;
    if (global::mod_melee_current == knife && !exists<KnifeAttackObject>())
      grow(melee_charge, 6);
    else if (global::mod_melee_current == wrench && !exists<WrenchAttackObject>())
      grow(melee_charge, 3);
    else
      return;
  } else if (current_spell == fireball) {
    charge = &fireball_damage;
    grow(fireball_damage, 3, 101);  // enough to tear a monster apart
  } else if (current_spell == plasma) {
    charge = &plasma_counter;
    plasma_progress = false;
    plasma_timer = 0;
    grow(plasma_counter, 3);
  }
  if (charge) draw_marker("spr_aimPower", std::floor(*charge / 10), aimcolor);
}

void CombatSystemObject::run_stream(PlayerObject& player) {
  constexpr double time_between_bolts = 2.5, longest_frame = 3;
  plasma_timer = std::max(plasma_timer, -longest_frame);
  for (; plasma_timer <= 0; plasma_timer += time_between_bolts) launch_bolt(player);
  plasma_timer -= frame_units();
  draw_marker("spr_aimPower", std::floor(plasma_counter / 10), aimcolor);
  plasma_counter -= 3 * frame_units();
  if (plasma_counter >= 1) return;
  plasma_counter = 0;
  plasma_progress = false;
}

// The hand of a player who is about to fall trembles.
void CombatSystemObject::draw_marker(Sprite marker, double frame, Color tint) {
  const Instance* at = aim();
  if (!global::config_gui || !at) return;
  const auto tremble = [trembles = hands_tremble()] { return trembles ? chance::whole(-2, 2) : 0; };
  const double across = tremble(), down = tremble();
  draw::sprite(marker, frame, at->x + across, at->y + down, {.tint = tint});
}
