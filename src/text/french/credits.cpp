#include "text/credits.h"

namespace text {

constinit const CreditsTexts credits_fr = {
    .a_game_by = "Un jeu de ",
    .programming = "PROGRAMMATION",
    .graphics = "GRAPHISMES",
    .level_design = "CONCEPTION DES NIVEAUX",
    .sound_design = "CONCEPTION SONORE",
    .music = "MUSIQUE",
    .beta_testing = "BÊTA-TEST",
    .character_design = "CONCEPTION DES PERSONNAGES",
    .heroine = "Zoz",
    .localisation = "LOCALISATION",
    .translators = {"Aurèle Boisnoir"},
    .supporters = "ILS NOUS SOUTIENNENT",
    .thanks = "Merci d'avoir joué à NOCTHERA !",
};

}  // namespace text
