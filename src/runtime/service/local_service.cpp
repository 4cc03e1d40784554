#include "runtime/service/local_service.h"

#include <algorithm>
#include <cstdlib>
#include <set>

#include "runtime/clock.h"
#include "runtime/dialog.h"
#include "runtime/ini.h"
#include "runtime/machine.h"
#include "runtime/service.h"
#include "runtime/service/workshop.h"
#include "runtime/value.h"
#include "text/languages.h"

namespace {

constexpr const char* ledger_path = "service.ini";
constexpr const char* achievements = "Achievements";
constexpr const char* statistics = "Statistics";

// Kills are counted in the midst of a fight, where nobody wants to wait for the disk.
constexpr double seconds_between_writes = 60;

struct LocalService {
  bool present = false;
  IniFile ledger;
  bool changed = false;
  std::set<std::string, std::less<>> lowered;  // since the ledger was written
  double written_at = 0;
  bool screenshot_requested = false;
};
LocalService state;

// The player may have two games open. What the other one has written since stays.
void take_over_from_file() {
  const IniFile written = IniFile::load(ledger_path);
  for (const char* section : {achievements, statistics})
    for (const std::string& name : written.keys(section)) {
      const double earned = written.number(section, name, 0);
      if (earned > state.ledger.number(section, name, 0) && !state.lowered.contains(name))
        state.ledger.set(section, name, earned);
    }
}

void write_ledger() {
  if (!state.changed) return;
  state.written_at = clock_time::program_seconds();
  take_over_from_file();
  state.changed = !state.ledger.save(ledger_path);
  if (!state.changed) state.lowered.clear();
}

// Later than the frame of the question, as from a service far away.
struct Answer {
  int frames_left;
  RecordRef record;
};
std::vector<Answer> on_their_way;
int last_request = 0;

int answer_later(RecordRef record) {
  (*record)["id"] = ++last_request;
  on_their_way.push_back({2, std::move(record)});
  return last_request;
}

}  // namespace

namespace service {

void update() {
  for (Answer& answer : on_their_way)
    if (--answer.frames_left == 0) machine::answer(machine::Answer::Kind::service, answer.record);
  std::erase_if(on_their_way, [](const Answer& answer) { return answer.frames_left <= 0; });
  if (clock_time::program_seconds() - state.written_at > seconds_between_writes) write_ledger();
}

void end() { write_ledger(); }

std::string user_id() { return state.present ? "1" : ""; }
std::string application_id() { return state.present ? "1" : ""; }

std::string interface_language() {
  if (!state.present) return "";
  for (const char* setting : {"LC_ALL", "LC_MESSAGES", "LANG"}) {
    const char* chosen = std::getenv(setting);
    if (!chosen || !*chosen) continue;
    for (const text::Language& language : text::languages)
      if (language.locales.find(std::string_view(chosen).substr(0, 2)) != std::string_view::npos)
        return std::string(language.name);
    break;
  }
  return "english";
}

bool achievement(std::string_view name) { return state.present && state.ledger.number(achievements, name, 0) != 0; }

bool set_achievement(std::string_view name) {
  if (!state.present || achievement(name)) return true;
  debug::log("Achievement unlocked: " + std::string(name));
  state.ledger.set(achievements, name, 1);
  state.changed = true;
  write_ledger();
  return !state.changed;
}

void clear_achievement(std::string_view name) {
  if (!achievement(name)) return;
  state.lowered.emplace(name);
  state.ledger.erase(achievements, name);
  state.changed = true;
}

double statistic(std::string_view name) { return state.present ? state.ledger.number(statistics, name, 0) : 0; }

void set_statistic(std::string_view name, double value) {
  if (!state.present || statistic(name) == value) return;
  if (value < statistic(name)) state.lowered.emplace(name);
  state.ledger.set(statistics, name, value);
  state.changed = true;
}

void set_presence(std::string_view key, std::string_view value) {
  if (state.present) debug::log("Presence: " + std::string(key) + " = " + std::string(value));
}

bool screenshot_requested() { return std::exchange(state.screenshot_requested, false); }

void hand_over_screenshot(std::string_view path, double width, double height) {
  if (state.present)
    debug::log("Screenshot: " + std::string(path) + ", " + text_of(width) + " by " + text_of(height));
}

std::vector<std::string> controllers() { return {}; }
void set_light(std::string_view, Color) {}

std::vector<std::string> subscribed_items() {
  return state.present ? workshop::subscribed() : std::vector<std::string>();
}
std::string item_folder(std::string_view item) { return state.present ? workshop::folder(item) : ""; }
int create_item() { return state.present ? answer_later(workshop::create()) : 0; }
int submit_update(const ItemUpdate& update) { return state.present ? answer_later(workshop::submit(update)) : 0; }
int query_own_items(int page) { return state.present ? answer_later(workshop::own_items(page)) : 0; }
void subscribe(std::string_view item) {
  if (state.present) workshop::subscribe(item, true);
}
void unsubscribe(std::string_view item) {
  if (state.present) workshop::subscribe(item, false);
}

}  // namespace service

namespace machine::service {
void refuse(bool refuses) { workshop::refuse(refuses); }
void request_screenshot() { state.screenshot_requested = state.present; }
}  // namespace machine::service

namespace local_service {

void start(bool present) {
  state = LocalService{};
  state.present = present;
  on_their_way.clear();
  last_request = 0;
  workshop::refuse(false);
  if (present) state.ledger = IniFile::load(ledger_path);
}

void stop() {
  write_ledger();
  state = LocalService{};
  on_their_way.clear();
}

}  // namespace local_service
