#include "core/clipboard.h"

#include <optional>

#include "core/message_box.h"
#include "runtime/dialog.h"

namespace {

void apologise(std::string_view what_failed, std::string_view why) {
  debug::log(what_failed);
  debug::log(why);
  show_message_smart("Sorry, it seems our game engine doesn't support clipboard functions on your OS");
}

}  // namespace

std::string attempt_clipboard_get_text() {
  if (const std::optional<std::string> text = dialog::clipboard()) return *text;
  apologise("Reading the clipboard failed.", "CLIPBOARD ERROR . Can't get text from clipboard !");
  return "";
}

void attempt_clipboard_set_text(std::string_view text) {
  if (text.empty()) return;
  if (dialog::set_clipboard(text) && dialog::clipboard() == text) return;
  apologise("Writing the clipboard failed.", "CLIPBOARD ERROR . Can't ensure that clipboard working corectly !");
}
