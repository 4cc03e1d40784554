#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <unordered_map>
#include <utility>

#include "runtime/color.h"
#include "runtime/platform/gl_context.h"

struct SDL_KeyboardEvent;
union SDL_Event;
struct SDL_Window;

namespace picture {

class Pads;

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
  int display_width() const;  // what its panels and the window's frame leave
  int display_height() const;
  // Both do nothing while the desktop sets the size: in full screen, maximised or tiled.
  void resize(int width, int height);
  void center();
  void set_full_screen(bool full_screen);
  void set_title(const std::string& title);
  bool is_seen() const;         // neither minimised nor hidden
  void keep_awake(bool awake);  // as long as it can be seen
  void hold_mouse(bool held);   // it can't leave the window

  // Holds the game until the player says yes (Enter) or no (Escape, closing the window), does so on a gamepad, or clicks
  // where `answer_at` knows an answer. `paint` shows what is asked, whenever the window needs it.
  struct Question {
    std::function<void()> paint;
    std::function<std::optional<bool>(double x, double y)> answer_at;  // in real pixels
  };
  bool wait_for_answer(const Question& question);

  // After it has gone, too, what was copied can be pasted for so long, or until something else is copied.
  void keep_clipboard(double seconds) { clipboard_seconds_ = seconds; }

  // Everything that happened since the last call, told to machine::input. Positions come in GUI units.
  struct Gui {
    double left, top, scale;  // the window's upper left corner, and pixels for a unit
  };
  void pump(const Gui& gui);
  void light_pad(int slot, Color color);

 private:
  std::pair<int, int> size_in_units() const;  // of the desktop, which are larger than pixels on fine displays
  double fineness() const;                    // pixels in such a unit
  bool is_sized_by_desktop() const;
  void ask_for_size(int width, int height);  // in units
  void accept_true_size();
  void note(const SDL_Event& event);
  void note_key(const SDL_KeyboardEvent& event);
  void note_change(const SDL_Event& event);  // of the window or its pads
  void move_mouse(int x, int y, bool by_hand) const;
  std::optional<bool> answer_in(const SDL_Event& event, const Question& question) const;
  void hand_out_clipboard() const;

  SDL_Window* window_ = nullptr;
  Gui gui_{0, 0, 1};
  // What it returns to from the full screen. Tiled windows have no size of their own.
  std::optional<std::pair<int, int>> windowed_size_;
  bool was_maximised_ = false;
  bool closed_ = false;  // by the player, who wants no further questions
  bool killed_ = false;  // by the system or a terminal
  double clipboard_seconds_ = 0;
  bool keeps_awake_ = false;
  std::uint32_t last_change_ = 0;  // of the window's place, size or focus, in milliseconds
  std::uint32_t asked_at_ = 0;     // for a size, in milliseconds
  std::optional<std::pair<int, int>> true_size_;  // that X11 has told since then
  bool refused_ = false;                          // the last size that was asked for
  bool changed_ = false;                          // since the last call of pump()
  std::unordered_map<int, int> keys_down_;        // by their place: what they went down as
  std::unique_ptr<Pads> pads_;
};

}  // namespace picture
