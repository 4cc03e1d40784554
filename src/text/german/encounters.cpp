#include "text/encounters.h"

namespace text {

constinit const TextRow<encounters_count> encounters_de = texts({
    {0, "He! He, du!"},
    {1, "Wohin trägst du mich? "},
    {2, "Na ja, ich wollte nur..."},
    {3, "Stell mich sofort wieder hin!"},
    {4, "Ich hatte so einen guten Tag, bis du aufgetaucht bist."},
    {5, "Stell mich dahin, wo ich war, du tollpatschiger Esel!"},
    {6, "Bist du taub?"},
    {7, "Du gehst nirgendwohin, bevor ich nicht wieder an meinem Platz stehe!"},
    {8, "Verdammter Mist, willst du mich verarschen?!"},
    {9, "Was ist denn jetzt?"},
    {10, "Hier stand ich nicht! Stell mich genau so hin, wie ich war!"},
    {11, "..."},
    {12, "Na also. Und jetzt hau ab."},
    {13, "Geh mir verdammt noch mal aus den Augen, du Diebin!"},
    {14, "He! Wo willst du hin?"},
    {15, "Du kannst mich doch nicht einfach so hier stehen lassen!"},
    {16, "Kann ich."},
    {17, "Und ob ich das kann, verdammt!"},
    {18, "Na, mein Hübscher~"},
    {19, "LASS MICH NICHT ALLEIN!!!"},
    {20, "He, seht euch mal diesen Gnom an."},
    {21, "Halt die Klappe!"},
});

}  // namespace text
