#pragma once

#include "runtime/value.h"

// What all ways out of a level have in common.

// The room that is given itself or by its name; none if there is no such room.
Room level_room(const Value& room_or_name);

// Names where the level leads. Without such a room it goes on leading where it led, and the map's maker is told.
void set_level_next(const Value& room_or_name);

void count_finished_level();  // for the distribution service
void add_exit_score();        // in the arcade

// Counts, scores, and lets the level fade to its figures.
void finish_level();
bool level_is_over();  // an exit was taken
void go_to_next_level();

// The same for a whole run in the arcade or in custom maps.
void finish_run();
