#pragma once

#include <vector>

#include "core/position.h"
#include "runtime/instance.h"

// The view rolls when the player's character is hit.
class DamagedCamera {
 public:
  void get_damage(double amount);
  void update(double step);
  void reset();

  int angle_direction = 0;  // the side of the roll: 1, -1, or 0 for none
  double angle = 0;
};

// The view sways in a fading figure of eight while the player's character is stunned.
class DrunkenCamera {
 public:
  DrunkenCamera(double radius, double angle_range, double speed)
      : radius(radius), angle_range(angle_range), speed(speed) {}
  void start(double duration) { start(duration, radius, angle_range); }
  void start(double duration, double radius, double angle_range);
  void update(double step);
  void reset();

  bool enabled = false;
  double radius, angle_range, speed;
  double time = 0, duration = 0, timer = 0;
  double x = 0, y = 0, angle = 0;
};

// Owns the view of every room. The legacy core only has it set up and moves the view itself; in the new core it
// eases toward what it follows, leads from its anchors toward that, and zooms out to keep all anchors in sight.
class Camera {
 public:
  // An instance, or a place that outlives its stay in the list.
  class Target {
   public:
    Target(const Instance& instance) : instance_(instance) {}
    Target(const Position& place) : place_(&place) {}
    bool exists() const { return place_ || instance_; }
    Position position() const;  // precondition: it exists
    friend bool operator==(const Target&, const Target&) = default;

   private:
    InstanceRef instance_;
    const Position* place_ = nullptr;
  };

  Camera(double native_width, double native_height);

  void setup() { setup(native_width, native_height); }
  void setup(double width, double height);
  void window_set(bool center = true);
  void clear();

  void set_position(double x, double y);
  void set_view_position(double x, double y);  // shows that place without moving the camera
  void set_initial_position(double x, double y);
  void reset_initial_position() { set_initial_position(0, 0); }

  void add_anchor(const Target& target);
  void remove_anchor(const Target& target);
  void clear_anchors() { anchor_objects.clear(); }
  void reset_anchors() { clear_anchors(); }
  void add_following_object(const Target& target);
  void remove_following_object(const Target& target);
  void clear_following_objects() { followed_objects.clear(); }
  void reset_following_object() { clear_following_objects(); }
  Position get_anchor_centre() const;
  Position get_followed_centre() const;

  void set_max_distance(double distance);
  void reset_max_distance() { max_distance = 64; }
  void set_inert(double inertia);
  void reset_inert() { inert = 16; }
  void reset_all();

  void update(double step);
  void move_camera(double target_x, double target_y, double inertia, double longest_step, double step);
  double get_required_scale() const;
  void update_scale(double step);

  // From room to GUI.
  double get_gui_xoffset(double room_x) const;
  double get_gui_yoffset(double room_y) const;
  double get_gui_scale(double length) const { return length / current_scale; }

  double x = 0, y = 0;  // the centre; the view stays within the room, this doesn't
  double angle = 0;
  double native_width, native_height;
  double width, height;  // of the view as it is zoomed
  double initial_x = 0, initial_y = 0;
  std::vector<Target> anchor_objects, followed_objects;
  double max_distance = 64;  // of the lead, and the longest step
  double inert = 16;
  double min_scale = 1, max_scale = 2, scale_inert = 8;
  double current_scale = 1;  // outlives rooms
  DrunkenCamera stunned{6, 4, 0.005};
  DamagedCamera damage;

 private:
  double port_width_ = 0, port_height_ = 0;
};
