#pragma once

// Opens the help screen, or closes it. It doesn't open over the developer console.
void toggle_help_menu();
