#pragma once

// The second half of loading a game: applies it to the room that was entered, before anything there has acted.
void game_nload_room();
