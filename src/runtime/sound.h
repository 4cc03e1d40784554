#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

#include "runtime/asset.h"

// What is heard. Playing sounds are known by a handle; questions and orders also take the sound itself and then
// mean all that plays of it. Without a sound device everything behaves the same: a sound counts as playing for
// exactly its length of the game's clock.

enum class Bus { sound, voice, music1, music2 };

// A place from which sounds come.
class Emitter {
 public:
  Emitter() = default;
  static Emitter make(double x, double y, double reference_distance = 100, double largest_distance = 300,
                      double factor = 1);
  explicit operator bool() const;
  void move(double x, double y);
  void set_falloff(double reference_distance, double largest_distance, double factor);
  double x() const;
  double y() const;
  void free();  // stops what plays on it; doing it twice is harmless
  std::uint32_t key() const { return key_; }
  friend bool operator==(Emitter, Emitter) = default;

 private:
  std::uint32_t key_ = 0;
};

class PlayingSound {
 public:
  PlayingSound() = default;
  explicit PlayingSound(std::uint32_t key) : key_(key) {}
  explicit operator bool() const { return key_ != 0; }
  std::uint32_t key() const { return key_; }
  friend bool operator==(PlayingSound, PlayingSound) = default;

 private:
  std::uint32_t key_ = 0;
};

namespace sound {

struct How {
  double priority = 10;  // when there are too many, the lowest gives way
  bool loop = false;
  double gain = 1;
  double pitch = 1;
  double offset = 0;  // seconds from its start
};

PlayingSound play(Sound sound, const How& how = {});
PlayingSound play_on(Emitter emitter, Sound sound, const How& how = {});  // nothing on a freed emitter
struct Falloff {
  double reference = 100, largest = 300, factor = 1;
};
PlayingSound play_at(double x, double y, Sound sound, const How& how = {}, const Falloff& falloff = {});

bool playing(PlayingSound playing);
bool playing(Sound sound);
bool paused(PlayingSound playing);
bool paused(Sound sound);
void stop(PlayingSound playing);
void stop(Sound sound);
void stop_all();
void pause(PlayingSound playing);
void pause(Sound sound);
void pause_all();  // what plays at this moment
void resume(PlayingSound playing);
void resume(Sound sound);
void resume_all();

// Over a time in milliseconds. Asking again for the same fade lets it go on. What is heard is the gain of the bus
// times that of the sound, which holds for whatever plays of it now and later, times that of the one that plays.
void set_gain(PlayingSound playing, double gain, double milliseconds = 0);
void set_gain(Sound sound, double gain, double milliseconds = 0);
double gain(PlayingSound playing);
double gain(Sound sound);
void set_pitch(PlayingSound playing, double pitch);
void set_pitch(Sound sound, double pitch);
double position(PlayingSound playing);  // seconds
void set_position(PlayingSound playing, double seconds);
double length(Sound sound);  // seconds
double length(PlayingSound playing);
Sound sound_of(PlayingSound playing);
std::string name(PlayingSound playing);

void set_bus_gain(Bus bus, double gain, double milliseconds = 0);
double bus_gain(Bus bus);
void load_in_background(Bus bus);
bool loaded(Bus bus);  // a failed load counts as loaded and is logged

void set_listener(double x, double y);
void set_listener_angle(double degrees);  // the room's direction that is heard as up

// From an OGG file, through the path resolver; as loud as its bus, if it has one. Freeing it stops what plays of it; doing
// it twice is harmless.
Sound open_stream(std::string_view path, std::optional<Bus> bus = {});
void free_stream(Sound sound);

}  // namespace sound
