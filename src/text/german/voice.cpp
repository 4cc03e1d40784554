#include "text/voice.h"

namespace text {

constinit const TextRow<voice_count> vo_de = texts({
    {0, "Es tut mir leid..."},
    {1, "Das wollte ich nicht."},
    {2, "Verzeih mir. Bitte..."},
    {3, "Ich hatte keine Wahl..."},
    {4, "Geh weg von mir!"},
    {5, "Du hast angefangen!"},
    {6, "Lass mich einfach in Ruhe!"},
    {7, "Selber schuld!"},
    {8, "Erbärmlich."},
    {9, "Das tat gut. Mehr!"},
    {10, "(GRINSEN)"},
    {11, "Hat es wehgetan? Gut."},
    {12, "Das ist ja ekelhaft..."},
    {13, "Igitt..."},
    {14, "(HUSTEN)"},
    {15, "Mir wird schlecht."},
    {16, "Was für eine schöne Schweinerei!"},
    {17, "(GELÄCHTER)"},
    {18, "So viele hübsche Stückchen!"},
    {19, "Plopp! Wie ein Luftballon!"},
    {20, "Abgeschlossen."},
    {21, "Ich brauche einen Schlüssel."},
    {22, "Hmm..."},
    {23, "Sie geht nicht auf."},
    {24, "Hier ist nichts."},
    {25, "Leer."},
    {26, "Da ist nichts Brauchbares drin."},
    {27, "Hmm..."},
    {28, "Bitte... Hör auf..."},
    {29, "Ich halte das nicht mehr aus..."},
    {30, "Lasst mich hier raus!"},
    {31, "Es soll einfach aufhören..."},
    {32, "Ich bin zurück aus der Hölle!"},
    {33, "Ich bin immer noch da!"},
    {34, "Die Hölle konnte mich nicht halten!"},
    {35, "Da musst du dich mehr anstrengen!"},
});

}  // namespace text
