#pragma once

// What the player's hands do while somebody speaks.

// Words stand on the screen, be they only a thought in passing.
bool somebody_talks();

// Whether something round on the screen would cover what is said.
bool covers_a_talk(double x, double y, double radius);

// An open talk waits for the player. Whatever else uses things turns its pages, and uses nothing.
bool talk_waits_for_player();
void turn_pages();

// It offers answers. Whatever else walks up and down chooses among them.
bool question_is_open();
void choose_answer(int step);
