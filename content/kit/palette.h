#pragma once
#include "color.h"

// The game's colours. New pictures take theirs from here; docs/look.md says which means what.
namespace kit::palette {

inline constexpr Color ink = rgb(0x0a0812);    // outlines and holes
inline constexpr Color white = rgb(0xffffff);  // exactly white: nothing changes where it is multiplied

inline constexpr Ramp stone{{rgb(0x1a1c28), rgb(0x2e3242), rgb(0x4a5062), rgb(0x727a8a), rgb(0xa6aeb6)}};
inline constexpr Ramp wood{{rgb(0x1e1216), rgb(0x3a221f), rgb(0x5e3a28), rgb(0x885a34), rgb(0xb98850)}};
inline constexpr Ramp earth{{rgb(0x17131a), rgb(0x2b2322), rgb(0x443629), rgb(0x655036), rgb(0x8d744c)}};
inline constexpr Ramp leaf{{rgb(0x0d1a1a), rgb(0x19301f), rgb(0x2e4c26), rgb(0x506f30), rgb(0x849a48)}};
inline constexpr Ramp snow{{rgb(0x39435f), rgb(0x67789a), rgb(0x9db0c8), rgb(0xcfdce6), rgb(0xf6fbfb)}};
inline constexpr Ramp iron{{rgb(0x14151f), rgb(0x282b38), rgb(0x454a58), rgb(0x767e8a), rgb(0xc0c8cc)}};
inline constexpr Ramp brass{{rgb(0x2b1a10), rgb(0x5a3a16), rgb(0x94681f), rgb(0xcf9f38), rgb(0xf7df86)}};
inline constexpr Ramp copper{{rgb(0x2a1013), rgb(0x5a2419), rgb(0x984324), rgb(0xcf7440), rgb(0xf5b583)}};
inline constexpr Ramp bone{{rgb(0x39313c), rgb(0x6a5d5c), rgb(0x9d8d76), rgb(0xcdbf9b), rgb(0xf2e9cb)}};
inline constexpr Ramp flesh{{rgb(0x331a26), rgb(0x623440), rgb(0x96585a), rgb(0xc28a7c), rgb(0xe6bfa6)}};
inline constexpr Ramp blood{{rgb(0x24060f), rgb(0x4c0b16), rgb(0x80141b), rgb(0xb42824), rgb(0xe2583e)}};
inline constexpr Ramp fire{{rgb(0x3a0e0c), rgb(0x8a2611), rgb(0xd2561b), rgb(0xf49e34), rgb(0xffe692)}};
inline constexpr Ramp toxin{{rgb(0x0e261c), rgb(0x1c4a2a), rgb(0x3a7c36), rgb(0x74b43e), rgb(0xc4ea64)}};
inline constexpr Ramp frost{{rgb(0x101838), rgb(0x1e3a70), rgb(0x2f70ae), rgb(0x58b2dc), rgb(0xbceef6)}};
inline constexpr Ramp magic{{rgb(0x1c0f30), rgb(0x3b1e5c), rgb(0x6a3694), rgb(0xa45ec6), rgb(0xe0a8ee)}};
inline constexpr Ramp cloth{{rgb(0x1b1726), rgb(0x322b42), rgb(0x514862), rgb(0x7b7088), rgb(0xaea3b0)}};

}  // namespace kit::palette
