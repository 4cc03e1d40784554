#include "runtime/machine/dialogs.h"

#include <SDL.h>

#include <algorithm>

#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/files/roots.h"
#include "runtime/input/devices.h"
#include "runtime/keyboard.h"
#include "runtime/machine.h"
#include "runtime/machine/clock.h"
#include "runtime/picture/screen.h"

// A box holds the loop while it is open. It opens when the frame that asked for it is over, so that
// the game sees it close in the next one, with or without somebody to press its button.
namespace {

struct Message {
  int id;
  std::string text;
};
struct Dialogs {
  int last_id = 0;
  std::vector<Message> waiting;
  std::vector<std::string> shown;
  bool questions_answer = false;
  std::string clipboard;  // where there is no window
};
Dialogs dialogs;

// While it lives, a box holds the game, and whatever is pressed or typed is meant for it.
class OpenBox {
 public:
  OpenBox() = default;
  ~OpenBox() {
    if (!screen::has_window()) return;
    screen::pump();
    input_devices::let_go();
    keyboard::set_typed(typed_);
  }
  OpenBox(const OpenBox&) = delete;
  OpenBox& operator=(const OpenBox&) = delete;

 private:
  frame_clock::Held held_;
  const std::string typed_ = keyboard::typed();
};

void note(std::string_view kind, std::string_view text) {
  dialogs.shown.emplace_back(text);
  debug::log(std::string(kind) + ": " + std::string(text));
}

// Texts name files as the game does, and its folder as another system does.
std::string with_places(const std::string& text) {
  const std::string reason = files::why_unwritten(text);
  if (!reason.empty()) return text + "\n\n" + reason;
  const auto names = [&](const char* folder) { return text.find(folder) != std::string::npos; };
  if (!names("%LocalAppata%\\Nocthera")) return text;
  return text + "\n\nThat folder is " + files::save_folder() + (names("\\Nocthera\\maps") ? "/maps" : "") + " here.";
}

}  // namespace

namespace dialog {

int message(std::string_view text) {
  note("Message", text);
  dialogs.waiting.push_back({++dialogs.last_id, std::string(text)});
  return dialogs.last_id;
}

void message_now(std::string_view text) {
  note("Message", text);
  const OpenBox box;
  if (screen::has_window()) screen::message_box(with_places(std::string(text)));
}

bool question(std::string_view text) {
  note("Question", text);
  const OpenBox box;
  const bool yes = screen::has_window() ? screen::question_box(std::string(text)) : dialogs.questions_answer;
  debug::log(yes ? "Answer: yes" : "Answer: no");
  return yes;
}

std::optional<std::string> clipboard() {
  return screen::has_window() ? screen::clipboard() : dialogs.clipboard;
}

bool set_clipboard(std::string_view text) {
  if (screen::has_window()) return screen::set_clipboard(std::string(text));
  dialogs.clipboard = text;
  return true;
}

void keep_clipboard(double seconds) { screen::keep_clipboard(seconds); }

void open_link(std::string_view address) {
  const bool of_the_web = address.starts_with("https://") || address.starts_with("http://");
  const bool clean = std::all_of(address.begin(), address.end(), [](unsigned char c) { return c > ' ' && c != 127; });
  if (!of_the_web || !clean) {
    debug::log("Refused to open a link that is none of the web: " + std::string(address));
    return;
  }
  debug::log("Opening " + std::string(address));
  if (screen::has_window() && SDL_OpenURL(std::string(address).c_str()) != 0)
    debug::log(std::string("The link could not be opened: ") + SDL_GetError());
}

}  // namespace dialog

namespace machine::dialogs {
void answer_questions(bool yes) { ::dialogs.questions_answer = yes; }
const std::vector<std::string>& shown() { return ::dialogs.shown; }
}  // namespace machine::dialogs

namespace open_dialogs {

void start() { dialogs = Dialogs{}; }

void end_frame() {
  for (const Message& message : std::exchange(dialogs.waiting, {})) {
    if (screen::has_window()) {
      const OpenBox box;
      screen::message_box(with_places(message.text));
    }
    RecordRef closed = Value::record().record_ref();
    (*closed)["id"] = message.id;
    (*closed)["status"] = true;
    machine::answer(machine::Answer::Kind::dialog, std::move(closed));
  }
}

}  // namespace open_dialogs
