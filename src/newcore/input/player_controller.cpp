/*
 * Gives characters to player slots and turns keys and mouse into steps and shots.
 * set_player_character_by_id() fills a slot, puts the character into its controlled state and
 * makes it an anchor of the camera; reset_player_character() takes anchor and control away again.
 * Movement from the keys and from the pads meets in Player::move_player(), which does nothing
 * unless the character can be reached.
 */
#include "newcore/input/player_controller.h"

#include <algorithm>

#include "core/screens.h"
#include "newcore/character/character_body.h"
#include "newcore/combat/projectile_object.h"
#include "newcore/game_controller.h"
#include "newcore/time_step.h"
#include "runtime/keyboard.h"
#include "runtime/pointer.h"

bool Player::player_is_reachable() const {
  // The tests for null stand first, since the later ones and the reference below need a character
  // with a body.
  if (!character_ || !character_->body() || player_is_dead() || player_is_stunned()) return false;
  const CharacterBody& body = *character_->body();
  // Being alive and awake is not enough: in any state but the controlled one, the character takes
  // no orders to walk.
  return body.state_machine.is_state(&body.state.controlled);
}

void Player::move_player(double across, double down) {
  if (!player_is_reachable()) return;
  CharacterBody& body = *character_->body();
  const CharacterConfig& config = body.config;
  // Held keys can set both flags at once, and then sneaking wins.
  const double pace = is_sneaking  ? config.sneaking_multiplier
                      : is_running ? config.running_multiplier
                                   : config.walking_multiplier;
  body.movement.move_by_axis(across, down, config.default_speed * pace, new_core_step());
  body.state.controlled.walk(across, down);
}

// Clears the other flag, so the toggles never leave running and sneaking on together.
void Player::toggle_running() {
  is_sneaking = false;
  is_running = !is_running;
}

void Player::toggle_sneaking() {
  is_running = false;
  is_sneaking = !is_sneaking;
}

void Player::set_player() {
  if (!character_ || player_is_dead() || !character_->body()) return;
  CharacterBody& body = *character_->body();
  body.state_machine.set_state(&body.state.controlled, true, false);
}

void Player::reset_player() {
  // A living character is sent back to idle before it is let go, or it would stay in the
  // controlled state without a player. A dead one keeps its state.
  if (character_ && !player_is_dead() && character_->body()) {
    CharacterBody& body = *character_->body();
    body.state_machine.set_state(&body.state.idle, true, false);
  }
  character_ = nullptr;
}

std::optional<Player>& PlayerController::player(int slot) {
  // A slot outside the range is moved to the nearest end, so -1 means the first player and no
  // index leaves the array.
  return players_[static_cast<std::size_t>(std::clamp(slot, 0, max_players - 1))];
}

// Of several characters with the same name the first one found is taken. If there is none, the
// slot ends up empty.
void PlayerController::set_player_character(int slot, std::string_view name) {
  CharacterObject* found = nullptr;
  for (CharacterObject& character : all<CharacterObject>())
    if (!found && character.name == name) found = &character;
  set_player_character_by_id(slot, found);
}

void PlayerController::set_player_character_by_id(int slot, CharacterObject* character) {
  // Emptied before the test for null, so passing null just frees the slot, and a former character
  // loses its anchor and control before the new one gets them.
  reset_player_character(slot);
  if (!character) return;
  player(slot).emplace(*character).set_player();
  Camera& camera = new_core().camera;
  camera.add_following_object(new_core().cursor);
  camera.add_anchor(*character);
}

void PlayerController::reset_player_character(int slot) {
  std::optional<Player>& leaving = player(slot);
  if (!leaving) return;
  // The anchor has to go first, because reset_player() forgets which character it was.
  if (const CharacterObject* character = leaving->get_player_character()) new_core().camera.remove_anchor(*character);
  leaving->reset_player();
  leaving.reset();
}

void PlayerController::clear_player_characters() {
  for (int slot = 0; slot < max_players; ++slot) reset_player_character(slot);
  // Emptying the slots takes away anchors only. The cursor, which the camera follows as well, is
  // dropped here.
  new_core().camera.clear_following_objects();
  new_core().camera.clear_anchors();
}

CharacterObject* PlayerController::get_player_character(int slot) {
  return player(slot) ? player(slot)->get_player_character() : nullptr;
}

const Player* PlayerController::player_of(const CharacterObject& character) const {
  for (const std::optional<Player>& player : players_)
    if (player && player->get_player_character() == &character) return &*player;
  return nullptr;
}

bool PlayerController::player_is_stunned(int slot) { return player(slot) && player(slot)->player_is_stunned(); }
bool PlayerController::player_is_dead(int slot) { return player(slot) && player(slot)->player_is_dead(); }
bool PlayerController::player_is_reachable(int slot) { return player(slot) && player(slot)->player_is_reachable(); }

void PlayerController::move_player(double across, double down, int slot) {
  if (player(slot)) player(slot)->move_player(across, down);
}
void PlayerController::toggle_running(int slot) {
  if (player(slot)) player(slot)->toggle_running();
}
void PlayerController::toggle_sneaking(int slot) {
  if (player(slot)) player(slot)->toggle_sneaking();
}

void PlayerController::update() {
  const Cursor& cursor = new_core().cursor;
  if (keyboard::pressed(key::space)) set_player_character_by_id(0, nearest<CharacterObject>(cursor.x, cursor.y));
  if (CharacterObject* character = get_player_character(); character && mouse::pressed(mouse::left)) {
    auto& shot = create<ProjectileObject>(character->x, character->y, 0, [](ProjectileObject& projectile) {
      projectile.config_file = "projectiles/fireball/projectile.json";
    });
    // Aims at the cursor's place on the ground, not at its picture, which floats higher.
    shot.direction = direction_to(character->x, character->y, cursor.x, cursor.y);
    // The shot starts at the character's own place, and as its owner the character isn't hit by
    // it.
    shot.owner = character;
  }
  if (!player_is_reachable()) return;
  // While a pad is in use the keys leave these flags alone, or they would undo in each frame what
  // its stick has toggled.
  if (!new_core().gamepad_manager.is_gamepad_on_use()) {
    player(0)->is_running = held_in_level(key::shift);
    player(0)->is_sneaking = held_in_level(key::control) || held_in_level('Z');
  }
  const auto held = [](int code) { return held_in_level(code) ? 1 : 0; };
  // Opposite keys cancel out: A with D gives 0, while D with W gives 1 and -1.
  const int across = held('D') - held('A'), down = held('S') - held('W');
  if (across != 0 || down != 0) move_player(across, down);
}
