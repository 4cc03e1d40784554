#include <gtest/gtest.h>

#include <algorithm>
#include <string>

#include "core/device_in_hand.h"
#include "core/fonts.h"
#include "core/preferences.h"
#include "core/program/game.h"
#include "entities/screen/dialogue_entity.h"
#include "entities/screen/thoughts.h"
#include "player/globals_inventory.h"
#include "runtime/error.h"
#include "runtime/quiet_machine.h"
#include "runtime/sprites.h"
#include "runtime/surface.h"
#include "text/help.h"
#include "ui/fitted_text.h"
#include "ui/help_pages.h"
#include "ui/rich_text.h"

namespace {

// The game's fonts, and what their texts leave on a sheet.
class TextLayoutTest : public testing::Test {
 protected:
  void SetUp() override {
    machine::Start machine = quiet_machine();
    machine.screen = machine::Screen::offscreen;
    program::begin(the_game(), machine, {});
    draw::set_font(global::font_classic);
    draw::set_align(draw::Horizontal::left);
  }
  void TearDown() override { program::finish(); }

  template <class Draw>
  static Box ink(Draw&& draw_text) {
    const Surface sheet(320, 240);
    {
      const Surface::Target target(sheet);
      draw::clear(color::black, 0);
      draw_text();
    }
    const Sprite copy = sprites::from_surface(sheet, {0, 0, 320, 240});
    const Box box = sprites::bounding_box(copy);
    sprites::free(copy);
    return box;
  }

  static double width(std::string_view text) { return draw::text_width(text); }
};

const TextIcon icons[] = {{"<B>,", "spr_whitepixel"}, {"<B>", "spr_whitepixel"}, {"<A>", "spr_whitepixel"}};
constexpr TextIconLook look = {.scale = 7, .spacing = 3};  // pixels grow from their corner

TEST_F(TextLayoutTest, an_icon_stands_in_for_a_key) {
  const auto end_of = [](std::string_view text) {
    return ink([&] { draw_text_rich_sprite(10, 10, text, icons, look); }).right;
  };
  const double end_of_I = end_of("I") - width("I");
  EXPECT_EQ(end_of("I<B>I"), end_of_I + width("I<B>I")) << "who has keys reads their names";
  take_in_hand(Device::fingers);
  EXPECT_EQ(end_of("I<B>I<B>I"), end_of_I + 3 * width("I") + 20);
  EXPECT_EQ(end_of("I<B>, I"), end_of_I + width("I I") + 10) << "its comma goes with it";
  EXPECT_EQ(end_of("I<A> <B>I"), end_of_I + width("I<A> I") + 10) << "the list decides, not the text";
  EXPECT_EQ(end_of("I<C>I"), end_of_I + width("I<C>I"));

  draw::set_align(draw::Horizontal::center);
  const Box centred = ink([] { draw_text_rich_sprite(160, 10, "I<B><B>I", icons, look); });
  EXPECT_NEAR((centred.left + centred.right) / 2, 160, 1.5);
  EXPECT_EQ(draw::current_horizontal(), draw::Horizontal::center);
  draw::set_align(draw::Horizontal::right);
  EXPECT_THROW(draw_text_rich_sprite(160, 10, "I<B>", icons, look), Error);
}

TEST_F(TextLayoutTest, lines_break_where_the_text_says_or_ends) {
  const auto bottom_of = [](std::string_view text, double width = 300) {
    return ink([&] { draw_text_rich_sprite_multiline(10, 10, text, icons, look, {.line_height = 10, .width = width}); })
        .bottom;
  };
  const double one = bottom_of("I");
  EXPECT_EQ(bottom_of("I\nI"), one + 10);
  EXPECT_EQ(bottom_of("I \nI"), one + 10);
  EXPECT_EQ(bottom_of("I\r\n\r\nI"), one + 20);
  EXPECT_EQ(bottom_of("\nI"), one + 10);
  EXPECT_EQ(bottom_of("I I I I", width("I I ")), one + 10);
  EXPECT_EQ(bottom_of("IIIII I", width("I")), one + 10) << "a long word stands alone";
}

TEST_F(TextLayoutTest, a_map_may_show_a_text_without_end) {
  std::string words;
  while (words.size() < 1'000'000) words += "I ";
  EXPECT_LT(draw::text_width(words, {.wrap_width = 100}), 110);
}

TEST_F(TextLayoutTest, no_line_begins_with_a_mark_that_french_sets_apart) {
  using Write = void (*)(std::string_view text, double width);
  const struct {
    const char* name;
    Write write;
  } places[] = {
      {"cards", [](auto text, double width) { draw::text(0, 0, text, {.line_distance = 20, .wrap_width = width}); }},
      {"help", [](auto text, double width) { draw_text_rich_sprite_multiline(0, 0, text, icons, look, {20, width}); }},
      {"forms", [](auto text, double width) { draw_text_ext_filtered(0, 0, text, {20, width}); }},
      {"dialogue", [](auto text, double width) { DialoguePage(std::string(text), width, {}).draw(0, 0, 99, {}); }},
  };
  for (const Font font : {global::font_classic, global::font_nocthera, global::font_mini})
    for (const auto& place : places)
      for (const std::string mark : {"?", "!", ":", ";"}) {
        draw::set_font(font);
        const std::string words = "WWW WWW", text = words + " " + mark + "!";
        const Box shown = ink([&] { place.write(text, width(words + " ")); });
        EXPECT_LT(shown.right, width("WWW WW")) << place.name << ": its word goes with it to the next line, " << text;
        EXPECT_GT(shown.bottom, 16) << place.name;
      }
}

// In every language and font, also where buttons for fingers leave less room.
TEST_F(TextLayoutTest, thoughts_lie_between_her_and_the_name_under_the_cursor) {
  for (const Font font : {global::font_classic, global::font_nocthera})
    for (const Device device : {Device::keyboard_and_mouse, Device::fingers})
      for (int language = 0; language < language::count; ++language) {
        take_in_hand(device);
        draw::set_font(global::font_default = font);
        global::config_language = language;
        const auto height = [&](std::string_view thought) {
          return DialoguePage(std::string(thought), device == Device::fingers ? 216 : 304, {}).height();
        };
        const auto& thoughts = text::thoughts[static_cast<std::size_t>(language)];
        const auto longest = std::ranges::max_element(thoughts, {}, height);

        bool known = false;
        think_once(known, text::thought::Id(longest - thoughts.begin()));
        auto* thought = first<DialogueEntity>();
        ASSERT_TRUE(thought);
        thought->e_text_spd = 0;
        for (int frame = 0; frame < 3; ++frame) thought->step();
        const Box shown = ink([&] { thought->draw_on_screen(); });
        const Box name = ink([] { draw::text(0, 224, "É"); });
        EXPECT_LT(shown.bottom, name.top) << *longest;
        EXPECT_GT(shown.top, 140) << *longest;
        thought->destroy();
      }
}

// Whatever the player holds and however they play.
TEST_F(TextLayoutTest, help_pages_stay_in_their_frame) {
  global::inventory_teleport = global::inventory_melee = true;
  global::current_spell = weapon_slot::melee;
  for (const Font font : {global::font_classic, global::font_nocthera})
    for (int& language = global::config_language = 0; language < language::count; ++language)
      for (int& controls = global::config_controls = 0; controls < 3; ++controls)
        for (int topic = 0; topic < text::topic::count; ++topic)
          for (int& teleport = global::mod_teleport_current = 0; teleport < 3; ++teleport) {
            draw::set_font(font);
            const Box page = ink([&] { draw_help_page(topic); });
            EXPECT_LE(page.bottom, 235) << text::help_paragraph[language][topic] << ", controls " << controls;
            EXPECT_LE(page.right, 315) << text::help_paragraph[language][topic] << ", controls " << controls;
            if (topic != text::topic::teleportation) break;
          }
}

TEST_F(TextLayoutTest, the_caret_stands_behind_the_last_letter) {
  const double letter = width("I"), blank = width(" ");
  const std::string_view smiley[] = {":I:"};
  const struct {
    std::string text;
    double width;
    bool hyphenate;
    double x;
    int line;
  } cases[] = {
      {"", 100, false, 0, 0},
      {"II I", 100, false, 3 * letter + blank, 0},
      {"II  ", 100, false, 2 * letter + 2 * blank, 0},
      {"II II", 4 * letter + 2 * blank, false, 4 * letter + blank, 0},
      {"II II", 4 * letter + 2 * blank - 1, false, 2 * letter, 1},
      {"IIIII", 2 * letter, false, letter, 2},
      {"IIIII", 2 * letter, true, letter, 2},
      {"IIIII", letter / 2, false, letter, 4},
      {"I II", 2 * letter, false, 2 * letter, 1},
      {"I:I: I", 100, false, letter, 1},
      {"I:I:", 100, false, letter, 0},
  };
  for (const auto& one : cases) {
    const Position caret = draw_text_ext_filtered(
        5, 5, one.text, {.line_height = 8, .width = one.width, .filters = smiley, .hyphenate = one.hyphenate});
    EXPECT_EQ(caret.x, 5 + one.x) << one.text;
    EXPECT_EQ(caret.y, 5 + 8 * one.line) << one.text;
  }
}

TEST_F(TextLayoutTest, long_names_are_shortened) {
  const double letter = width("Ж"), dots = width("..");
  EXPECT_EQ(shorten_string_by_pixel_length("ЖЖЖЖ", 4 * letter, ".."), "ЖЖЖЖ");
  EXPECT_EQ(shorten_string_by_pixel_length("ЖЖЖЖ", 2 * letter + dots, ".."), "ЖЖ..");
  EXPECT_EQ(shorten_string_by_pixel_length("ЖЖЖЖ", 2 * letter + dots - 1, ".."), "Ж..");
  EXPECT_EQ(shorten_string_by_pixel_length("ЖЖЖЖ", 1, ".."), "..");
}

}  // namespace
