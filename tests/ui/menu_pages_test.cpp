#include <gtest/gtest.h>

#include "core/fonts.h"
#include "core/program/game.h"
#include "runtime/draw.h"
#include "runtime/keyboard.h"
#include "runtime/quiet_machine.h"
#include "ui/menu/menu_host_object.h"

namespace {

class HostObject : public MenuHostObject {
  OBJECT(HostObject, "obj_test_menu_host", Instance)
  void clean_up() override { close_pages(); }
};

constexpr text::menu::Id some = text::menu::options;

// Two rows, an empty line and a third row. Its text is what was typed last.
class Page : public LegacyMenuState {
 public:
  explicit Page(MenuHostObject& host) : LegacyMenuState(host) { set_options({{4, some}, {0, some}, {1, some}}); }
  using LegacyMenuState::open;
  using LegacyMenuState::set_options;
  void on_write_mode_enabled() override { keyboard::set_typed(text); }
  void on_write_mode_disabled() override { text = write_text; }
  std::string text = "old";
};

class MenuPagesTest : public testing::Test {
 protected:
  void SetUp() override {
    program::begin(the_game(), quiet_machine(), {});
    draw::set_font(global::font_classic);
    host = create<HostObject>(0, 0);
    for (const MenuPage key : {MenuPage::main, MenuPage::options}) host->state[key] = std::make_unique<Page>(*host);
    host->state_machine.set_state(host->state[MenuPage::main].get(), false, false);
  }
  void TearDown() override { program::finish(); }
  Page& page() const { return static_cast<Page&>(host->page()); }

  Ref<HostObject> host;
};

TEST_F(MenuPagesTest, the_highlight_goes_round) {
  for (const int expected : {1, 4, 0}) {
    page().switch_menu_option(1);
    EXPECT_EQ(page().option_index, expected);
  }
  page().switch_menu_option(-1);
  EXPECT_EQ(page().option_index, 4);

  // Its row is gone.
  page().set_options({{0, some}, {1, some}, {2, some}});
  page().switch_menu_option(-1);
  EXPECT_EQ(page().option_index, 2);
  page().option_index = 4;
  page().switch_menu_option(1);
  EXPECT_EQ(page().option_index, 0);
}

TEST_F(MenuPagesTest, pages_lead_back_to_where_they_were_opened_from) {
  page().handle_back_action();
  EXPECT_TRUE(host->shows(MenuPage::main)) << "the first page has no way back";
  page().open(MenuPage::load);
  EXPECT_TRUE(host->shows(MenuPage::main)) << "there is no such page";
  page().open(MenuPage::options);
  EXPECT_TRUE(host->shows(MenuPage::options));
  page().handle_back_action();
  page().handle_back_action();
  EXPECT_TRUE(host->shows(MenuPage::main)) << "two pages must not lead to each other";
}

TEST_F(MenuPagesTest, a_text_is_typed_into_a_page) {
  page().enable_write_mode();
  page().update_state(1);
  EXPECT_EQ(page().write_text, "old");

  std::string typed;
  for (int i = 0; i < 40; ++i) typed += "я";
  keyboard::set_typed(typed);
  page().enable_write_mode();
  page().update_state(14);
  EXPECT_EQ(page().write_text, typed.substr(0, 32 * 2)) << "32 characters";
  EXPECT_EQ(keyboard::typed(), page().write_text);
  EXPECT_TRUE(page().write_text_display.ends_with(".."));
  EXPECT_LE(draw::text_width(page().write_text_display), page().write_max_width);

  EXPECT_EQ(page().write_underline, "_");
  page().update_state(1);
  EXPECT_EQ(page().write_underline, " ");
  page().switch_menu_option(1);
  EXPECT_EQ(page().option_index, 0) << "the highlight waits";

  page().handle_back_action();
  EXPECT_FALSE(page().write_mode);
  EXPECT_EQ(page().text, page().write_text) << "back takes the text, too";
}

}  // namespace
