#pragma once

// What developers see of a level.
void draw_developer_page_in_room();
void draw_developer_page_on_screen();
