#include "level/developer_pages.h"

void draw_developer_page_in_room() {}
void draw_developer_page_on_screen() {}
