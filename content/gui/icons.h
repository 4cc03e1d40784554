#pragma once
#include "art.h"

#include <array>

// The small pictures of what the player carries, 7 by 7 pixels, one for each modifier.
struct SpellIcons {
  std::array<std::string_view, 3> modifiers;
  int count;  // how many of them there are
  kit::Color color;
};

extern const SpellIcons melee_icons, fireball_icons, plasma_icons, shaft_icons, teleport_icons, sorcery_icons;
extern const std::string_view key_icon;  // in steel
extern const std::string_view heart_icon, drop_icon, eye_icon, skull_icon;
