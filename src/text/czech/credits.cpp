#include "text/credits.h"

namespace text {

constinit const CreditsTexts credits_cz = {
    .a_game_by = "Režie: ",
    .programming = "PROGRAMOVÁNÍ",
    .graphics = "GRAFIKA",
    .level_design = "NÁVRH ÚROVNÍ",
    .sound_design = "ZVUKOVÝ DESIGN",
    .music = "HUDBA",
    .beta_testing = "BETATESTOVÁNÍ",
    .character_design = "NÁVRH POSTAV",
    .heroine = "Zoz",
    .localisation = "LOKALIZACE",
    .translators = {"Ludmila Soumračná"},
    .supporters = "PODPOŘILI NÁS",
    .thanks = "Děkujeme, že jste si zahráli hru NOCTHERA!",
};

}  // namespace text
