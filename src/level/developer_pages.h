#pragma once

#include "runtime/globals.h"

// What developers see of a level. X turns the pages in the room, Z those on the screen; with Alt, back.
GLOBAL(int, dev_level, 0)  // 0 none
GLOBAL(int, dev_info, 0)
void draw_developer_page_in_room();
void draw_developer_page_on_screen();

namespace developer_pages {
void turn(int& page, int pages, int letter);
}
