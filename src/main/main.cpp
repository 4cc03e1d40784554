#include "core/program/game.h"

int main(int argument_count, char** arguments) { return program::run(the_game(), argument_count, arguments); }
