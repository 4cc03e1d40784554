#pragma once

#include "runtime/color.h"
#include "runtime/instance.h"

inline constexpr Color blood_color = 135;

// A blow draws blood: it flies the way the wounded one faces.
void blood_splash(const Instance& wounded, double x, double y);
inline void blood_splash(const Instance& wounded) { blood_splash(wounded, wounded.x, wounded.y); }

// A body bursts: blood flies in every direction.
void blood_blast(const Instance& body);

// Drops alone.
void throw_blood(double x, double y, int drops);
