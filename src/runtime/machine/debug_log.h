#pragma once

namespace debug_log {
void start(bool shown);  // empty; lines also go to the terminal when `shown`
}
