#include "entities/entity_object.h"

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/message_box.h"
#include "core/preferences.h"
#include "custommap/globals_custommap.h"
#include "entities/activation_limits.h"
#include "entities/targets.h"
#include "entities/tracking.h"
#include "runtime/room.h"

namespace {

// A ring of relays would nest until the stack ends.
constexpr int deepest_nesting = 2000;
int nesting = 0;

int activations_in_frame = 0;  // of all entities

struct Nested {
  Nested() { ++nesting; }
  ~Nested() { --nesting; }
};

// One box at a time: five relays that set off all five are refused 2000 times in a frame.
void report_overflow(const EntityObject& entity) {
  MessageQueue* messages = the<MessageQueue>();
  int& last = global::call_in_frame_overflow_message;
  if (global::call_in_frame_overflow_ignore || !messages || messages->has(last)) return;
  const bool custom = room::current() == Room("rm_custommap");
  last = messages->show("Call in frame overflow detected :\nin " +
                        (custom ? "\"" + global::custommap_name + "\"" : room::name()) + "\n" +
                        entity.object_type().name() + "(" + std::to_string(entity.id()) + ") on x = " +
                        text_of(entity.x) + " and y = " + text_of(entity.y));
}

}  // namespace

bool EntityObject::frame_is_full() { return activations_in_frame >= most_activations_in_frame; }

void EntityObject::entity_activate() {
  start();
  if (gone()) return;
  if (global::config_track_entities != 0) track_activation(*this);
  if (nesting >= deepest_nesting || frame_is_full()) return report_overflow(*this);
  ++activations_in_frame;
  const Nested nested;
  on_activate();
}

void EntityObject::start() {
  if (e_term_init || gone()) return;
  flags_check(*this);
  if (gone()) return;
  e_term_init = true;
  initialize();
  started();
}

void EntityObject::begin_step() {
  start();
  e_term_call_in_frame = activations_in_frame = 0;
}

void EntityObject::draw() {
  if (global::developer) Super::draw();
}

bool EntityObject::accept_call() {
  if (e_term_call_in_frame < global::call_in_frame_depth) {
    ++e_term_call_in_frame;
    return true;
  }
  report_overflow(*this);
  return false;
}

void EntityObject::begin_firing() {
  e_timer_refresh = e_refresh;
  fire_after_delay();
}

void EntityObject::fire_after_delay() {
  entity_set_delay();
  if (e_timer_delay <= 0) fire();
}

void EntityObject::fire() { entity_target_activation(*this, e_target); }

void EntityObject::play_sound(const ExternalAssetAudio::How& how) {
  e_sound = external_audio.play_precache(e_sound, e_assets_folder, how);
}

void EntityObject::retire() {
  external_audio.audio_instance = {};
  destroy();
}

void EntityObject::obey_request() {
  if (!e_activated) return;
  entity_activate();
  e_activated = false;
}

void EntityObject::count_delay_down() {
  if (run_out(e_timer_delay)) fire();
}

void EntityObject::count_down() {
  count_delay_down();
  if (e_refresh >= 0 && run_out(e_timer_refresh)) rested();
}
