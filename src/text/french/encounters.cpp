#include "text/encounters.h"

namespace text {

constinit const TextRow<encounters_count> encounters_fr = texts({
    {0, "Hé ! Hé, toi !"},
    {1, "Où est-ce que tu m'emmènes ?"},
    {2, "Eh bien, je voulais juste..."},
    {3, "Repose-moi tout de suite !"},
    {4, "Je passais une si bonne journée avant que tu arrives."},
    {5, "Remets-moi à ma place, espèce de mule maladroite !"},
    {6, "Tu es sourde ?"},
    {7, "Tu n'iras nulle part tant que je ne serai pas à ma place !"},
    {8, "Putain, mais tu te fous de moi ?!"},
    {9, "Quoi encore ?"},
    {10, "Je n'étais pas ici ! Remets-moi exactement comme avant !"},
    {11, "..."},
    {12, "Voilà. Maintenant, dégage."},
    {13, "Fous le camp, hors de ma vue, sale voleuse !"},
    {14, "Hé ! Où tu vas ?"},
    {15, "Tu ne peux pas me laisser là comme ça !"},
    {16, "Si, je peux."},
    {17, "Bien sûr que je peux, bordel !"},
    {18, "Salut, beau gosse~"},
    {19, "NE ME LAISSE PAS !!!"},
    {20, "Hé, regardez-moi ce gnome."},
    {21, "La ferme !"},
});

}  // namespace text
