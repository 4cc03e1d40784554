#pragma once

#include <string>
#include <string_view>

// The system's clipboard. Where it fails, the player reads an apology.
std::string attempt_clipboard_get_text();  // "" after a failure
void attempt_clipboard_set_text(std::string_view text);  // an empty text leaves the clipboard as it is
