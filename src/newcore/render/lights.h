#pragma once

#include "core/position.h"
#include "newcore/render/flicker.h"
#include "runtime/color.h"
#include "runtime/shader.h"

// A lamp of the new core. Whoever has one keeps it; the light system finds it.
class BaseLight : public Shining {
 public:
  struct Look {
    double outer_radius = 128;  // pixels; further it doesn't reach
    double inner_radius = 16;   // full strength
    Color colour = color::white;
    double intensity = 1, exponent = 1;
  };
  BaseLight(double x, double y, const Look& look) : Shining(x, y), look(look) {}
  virtual ~BaseLight() = default;

  virtual void draw_light(const Position& offset) const = 0;  // into the light map, whose corner lies there

  Look look;

 protected:
  void shine(shader::Program program, const Position& offset) const;
};

class PointLight : public BaseLight {
 public:
  using BaseLight::BaseLight;
  void draw_light(const Position& offset) const override { shine(shader::Program::point_light, offset); }
};

// A cone.
class SpotLight : public BaseLight {
 public:
  SpotLight(double x, double y, const Look& look, double direction, double inner_angle, double outer_angle)
      : BaseLight(x, y, look), direction(direction), inner_angle(inner_angle), outer_angle(outer_angle) {}
  void draw_light(const Position& offset) const override;

  double direction, inner_angle, outer_angle;  // degrees; the angles from its axis
};
