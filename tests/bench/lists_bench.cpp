#include <benchmark/benchmark.h>

#include "core/program/game.h"
#include "runtime/files.h"
#include "runtime/instances.h"
#include "runtime/keyboard.h"
#include "runtime/machine.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"
#include "ui/menu_object.h"

namespace {

constexpr int characters = 1000;

LegacyMenuState& list_of_characters() {
  program::begin(the_game(), quiet_machine(), {"-nologo"});
  while (room::current() != Room("rm_menu_main")) next_frame();
  for (int i = 0; i < characters; ++i) {
    const std::string name = "Nightingale the " + std::to_string(i) + "th of his line";
    if (!files::write("characters/" + name + ".nchar", "[Custom Character]\nName=\"" + name + "\"\n")) std::abort();
  }
  MenuObject& menu = *first<MenuObject>();
  menu.state_machine.set_state(menu.state[MenuPage::custom_character_list].get(), false, true);
  return menu.page();
}

// The list of a thousand characters opens.
void open_long_list(benchmark::State& state) {
  LegacyMenuState& page = list_of_characters();
  for (auto _ : state) {
    page.exit_state();
    page.enter_state();
  }
  program::finish();
}
BENCHMARK(open_long_list)->Unit(benchmark::kMillisecond);

// The last letter of a long search in it, with the whole frame.
void search_long_list(benchmark::State& state) {
  LegacyMenuState& page = list_of_characters();
  page.handle_search_action();
  machine::input::text("nightingales of 500");
  next_frame();
  for (auto _ : state) {
    machine::input::text("t");
    next_frame();
    state.PauseTiming();
    machine::input::key(key::backspace, true);
    next_frame();
    machine::input::key(key::backspace, false);
    next_frame();
    state.ResumeTiming();
  }
  program::finish();
}
BENCHMARK(search_long_list)->Unit(benchmark::kMillisecond);

}  // namespace
