#pragma once

#include <string>

#include "core/position.h"
#include "input/touch_device.h"
#include "runtime/asset.h"
#include "runtime/color.h"

// Where the player has moved a button, and how large it is.
struct TouchButtonUserPreferences {
  double x = 0, y = 0;
  int scale = 100;  // percent

  friend bool operator==(const TouchButtonUserPreferences&, const TouchButtonUserPreferences&) = default;
};

// A round button with a symbol. It stands at a distance from an edge or corner of the window, wherever that is, and
// brightens while it is pressed and while it is locked.
class TouchButton : public TouchDevice {
 public:
  enum class Anchor {
    none, centre, top_left, middle_left, bottom_left, bottom_middle, bottom_right, middle_right, top_right, top_middle
  };
  TouchButton(Anchor anchor, double x, double y, double size_factor, Sprite symbol);

  static inline Color user_color_of_all_buttons = color::red;

  void lock(bool locked);
  void show_lit(bool lit);  // as soon as it is, until it isn't and no finger holds the button
  void set_scale(double factor) { scale = size * factor; }
  double get_scale() const { return scale / size; }

  bool point_in_button(double x, double y) const;
  void reset_device() override;
  void draw(double alpha = 0.5) const;

  std::string button_id;  // in the layout's file
  Anchor anchor;
  double button_xoffset, button_yoffset;  // from it
  TouchButtonUserPreferences button_user_preferences;
  Sprite background_sprite = "spr_touch_button_base_circle", foreground_sprite;
  bool is_square = false;

  static constexpr double size = 16;  // radius of a button of factor 1
  double scale;                       // radius
  double radius() const;              // with what the player has made of it

  static constexpr double add_brightness = 0.5;
  double brightness = 0;
  bool locked = false;
  Position centre;

 protected:
  void find_place() override;
  bool takes(int finger) const override;
  void press() override { brightness += add_brightness; }
};

// A round picture in the players' colour, as all controls are.
void draw_touch_disc(Sprite disc, Position centre, double radius, double alpha);
