#include "text/credits.h"

namespace text {

constinit const CreditsTexts credits_de = {
    .a_game_by = "Ein Spiel von ",
    .programming = "PROGRAMMIERUNG",
    .graphics = "GRAFIK",
    .level_design = "LEVELDESIGN",
    .sound_design = "SOUNDDESIGN",
    .music = "MUSIK",
    .beta_testing = "BETATEST",
    .character_design = "FIGURENDESIGN",
    .heroine = "Zoz",
    .localisation = "LOKALISIERUNG",
    .translators = {"Gesine Dämmerlicht", "Veit ''Kerze'' Rabenhold"},
    .supporters = "UNTERSTÜTZER",
    .thanks = "Danke, dass du NOCTHERA gespielt hast!",
};

}  // namespace text
