#include <benchmark/benchmark.h>

#include <iostream>
#include <string_view>

// What a benchmark may take at most on one core, in milliseconds. Whoever makes one slower should know why: `bench`
// names those beyond their limit and fails.
namespace {

struct Limit {
  std::string_view benchmark;
  double milliseconds;
};

constexpr Limit limits[] = {
    {"a_fight_with_a_hundred_monsters", 8},  // its worst frame
    {"a_house_full_of_people", 0.5},
    {"a_view_of_props/that_do_something", 0.25},
    {"awake_things", 1},
    {"developer_page_in_room", 4},
    {"firing_by_name", 1},
    {"first_frame", 500},
    {"five_hundred_lights", 0.3},
    {"five_thousand_sprites", 0.5},
    {"frame_of_a_large_level", 1},
    {"frame_of_tile_layers", 0.1},
    {"horde_frame", 0.8},
    {"hundred_displays", 0.3},
    {"loading", 150},
    {"open_dialogue", 0.1},
    {"open_large_map", 2000},
    {"open_long_list", 10},
    {"paper_map", 0.5},
    {"placing_a_prefab", 2},
    {"read_map", 150},
    {"reading_a_variable_by_name", 5},
    {"room_as_map", 150},
    {"saving", 60},
    {"search_long_list", 3},
    {"stuck_in_a_wide_room", 20},
    {"switching_a_level", 0.2},
    {"twenty_thousand_particles", 1},
    {"waiting_prefabers", 0.1},
    {"walkers_among_walls", 2},
    {"walking_slaves", 1},
};

class Judge : public benchmark::ConsoleReporter {
 public:
  int too_slow = 0;

  void ReportRuns(const std::vector<Run>& runs) override {
    ConsoleReporter::ReportRuns(runs);
    for (const Run& run : runs)
      for (const Limit& limit : limits) {
        const std::string name = run.benchmark_name();
        if (name != limit.benchmark && !name.starts_with(std::string(limit.benchmark) + "/")) continue;
        const double taken = milliseconds(run);
        if (taken <= limit.milliseconds) continue;
        std::cout << "TOO SLOW: " << name << " takes " << taken << " ms, " << limit.milliseconds << " are allowed\n";
        ++too_slow;
      }
  }

 private:
  // Processor time, so that other programs don't count.
  static double milliseconds(const Run& run) {
    if (const auto worst = run.counters.find("worst_frame_ms"); worst != run.counters.end()) return worst->second;
    return run.GetAdjustedCPUTime() / benchmark::GetTimeUnitMultiplier(run.time_unit) * 1000;
  }
};

}  // namespace

int main(int argument_count, char** arguments) {
  benchmark::Initialize(&argument_count, arguments);
  if (benchmark::ReportUnrecognizedArguments(argument_count, arguments)) return 2;
  Judge judge;
  benchmark::RunSpecifiedBenchmarks(&judge);
  return judge.too_slow == 0 ? 0 : 1;
}
