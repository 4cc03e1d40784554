#pragma once

// The three meters as bars, each with its sign. Save slots show them, too.
struct Vitals {
  double sanity = 0, toxins = 0, health = 0;  // 0 to 100
  bool godmode = false;

  static Vitals of_player();
};

// Sanity and toxins below one another; in the style's advanced form, 2 or 7, also the health.
void hud_draw_healthbars(double x, double y, int style, const Vitals& vitals);
void hud_draw_healthbars_hd(double x, double y, int style, const Vitals& vitals);

// The frame of every bar that has twelve: 0 is full, 11 empty.
inline constexpr int empty_bar_frame = 11;
int bar_frame(double meter);
