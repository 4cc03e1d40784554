#include "runtime/clock.h"

#include <algorithm>
#include <chrono>
#include <cmath>
#include <ctime>
#include <thread>

#include "runtime/machine/clock.h"
#include "runtime/machine.h"
#include "runtime/numbers.h"

namespace {

using Steady = std::chrono::steady_clock;

struct Clock {
  bool is_virtual = false;
  Steady::time_point started = Steady::now();
  double virtual_seconds = 0;

  double frames_per_second = 60;
  double frame_seconds = 1.0 / 60;
  double frame_began = 0;             // of the program's time
  double since_sixtieth = 0;          // below 0: the last one was counted a little early
  int sixtieths = 1;
  double advanced = 0;                // virtual time since the frame began
  Steady::time_point frame_due = started;

  // What was set for a scenario, and when. Unset: the machine's own date.
  bool date_is_set = false;
  double set_unix_seconds = 0;
  double set_at = 0;
};
Clock now;

double seconds_since(Steady::time_point time) {
  return std::chrono::duration<double>(Steady::now() - time).count();
}

clock_time::Date date_of(const std::tm& time) {
  return {time.tm_year + 1900, time.tm_mon + 1, time.tm_mday, time.tm_hour, time.tm_min, time.tm_sec, time.tm_wday};
}

std::time_t whole(double unix_seconds) { return static_cast<std::time_t>(std::floor(unix_seconds)); }

}  // namespace

namespace clock_time {

// After a hitch nothing should leap, or be dead before a key counts.
double frame_seconds() { return std::min(now.frame_seconds, 0.1); }

int sixtieths() { return now.sixtieths; }

double program_seconds() { return now.is_virtual ? now.virtual_seconds : seconds_since(now.started); }
double program_microseconds() { return std::floor(program_seconds() * 1e6); }

void set_frames_per_second(double frames) { now.frames_per_second = clamped(frames, 30, 1050); }
double frames_per_second() { return now.frames_per_second; }

void wait(double seconds) {
  if (!(seconds > 0)) return;
  if (now.is_virtual) machine::time::advance(seconds);
  else std::this_thread::sleep_for(std::chrono::duration<double>(seconds));
}

double unix_seconds() {
  if (now.date_is_set) return now.set_unix_seconds + program_seconds() - now.set_at;
  return std::chrono::duration<double>(std::chrono::system_clock::now().time_since_epoch()).count();
}

Date local() { return local(unix_seconds()); }

Date local(double unix_seconds) {
  const std::time_t time = whole(unix_seconds);
  std::tm parts{};
  localtime_r(&time, &parts);
  return date_of(parts);
}

Date utc() {
  const std::time_t time = whole(unix_seconds());
  std::tm parts{};
  gmtime_r(&time, &parts);
  return date_of(parts);
}

}  // namespace clock_time

namespace machine::time {

void advance(double seconds) {
  if (!now.is_virtual || !(seconds > 0)) return;
  now.virtual_seconds += seconds;
  now.advanced += seconds;
}

void set_date(const clock_time::Date& date) {
  std::tm parts{};
  parts.tm_year = date.year - 1900;
  parts.tm_mon = date.month - 1;
  parts.tm_mday = date.day;
  parts.tm_hour = date.hour;
  parts.tm_min = date.minute;
  parts.tm_sec = date.second;
  parts.tm_isdst = -1;
  now.set_unix_seconds = static_cast<double>(std::mktime(&parts));
  now.set_at = clock_time::program_seconds();
  now.date_is_set = true;
}

}  // namespace machine::time

namespace frame_clock {

void start(bool is_virtual) {
  now = Clock{};
  now.is_virtual = is_virtual;
}

double begin_frame() {
  if (now.is_virtual) {
    // Taken as it was told, not as a difference: a sixtieth of a second stays one.
    if (now.advanced > 0) now.frame_seconds = now.advanced;
    now.advanced = 0;
  } else {
    const double time = clock_time::program_seconds();
    now.frame_seconds = time - now.frame_began;
    now.frame_began = time;
  }
  // To the nearest one: frames of a sixtieth that are now a little longer, now shorter have one each.
  now.since_sixtieth += clock_time::frame_seconds() * 60;
  now.sixtieths = static_cast<int>(std::lround(now.since_sixtieth));
  now.since_sixtieth -= now.sixtieths;
  return now.frame_seconds;
}

void wait_for_next_frame() {
  if (now.is_virtual) return;
  const auto frame = std::chrono::duration_cast<Steady::duration>(
      std::chrono::duration<double>(1 / now.frames_per_second));
  now.frame_due += frame;
  // After a hitch the next frames don't hurry to catch up.
  const Steady::time_point time = Steady::now();
  if (now.frame_due < time) now.frame_due = time;
  else std::this_thread::sleep_until(now.frame_due);
}

Held::Held() : since_(clock_time::program_seconds()) {}
Held::~Held() { now.frame_began += clock_time::program_seconds() - since_; }

}  // namespace frame_clock
