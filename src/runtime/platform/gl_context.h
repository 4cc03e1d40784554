#pragma once

#include <memory>

namespace picture {

// Where OpenGL draws: the window, or nothing that anybody sees. Current from its making to its end.
class GlContext {
 public:
  virtual ~GlContext() = default;
  // Shows a finished picture, whose rows run from the top. The framebuffer holds it.
  virtual void present(unsigned framebuffer, int width, int height) = 0;
};

std::unique_ptr<GlContext> make_offscreen_context();  // null if the machine has no OpenGL

}  // namespace picture
