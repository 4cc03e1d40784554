#pragma once
#include "figure.h"

// The styles of the character editor; some people of the story wear them too.
namespace kit {

Hair mane_style(int style);
Tail tail_style(int style);

}  // namespace kit
