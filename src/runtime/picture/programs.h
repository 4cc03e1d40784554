#pragma once

#include <array>

#include "runtime/shader.h"

// The shaders as tables: their uniforms with the values that they hold, and their text.
namespace picture {

struct Uniform {
  const char* name;
  int size;  // 1 to 3 numbers
  std::array<float, 3> value;
};

struct ProgramText {
  const char* colors;             // GLSL: vec4 source(), the weighted colour before tint and opacity
  std::array<Uniform, 9> uniforms;  // ends with the first without a name
};

inline constexpr int program_count = 8;
ProgramText& program_text(shader::Program program);
void reset_uniforms();

}  // namespace picture
