#pragma once

#include <optional>
#include <vector>

#include "render/light_sources.h"

// All that shines: a row for each kind of thing, with the pools of light that it throws into the dark (lightmap.h) and
// the glows that a lens would show (glare.h). A kind that shines in several ways has a row for each.

struct Pool {
  Amount size;
  Amount alpha = 1;
  std::optional<Tint> tint = {};    // otherwise that of the row
  std::optional<Place> place = {};  // the same
};

// A streak across a glow, in the cinematic glare.
struct Streak {
  Amount width = 0, height = 0;       // 0: none
  std::optional<Amount> alpha = {};   // otherwise that of the glow
  double least = 0.1;
  std::optional<Place> place = {};    // otherwise that of the glow
};

constexpr double to_the_middle = -1;

struct Bearing {
  std::optional<Place> place = {};          // otherwise that of the row
  std::optional<Place> measured_from = {};  // otherwise the place
  double angle = to_the_middle;
  double most_growth = 0.75;
  double height = 0;         // where it differs from the size
  bool keeps_shape = false;  // but not in the cinematic glare
};

struct Glow {
  Sprite sprite;
  double size;  // before it grows
  Amount alpha;
  Streak streak = {};
  Bearing bearing = {};
  std::optional<Tint> tint = {};  // otherwise that of the row
};

struct LightKind {
  const char* kind;  // with the kinds below it
  Condition shines;
  Tint tint;
  std::vector<Pool> pools;
  std::vector<Glow> glows = {};
  Place place = {};
  void (*shape)(const Instance&, const RoomLayer&) = nullptr;  // light of another form than a pool's
};

const std::vector<LightKind>& light_kinds();

void names_in_light_kinds(const NameListener& tell);
