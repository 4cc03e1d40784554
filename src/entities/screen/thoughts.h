#pragma once

// In the story she thinks a page of the table `thoughts` in passing, when it is news to her: the first time in a game.
void think_once(bool& known, int page);
