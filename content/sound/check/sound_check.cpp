// Listens to all made sounds with a ruler: length as the manifest says, nothing broken, no click
// where a loop closes, no silence but where silence is meant.
//
//     sound_check ASSETS             tells what is wrong and gives 1 if anything is
//     sound_check ASSETS --measure   writes the lengths into the manifest instead
#include "kit/manifest.h"
#include "sound/kit/recording.h"

#include <cmath>
#include <fstream>
#include <iostream>
#include <numeric>

namespace {

using namespace sound;
namespace fs = std::filesystem;

const fs::path manifest = kit::manifest_folder() / "sounds.tsv";

bool meant_silent(const std::string& name) { return name == "snd_null" || name == "sound_NULL"; }

// How far the wave jumps where the end meets the start, against the steepest it moves elsewhere.
float jump_at_joint(const std::vector<float>& data) {
  float steepest = 0.002f;
  for (std::size_t i = 1; i < data.size(); ++i) steepest = std::max(steepest, std::abs(data[i] - data[i - 1]));
  return std::abs(data.front() - data.back()) / steepest;
}

std::vector<std::string> faults(const std::string& name, const kit::SoundRow& row, const Recording& heard) {
  std::vector<std::string> found;
  if (std::abs(heard.seconds() - row.seconds) > 0.02)
    found.push_back("lasts " + std::to_string(heard.seconds()) + " s, not " + std::to_string(row.seconds));
  for (const Signal& channel : heard.channels) {
    const std::vector<float>& data = channel.data;
    const float peak = channel.peak();
    if (meant_silent(name)) {
      if (peak > 0.0001f) found.push_back("is not silent");
      continue;
    }
    if (peak < 0.01f) found.push_back("can't be heard");
    if (peak > 1) found.push_back("is too loud to be written");
    const float offset = std::accumulate(data.begin(), data.end(), 0.f) / static_cast<float>(data.size());
    if (std::abs(offset) > 0.02f) found.push_back("doesn't swing round zero");
    if (row.loop && jump_at_joint(data) > 1) found.push_back("clicks where its loop closes");
    if (!row.loop && std::abs(data.back()) > 0.03f) found.push_back("breaks off");
  }
  return found;
}

// The parts of an arcade set take one another's place on the beat.
std::vector<std::string> uneven_sets(const kit::SoundRows& rows) {
  std::vector<std::string> found;
  for (const auto& [name, row] : rows) {
    const auto part = name.find('_', std::string_view("music_arc").size());
    if (!name.starts_with("music_arc") || part == std::string::npos || name.ends_with("_end")) continue;
    const std::string intro = name.substr(0, part) + "_intro";
    if (rows.at(intro).seconds != row.seconds) found.push_back(name + " isn't as long as " + intro);
  }
  return found;
}

void write_lengths(const kit::SoundRows& rows, const fs::path& assets) {
  std::ofstream out(manifest);
  out << "name\tbus\tloop\tseconds\n";
  for (const auto& [name, row] : rows) {
    const fs::path file = assets / "sounds" / (name + ".ogg");
    const double seconds = fs::exists(file) ? read_recording(file).seconds() : row.seconds;
    out << name << '\t' << row.bus << '\t' << row.loop << '\t' << std::round(seconds * 100) / 100 << '\n';
  }
}

}  // namespace

int main(int argc, char** argv) try {
  if (argc < 2) throw std::runtime_error("usage: sound_check ASSETS [--measure]");
  const kit::SoundRows rows = kit::read_sound_rows(manifest);
  if (argc > 2 && std::string(argv[2]) == "--measure") {
    write_lengths(rows, argv[1]);
    return 0;
  }
  const std::vector<std::string> uneven = uneven_sets(rows);
  for (const std::string& fault : uneven) std::cerr << fault << '\n';
  std::size_t wrong = uneven.size();
  for (const auto& [name, row] : rows)
    for (const std::string& fault : faults(name, row, read_recording(fs::path(argv[1]) / "sounds" / (name + ".ogg")))) {
      std::cerr << name << ' ' << fault << '\n';
      ++wrong;
    }
  std::cout << rows.size() << " sounds, " << wrong << " faults\n";
  return wrong ? 1 : 0;
} catch (const std::exception& fault) {
  std::cerr << "sound_check: " << fault.what() << '\n';
  return 1;
}
