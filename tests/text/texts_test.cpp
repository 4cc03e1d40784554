#include <gtest/gtest.h>

#include <algorithm>
#include <array>
#include <set>
#include <string>
#include <string_view>
#include <vector>

#include "runtime/globals.h"
#include "runtime/variables.h"
#include "text/credits.h"
#include "text/deathrun.h"
#include "text/dialogue.h"
#include "text/encounters.h"
#include "text/help.h"
#include "text/inspector.h"
#include "text/menu.h"
#include "text/messages.h"
#include "text/printable_symbols.h"
#include "text/statistics.h"
#include "text/thoughts.h"
#include "text/tables_for_maps.h"
#include "text/voice.h"

using namespace std::string_view_literals;
using namespace language;

namespace {

struct Table {
  std::string name;
  std::vector<std::span<const std::string_view>> rows;
  std::set<std::size_t> empty_ids;  // have no text in any language
};

template <std::size_t COUNT>
Table table(std::string name, const text::TextTable<COUNT>& rows,
            std::set<std::size_t> empty = {}) {
  return {std::move(name), {rows.begin(), rows.end()}, std::move(empty)};
}

std::set<std::size_t> ids_below(std::size_t end) {
  std::set<std::size_t> ids;
  while (end > 0) ids.insert(--end);
  return ids;
}

const std::vector<Table> TABLES = {
    table("menu_text", text::menu_text, {text::menu::hint}),
    table("pause_text", text::pause_text),
    table("save_text", text::save_text),
    table("workshop_text", text::workshop_text),
    table("extra_misc", text::extra_misc),
    table("stats", text::stats),
    table("exp_objects", text::exp_objects, {0, 159}),
    table("player_vo", text::player_vo),
    table("deathrun_message", text::deathrun_message),
    table("encounters", text::encounters),
    table("thoughts", text::thoughts),
    table("help_paragraph", text::help_paragraph),
    table("help_text", text::help_text, {text::help::nothing}),
    table("diag", text::diag, ids_below(text::first_dialogue)),
};

// Calls check(text, English text, language, id) for every text of a table, with its place in the
// message of a failure.
template <typename Check>
void for_every_text(const Table& table, Check check) {
  for (std::size_t language = 0; language < table.rows.size(); ++language)
    for (std::size_t id = 0; id < table.rows[language].size(); ++id) {
      const std::string_view text = table.rows[language][id];
      SCOPED_TRACE(table.name + " " + std::string(text::languages[language].name) + " " + std::to_string(id) +
                   ": \"" + std::string(text) + '"');
      check(text, table.rows[english][id], int(language), id);
    }
}

std::vector<std::string_view> characters(std::string_view utf8) {
  std::vector<std::string_view> result;
  for (std::size_t start = 0, end; start < utf8.size(); start = end) {
    end = start + 1;
    while (end < utf8.size() && (utf8[end] & 0xC0) == 0x80) ++end;
    result.push_back(utf8.substr(start, end - start));
  }
  return result;
}

std::string_view closing_mark(std::string_view text) {
  for (std::string_view mark : {": ", ":", " "})
    if (text.ends_with(mark)) return mark;
  return "";
}

std::string markers(std::string_view text) {
  std::string result;
  for (std::size_t open = text.find('<'); open != text.npos; open = text.find('<', open + 1))
    result += text.substr(open, text.find('>', open) + 1 - open);
  return result;
}

TEST(Texts, EveryLanguageHasEveryText) {
  for (const Table& table : TABLES)
    for_every_text(table, [&](std::string_view text, std::string_view, int, std::size_t id) {
      EXPECT_EQ(text.empty(), table.empty_ids.contains(id));
    });
}

TEST(Texts, FontsDrawEveryCharacter) {
  const std::vector<std::string_view> in_order = characters(text::PRINTABLE_SYMBOLS);
  const std::set<std::string_view> printable(in_order.begin(), in_order.end());
  ASSERT_EQ(in_order.size(), 275);
  ASSERT_EQ(printable.size(), 275);
  for (const Table& table : TABLES)
    for_every_text(table, [&](std::string_view text, std::string_view, int, std::size_t) {
      for (std::string_view character : characters(text))
        EXPECT_TRUE(
            printable.contains(character) ||
            (table.name == "help_text" && "\r\n\t"sv.find(character) != std::string_view::npos))
            << "no font has \"" << character << '"';
    });
}

TEST(Texts, FrenchSetsItsMarksApart) {
  for (const Table& table : TABLES)
    for (const std::string_view text : table.rows[french])
      for (std::size_t mark = text.find_first_of("!?:;"); mark != text.npos; mark = text.find_first_of("!?:;", mark + 1))
        EXPECT_TRUE(mark == 0 || " !?:;("sv.find(text[mark - 1]) != std::string_view::npos || text == "Courez!") << text;
}

TEST(Texts, MenuLabelsLeaveRoomForWhatFollowsThem) {
  // What a page draws 96 pixels right of the label must not run into it. The arcade's music is on no page.
  for (const Table& table : {TABLES[0], TABLES[2]})
    for_every_text(table,
                   [&](std::string_view text, std::string_view english, int, std::size_t id) {
                     EXPECT_EQ(closing_mark(text), closing_mark(english));
                     if (english.ends_with(": ") && id != text::menu::arcade_music) {
                       EXPECT_LE(characters(text).size(), 14);
                     }
                   });
}

TEST(Texts, KeyMarkersStandWhereTheirPicturesAreDrawn) {
  for_every_text(TABLES[0], [](std::string_view text, std::string_view english, int language,
                               std::size_t) {
    EXPECT_EQ(markers(text),
              language == french && !markers(english).empty() ? "<ENTRÉE>" : markers(english));
  });
  for_every_text(TABLES[1], [](std::string_view text, std::string_view english, int,
                               std::size_t) { EXPECT_EQ(markers(text), markers(english)); });
}

TEST(Texts, NoticesBreakTheirLinesAsTheyAreLaidOut) {
  using enum text::notice::Id;
  const auto breaks = [](std::string_view text) { return std::ranges::count(text, '#'); };
  const std::set<int> east_slavic = {russian, belarusian, ukrainian};
  for_every_text(TABLES[4], [&](std::string_view text, std::string_view english, int language,
                                std::size_t id) {
    auto expected = breaks(english);
    if (id == darkness_fills_you && language == norwegian) expected = 0;
    if (id == not_suffered_enough && (east_slavic.contains(language) || language == hungarian || language == czech))
      expected = 1;
    if (id == disturbing_images && language == czech) expected = 0;
    if ((id == cheated || id == scripts_used) && east_slavic.contains(language)) expected = 3;
    if (id == achievements_off && (language == polish || language == german || language == czech)) expected = 2;
    EXPECT_EQ(breaks(text), expected);
    if (id == achievements_off) {
      EXPECT_TRUE(text.ends_with(" # (game_disable_achievements)"));
    }
  });
}

TEST(Texts, HelpPiecesJoinTheKeysAndValuesBetweenThem) {
  using enum text::help::Id;
  const std::set<std::size_t> before_a_key = {
      hold_to_attack, press_for_modifier, current_weapon, current_modifier, find_heart, press_for_teleport_modifier,
      current_teleport, press_to_throw_fly_ball, press_to_throw_void_ball, hold_for_void_out, press_to_sing,
      save_souls, sorcery_lasts, current_controls, hold_to_sneak};
  const std::set<std::size_t> after_a_key = {
      charges_attack, or_select_again, revives, key, throws_fly_ball, throws_void_ball, teleports, sings,
      restores_sanity, seconds, sneaks};
  for (const auto& row : text::help_text) {
    SCOPED_TRACE(row[current_weapon]);
    for (std::size_t id = 0; id < keys_classic; ++id) {
      SCOPED_TRACE(row[id]);
      EXPECT_TRUE(row[id].ends_with(' ') == before_a_key.contains(id) || id == key);
      EXPECT_EQ(!row[id].empty() && " ,."sv.find(row[id][0]) != std::string_view::npos,
                after_a_key.contains(id));
    }
    EXPECT_EQ(row[current_teleport], row[current_modifier]);
    EXPECT_EQ(row[throws_void_ball], row[throws_fly_ball]);
  }
}

TEST(Texts, KeyListsHaveALineForEachAction) {
  const std::array<std::size_t, 3> actions = {18, 17, 15};
  for (std::size_t language = 0; language < language::count; ++language)
    for (std::size_t scheme = 0; scheme < actions.size(); ++scheme) {
      SCOPED_TRACE(text::languages[language].name);
      std::string_view list = text::help_text[language][text::help::keys_classic + scheme];
      std::size_t lines = 1;
      for (std::size_t end; (end = list.find("\r\n\t")) != list.npos; list.remove_prefix(end + 3)) {
        const std::string_view line = list.substr(0, end);
        EXPECT_TRUE(line.starts_with('<') && line.find("> - ") == line.rfind(" - ") - 1) << line;
        ++lines;
      }
      // French players also change weapons with the wheel.
      EXPECT_EQ(lines, actions[scheme] + (language == french && scheme == 2));
    }
}

TEST(Texts, DialogueKeepsItsSilencesAndQuotations) {
  const std::set<std::size_t> wordless = {98, 102, 103, 111, 122, 127, 130, 178, 280, 296};
  const std::set<std::size_t> quoted = {202, 203, 204, 205, 206, 207, 284, 285};
  for_every_text(TABLES.back(),
                 [&](std::string_view text, std::string_view english, int, std::size_t id) {
                   if (wordless.contains(id)) {
                     EXPECT_EQ(text, english);
                   }
                   EXPECT_EQ(text.starts_with("''") && text.ends_with("''"), quoted.contains(id));
                   EXPECT_LE(characters(text).size(), 110);
                 });
}

TEST(Texts, CreditsNameEveryoneAndEndInThanks) {
  EXPECT_TRUE(text::credits_get_patrons(0).starts_with("\nLamplighter\nMoth Queen\n"));
  const std::string supporters =
      "\n\n" + text::credits_get_patrons() + text::credits_get_legacy_patrons();
  const auto rolls = text::credits_lang();
  for (std::size_t language = 0; language < rolls.size(); ++language) {
    SCOPED_TRACE(text::languages[language].name);
    const std::string& roll = rolls[language];
    const bool tighter = language == russian || language == belarusian || language == ukrainian;
    const std::string gap = tighter ? "\r\n\r\n\r\n\r\n\r\n\r\n\r\n\r\n\r\n"
                                    : "\r\n\r\n\r\n\r\n\r\n\r\n\r\n\r\n\r\n\r\n";
    EXPECT_TRUE(roll.starts_with("\r\n\t\t"));
    const std::size_t thanks = roll.find(supporters + gap + "\t\t");
    ASSERT_NE(thanks, roll.npos);
    EXPECT_NE(roll.find("NOCTHERA", thanks), roll.npos);
    EXPECT_FALSE(roll.ends_with('\n'));
    std::size_t headings = 0;
    for (std::size_t at = roll.find("\t\t= "); at != roll.npos; at = roll.find("\t\t= ", at + 1))
      ++headings;
    EXPECT_EQ(headings, language == belarusian ? 10 : 9);
    for (std::string_view character : characters(roll))
      EXPECT_TRUE(text::PRINTABLE_SYMBOLS.find(character) != std::string_view::npos ||
                  "\r\n\t"sv.find(character) != std::string_view::npos)
          << character;
  }
}

TEST(Texts, MapsReadFourTablesByNameAndWriteNone) {
  const auto read = [](std::string_view table, int language, int id) {
    return variables::read(variables::Holder::globals(), table, language, id).value;
  };
  EXPECT_EQ(read("diag", russian, 93), text::diag[russian][93]);
  EXPECT_EQ(read("extra_misc", english, 10), "You found a secret area!");
  EXPECT_EQ(read("encounters", norwegian, 21), text::encounters[norwegian][21]);
  EXPECT_EQ(read("deathrun_message", french, 0), text::deathrun_message[french][0]);
  EXPECT_FALSE(globals::has("menu_text"));

  globals::set("diag", 5);
  variables::write(variables::Holder::globals(), "diag", "mine", russian, 93);
  EXPECT_EQ(read("diag", russian, 93), text::diag[russian][93]);

  EXPECT_EQ(text::text_for_maps("diag", russian, 93), text::diag[russian][93]);
  EXPECT_FALSE(text::text_for_maps("diag", russian, text::dialogue_count));
  EXPECT_FALSE(text::text_for_maps("diag", language::count, 93));
  EXPECT_FALSE(text::text_for_maps("menu_text", english, 0));
}

}  // namespace
