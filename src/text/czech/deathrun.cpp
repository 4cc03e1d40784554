#include "text/deathrun.h"

namespace text {

constinit const TextRow<deathrun_count> deathrun_cz = texts({
    {0, "Vítejte v DeathRunu!"},
    {1, "Cílem je zvládnout deset kol a vstoupit do červí díry, kde se zapíše výsledek."},
    {2, "S každým kolem jsou příšery silnější a odolnější."},
    {3, "Od tohoto kola jsou lucerny nebezpečnější."},
    {4, "Dokud jsou poblíž lucerny, nelze odejít do menu ani načíst hru."},
    {5, "Zpomalte a buďte opatrní."},
    {6, "Odteď už nejsou žádná automatická uložení."},
    {7, "Ukládací sigily v úrovních teď fungují každý jen jednou."},
    {8, "Ukládejte s rozvahou."},
    {9, "Konec neomezeného teleportování."},
    {10, "Odteď vás teleportování stojí modifikátory."},
    {11, "Cena teleportu závisí na tom, který modifikátor použijete."},
    {12, "Život se vám teď ztíží."},
    {13, "Dokud jste blízko smrti, nelze odejít do menu ani načíst hru."},
    {14, "Dávejte na sebe pozor."},
    {15, "Tohle je poslední kolo. Chyby se už neodpouštějí."},
    {16, "Když teď zemřete, uložené hry DeathRunu budou smazány."},
    {17, "Druhá šance už nebude."},
    {18, "Chcete hrát dál?"},
    {19, "Hrajte, jak dlouho chcete, ale nezapomeňte vstoupit do červí díry."},
    {20, "Pamatujte: druhá šance už není."},
});

}  // namespace text
