#pragma once

// The second half of loading a game: applies it to the room that was entered.
void game_nload_room();
