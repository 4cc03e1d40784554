#include "text/credits.h"

namespace text {

constinit const CreditsTexts credits_ua = {
    .game_design = "ГЕЙМ-ДИЗАЙН",
    .programming = "ПРОГРАМУВАННЯ",
    .graphics = "ГРАФІКА",
    .level_design = "ДИЗАЙН РІВНІВ",
    .sound_design = "ЗВУКОВИЙ ДИЗАЙН",
    .music = "МУЗИКА",
    .beta_testing = "БЕТА-ТЕСТУВАННЯ",
    .character_design = "ДИЗАЙН ПЕРСОНАЖІВ",
    .heroine = "Зоз",
    .supporters = "НАС ПІДТРИМАЛИ",
    .thanks = "Дякуємо, що грали в NOCTHERA!",
};

}  // namespace text
