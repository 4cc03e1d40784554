#include "runtime/machine.h"

#include <utility>

#include "runtime/assets/manifest.h"
#include "runtime/assets/sprite_store.h"
#include "runtime/files/roots.h"
#include "runtime/input/devices.h"
#include "runtime/machine/clock.h"
#include "runtime/machine/debug_log.h"
#include "runtime/machine/dialogs.h"
#include "runtime/machine/memory.h"
#include "runtime/picture/screen.h"
#include "runtime/service/local_service.h"
#include "runtime/sound/mixer.h"

namespace {
std::vector<machine::Answer> answers;
}

namespace machine {

void start(const Start& start) {
  stop();
  keep_memory_at_hand();
  debug_log::start(start.screen == Screen::window);
  frame_clock::start(start.virtual_time);
  files::start(start.save_folder, start.data_folder);
  files::clear_unfinished();
  manifest::load(files::data_folder());
  for (const std::string& folder : start.room_folders) manifest::add_rooms(folder);
  open_dialogs::start();
  input_devices::start();
  screen::start(start);
  mixer::start(!start.silent);
  local_service::start(start.service);
}

void stop() {
  local_service::stop();
  mixer::stop();
  sprite_store::clear();
  screen::stop();
  answers.clear();
}

void begin_frame() {
  const double passed = frame_clock::begin_frame();
  screen::pump();
  input_devices::begin_frame();
  mixer::pass_time(passed);  // the loudspeaker plays on through a hitch
}

void end_frame() {
  screen::show();
  mixer::hand_over();
  open_dialogs::end_frame();
  frame_clock::wait_for_next_frame();
}

void answer(Answer::Kind kind, RecordRef record) { answers.push_back({kind, std::move(record)}); }
std::vector<Answer> take_answers() { return std::exchange(answers, {}); }

}  // namespace machine
