#include "text/voice.h"

namespace text {

constinit const TextRow<voice_count> vo_cz = texts({
    {0, "Promiň..."},
    {1, "Tohle jsem nechtěla."},
    {2, "Odpusť mi. Prosím..."},
    {3, "Neměla jsem na výběr..."},
    {4, "Jdi ode mě!"},
    {5, "Ty sis začal!"},
    {6, "Prostě mě nech být!"},
    {7, "Můžeš si za to sám!"},
    {8, "Ubohé."},
    {9, "To bylo příjemné. Ještě!"},
    {10, "(ŠKLEB)"},
    {11, "Bolelo to? Dobře."},
    {12, "To je nechutné..."},
    {13, "Fuj..."},
    {14, "(KAŠEL)"},
    {15, "Bude mi špatně."},
    {16, "Jaký krásný nepořádek!"},
    {17, "(SMÍCH)"},
    {18, "Tolik pěkných kousíčků!"},
    {19, "Prásk! Jako balónek!"},
    {20, "Je zamčeno."},
    {21, "Potřebuju klíč."},
    {22, "Hmm..."},
    {23, "Nejde to otevřít."},
    {24, "Tady nic není."},
    {25, "Je to prázdné."},
    {26, "Uvnitř není nic užitečného."},
    {27, "Hmm..."},
    {28, "Prosím... Přestaň..."},
    {29, "Už to nevydržím..."},
    {30, "Pusťte mě odsud!"},
    {31, "Ať už to skončí..."},
    {32, "Vrátila jsem se z pekla!"},
    {33, "Pořád jsem tady!"},
    {34, "Peklo mě neudrželo!"},
    {35, "Budeš se muset víc snažit!"},
});

}  // namespace text
