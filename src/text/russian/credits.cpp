#include "text/credits.h"

namespace text {

constinit const CreditsTexts credits_ru = {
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

}  // namespace text
