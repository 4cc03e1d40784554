#pragma once

// Runs the newest typed line once more, if the player has allowed that and no console is open.
void repeat_last_command();
