#include "text/credits.h"

namespace text {

constinit const CreditsTexts credits_by = {
    .game_design = "ГЕЙМ-ДЫЗАЙН",
    .programming = "ПРАГРАМАВАННЕ",
    .graphics = "ГРАФІКА",
    .level_design = "ДЫЗАЙН УЗРОЎНЯЎ",
    .sound_design = "ГУКАВЫ ДЫЗАЙН",
    .music = "МУЗЫКА",
    .beta_testing = "БЭТА-ТЭСТАВАННЕ",
    .character_design = "ДЫЗАЙН ПЕРСАНАЖАЎ",
    .heroine = "Зоз",
    .localisation = "ЛАКАЛІЗАЦЫЯ",
    .translators = {"Алеся Начніца", "Янка Ліхтаровіч"},
    .supporters = "НАС ПАДТРЫМАЛІ",
    .thanks = "Дзякуй, што гулялі ў NOCTHERA!",
};

}  // namespace text
