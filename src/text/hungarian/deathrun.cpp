#include "text/deathrun.h"

namespace text {

constinit const TextRow<deathrun_count> deathrun_hu = texts({
    {0, "Üdvözöl a Halálfutam!"},
    {1, "A célod: teljesíts tíz kört, majd lépj be a féreglyukba, hogy rögzítsd az eredményt."},
    {2, "A szörnyek minden körrel erősebbek és szívósabbak."},
    {3, "Ettől a körtől a lámpások veszélyesebbek."},
    {4, "Amíg lámpásokkal találkozol, nem léphetsz ki a menübe, és nem tölthetsz be mentést."},
    {5, "Lassíts, és légy óvatos."},
    {6, "Innentől nincs több automata mentés."},
    {7, "A pályák mentőpecsétjei mostantól csak egyszer használhatók."},
    {8, "Ments okosan."},
    {9, "Vége a korlátlan teleportálásnak."},
    {10, "Mostantól a teleportálás a módosítóidba kerül."},
    {11, "A teleport ára attól függ, melyik módosítót használod."},
    {12, "Az életed mindjárt nehezebb lesz."},
    {13, "Amíg a halál szélén állsz, nem léphetsz ki a menübe, és nem tölthetsz be mentést."},
    {14, "Vigyázz magadra."},
    {15, "Ez az utolsó kör. A hibákra nincs többé bocsánat."},
    {16, "Ha most meghalsz, a Halálfutam mentései törlődnek."},
    {17, "Nincs több második esély."},
    {18, "Akarod folytatni? Nem bánom."},
    {19, "Játssz, ameddig csak akarsz, de ne felejts el belépni a féreglyukba."},
    {20, "Ne feledd: nincs többé második esély."},
});

}  // namespace text
