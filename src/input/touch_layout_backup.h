#pragma once

// The layout's file as it was before a layout was pasted over it, until the player decides between the two. It outlives
// the program.
namespace touch_layout_backup {
void make();  // unless there is one
void restore();
void drop();
}  // namespace touch_layout_backup
