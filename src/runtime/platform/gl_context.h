#pragma once

#include <memory>

namespace picture {

// Where OpenGL draws: the window, or nothing that anybody sees. Current from its making to its end.
class GlContext {
 public:
  virtual ~GlContext() = default;
  virtual bool is_seen() const = 0;
  virtual void show() = 0;  // what was drawn into framebuffer 0
};

std::unique_ptr<GlContext> make_offscreen_context();  // null if the machine has no OpenGL

}  // namespace picture
