#pragma once

#include <optional>
#include <utility>

union SDL_Event;
struct SDL_Point;
struct SDL_Window;

// What X11 says of a window where the system's library is mistaken. Other desktops have no such trouble.
namespace x11_truth {

// Its size, if the event tells it: the library believes in what it asked for, though the desktop refused.
std::optional<std::pair<int, int>> size_in(const SDL_Event& event, SDL_Window* window);

// Puts the mouse where it lies in the window: the library waits for a movement.
void find_mouse(SDL_Window* window, SDL_Point& mouse);

}  // namespace x11_truth
