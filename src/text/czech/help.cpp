#include "text/help.h"

namespace text {

constinit const HelpTexts help_cz = {
    .help_paragraph = texts({
        {0, "Boj"},
        {1, "Zdraví"},
        {2, "Plížení"},
        {3, "Panika"},
        {4, "Osobní peklo"},
        {5, "Oběti"},
        {6, "Teleportace"},
        {7, "Stav maniaka"},
        {8, "Čarodějnictví"},
        {9, "Ovládání"},
    }),
    .help_text = texts({
        {0, "Nejdřív musíte najít zbraň nebo kouzlo."},
        {1, "Podržte "},
        {2, " a útok se nabije."},
        {3, "Pusťte klávesu a zaútočíte."},
        {4, "Hledejte modifikátory a vylepšujte kouzla."},
        {5, "Modifikátory vybrané zbraně přepínáte klávesou "},
        {6, " nebo opětovným výběrem zbraně."},
        {7, "Současná zbraň: "},
        {8, "Současný modifikátor: "},
        {9, "První ukazatel je příčetnost. Obnovují ji rostliny."},
        {10, "Druhý ukazatel je otrava. Odezní, když počkáte."},
        {11, "Třetí ukazatel je zdraví. Obnovují ho obvazy."},
        {12, "Čím krvavější postava je, tím méně má zdraví."},
        {13, "Když přijdete o všechnu příčetnost, ocitnete se v Osobním pekle."},
        {14, "Když vás omráčí černý sliz, rychle mačkejte náhodné klávesy a osvobodíte se."},
        {15, "Najděte své srdce a stiskněte "},
        {16, " vedle něj, abyste ožili."},
        {17, "Střípky osobnosti obnovují příčetnost."},
        {18, "Svítilna zahání rostoucí temnotu."},
        {19, "Najděte kouzlo teleportace a jeho modifikátory."},
        {20, "Modifikátory teleportace přepíná "},
        {21, " na klávesnici."},
        {22, "Současný modifikátor: "},
        {23, "Stiskněte "},
        {24, " a hodíte kouli."},
        {25, "Stiskněte znovu a poletíte ke kouli."},
        {26, "Stiskněte během letu a přerušíte ho."},
        {27, "Stiskněte "},
        {28, " a hodíte kouli."},
        {29, "Podržte klávesu a teleportujete se do koule."},
        {30, "Podržte "},
        {31, " a teleportujete se."},
        {32, "Zabíjením příšer a ničením duší se stanete maniakem."},
        {33, "V tomto stavu zabíjení obnovuje příčetnost."},
        {34, "Stav maniaka pomalu ubírá příčetnost."},
        {35, "Ukončí ho čarodějnictví a zachráněné duše."},
        {36, "Najděte kouzlo čarodějnictví."},
        {37, "Stiskněte "},
        {38, " a budete zpívat."},
        {39, "Duše zabitých příšer zachraňujte klávesou "},
        {40, " a obnovíte si příčetnost."},
        {41, "Ničení duší léčí rány a dělá z vás maniaka."},
        {42, "Čarodějnictví trvá "},
        {43, " sekund."},
        {44, ""},
        {45, "Současné ovládání: "},
        {46, "<Šipky> - Ovládání kurzoru\r\n\t"
             "<Mezerník> - Jít ke kurzoru\r\n\t"
             "<Shift> - Běh\r\n\t"
             "<Ctrl> - Plížení\r\n\t"
             "<Enter> - Použít\r\n\t"
             "<TAB> - Mapa (pokud je v úrovni nalezena)\r\n\t"
             "<F> - Svítilna\r\n\t"
             "<E> - Útok\r\n\t"
             "<Q> - Automatické míření\r\n\t"
             "<Q + W> - Změnit cíl\r\n\t"
             "<T> - Teleportace\r\n\t"
             "<S> - Čarodějnictví\r\n\t"
             "<1> - Zbraň na blízko\r\n\t"
             "<2> - Kouzlo ohnivé koule\r\n\t"
             "<3> - Kouzlo plazmy\r\n\t"
             "<4> - Kouzlo paprsku\r\n\t"
             "<M> - Změnit modifikátor zbraně\r\n\t"
             "<Y> - Změnit modifikátor teleportu"},
        {47, "<Pravé tlačítko myši> - Jít ke kurzoru\r\n\t"
             "<Shift> - Běh\r\n\t"
             "<Ctrl> - Plížení\r\n\t"
             "<Mezerník> nebo <Enter> - Použít\r\n\t"
             "<TAB> - Mapa (pokud je v úrovni nalezena)\r\n\t"
             "<F> - Svítilna\r\n\t"
             "<Levé tlačítko myši> nebo <E> - Útok\r\n\t"
             "<Q> - Automatické míření\r\n\t"
             "<Q + W> - Změnit cíl\r\n\t"
             "<T> - Teleportace\r\n\t"
             "<S> - Čarodějnictví\r\n\t"
             "<1> - Zbraň na blízko\r\n\t"
             "<2> - Kouzlo ohnivé koule\r\n\t"
             "<3> - Kouzlo plazmy\r\n\t"
             "<4> - Kouzlo paprsku\r\n\t"
             "<M> - Změnit modifikátor zbraně\r\n\t"
             "<Y> - Změnit modifikátor teleportu"},
        {48, "<W><S><A><D> - Chůze\r\n\t"
             "<Shift> - Běh\r\n\t"
             "<Ctrl> - Plížení\r\n\t"
             "<Mezerník> - Použít\r\n\t"
             "<TAB> - Mapa (pokud je v úrovni nalezena)\r\n\t"
             "<F> - Svítilna\r\n\t"
             "<Levé tlačítko myši> - Útok\r\n\t"
             "<Pravé tlačítko myši> - Teleportace\r\n\t"
             "<R> - Čarodějnictví\r\n\t"
             "<1> - Zbraň na blízko\r\n\t"
             "<2> - Kouzlo ohnivé koule\r\n\t"
             "<3> - Kouzlo plazmy\r\n\t"
             "<4> - Kouzlo paprsku\r\n\t"
             "<M> - Změnit modifikátor zbraně\r\n\t"
             "<T> - Změnit modifikátor teleportu"},
        {49, "Najděte mapu úrovně."},
        {50, "Obětujte zdraví a uvidíte na mapě klíče, dveře a tajemství."},
        {51, "První oběť ukáže ocelové dveře a klíče."},
        {52, "Druhá oběť ukáže mosazné dveře a klíče."},
        {53, "Třetí oběť ukáže měděné dveře a klíče."},
        {54, "Poslední oběť ukáže tajná místa."},
        {55, "Podržte "},
        {56, " a budete se plížit."},
        {57, "Čím pomaleji se pohybujete, tím méně příšery slyší."},
        {58, "Zásah z úkrytu způsobí kritické zranění."},
    }),
};

}  // namespace text
