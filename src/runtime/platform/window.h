#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <string>

#include "runtime/color.h"
#include "runtime/platform/gl_context.h"

struct SDL_Window;

namespace picture {

// The real window of the game, with the devices that belong to it. Throws an Error when there is no display.
class Window {
 public:
  Window(const std::string& title, double width, double height);
  ~Window();
  Window(const Window&) = delete;
  Window& operator=(const Window&) = delete;

  std::unique_ptr<GlContext> make_context();

  // In real pixels.
  int width() const;
  int height() const;
  int display_width() const;
  int display_height() const;
  void resize(int width, int height);
  void center();
  void set_full_screen(bool full_screen);
  void set_title(const std::string& title);
  void keep_awake(bool awake);

  // Boxes of the desktop; false and nothing where it has none.
  bool message_box(const std::string& text);
  std::optional<bool> question_box(const std::string& text);

  // Holds the game until the player says yes (Enter, a click) or no (Escape, closing the window). `paint` shows what
  // is asked, whenever the window needs it.
  bool wait_for_answer(const std::function<void()>& paint);

  // Everything that happened since the last call, told to machine::input. Positions come in GUI units.
  struct Gui {
    double left, top, scale;  // the window's upper left corner, and pixels for a unit
  };
  void pump(const Gui& gui);
  void light_pad(int slot, Color color);

 private:
  struct Pads;
  SDL_Window* window_ = nullptr;
  int windowed_width_ = 0, windowed_height_ = 0;  // what it returns to from the full screen
  std::string title_;
  bool closed_ = false;  // by the player, who wants no further questions
  std::uint32_t last_change_ = 0;  // of the window's place, size or focus, in milliseconds
  std::unique_ptr<Pads> pads_;
};

}  // namespace picture
