#pragma once

#include <array>
#include <optional>
#include <string_view>

#include "newcore/character/character_object.h"

// Somebody at the keyboard or a pad, and the character that they lead.
class Player {
 public:
  explicit Player(CharacterObject& character) : character_(character) {}

  CharacterObject* get_player_character() const { return character_; }  // null once it is gone
  bool player_is_stunned() const { return character_ && character_->is_stunned(); }
  bool player_is_dead() const { return character_ && character_->is_dead(); }
  bool player_is_reachable() const;  // it can be led
  void move_player(double across, double down);
  void toggle_running();
  void toggle_sneaking();
  void set_player();    // the character does what it is told, unless it is dead
  void reset_player();  // it is left to itself

  bool is_running = false, is_sneaking = false;

 private:
  Ref<CharacterObject> character_;
};

// Gives characters to players. Keys, mouse and all pads lead that of the first.
class PlayerController {
 public:
  static constexpr int max_players = 4;

  void set_player_character(int slot, std::string_view name);
  void set_player_character_by_id(int slot, CharacterObject* character);
  void reset_player_character(int slot);
  void clear_player_characters();

  CharacterObject* get_player_character(int slot = 0);
  const Player* player_of(const CharacterObject& character) const;  // null when nobody leads it
  bool player_is_stunned(int slot = 0);
  bool player_is_dead(int slot = 0);
  bool player_is_reachable(int slot = 0);
  void move_player(double across, double down, int slot = 0);
  void toggle_running(int slot = 0);
  void toggle_sneaking(int slot = 0);

  void update();

 private:
  std::optional<Player>& player(int slot);

  std::array<std::optional<Player>, max_players> players_;
};
