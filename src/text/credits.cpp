#include "text/credits.h"

#include <span>

#include "text/inspector.h"

namespace text {
namespace {

using Names = std::span<const std::string_view>;

constexpr std::string_view DIRECTOR = "Ilka ''Noct'' Vandermoor";
constexpr std::string_view PROGRAMMING[] = {"Ilka ''Noct'' Vandermoor", "Teodor Quillfen",
                                            "Anneke ''Stacktrace'' Brae"};
constexpr std::string_view GRAPHICS[] = {
    "Ilka ''Noct'' Vandermoor", "Sorrel Ashgrove", "Mikel ''Inkblot'' Tarn", "Yevka Dorrin",
    "Oona Wickfield",           "Bastian Molder",  "Petra ''Pixel'' Lowmere"};
constexpr std::string_view LEVEL_DESIGN[] = {"Ilka ''Noct'' Vandermoor", "Rufus Candlewell",
                                             "Dara ''Minotaur'' Holm"};
constexpr std::string_view SOUND_DESIGN[] = {"Lorcan ''Whisper'' Vey"};
constexpr std::string_view MUSIC[] = {"Lorcan ''Whisper'' Vey", "Celeste Organfield"};
constexpr std::string_view BETA_TESTING[] = {
    "Teodor Quillfen",    "Hanno ''Wallclip'' Pike", "Marisol Emberly",         "Jory Stillwater",
    "Wanda ''Bug'' Rusk", "Edvin Mosshollow",        "Tamsin ''One More'' Lark"};
constexpr std::string_view CHARACTER_DESIGN[] = {"Sorrel Ashgrove", "Oona Wickfield",
                                                 "Mikel ''Inkblot'' Tarn", "Yevka Dorrin",
                                                 "Bastian Molder"};

constexpr std::string_view PATRONS[] = {
    "Lamplighter",      "Moth Queen",      "Old Cellar Door", "Hollow Harper",  "Grave Gardener",
    "Candle No. 9",     "Mister Midnight", "Tin Whistle",     "Salt Circle",    "The Third Stair",
    "Velvet Crow",      "Ashen Otter",     "Quiet Riot Nun",  "Borscht Baron",  "Fog Merchant",
    "Nettle Tea",       "Paper Ghost",     "Rusty Halo",      "Sleepless Owl",  "Wax Seal",
    "Gnome Liberator",  "Copper Key",      "Left Slipper",    "Cold Lantern",   "Marrow Moon",
    "Wormhole Tourist", "Ten Laps Tina",   "Plum Devil",      "Echo of Step 7", "Tangerine Thief",
    "Last Match"};
constexpr std::string_view LEGACY_PATRONS[] = {
    "Dusk Courier",   "Attic Astronomer", "Pale Postman",      "Basement Bard",
    "Cobweb Curator", "Twelfth Bell",     "Forgotten Umbrella"};

std::string repeated(std::string_view text, int times) {
  std::string result;
  while (times-- > 0) result += text;
  return result;
}

std::string list_of(Names names, int gap) {
  std::string list;
  for (std::string_view name : names) list += repeated("\n", 1 + gap) + std::string(name);
  return list;
}

// Writes one language's roll from top to bottom.
class Roll {
 public:
  explicit Roll(int lines_between_sections) : lines_between_sections(lines_between_sections) {}

  void line(std::string_view content, int breaks_before) {
    text += repeated("\r\n", breaks_before) + "\t\t" + std::string(content);
  }

  void heading(std::string_view title) {
    line("= " + std::string(title) + " =", text.empty() ? 1 : lines_between_sections);
  }

  void section(std::string_view title, Names names) {
    heading(title);
    for (std::string_view name : names) line(name, 6);
  }

  std::string text;
  int lines_between_sections;
};

std::string roll_of(const CreditsTexts& words, std::span<const std::string_view> names_of_things) {
  Roll roll(words.game_design.empty() ? 10 : 9);
  if (words.game_design.empty())
    roll.line(std::string(words.a_game_by) + std::string(DIRECTOR), 1);
  else
    roll.section(words.game_design, {&DIRECTOR, 1});
  roll.section(words.programming, PROGRAMMING);
  roll.section(words.graphics, GRAPHICS);
  roll.section(words.level_design, LEVEL_DESIGN);
  roll.section(words.sound_design, SOUND_DESIGN);
  roll.section(words.music, MUSIC);
  roll.section(words.beta_testing, BETA_TESTING);

  roll.heading(words.character_design);
  const std::string_view characters[] = {words.heroine, names_of_things[24], names_of_things[25],
                                         names_of_things[26], names_of_things[27]};
  for (std::size_t i = 0; i < std::size(characters); ++i)
    roll.line(std::string(CHARACTER_DESIGN[i]) + " - " + std::string(characters[i]),
              i == 3 ? 7 : 6);

  if (!words.localisation.empty())
    roll.section(words.localisation,
                 Names(words.translators).first(words.translators[1].empty() ? 1 : 2));

  roll.heading(words.supporters);
  roll.text += "\n\n" + credits_get_patrons() + credits_get_legacy_patrons();
  roll.line(words.thanks, roll.lines_between_sections);
  return roll.text;
}

}  // namespace

std::array<std::string, language::count> credits_lang() {
  const CreditsTexts* const words[] = {EVERY_LANGUAGE(&credits)};
  std::array<std::string, language::count> rolls;
  for (std::size_t i = 0; i < rolls.size(); ++i) rolls[i] = roll_of(*words[i], exp_objects[i]);
  return rolls;
}

std::string credits_get_patrons(int gap) { return list_of(PATRONS, gap); }

std::string credits_get_legacy_patrons(int gap) { return list_of(LEGACY_PATRONS, gap); }

}  // namespace text
