#pragma once
#include "kit/figure.h"

// The styles of the character editor; some people of the story wear them too.
namespace figures {

kit::Hair mane_style(int style);
kit::Tail tail_style(int style);

}  // namespace figures
