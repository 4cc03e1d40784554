#include <array>
#include <iterator>
#include <optional>
#include <string_view>

#include "core/device_in_hand.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "level/dialogue_frame.h"
#include "level/globals_level.h"
#include "level/level_map.h"
#include "level/scenarios.h"
#include "player/globals_player.h"
#include "runtime/sound.h"
#include "text/voice.h"

namespace {

// What she may say on an occasion, in the order of the texts, and the face that goes with each line.
struct Occasion {
  std::string_view name;  // as in the names of the sounds
  std::array<int, 4> faces;
};
constexpr Occasion occasions[] = {
    {"killLow", {7, 7, 7, 7}},  {"killMed", {11, 11, 11, 11}}, {"killHigh", {6, 8, 8, 6}},
    {"teleLow", {7, 7, 4, 7}},  {"teleHigh", {6, 8, 6, 6}},    {"locked", {1, 1, 2, 2}},
    {"empty", {1, 1, 2, 2}},    {"raiseLow", {12, 12, 12, 12}}, {"raiseHigh", {6, 6, 6, 6}},
};

struct Line {
  std::size_t text;
  int face;
};

constexpr double whole_frame = 256, beside_buttons = 112;  // buttons for fingers lie on its right half

std::optional<Line> line_of(std::string_view sound) {
  constexpr std::string_view voice = "sound_player_vo_";
  if (!sound.starts_with(voice)) return {};
  sound.remove_prefix(voice.size());
  if (sound.empty()) return {};
  const auto number = static_cast<std::size_t>(sound.back() - '0');
  sound.remove_suffix(1);
  for (std::size_t i = 0; i < std::size(occasions); ++i)
    if (number < 4 && occasions[i].name == sound) return Line{i * 4 + number, occasions[i].faces[number]};
  return {};
}

}  // namespace

void scenario_player_voice() {
  using namespace global;
  if (sequence_enabled) {
    player_dialogue_enabled = true;
    return;
  }
  player_dialogue_enabled = sound::playing(player_dialogue_current);
  if (!player_dialogue_enabled || map_lies_open()) return;
  const std::optional<Line> line = line_of(sound::name(player_dialogue_current));
  if (!line) return;
  dialogue_start(text::player_vo[config_language][line->text], color::orange,
                 {.sprite = "spr_portrait_Zoz", .frame = double(line->face), .xscale = -0.5, .yscale = 0.5, .x = 48},
                 56, 8, device_in_hand() == Device::fingers ? beside_buttons : whole_frame);
}
