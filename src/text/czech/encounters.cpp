#include "text/encounters.h"

namespace text {

constinit const TextRow<encounters_count> encounters_cz = texts({
    {0, "Hej! Hej, ty!"},
    {1, "Kam mě to neseš?"},
    {2, "No, já jen..."},
    {3, "Okamžitě mě polož!"},
    {4, "Měl jsem tak hezký den, dokud ses neobjevila."},
    {5, "Vrať mě tam, kde jsem byl, ty nemotorná oslice!"},
    {6, "Jsi hluchá?"},
    {7, "Nikam nepůjdeš, dokud nebudu zpátky na svém místě!"},
    {8, "To si ze mě děláš prdel?!"},
    {9, "Co?"},
    {10, "Tady jsem nestál! Postavte mě přesně tak, jak to bylo!"},
    {11, "..."},
    {12, "No vida. A teď zmiz."},
    {13, "Táhni do hajzlu, ať už tě nevidím, ty zlodějko zatracená!"},
    {14, "Hej! Kam jdeš?"},
    {15, "Nemůžeš mě tu jen tak nechat!"},
    {16, "Můžu."},
    {17, "To si piš, že můžu, sakra!"},
    {18, "Ahoj, fešáku~"},
    {19, "NEOPOUŠTĚJ MĚ!!!"},
    {20, "Hele, koukněte na toho trpaslíka."},
    {21, "Drž hubu!"},
});

}  // namespace text
