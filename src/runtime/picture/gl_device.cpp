#include <epoxy/gl.h>

#include <algorithm>
#include <cstddef>
#include <stdexcept>
#include <string>
#include <unordered_map>
#include <vector>

#include "runtime/picture/device.h"
#include "runtime/picture/programs.h"
#include "runtime/platform/gl_context.h"

namespace picture {
namespace {

const char vertex_text[] = R"(
layout(location = 0) in vec2 a_position;
layout(location = 1) in vec2 a_place;
layout(location = 2) in vec4 a_color;
layout(location = 3) in float a_layer;
uniform vec3 u_across;
uniform vec3 u_down;
out vec2 position;
out vec2 place;
out vec4 color;
flat out float layer;
void main() {
  position = a_position;
  place = a_place;
  color = a_color;
  layer = a_layer;
  vec3 at = vec3(a_position, 1.0);
  gl_Position = vec4(dot(u_across, at), dot(u_down, at), 0.0, 1.0);
}
)";

const char fragment_start[] = R"(
in vec2 position;
in vec2 place;
in vec4 color;
flat in float layer;
out vec4 result;
uniform vec3 u_paint;  // silhouette, bare, what isn't covered counts as white
#ifdef ATLAS
uniform highp sampler2DArray u_texture;
vec4 texel(vec2 at) { return texture(u_texture, vec3(at, layer)); }
#else
uniform sampler2D u_texture;
vec4 texel(vec2 at) { return texture(u_texture, at); }
#endif
vec2 texels() { return vec2(textureSize(u_texture, 0).xy); }
)";

const char fragment_end[] = R"(
void main() {
  vec4 found = source();
  found.rgb = mix(found.rgb, vec3(found.a), u_paint.x);
  result = vec4(found.rgb * color.rgb + u_paint.z * (1.0 - found.a), found.a * color.a);
}
)";

GLenum factor(draw::Factor factor) {
  static const GLenum names[] = {
      GL_ZERO, GL_ONE, GL_SRC_COLOR, GL_ONE_MINUS_SRC_COLOR, GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA,
      GL_DST_ALPHA, GL_ONE_MINUS_DST_ALPHA, GL_DST_COLOR, GL_ONE_MINUS_DST_COLOR, GL_SRC_ALPHA_SATURATE};
  return names[static_cast<int>(factor)];
}

GLuint compile(GLenum kind, const std::string& text) {
  const GLuint shader = glCreateShader(kind);
  const char* start = text.c_str();
  glShaderSource(shader, 1, &start, nullptr);
  glCompileShader(shader);
  GLint good = 0;
  glGetShaderiv(shader, GL_COMPILE_STATUS, &good);
  if (good) return shader;
  char message[1024] = "";
  glGetShaderInfoLog(shader, sizeof message, nullptr, message);
  throw std::runtime_error("The graphics driver refuses a shader: " + std::string(message));
}

[[noreturn]] void refuse_picture(int width, int height) {
  throw std::runtime_error("The graphics driver refuses a picture of " + std::to_string(width) + " by " +
                           std::to_string(height) + " pixels.");
}

class GlDevice : public Device {
 public:
  explicit GlDevice(std::unique_ptr<GlContext> context) : context_(std::move(context)) {
    glGetIntegerv(GL_MAX_TEXTURE_SIZE, &largest_side_);
    glGenVertexArrays(1, &format_);
    glBindVertexArray(format_);
    glGenBuffers(1, &vertices_);
    glGenBuffers(1, &indices_);
    glBindBuffer(GL_ARRAY_BUFFER, vertices_);
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, indices_);
    const auto attribute = [](GLuint place, GLint size, GLenum type, bool scaled, std::size_t offset) {
      glEnableVertexAttribArray(place);
      glVertexAttribPointer(place, size, type, scaled, sizeof(Vertex), reinterpret_cast<const void*>(offset));
    };
    attribute(0, 2, GL_FLOAT, false, offsetof(Vertex, x));
    attribute(1, 2, GL_FLOAT, false, offsetof(Vertex, u));
    attribute(2, 4, GL_UNSIGNED_BYTE, true, offsetof(Vertex, color));
    attribute(3, 1, GL_FLOAT, false, offsetof(Vertex, layer));
    glGenSamplers(2, samplers_);
    for (int smooth = 0; smooth < 2; ++smooth) {
      const GLint filter = smooth ? GL_LINEAR : GL_NEAREST;
      glSamplerParameteri(samplers_[smooth], GL_TEXTURE_MIN_FILTER, filter);
      glSamplerParameteri(samplers_[smooth], GL_TEXTURE_MAG_FILTER, filter);
      glSamplerParameteri(samplers_[smooth], GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
      glSamplerParameteri(samplers_[smooth], GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    }
    glEnable(GL_BLEND);
    glDisable(GL_DITHER);
    glDisable(GL_FRAMEBUFFER_SRGB);  // OpenGL ES begins with it, and some windows would be too bright
    glGetError();                    // some OpenGL ES doesn't know it
    glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
    glPixelStorei(GL_PACK_ALIGNMENT, 1);
    // All at once: a driver that refuses one says so before there is a game to interrupt.
    for (int program = 0; program < program_count; ++program)
      for (const bool atlas : {false, true}) programs_[program][atlas] = link(shader::Program(program), atlas);
  }

  bool has_pixels() const override { return true; }
  int largest_side() const override { return largest_side_; }

  Texture make(int width, int height) override {
    Held held;
    held.width = width;
    held.height = height;
    glGenTextures(1, &held.texture);
    bind(GL_TEXTURE_2D, held.texture);
    // Not by glTexStorage2D, which OpenGL 3.3 lacks.
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAX_LEVEL, 0);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr);
    textures_.emplace(++last_, held);
    return last_;
  }

  void free(Texture texture) override {
    const auto found = textures_.find(texture);
    if (found == textures_.end()) return;
    if (found->second.framebuffer) glDeleteFramebuffers(1, &found->second.framebuffer);
    glDeleteTextures(1, &found->second.texture);
    textures_.erase(found);
    // The card may give the same names again.
    bound_ = target_ = 0;
    known_ = false;
  }

  void write(Texture texture, int x, int y, int width, int height, const std::uint8_t* pixels) override {
    bind(GL_TEXTURE_2D, textures_.at(texture).texture);
    glTexSubImage2D(GL_TEXTURE_2D, 0, x, y, width, height, GL_RGBA, GL_UNSIGNED_BYTE, pixels);
  }

  void read(Texture texture, int x, int y, int width, int height, std::uint8_t* pixels) override {
    draw_into(texture);
    glReadPixels(x, y, width, height, GL_RGBA, GL_UNSIGNED_BYTE, pixels);
  }

  void copy(Texture from, Texture to, int x, int y, int width, int height) override {
    draw_into(from);
    bind(GL_TEXTURE_2D, textures_.at(to).texture);
    const int left = std::max(0, x), top = std::max(0, y);
    const Held& target = textures_.at(to);
    const int right = std::min(x + width, target.width), bottom = std::min(y + height, target.height);
    if (left < right && top < bottom)
      glCopyTexSubImage2D(GL_TEXTURE_2D, 0, left, top, left - x, top - y, right - left, bottom - top);
  }

  void clear(Texture texture, const float (&color)[4]) override {
    draw_into(texture);
    glClearBufferfv(GL_COLOR, 0, color);
  }

  void resize_atlas(int side, int layers) override {
    GLuint larger = 0;
    glGenTextures(1, &larger);
    bind(GL_TEXTURE_2D_ARRAY, larger);
    glTexParameteri(GL_TEXTURE_2D_ARRAY, GL_TEXTURE_MAX_LEVEL, 0);
    glTexImage3D(GL_TEXTURE_2D_ARRAY, 0, GL_RGBA8, side, side, layers, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr);
    if (glGetError() == GL_OUT_OF_MEMORY) refuse_picture(side, side * layers);
    if (atlas_) {
      GLuint reader = 0;
      glGenFramebuffers(1, &reader);
      glBindFramebuffer(GL_FRAMEBUFFER, reader);
      for (int layer = 0; layer < std::min(layers, atlas_layers_); ++layer) {
        glFramebufferTextureLayer(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, atlas_, 0, layer);
        glCopyTexSubImage3D(GL_TEXTURE_2D_ARRAY, 0, 0, 0, layer, 0, 0, side, side);
      }
      glDeleteFramebuffers(1, &reader);
      glDeleteTextures(1, &atlas_);
      target_ = 0;
    }
    atlas_ = larger;
    atlas_layers_ = layers;
    known_ = false;
  }

  void write_atlas(int layer, int x, int y, int width, int height, const std::uint8_t* pixels) override {
    bind(GL_TEXTURE_2D_ARRAY, atlas_);
    glTexSubImage3D(GL_TEXTURE_2D_ARRAY, 0, x, y, layer, width, height, 1, GL_RGBA, GL_UNSIGNED_BYTE, pixels);
  }

  void draw(const Pass& pass, const View& view, const Vertex* quads, int count) override {
    draw_into(pass.target);
    if (!known_ || pass.factors != last_pass_.factors)
      glBlendFuncSeparate(factor(pass.factors.source), factor(pass.factors.destination),
                          factor(pass.factors.source_alpha), factor(pass.factors.destination_alpha));
    if (!known_ || pass.smooth != last_pass_.smooth) glBindSampler(0, samplers_[pass.smooth]);
    if (pass.texture == 0)
      bind(GL_TEXTURE_2D_ARRAY, atlas_);
    else
      bind(GL_TEXTURE_2D, textures_.at(pass.texture).texture);

    Linked& program = programs_[static_cast<int>(pass.program)][pass.texture == 0];
    if (program.id != program_) glUseProgram(program_ = program.id);
    if (program.view != pass.view || !program.set) {
      glUniform3fv(program.across, 1, view.across);
      glUniform3fv(program.down, 1, view.down);
      program.view = pass.view;
    }
    if (!program.set || program.paint != pass.paint || program.silhouette != pass.silhouette) {
      glUniform3f(program.paint_place, pass.silhouette, pass.paint != Paint::weighted,
                  pass.paint == Paint::bare_on_white);
      program.paint = pass.paint;
      program.silhouette = pass.silhouette;
    }
    program.set = true;
    const auto& uniforms = program_text(pass.program).uniforms;
    for (std::size_t i = 0; i < uniforms.size() && uniforms[i].name; ++i) {
      const float* value = uniforms[i].value.data();
      if (uniforms[i].size == 1) glUniform1fv(program.uniforms[i], 1, value);
      if (uniforms[i].size == 2) glUniform2fv(program.uniforms[i], 1, value);
      if (uniforms[i].size == 3) glUniform3fv(program.uniforms[i], 1, value);
    }

    number_quads(count);
    // A new store for each call, so that nobody waits for the card to finish with the old one.
    glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(count) * 4 * sizeof(Vertex), quads, GL_STREAM_DRAW);
    glDrawElements(GL_TRIANGLES, count * 6, GL_UNSIGNED_INT, nullptr);
    last_pass_ = pass;
    known_ = true;
  }

  void present(Texture finished, int width, int height) override {
    if (!context_->is_seen()) return;
    glBindFramebuffer(GL_FRAMEBUFFER, 0);
    glViewport(0, 0, width, height);
    target_ = window;
    // Drawn, for OpenGL ES copies nothing into a window whose edges the driver smooths.
    constexpr std::uint32_t white = 0xffffffff;
    const Vertex corners[] = {
        {0, 0, 0, 0, white, 0}, {1, 0, 1, 0, white, 0}, {1, 1, 1, 1, white, 0}, {0, 1, 0, 1, white, 0}};
    const View upright{{2, 0, -1}, {0, -2, 1}};
    using enum draw::Factor;
    draw({.target = window, .texture = finished, .factors = {one, zero, one, zero}}, upright, corners, 1);
    context_->show();
  }

  ~GlDevice() override {
    for (auto& [number, held] : textures_) {
      if (held.framebuffer) glDeleteFramebuffers(1, &held.framebuffer);
      glDeleteTextures(1, &held.texture);
    }
  }

 private:
  static constexpr Texture window = ~Texture{0};
  struct Held {
    GLuint texture = 0, framebuffer = 0;
    int width = 0, height = 0;
  };
  struct Linked {
    GLuint id = 0;
    GLint across = -1, down = -1, paint_place = -1;
    GLint uniforms[9] = {};
    bool set = false;  // the values below are the card's
    std::uint32_t view = 0;
    Paint paint = Paint::weighted;
    bool silhouette = false;
  };

  void bind(GLenum kind, GLuint texture) {
    if (bound_ == texture && bound_kind_ == kind) return;
    glBindTexture(kind, texture);
    bound_ = texture;
    bound_kind_ = kind;
  }

  void draw_into(Texture texture) {
    if (target_ == texture) return;
    Held& held = textures_.at(texture);
    if (!held.framebuffer) {
      glGenFramebuffers(1, &held.framebuffer);
      glBindFramebuffer(GL_FRAMEBUFFER, held.framebuffer);
      glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, held.texture, 0);
      if (glCheckFramebufferStatus(GL_FRAMEBUFFER) != GL_FRAMEBUFFER_COMPLETE) {
        glDeleteFramebuffers(1, &held.framebuffer);
        held.framebuffer = target_ = 0;
        refuse_picture(held.width, held.height);
      }
    } else {
      glBindFramebuffer(GL_FRAMEBUFFER, held.framebuffer);
    }
    glViewport(0, 0, held.width, held.height);
    target_ = texture;
  }

  void number_quads(int count) {
    if (count <= numbered_) return;
    numbered_ = std::max(count, numbered_ * 2);
    std::vector<GLuint> order(std::size_t(numbered_) * 6);
    for (int quad = 0; quad < numbered_; ++quad) {
      const GLuint first = quad * 4, corners[] = {first, first + 1, first + 2, first, first + 2, first + 3};
      std::copy(std::begin(corners), std::end(corners), order.begin() + std::size_t(quad) * 6);
    }
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, order.size() * sizeof(GLuint), order.data(), GL_STATIC_DRAW);
  }

  static Linked link(shader::Program program, bool atlas) {
    const ProgramText& text = program_text(program);
    std::string start = epoxy_is_desktop_gl() ? "#version 330 core\n" : "#version 300 es\n";
    start += "precision highp float;\nprecision highp int;\n";
    if (atlas) start += "#define ATLAS\n";
    std::string fragment = start + fragment_start;
    for (const Uniform& uniform : text.uniforms) {
      if (!uniform.name) break;
      fragment += "uniform ";
      fragment += uniform.size == 1 ? "float " : uniform.size == 2 ? "vec2 " : "vec3 ";
      fragment += std::string(uniform.name) + ";\n";
    }
    fragment += std::string(text.colors) + fragment_end;
    Linked made;
    made.id = glCreateProgram();
    const GLuint parts[] = {compile(GL_VERTEX_SHADER, start + vertex_text), compile(GL_FRAGMENT_SHADER, fragment)};
    for (GLuint part : parts) glAttachShader(made.id, part);
    glLinkProgram(made.id);
    GLint good = 0;
    glGetProgramiv(made.id, GL_LINK_STATUS, &good);
    if (!good) {
      char message[1024] = "";
      glGetProgramInfoLog(made.id, sizeof message, nullptr, message);
      throw std::runtime_error("The graphics driver refuses to link a shader: " + std::string(message));
    }
    for (GLuint part : parts) glDeleteShader(part);
    made.across = glGetUniformLocation(made.id, "u_across");
    made.down = glGetUniformLocation(made.id, "u_down");
    made.paint_place = glGetUniformLocation(made.id, "u_paint");
    for (std::size_t i = 0; i < text.uniforms.size() && text.uniforms[i].name; ++i)
      made.uniforms[i] = glGetUniformLocation(made.id, text.uniforms[i].name);
    return made;
  }

  std::unique_ptr<GlContext> context_;
  std::unordered_map<Texture, Held> textures_;
  Texture last_ = 0;
  GLuint format_ = 0, vertices_ = 0, indices_ = 0, samplers_[2] = {};
  GLuint atlas_ = 0;
  int atlas_layers_ = 0, numbered_ = 0;
  GLint largest_side_ = 0;
  Linked programs_[program_count][2];

  // What the card was told last.
  GLuint bound_ = 0, program_ = 0;
  GLenum bound_kind_ = 0;
  Texture target_ = 0;
  bool known_ = false;
  Pass last_pass_;
};

}  // namespace

std::unique_ptr<Device> make_gl_device(std::unique_ptr<GlContext> context) {
  return std::make_unique<GlDevice>(std::move(context));
}

}  // namespace picture
