#include "text/credits.h"

namespace text {

constinit const CreditsTexts credits_pl = {
    .a_game_by = "Reżyseria: ",
    .programming = "PROGRAMOWANIE",
    .graphics = "GRAFIKA",
    .level_design = "PROJEKT POZIOMÓW",
    .sound_design = "PROJEKT DŹWIĘKU",
    .music = "MUZYKA",
    .beta_testing = "BETA-TESTY",
    .character_design = "PROJEKT POSTACI",
    .heroine = "Zoz",
    .localisation = "LOKALIZACJA",
    .translators = {"Bogna Świecznik", "Witold ''Ćma'' Zmierzch"},
    .supporters = "WSPARLI NAS",
    .thanks = "Dziękujemy za grę w NOCTHERA!",
};

}  // namespace text
