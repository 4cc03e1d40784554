#include <algorithm>

#include "runtime/picture/painter.h"
#include "runtime/picture/programs.h"

namespace shader {

void use(Program program) { picture::painter.change_brush().program = program; }

void set(Program program, std::string_view name, std::initializer_list<double> values) {
  for (picture::Uniform& uniform : picture::program_text(program).uniforms) {
    if (!uniform.name) return;
    if (uniform.name != name) continue;
    std::array<float, 3> value = uniform.value;
    std::transform(values.begin(), values.begin() + std::min<std::size_t>(values.size(), uniform.size), value.begin(),
                   [](double number) { return static_cast<float>(number); });
    if (value == uniform.value) return;
    picture::painter.flush();  // what is waiting was drawn with the old value
    uniform.value = value;
    return;
  }
}

}  // namespace shader
