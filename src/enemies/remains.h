#pragma once

#include "enemies/corpse_object.h"
#include "enemies/enemy_base_object.h"
#include "enemies/gib_object.h"

// What is left of a large one is large, too.
inline void take_size(Instance& part, const Instance& body) {
  part.image_xscale = body.image_xscale();
  part.image_yscale = body.image_yscale();
}

// The corpse takes over the emitter of the dead, on which their last cry still sounds.
CorpseObject& leave_corpse(const EnemyBaseObject& dead, Sprite sprite);

// A piece of somebody flies off.
template <class Piece = GibObject>
Piece& throw_gib(const Instance& body) {
  return create<Piece>(body.x, body.y, 0, [&](Piece& piece) { take_size(piece, body); });
}

// Many do, that way or every way.
void throw_gibs(const Instance& body, int count, double direction);
void throw_gibs(const Instance& body, int count);
