#include <benchmark/benchmark.h>

#include <string>

#include "runtime/json.h"

namespace {

// A large map of a player's: relays, doors and lights, each with a dozen properties.
std::string map_with(int objects) {
  std::string map = R"({"compressionlevel":-1,"height":375,"layers":[{"draworder":"topdown","id":2,"objects":[)";
  for (int i = 0; i < objects; ++i) {
    const std::string id = std::to_string(i);
    if (i > 0) map += ',';
    map += R"({"height":32,"id":)" + id + R"(,"name":"relay_)" + id + R"(","properties":[)";
    for (int property = 0; property < 12; ++property) {
      const std::string number = std::to_string(property);
      if (property > 0) map += ',';
      if (property % 3 == 0)
        map += R"({"name":"e_target_)" + number + R"(","type":"string","value":"door_)" + id + R"("})";
      else if (property % 3 == 1)
        map += R"({"name":"e_delay_)" + number + R"(","type":"float","value":)" + id + ".25}";
      else
        map += R"({"name":"e_enabled_)" + number + R"(","type":"bool","value":true})";
    }
    map += R"(],"rotation":0,"type":"ent_relay","visible":true,"width":32,"x":)" + id + R"(.5,"y":1024.125})";
  }
  return map + R"(],"type":"objectgroup"}]})";
}

void read_map(benchmark::State& state) {
  const std::string map = map_with(static_cast<int>(state.range(0)));
  for (auto _ : state) {
    json::Result result = json::parse(map);
    if (!result) state.SkipWithError(result.error.c_str());
    benchmark::DoNotOptimize(result);
  }
  state.SetBytesProcessed(static_cast<std::int64_t>(map.size() * state.iterations()));
  state.counters["megabytes"] = static_cast<double>(map.size()) / 1e6;
}
BENCHMARK(read_map)->Arg(10'000)->Unit(benchmark::kMillisecond);

void write_map(benchmark::State& state) {
  const json::Result result = json::parse(map_with(static_cast<int>(state.range(0))));
  for (auto _ : state) benchmark::DoNotOptimize(json::write(result.value));
}
BENCHMARK(write_map)->Arg(10'000)->Unit(benchmark::kMillisecond);

}  // namespace
