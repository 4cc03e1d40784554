#include <benchmark/benchmark.h>

#include "core/program/game.h"
#include "runtime/quiet_machine.h"

namespace {

// What a player waits for: from the start of the program to the first drawn frame.
void first_frame(benchmark::State& state) {
  machine::Start machine = quiet_machine();
  machine.screen = machine::Screen::offscreen;
  for (auto _ : state) {
    program::begin(the_game(), machine, {});
    if (!program::frame()) state.SkipWithError("the game ended in its first frame");
    state.PauseTiming();
    program::finish();
    state.ResumeTiming();
  }
}
BENCHMARK(first_frame)->Unit(benchmark::kMillisecond)->Iterations(3);

}  // namespace
