#pragma once

#include <optional>
#include <string>
#include <string_view>

// Windows of the system, the clipboard and the web.
namespace dialog {
// A message box. Its closing is a dialog event with "id" (what this returns) and "status".
int message(std::string_view text);
// One that also works when the game's loop has stopped; returns when it is closed.
void message_now(std::string_view text);
bool question(std::string_view text);  // yes or no

std::optional<std::string> clipboard();  // none where the system refuses
bool set_clipboard(std::string_view text);
// After the program's end what it has copied can be pasted for so long, or until something else is copied.
void keep_clipboard(double seconds);
void open_link(std::string_view address);  // http and https only
}  // namespace dialog

namespace debug {
void log(std::string_view line);
const std::string& text();  // everything logged so far
}  // namespace debug
