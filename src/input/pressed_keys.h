#pragma once

// What the keys tell the screen in front. Those of a fight, of texts and of developers are read where they are meant.
void answer_pressed_keys();
