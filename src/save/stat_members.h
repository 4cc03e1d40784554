#pragma once

#include <string_view>

// What a saved game tells, beside the room's things and the globals, of those that exist once in a level: its keys, and
// the variables behind them.

struct StatMember {
  std::string_view key, variable;
};

inline constexpr StatMember player_members[] = {
    {"player_x", "x"},
    {"player_y", "y"},
    {"player_xx", "xx"},
    {"player_yy", "yy"},
    {"player_direction", "direction"},
    {"player_e_sprite", "e_sprite"},
    {"player_e_player_male", "e_player_male"},
    {"player_e_name", "e_name"},
    {"player_xprevious", "player_last_x"},
    {"player_yprevious", "player_last_y"},
    {"player_far_from_door_x", "player_far_from_door_last_x"},
    {"player_far_from_door_y", "player_far_from_door_last_y"},
    {"player_seat", "seat"},
};
// A file may lack these.
inline constexpr StatMember late_player_members[] = {
    {"player_e_term_sprite", "e_term_sprite"},
    {"player_e_assets_folder", "e_assets_folder"},
    {"player_sigil_buff", "player_sigil_buff"},
    {"player_scarf_enabled", "scarf_enabled"},
};

inline constexpr StatMember controller_members[] = {
    {"controller_x", "x"},
    {"controller_y", "y"},
    {"controller_event_giftInit", "event_giftInit"},
    {"controller_sorceryTimer", "sorceryTimer"},
    {"controller_sorcerySeconds", "sorcerySeconds"},
    {"controller_quadTimer", "quadTimer"},
    {"controller_quadSeconds", "quadSeconds"},
    {"controller_protectionTimer", "protectionTimer"},
    {"controller_protectionSeconds", "protectionSeconds"},
    {"controller_visionTimer", "visionTimer"},
    {"controller_visionSeconds", "visionSeconds"},
    {"controller_nukeTimer", "nukeTimer"},
    {"controller_nukeSeconds", "nukeSeconds"},
};

