#pragma once

// What kind of run it is, where a style shows it.
void draw_lap_mark(double top);  // the laps of a deathrun
void draw_random_run_mark(double x, double y);
void draw_random_run_text(double x, double y);
