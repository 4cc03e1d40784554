#pragma once

#include "enemies/corpse_object.h"
#include "enemies/enemy_base_object.h"

// The corpse takes over the emitter of the dead, on which their last cry still sounds.
CorpseObject& leave_corpse(const EnemyBaseObject& dead, Sprite sprite);

// Pieces of somebody fly that way, or every way.
void throw_gibs(double x, double y, int count, double direction);
void throw_gibs(double x, double y, int count);
