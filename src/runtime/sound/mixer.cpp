#include "runtime/sound/mixer.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <unordered_map>
#include <utility>
#include <vector>

#include "runtime/assets/manifest.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"
#include "runtime/sound/fade.h"
#include "runtime/sound/heard.h"
#include "runtime/sound/loudspeaker.h"
#include "runtime/sound/sound_file.h"

// Everything that the game can ask of a sound is answered here, from the game's own clock. A device only follows.
namespace {

constexpr std::size_t most_playing = 128;
constexpr double lowest_pitch = 1.0 / 64, highest_pitch = 64;

struct Place {
  double x = 0, y = 0;
  sound::Falloff falloff;
};

// A sound asset, as far as it matters for playing it.
struct Track {
  std::shared_ptr<const std::string> file;
  double seconds = 0;
  Fade gain{1};
  bool is_stream = false;
  std::optional<Bus> bus;
};

struct Playing {
  std::uint32_t key = 0;
  Sound sound;
  std::uint32_t emitter = 0;  // 0: none
  bool placed = false;
  Place place;  // where it has no emitter
  double priority = 0;
  bool loop = false, paused = false;
  double seconds = 0, position = 0, pitch = 1;
  int jumps = 0;  // how often it was moved to another position
  Fade gain{1};
};

struct Mixer {
  std::vector<Playing> playing;  // the oldest first
  std::unordered_map<std::uint32_t, Track> tracks;
  std::unordered_map<std::uint32_t, Place> emitters;
  std::array<Fade, 4> buses;
  std::array<bool, 4> asked_for{};  // buses that were to be loaded
  std::uint32_t last_playing = 0, last_emitter = 0, last_stream = 0x80000000u;
  double listener_x = 0, listener_y = 0, listener_angle = 90;
  std::vector<std::uint32_t> ended;
};
Mixer state;

Fade& bus_fade(Bus bus) { return state.buses[static_cast<std::size_t>(bus)]; }

std::string file_of(const manifest::SoundRow& row) { return manifest::data_folder() + "/sounds/" + row.name + ".ogg"; }

// Null when there is no such sound.
Track* track_of(Sound sound) {
  if (const auto known = state.tracks.find(sound.key()); known != state.tracks.end()) return &known->second;
  const manifest::SoundRow* row = manifest::sound(sound);
  if (!row) return nullptr;
  Track track;
  track.file = std::make_shared<const std::string>(file_of(*row));
  track.bus = row->bus;
  const SoundFile file(*track.file);
  track.seconds = file ? file.seconds() : row->seconds;
  if (!file) debug::log("This sound can't be played: " + *track.file);
  return &state.tracks.emplace(sound.key(), std::move(track)).first->second;
}

Playing* find(PlayingSound playing) {
  const auto found = std::lower_bound(state.playing.begin(), state.playing.end(), playing.key(),
                                      [](const Playing& one, std::uint32_t key) { return one.key < key; });
  return found != state.playing.end() && found->key == playing.key() ? &*found : nullptr;
}

template <class Does>
void each(Sound sound, Does does) {
  for (Playing& one : state.playing)
    if (one.sound == sound) does(one);
}

template <class Test>
bool any(Sound sound, Test test) {
  return std::any_of(state.playing.begin(), state.playing.end(),
                     [&](const Playing& one) { return one.sound == sound && test(one); });
}

template <class Which>
void stop_those(Which which) {
  state.playing.erase(std::remove_if(state.playing.begin(), state.playing.end(), which), state.playing.end());
}

PlayingSound start(Playing playing, Sound sound, const sound::How& how) {
  const Track* track = track_of(sound);
  if (!track) return PlayingSound();
  if (state.playing.size() >= most_playing) {
    const auto least =
        std::min_element(state.playing.begin(), state.playing.end(),
                         [](const Playing& a, const Playing& b) { return a.priority < b.priority; });
    if (least->priority > how.priority) return PlayingSound();
    state.playing.erase(least);
  }
  playing.key = ++state.last_playing;
  playing.sound = sound;
  playing.priority = how.priority;
  playing.loop = how.loop;
  playing.seconds = track->seconds;
  playing.gain = Fade(std::max(how.gain, 0.0));
  playing.pitch = clamped(how.pitch, lowest_pitch, highest_pitch);
  playing.position = clamped(how.offset, 0, track->seconds);
  state.playing.push_back(std::move(playing));
  return PlayingSound(state.last_playing);
}

// Full up to the reference distance, then falling in a straight line.
double loudness_at(const Place& place) {
  const auto& [reference, largest, factor] = place.falloff;
  const double distance = distance_between(state.listener_x, state.listener_y, place.x, place.y);
  if (distance <= reference) return 1;
  if (largest <= reference) return 0;
  return clamped(1 - factor * (std::min(distance, largest) - reference) / (largest - reference), 0, 1);
}

Heard heard_of(const Playing& one, const Track& track) {
  Heard heard;
  heard.playing = one.key;
  heard.file = track.file;
  heard.shipped = !track.is_stream;
  heard.position = one.position;
  heard.jumps = one.jumps;
  heard.loop = one.loop;
  heard.paused = one.paused;
  heard.pitch = static_cast<float>(one.pitch);
  double gain = one.gain.gain() * track.gain.gain() * (track.bus ? bus_fade(*track.bus).gain() : 1);
  if (one.placed) {
    const auto emitter = state.emitters.find(one.emitter);
    const Place& place = emitter == state.emitters.end() ? one.place : emitter->second;
    gain *= loudness_at(place);
    // Nearer than the reference distance a sound moves towards the middle, so that it doesn't leap from ear to ear.
    const double reach = std::max(place.falloff.reference, 1.0);
    const double distance = distance_between(state.listener_x, state.listener_y, place.x, place.y) / reach;
    const double direction = direction_to(state.listener_x, state.listener_y, place.x, place.y) - state.listener_angle;
    heard.placed = true;
    heard.right = static_cast<float>(offset_y(distance, direction));
    heard.front = static_cast<float>(offset_x(distance, direction));
  }
  heard.gain = static_cast<float>(gain);
  return heard;
}

// What began in one moment coincides wave by wave: five plates laid at one stroke would clink five times as loud as one.
// Together they are as loud as the loudest of them.
void blend(std::vector<Heard>& heard) {
  std::vector<float> shares;
  for (const Heard& one : heard) {
    float sum = 0, loudest = 0;
    for (const Heard& other : heard)
      if (other.file == one.file && other.position == one.position && other.pitch == one.pitch &&
          other.paused == one.paused) {
        sum += other.gain;
        loudest = std::max(loudest, other.gain);
      }
    shares.push_back(sum > 0 ? loudest / sum : 1);
  }
  for (std::size_t i = 0; i < heard.size(); ++i) heard[i].gain *= shares[i];
}

}  // namespace

Emitter Emitter::make(double x, double y, double reference_distance, double largest_distance, double factor) {
  Emitter emitter;
  emitter.key_ = ++state.last_emitter;
  state.emitters[emitter.key_] = {x, y, {reference_distance, largest_distance, factor}};
  return emitter;
}

Emitter::operator bool() const { return state.emitters.contains(key_); }

void Emitter::move(double x, double y) {
  if (const auto place = state.emitters.find(key_); place != state.emitters.end()) {
    place->second.x = x;
    place->second.y = y;
  }
}

void Emitter::set_falloff(double reference_distance, double largest_distance, double factor) {
  if (const auto place = state.emitters.find(key_); place != state.emitters.end())
    place->second.falloff = {reference_distance, largest_distance, factor};
}

double Emitter::x() const { return *this ? state.emitters[key_].x : 0; }
double Emitter::y() const { return *this ? state.emitters[key_].y : 0; }

void Emitter::free() {
  if (state.emitters.erase(key_) > 0) stop_those([this](const Playing& one) { return one.emitter == key_; });
}

namespace sound {

PlayingSound play(Sound sound, const How& how) { return start({}, sound, how); }

PlayingSound play_on(Emitter emitter, Sound sound, const How& how) {
  if (!emitter) return PlayingSound();
  return start({.emitter = emitter.key(), .placed = true}, sound, how);
}

PlayingSound play_at(double x, double y, Sound sound, const How& how, const Falloff& falloff) {
  return start({.placed = true, .place = {x, y, falloff}}, sound, how);
}

bool playing(PlayingSound playing) { return find(playing) != nullptr; }
bool playing(Sound sound) {
  return any(sound, [](const Playing&) { return true; });
}
bool paused(PlayingSound playing) { return find(playing) && find(playing)->paused; }
bool paused(Sound sound) {
  return any(sound, [](const Playing& one) { return one.paused; });
}

void stop(PlayingSound playing) {
  stop_those([playing](const Playing& one) { return one.key == playing.key(); });
}
void stop(Sound sound) {
  stop_those([sound](const Playing& one) { return one.sound == sound; });
}
void stop_all() { state.playing.clear(); }

void pause(PlayingSound playing) {
  if (Playing* one = find(playing)) one->paused = true;
}
void pause(Sound sound) {
  each(sound, [](Playing& one) { one.paused = true; });
}
void pause_all() {
  for (Playing& one : state.playing) one.paused = true;
}
void resume(PlayingSound playing) {
  if (Playing* one = find(playing)) one->paused = false;
}
void resume(Sound sound) {
  each(sound, [](Playing& one) { one.paused = false; });
}
void resume_all() {
  for (Playing& one : state.playing) one.paused = false;
}

void set_gain(PlayingSound playing, double gain, double milliseconds) {
  if (Playing* one = find(playing)) one->gain.go_to(gain, milliseconds / 1000);
}
void set_gain(Sound sound, double gain, double milliseconds) {
  if (Track* track = track_of(sound)) track->gain.go_to(gain, milliseconds / 1000);
}
double gain(PlayingSound playing) { return find(playing) ? find(playing)->gain.gain() : 0; }
double gain(Sound sound) { return track_of(sound) ? track_of(sound)->gain.gain() : 0; }

void set_pitch(PlayingSound playing, double pitch) {
  if (Playing* one = find(playing)) one->pitch = clamped(pitch, lowest_pitch, highest_pitch);
}
void set_pitch(Sound sound, double pitch) {
  each(sound, [pitch](Playing& one) { one.pitch = clamped(pitch, lowest_pitch, highest_pitch); });
}

double position(PlayingSound playing) { return find(playing) ? find(playing)->position : 0; }
void set_position(PlayingSound playing, double seconds) {
  if (Playing* one = find(playing)) {
    one->position = clamped(seconds, 0, one->seconds);
    ++one->jumps;
  }
}

double length(Sound sound) { return track_of(sound) ? track_of(sound)->seconds : 0; }
double length(PlayingSound playing) { return find(playing) ? find(playing)->seconds : 0; }
Sound sound_of(PlayingSound playing) { return find(playing) ? find(playing)->sound : Sound(); }
std::string name(PlayingSound playing) { return sound_of(playing).name(); }

void set_bus_gain(Bus bus, double gain, double milliseconds) { bus_fade(bus).go_to(gain, milliseconds / 1000); }
double bus_gain(Bus bus) { return bus_fade(bus).gain(); }

void load_in_background(Bus bus) {
  state.asked_for[static_cast<std::size_t>(bus)] = true;
  if (!loudspeaker::present()) return;
  std::vector<std::string> files;
  for (const manifest::SoundRow& row : manifest::sounds())
    if (row.bus == bus) files.push_back(file_of(row));
  loudspeaker::check(bus, std::move(files));
}

bool loaded(Bus bus) {
  if (bus == Bus::sound) return true;  // read as they are needed
  return state.asked_for[static_cast<std::size_t>(bus)] && loudspeaker::checked(bus);
}

void set_listener(double x, double y) {
  state.listener_x = x;
  state.listener_y = y;
}
void set_listener_angle(double degrees) { state.listener_angle = degrees; }

Sound open_stream(std::string_view path, std::optional<Bus> bus) {
  const std::string place = files::resolve(path, files::Purpose::read);
  const SoundFile file(place);
  if (!file) {
    debug::log("No sound can be read from \"" + std::string(path) + "\"");
    return Sound();
  }
  Track track;
  track.file = std::make_shared<const std::string>(place);
  track.seconds = file.seconds();
  track.is_stream = true;
  track.bus = bus;
  state.tracks.emplace(++state.last_stream, std::move(track));
  return Sound::with_key(state.last_stream);
}

void free_stream(Sound sound) {
  const auto track = state.tracks.find(sound.key());
  if (track == state.tracks.end() || !track->second.is_stream) return;
  stop(sound);
  state.tracks.erase(track);
}

}  // namespace sound

namespace mixer {

void start(bool with_device) {
  state = Mixer();
  if (with_device) loudspeaker::start();
}

void stop() {
  loudspeaker::stop();
  state = Mixer();
}

void pass_time(double seconds) {
  for (Fade& bus : state.buses) bus.pass_time(seconds);
  for (auto& [key, track] : state.tracks) track.gain.pass_time(seconds);
  for (Playing& one : state.playing) {
    if (one.paused) continue;
    one.gain.pass_time(seconds);
    one.position += seconds * one.pitch;
    if (one.loop && one.seconds > 0) one.position = std::fmod(one.position, one.seconds);
  }
  stop_those([](const Playing& one) {
    // Sixty frames of a sixtieth of a second make one second, whatever the last bit says.
    constexpr double tolerance = 1e-6;
    const bool over = !one.loop && !one.paused && one.position >= one.seconds - tolerance;
    if (over) state.ended.push_back(one.key);
    return over;
  });
}

void hand_over() {
  if (!loudspeaker::present()) return;
  Soundscape soundscape;
  soundscape.ended = std::exchange(state.ended, {});
  for (const Playing& one : state.playing)
    if (const Track* track = track_of(one.sound)) soundscape.heard.push_back(heard_of(one, *track));
  blend(soundscape.heard);
  loudspeaker::follow(std::move(soundscape));
}

}  // namespace mixer
