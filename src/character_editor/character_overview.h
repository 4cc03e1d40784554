#pragma once

#include <initializer_list>
#include <string>

#include "core/position.h"
#include "player/custom_character.h"

// What the lines under the figure tell.
enum class CharacterTrait { name, gender, hooves, horn, wings, mane, tail };

// The character that the editor's pages work on. It turns beside each of them, in a square with a panel below.
class LegacyCustomCharacterOverview {
 public:
  LegacyCustomCharacter character;

  // The colour that was copied last, kept until the program ends.
  static inline Color copied_color = color::white;

  void update_overview();  // in every step: the figure turns
  Position draw_beside(double x, double y) const;  // of a page; answers the corner of the panel
  void draw_info(double x, double y) const;        // the plain panel

  // Lines of the panel, "Wings: Yes".
  std::string line_of(CharacterTrait trait) const;
  void draw_traits(double x, double y, int line, std::initializer_list<CharacterTrait> traits) const;

  // As a page is entered: the character in force. As it is left: that one is the player's own, and goes into its file.
  void enter();
  void leave();

 private:
  double animation_ = 0;  // units that it has looked this way
  int image_ = 0;         // which way
  bool told_ = false;     // that it can't be kept
};

// A line of the panel, whose corner is given.
namespace character_panel {
constexpr double line_height = 8;
void write(double x, double y, int line, const std::string& text, Color color = color::aqua);
}  // namespace character_panel
