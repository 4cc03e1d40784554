#pragma once

#include <string_view>

struct ConsoleLine;

// Complex commands take arguments. They serve nobody before the player, or a map for its own lines, has switched them
// on: they can break a level, and the game.

// Lists the names of types, pictures and globals, so that lines find them in small letters. The game's events tell why.
void enable_complex_commands(std::string_view label);

bool complex_commands_serve(const ConsoleLine& line);  // or the player learns how to switch them on
std::string_view warning_of_complex_commands(const ConsoleLine& line);

// Shows how to use the command if the line asks for it; {0} stands for the command's word.
bool answers_call_for_help(const ConsoleLine& line, std::string_view help);
