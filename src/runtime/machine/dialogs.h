#pragma once

namespace open_dialogs {
void start();
void end_frame();  // shows the boxes that were asked for in this frame
}  // namespace open_dialogs
