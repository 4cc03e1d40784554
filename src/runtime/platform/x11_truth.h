#pragma once

#include <optional>

union SDL_Event;
struct SDL_Point;
struct SDL_Window;

// What X11 says of a window where the system's library is mistaken. Nothing on other desktops.
namespace x11_truth {

// Its size, if the event tells it: the library believes in what it asked for, though the desktop refused.
std::optional<SDL_Point> size_in(const SDL_Event& event, SDL_Window* window);

// Where the mouse lies in it: the library waits for a movement.
std::optional<SDL_Point> mouse_in(SDL_Window* window);

}  // namespace x11_truth
