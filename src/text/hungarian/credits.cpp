#include "text/credits.h"

namespace text {

constinit const CreditsTexts credits_hu = {
    .a_game_by = "Rendezte: ",
    .programming = "PROGRAMOZÁS",
    .graphics = "GRAFIKA",
    .level_design = "PÁLYATERVEZÉS",
    .sound_design = "HANGTERVEZÉS",
    .music = "ZENE",
    .beta_testing = "BÉTATESZT",
    .character_design = "SZEREPLŐTERVEZÉS",
    .heroine = "Zoz",
    .localisation = "HONOSÍTÁS",
    .translators = {"Borka Éjfény", "Zalán ''Mécses'' Homály"},
    .supporters = "TÁMOGATÓINK",
    .thanks = "Köszönjük, hogy a NOCTHERA játékkal játszottál!",
};

}  // namespace text
