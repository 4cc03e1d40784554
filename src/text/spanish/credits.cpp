#include "text/credits.h"

namespace text {

constinit const CreditsTexts credits_es = {
    .a_game_by = "Un juego de ",
    .programming = "PROGRAMACIÓN",
    .graphics = "GRÁFICOS",
    .level_design = "DISEÑO DE NIVELES",
    .sound_design = "DISEÑO DE SONIDO",
    .music = "MÚSICA",
    .beta_testing = "PRUEBAS BETA",
    .character_design = "DISEÑO DE PERSONAJES",
    .heroine = "Zoz",
    .localisation = "LOCALIZACIÓN",
    .translators = {"Nuria Candilejo"},
    .supporters = "NOS APOYAN",
    .thanks = "¡Gracias por jugar a NOCTHERA!",
};

}  // namespace text
