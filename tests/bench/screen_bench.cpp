#include <benchmark/benchmark.h>

#include "core/fonts.h"
#include "entities/core/screen_layers.h"
#include "entities/screen/dialogue_entity.h"
#include "entities/screen/display_entity.h"
#include "entities/world/light_entity.h"
#include "render/glare.h"
#include "render/lightmap.h"
#include "runtime/files.h"
#include "runtime/quiet_machine.h"

namespace {

// Each reads its line in every frame, so that a new language shows at once.
void hundred_displays(benchmark::State& state) {
  begin_in_empty_room();
  make_fonts();
  if (!files::write("text/labels_en.txt", "The old well\nThe mill\n")) state.SkipWithError("no file");
  for (int i = 0; i < 100; ++i)
    create<DisplayEntity>(i * 20, 100, 0, [&](DisplayEntity& display) {
      display.e_activated = true;
      display.e_text_file = "labels";
      display.e_text_line = i % 2;
    });
  next_frame();
  for (auto _ : state) next_frame();
  program::finish();
}
BENCHMARK(hundred_displays)->Unit(benchmark::kMicrosecond);

// All its pages are read in every frame, and every letter is drawn by itself.
void open_dialogue(benchmark::State& state) {
  begin_in_empty_room();
  make_fonts();
  auto& dialogue = create<DialogueEntity>(0, 0, 0, [](DialogueEntity& box) {
    box.e_text_file = "[,]diag";
    for (int i = 0; i < 17; ++i) box.pages[static_cast<std::size_t>(i)].line = 147 + i;
    for (DialogueEntity::Option& option : box.options) option.text = "An answer";
    box.e_text_wave = box.e_text_shake = true;
    box.e_text_spd = 1000;
  });
  dialogue.entity_activate();
  for (int i = 0; i < 300; ++i) next_frame();
  for (auto _ : state) {
    next_frame();
    ScreenLayers().draw_above_hud();
  }
  program::finish();
}
BENCHMARK(open_dialogue)->Unit(benchmark::kMicrosecond);

// All are asked for their light, and fifty lie in view.
void five_hundred_lights(benchmark::State& state) {
  begin_in_empty_room();
  for (int i = 0; i < 500; ++i)
    create<LightEntity>(i < 50 ? i * 6 : 1000 + i, 100, 0, [](LightEntity& light) {
      light.e_activated = light.e_glare = true;
      light.e_light_pulse = 0.01;
      light.e_light_rot = 1;
    });
  next_frame();
  for (auto _ : state) {
    next_frame();
    light_set_lightmap(0, 0);
    light_set_glow_cinema(0, 0);
  }
  program::finish();
}
BENCHMARK(five_hundred_lights)->Unit(benchmark::kMicrosecond);

}  // namespace
