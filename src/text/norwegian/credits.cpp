#include "text/credits.h"

namespace text {

constinit const CreditsTexts credits_no = {
    .a_game_by = "Et spill av ",
    .programming = "PROGRAMMERING",
    .graphics = "GRAFIKK",
    .level_design = "BANEDESIGN",
    .sound_design = "LYDDESIGN",
    .music = "MUSIKK",
    .beta_testing = "BETATESTING",
    .character_design = "FIGURDESIGN",
    .heroine = "Zoz",
    .localisation = "OVERSETTELSE",
    .translators = {"Ragnfrid Skumringsøy"},
    .supporters = "STØTTESPILLERE",
    .thanks = "Takk for at du spilte NOCTHERA!",
};

}  // namespace text
