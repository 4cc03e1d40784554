// Draws sounds, to be judged by eye where nobody can listen: the wave above, below it the
// pitches from 40 Hz to 14 kHz over time, bright where they are strong.
//
//     sound_sheet ASSETS OUT.png PATTERN...    the sounds of your choice, say 'snd_menu_*'
#include "kit/canvas.h"
#include "kit/manifest.h"
#include "kit/png_file.h"
#include "sound/kit/loudness.h"
#include "sound/kit/recording.h"

#include <fnmatch.h>

#include <complex>
#include <iostream>
#include <numbers>

namespace {

using namespace sound;
namespace fs = std::filesystem;

constexpr int width = 300, wave_height = 36, pitch_height = 120, label_height = 11, columns = 4, gap = 4;
constexpr std::size_t window = 2048;

void transform(std::vector<std::complex<float>>& data) {
  const std::size_t n = data.size();
  for (std::size_t i = 1, j = 0; i < n; ++i) {
    std::size_t bit = n >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
    if (i < j) std::swap(data[i], data[j]);
  }
  for (std::size_t length = 2; length <= n; length <<= 1) {
    const std::complex<float> step = std::polar(1.f, -2 * std::numbers::pi_v<float> / static_cast<float>(length));
    for (std::size_t start = 0; start < n; start += length) {
      std::complex<float> turn = 1;
      for (std::size_t k = 0; k < length / 2; ++k) {
        const auto even = data[start + k], odd = data[start + k + length / 2] * turn;
        data[start + k] = even + odd;
        data[start + k + length / 2] = even - odd;
        turn *= step;
      }
    }
  }
}

kit::Canvas picture(const std::string& name, const fs::path& file) {
  const Recording heard = read_recording(file);
  const std::vector<float>& data = heard.channels.front().data;
  kit::Canvas canvas(width, label_height + wave_height + pitch_height, kit::rgb(0x08080c));
  std::vector<std::complex<float>> frame(window);
  for (int x = 0; x < width; ++x) {
    const std::size_t from = data.size() * static_cast<std::size_t>(x) / width,
                      to = std::max(from + 1, data.size() * static_cast<std::size_t>(x + 1) / width);
    float low = 0, high = 0;
    for (std::size_t i = from; i < to && i < data.size(); ++i)
      low = std::min(low, data[i]), high = std::max(high, data[i]);
    const int middle = label_height + wave_height / 2;
    for (int y = middle - int(high * wave_height / 2); y <= middle - int(low * wave_height / 2); ++y)
      canvas.put(x, y, kit::rgb(std::max(high, -low) > 0.95f ? 0xff3030 : 0x80b0a0));
    const std::size_t centre = (from + to) / 2;
    for (std::size_t i = 0; i < window; ++i) {
      const std::size_t at = centre + i;
      const float shape = 0.5f - 0.5f * std::cos(2 * std::numbers::pi_v<float> * static_cast<float>(i) / window);
      frame[i] = at >= window / 2 && at - window / 2 < data.size() ? data[at - window / 2] * shape : 0.f;
    }
    transform(frame);
    for (int y = 0; y < pitch_height; ++y) {
      const float pitch = 40 * std::pow(350.f, 1 - static_cast<float>(y) / pitch_height);
      const float next = pitch * 1.05f;
      const auto first = static_cast<std::size_t>(pitch * window / static_cast<float>(heard.sample_rate));
      const auto last =
          std::max(first + 1, static_cast<std::size_t>(next * window / static_cast<float>(heard.sample_rate)));
      float strength = 0;
      for (std::size_t k = first; k < last && k < window / 2; ++k) strength = std::max(strength, std::abs(frame[k]));
      const float level = std::clamp((20 * std::log10(strength / 400 + 1e-9f) + 75) / 65, 0.f, 1.f);
      const auto part = [](float value) { return std::uint32_t(255 * std::clamp(value, 0.f, 1.f)); };
      canvas.put(x, label_height + wave_height + y,
                 kit::rgb(part(level * 1.8f) << 16 | part(level * 2 - 0.8f) << 8 |
                          part(level < 0.4f ? level * 1.4f : level * 3 - 2.2f)));
    }
  }
  std::vector<const Signal*> channels;
  for (const Signal& channel : heard.channels) channels.push_back(&channel);
  char figures[64];
  std::snprintf(figures, sizeof figures, " %.2fs %.0fdB", heard.seconds(), loudness(channels));
  canvas.paint([&](cairo_t* context) {
    cairo_select_font_face(context, "sans-serif", CAIRO_FONT_SLANT_NORMAL, CAIRO_FONT_WEIGHT_NORMAL);
    cairo_set_font_size(context, 9);
    cairo_set_source_rgb(context, 0.9, 0.85, 0.6);
    cairo_move_to(context, 2, 8);
    cairo_show_text(context, (name + figures).c_str());
  });
  return canvas;
}

}  // namespace

int main(int argc, char** argv) try {
  if (argc < 4) throw std::runtime_error("usage: sound_sheet ASSETS OUT.png PATTERN...");
  std::vector<kit::Canvas> pictures;
  for (int i = 3; i < argc; ++i)
    for (const auto& [name, row] : kit::read_sound_rows(kit::manifest_folder() / "sounds.tsv")) {
      const fs::path made = fs::path(argv[1]) / "sounds" / (name + ".ogg");
      if (!fnmatch(argv[i], name.c_str(), 0) && fs::exists(made)) pictures.push_back(picture(name, made));
    }
  const int rows = (static_cast<int>(pictures.size()) + columns - 1) / columns;
  const int row_height = label_height + wave_height + pitch_height + gap;
  kit::Canvas sheet(columns * (width + gap), std::max(1, rows * row_height), kit::rgb(0x303038));
  for (int i = 0; i < static_cast<int>(pictures.size()); ++i)
    sheet.draw(pictures[static_cast<std::size_t>(i)], i % columns * (width + gap), i / columns * row_height);
  kit::write_png(argv[2], sheet);
  return 0;
} catch (const std::exception& fault) {
  std::cerr << "sound_sheet: " << fault.what() << '\n';
  return 1;
}
