#include "text/credits.h"

namespace text::credits {

constinit const CreditsTexts russian = {
    .game_design = "ГЕЙМ-ДИЗАЙН",
    .programming = "ПРОГРАММИРОВАНИЕ",
    .graphics = "ГРАФИКА",
    .level_design = "ДИЗАЙН УРОВНЕЙ",
    .sound_design = "ЗВУКОВОЙ ДИЗАЙН",
    .music = "МУЗЫКА",
    .beta_testing = "БЕТА-ТЕСТИРОВАНИЕ",
    .character_design = "ДИЗАЙН ПЕРСОНАЖЕЙ",
    .heroine = "Зоз",
    .supporters = "НАС ПОДДЕРЖАЛИ",
    .thanks = "Спасибо, что играли в NOCTHERA!",
};

}  // namespace text::credits
