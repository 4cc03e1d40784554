#include "entities/tracking.h"

#include <algorithm>
#include <cstdio>

#include "core/entities_log.h"
#include "core/preferences.h"
#include "entities/entity_object.h"
#include "runtime/clock.h"

namespace {

// Three characters for each type; others take the three that follow "ent_" in their name.
constexpr std::pair<std::string_view, std::string_view> type_codes[] = {
    {"ent_activator", "act"},       {"ent_breakable", "br "},   {"ent_button", "bt "},      {"ent_calculator", "clc"},
    {"ent_changelevel", "chl"},     {"ent_cinematic", "cin"},   {"ent_comparator", "cmp"},  {"ent_console", "cmd"},
    {"ent_constant", "con"},        {"ent_counter", "cnt"},     {"ent_decor", "dec"},       {"ent_destroyer", "dst"},
    {"ent_dialogue", "dlg"},        {"ent_dice", "dic"},        {"ent_display", "dsp"},     {"ent_door", "dr "},
    {"ent_event", "ev "},           {"ent_fade", "fd "},        {"ent_fog", "fog"},         {"ent_forceload_area", "fla"},
    {"ent_forceload_type", "flt"},  {"ent_grabber", "gr "},     {"ent_hurt", "hrt"},        {"ent_interact", "int"},
    {"ent_light", "lit"},           {"ent_log", "log"},         {"ent_movement", "mvm"},    {"ent_multidestroyer", "mld"},
    {"ent_multimanager", "mlm"},    {"ent_multiprogrammer", "mlp"}, {"ent_node", "nd "},    {"ent_observer", "obs"},
    {"ent_operator", "op "},        {"ent_portal", "por"},      {"ent_prefaber", "pfa"},    {"ent_programmer", "pr "},
    {"ent_randomizer", "rnd"},      {"ent_reader", "rdr"},      {"ent_rotating", "rot"},    {"ent_save", "sav"},
    {"ent_sequencer", "sq "},       {"ent_sound", "snd"},       {"ent_sound_3d", "sn3"},    {"ent_spawner", "sp "},
    {"ent_switch", "sw "},          {"ent_trigger", "tr "},     {"ent_waypoint", "wp "},    {"ent_window", "win"},
    {"ent_writer", "wr "},
};

std::string code_of(const std::string& type) {
  const auto* known = std::ranges::find(type_codes, std::string_view(type), [](const auto& code) { return code.first; });
  return known != std::end(type_codes) ? std::string(known->second) : type.substr(std::min<std::size_t>(4, type.size()), 3);
}

// The screen shows a few dozen; a tick left running overnight must not fill the memory.
void remember(Value record) {
  constexpr std::ptrdiff_t kept = 1000;
  List& tracked = *global::tracked_entities;
  if (std::ssize(tracked) >= 2 * kept) tracked.erase(tracked.begin(), tracked.end() - kept);
  tracked.push_back(std::move(record));
}

std::string local_time() {
  const clock_time::Date now = clock_time::local();
  char text[64];
  std::snprintf(text, sizeof text, "%04d-%02d-%02d %02d:%02d:%02d", now.year, now.month, now.day, now.hour, now.minute,
                now.second);
  return text;
}

}  // namespace

void track_activation(const EntityObject& entity) {
  const int mode = global::config_track_entities;
  const std::string& type = entity.object_type().name();
  if (mode == 1 || mode == 2)
    remember(Value::list({code_of(type), std::to_string(entity.id()), entity.x(), entity.y(), entity.e_name}));
  log_to_entities_file("[" + local_time() + "] type=" + type + " id=" + std::to_string(entity.id()) + " x=" +
                       text_of(entity.x) + " y=" + text_of(entity.y) + " e_name=" + entity.e_name);
}
