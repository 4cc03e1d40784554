#pragma once

#include <optional>
#include <utility>

union SDL_Event;
struct SDL_Point;
struct SDL_Window;

// Windows of X11 where the system's library is mistaken about them. Other desktops have no such trouble.
namespace x11_truth {

// Its size, if the event tells it: the library believes in what it asked for, though the desktop refused.
std::optional<std::pair<int, int>> size_in(const SDL_Event& event, SDL_Window* window);

// Puts the mouse where it lies in the window: the library waits for a movement.
void find_mouse(SDL_Window* window, SDL_Point& mouse);

// Whatever the display refuses would end the program without a word, such as OpenGL where its driver can't be loaded.
void outlive_refusals();

// What a window gains is black until it is painted; it would show what lies behind, which is often white.
void begin_black(SDL_Window* window);

}  // namespace x11_truth
