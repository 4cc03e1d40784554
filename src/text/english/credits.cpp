#include "text/credits.h"

namespace text {

constinit const CreditsTexts credits_en = {
    .a_game_by = "A game by ",
    .programming = "PROGRAMMING",
    .graphics = "GRAPHICS",
    .level_design = "LEVEL DESIGN",
    .sound_design = "SOUND DESIGN",
    .music = "MUSIC",
    .beta_testing = "BETA TESTING",
    .character_design = "CHARACTER DESIGN",
    .heroine = "Zoz",
    .localisation = "LOCALISATION",
    .translators = {"Ilka ''Noct'' Vandermoor", "Tamsin ''One More'' Lark"},
    .supporters = "SUPPORTERS",
    .thanks = "Thank you for playing NOCTHERA!",
};

}  // namespace text
