#pragma once

// The keys that open the console, and those that run the newest typed line again.
void answer_console_keys();
