#pragma once

#include <memory>
#include <vector>

#include "newcore/render/lights.h"
#include "render/view_square.h"

// The dark of a room and what lies in the light: one map of both is laid over all that was drawn before.
class LightSystem {
 public:
  void set_ambient_light(Color color, double alpha);  // holds until it is set anew, in the next room too
  void add_light_source(std::shared_ptr<BaseLight> light) { light_sources_.push_back(std::move(light)); }
  void delete_light_source(const std::shared_ptr<BaseLight>& light);

  void update() {}
  void draw();
  void clear() { map_.clear(); }

  Color ambient_color = color::white;
  double ambient_alpha = 0.25;

 private:
  void draw_all_lights() const;

  ViewSquare map_;
  std::vector<std::shared_ptr<BaseLight>> light_sources_;
};
