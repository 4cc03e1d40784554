#pragma once
#include "art.h"

// Landscapes in layers, from the sky to the ground, for menus, previews and cinematics. All of them
// fit themselves to the size of the canvas or to the place that they are given.
void sky(kit::Canvas& canvas, const kit::Ramp& ramp, double top, double bottom, std::uint64_t seed = 1);
void moon(kit::Canvas& canvas, double x, double y, double radius, const kit::Ramp& ramp);
void hills(kit::Canvas& canvas, double height, double roughness, kit::Color color, std::uint64_t seed);
void dead_tree(kit::Canvas& canvas, kit::Point foot, double height, kit::Color color, std::uint64_t seed);
void fir(kit::Canvas& canvas, kit::Point foot, double height, const kit::Ramp& ramp, bool snow);
// The house on the hill; its foot lies at (x, y). `lit` windows of the first ones glow.
void mansion(kit::Canvas& canvas, double x, double y, double scale, kit::Color color, int lit);
void grave(kit::Canvas& canvas, int x, int y, int height, kit::Color color, bool cross);

// A passage into the distance, lit by a lamp held at (x, y) from 0 to 1. `walked` moves it along. It ends in the dark, or
// at a wall that is as large as `end`, up to 1 for one that fills the picture.
void corridor(kit::Canvas& canvas, const kit::Ramp& walls, const kit::Ramp& floor, double walked, double light,
              kit::Point lamp = {0.5, 0.52}, double end = 0);
double foot_of_end(const kit::Canvas& canvas, double end);  // where that wall stands on the floor
