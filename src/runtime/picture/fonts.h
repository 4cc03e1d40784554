#pragma once

namespace picture {
void forget_fonts();
}
