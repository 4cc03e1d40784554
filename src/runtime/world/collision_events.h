#pragma once

// Lets every active instance feel what it overlaps, as its type declares.
void run_collisions();
