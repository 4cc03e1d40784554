#include "parts.h"

#include <cmath>

namespace world {

void burn(Solid& solid, Spot at, double size, int frame, const kit::Ramp& ramp) {
    double phase = frame * 1.0472, sway = std::sin(phase) * size * 0.22, stretch = 1 + 0.18 * std::cos(phase * 2);
    for (int layer = 0; layer < 3; ++layer) {
        double share = 1 - layer * 0.3;
        solid.shape({at.x - size * 2, at.y - 1, at.z - size}, {at.x + size * 2, at.y + layer + 1, at.z + size * 3}, [&](double x, double y, double z) {
            if (y < at.y - 1 + layer || y > at.y + layer) return false;
            double up = (z - at.z + size * 0.7 * share) / (size * 2.4 * stretch * share);  // 0 at the foot, 1 at the tip
            if (up < 0 || up > 1) return false;
            double half = size * share * std::sqrt(up < 0.35 ? up / 0.35 : 1) * std::pow(up < 0.35 ? 1 : (1 - up) / 0.65, 0.8);
            return std::abs(x - at.x - sway * up * 2) < std::max(0.5, half);
        }, Stuff::glow(ramp, 2 + layer), false);
    }
}

void write(kit::Canvas& canvas, int x, int y, std::string_view text, kit::Colour colour) {
    // Five rows of three bits for each sign
    static constexpr std::string_view signs = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789!?+-=><*/.";
    static constexpr std::uint16_t shapes[] = {
        0b010101111101101, 0b110101110101110, 0b011100100100011, 0b110101101101110, 0b111100110100111, 0b111100110100100, 0b011100101101011,
        0b101101111101101, 0b111010010010111, 0b001001001101010, 0b101101110101101, 0b100100100100111, 0b101111111101101, 0b110101101101101,
        0b010101101101010, 0b110101110100100, 0b010101101111011, 0b110101110101101, 0b011100010001110, 0b111010010010010, 0b101101101101111,
        0b101101101101010, 0b101101111111101, 0b101101010101101, 0b101101010010010, 0b111001010100111, 0b010101101101010, 0b010110010010111,
        0b110001010100111, 0b110001010001110, 0b101101111001001, 0b111100110001110, 0b011100110101010, 0b111001010010010, 0b010101010101010,
        0b010101011001110, 0b010010010000010, 0b110001010000010, 0b000010111010000, 0b000000111000000, 0b000111000111000, 0b100010001010100,
        0b001010100010001, 0b000101010101000, 0b001001010100100, 0b000000000000010};
    for (char letter : text) {
        if (auto sign = signs.find(letter); sign != signs.npos)
            for (int bit = 0; bit < 15; ++bit)
                if (shapes[sign] >> (14 - bit) & 1) canvas.put(x + bit % 3, y + bit / 3, colour);
        x += 4;
    }
}

}  // namespace world
