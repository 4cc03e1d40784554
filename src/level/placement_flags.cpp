#include "level/placement_flags.h"

#include "level/globals_gamemode.h"

void flags_check(Instance& instance) {
  constexpr const char* difficulties[] = {"f_difficulty_chicken", "f_difficulty_easy", "f_difficulty_normal",
                                          "f_difficulty_hard", "f_difficulty_nightmare"};
  const bool in_mode = instance.get(global::gamemode_arcade ? "f_gamemode_arcade" : "f_gamemode_story").truth();
  const bool known = global::difficulty >= 0 && global::difficulty < 5;
  if (!in_mode || (known && !instance.get(difficulties[global::difficulty]).truth())) instance.destroy();
}
