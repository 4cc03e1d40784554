#pragma once

// What the player's hands do in a level at this moment, for whatever they lead. input/ answers.
struct HandsNow {
  bool point = false;  // the cursor lies where the mouse is
  bool on_pad = false;
  bool aim = false;   // by a stick
  bool walk = false;  // by a stick or a finger, not to where the cursor lies
};
HandsNow hands_now();

// The slot of the pad that counts; no_pad where there is none. By code its buttons are numbers from first_pad_code on.
inline constexpr int no_pad = -1, first_pad_code = 32769;
int pad_that_counts();

void let_go_of_cursor();  // it was put somewhere: a finger's movement counts no more
