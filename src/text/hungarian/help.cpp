#include "text/help.h"

namespace text {

constinit const HelpTexts help_hu = {
    .help_paragraph = texts({
        {0, "Harc"},
        {1, "Egészség"},
        {2, "Lopakodás"},
        {3, "Pánik"},
        {4, "Személyes pokol"},
        {5, "Áldozatok"},
        {6, "Teleportálás"},
        {7, "Mániákus állapot"},
        {8, "Bűbáj"},
        {9, "Irányítás"},
    }),
    .help_text = texts({
        {0, "Először fegyvert vagy varázslatot kell találnod."},
        {1, "Tartsd nyomva az "},
        {2, " gombot a támadás feltöltéséhez."},
        {3, "Engedd el a gombot a támadáshoz."},
        {4, "Keress módosítókat, és fejleszd a varázslataidat."},
        {5, "A kiválasztott fegyver módosítóit ezzel váltod: "},
        {6, " vagy válaszd ki újra a fegyvert."},
        {7, "Jelenlegi fegyver: "},
        {8, "Jelenlegi módosító: "},
        {9, "Az első csík az elme. Növényekkel állítható helyre."},
        {10, "A második csík a mérgezés. Várakozással múlik el."},
        {11, "A harmadik csík az egészség. Kötszerrel állítható helyre."},
        {12, "Minél véresebb a szereplő, annál kevesebb az egészsége."},
        {13, "Ha teljesen elveszted az eszed, a Személyes pokolba kerülsz."},
        {14, "Ha a fekete nyálka elkábít, nyomkodj gyorsan véletlen gombokat, hogy kiszabadulj."},
        {15, "Keresd meg a szívedet, és nyomd meg a(z) "},
        {16, " gombot mellette, hogy feléledj."},
        {17, "A személyiség szilánkjai helyreállítják az elmét."},
        {18, "A zseblámpa visszaszorítja a növekvő sötétséget."},
        {19, "Keresd meg a teleportvarázslatot és a módosítóit."},
        {20, "A teleport módosítóit válthatod a(z) "},
        {21, " gombbal."},
        {22, "Jelenlegi módosító: "},
        {23, "Nyomd meg a "},
        {24, " gombot a golyó eldobásához."},
        {25, "Nyomd meg újra, hogy a golyóhoz repülj."},
        {26, "Nyomd meg repülés közben, hogy megszakítsd."},
        {27, "Nyomd meg a "},
        {28, " gombot a golyó eldobásához."},
        {29, "Tartsd nyomva a gombot, hogy a golyóba teleportálj."},
        {30, "Tartsd nyomva a "},
        {31, " gombot a teleportáláshoz."},
        {32, "A szörnyek megölése és a lelkek elpusztítása mániákussá tesz."},
        {33, "Ebben az állapotban az ölés helyreállítja az elmét."},
        {34, "A mániákus állapot lassan fogyasztja az elmét."},
        {35, "A bűbáj és a megmentett lelkek véget vetnek neki."},
        {36, "Keresd meg a bűbájt."},
        {37, "Nyomd meg az "},
        {38, " gombot az énekléshez."},
        {39, "A megölt szörnyek lelkét mentsd meg a(z) "},
        {40, " gombbal, hogy helyreállítsd az elmédet."},
        {41, "A lelkek elpusztítása sebeket gyógyít, és mániákussá tesz."},
        {42, "A bűbáj hossza "},
        {43, " másodperc."},
        {44, ""},
        {45, "Jelenlegi irányítás: "},
        {46, "<Nyilak> - A kurzor irányítása\r\n\t"
             "<Space> - Séta a kurzorhoz\r\n\t"
             "<Shift> - Futás\r\n\t"
             "<Ctrl> - Lopakodás\r\n\t"
             "<Enter> - Használat\r\n\t"
             "<TAB> - Térkép (ha megtaláltad a pályán)\r\n\t"
             "<F> - Zseblámpa\r\n\t"
             "<E> - Támadás\r\n\t"
             "<Q> - Automata célzás\r\n\t"
             "<Q + W> - Célpontváltás\r\n\t"
             "<T> - Teleportálás\r\n\t"
             "<S> - Bűbáj\r\n\t"
             "<1> - Közelharci fegyver\r\n\t"
             "<2> - Tűzgolyó-varázslat\r\n\t"
             "<3> - Plazmavarázslat\r\n\t"
             "<4> - Sugárvarázslat\r\n\t"
             "<M> - Fegyver módosítójának váltása\r\n\t"
             "<Y> - Teleport módosítójának váltása"},
        {47, "<JobbEgérGomb> - Séta a kurzorhoz\r\n\t"
             "<Shift> - Futás\r\n\t"
             "<Ctrl> - Lopakodás\r\n\t"
             "<Space> vagy <Enter> - Használat\r\n\t"
             "<TAB> - Térkép (ha megtaláltad a pályán)\r\n\t"
             "<F> - Zseblámpa\r\n\t"
             "<BalEgérGomb> vagy <E> - Támadás\r\n\t"
             "<Q> - Automata célzás\r\n\t"
             "<Q + W> - Célpontváltás\r\n\t"
             "<T> - Teleportálás\r\n\t"
             "<S> - Bűbáj\r\n\t"
             "<1> - Közelharci fegyver\r\n\t"
             "<2> - Tűzgolyó-varázslat\r\n\t"
             "<3> - Plazmavarázslat\r\n\t"
             "<4> - Sugárvarázslat\r\n\t"
             "<M> - Fegyver módosítójának váltása\r\n\t"
             "<Y> - Teleport módosítójának váltása"},
        {48, "<W><S><A><D> - Séta\r\n\t"
             "<Shift> - Futás\r\n\t"
             "<Ctrl> - Lopakodás\r\n\t"
             "<Space> - Használat\r\n\t"
             "<TAB> - Térkép (ha megtaláltad a pályán)\r\n\t"
             "<F> - Zseblámpa\r\n\t"
             "<BalEgérGomb> - Támadás\r\n\t"
             "<JobbEgérGomb> - Teleportálás\r\n\t"
             "<R> - Bűbáj\r\n\t"
             "<1> - Közelharci fegyver\r\n\t"
             "<2> - Tűzgolyó-varázslat\r\n\t"
             "<3> - Plazmavarázslat\r\n\t"
             "<4> - Sugárvarázslat\r\n\t"
             "<M> - Fegyver módosítójának váltása\r\n\t"
             "<T> - Teleport módosítójának váltása"},
        {49, "Keresd meg a pálya térképét."},
        {50, "Áldozz az egészségedből, hogy kulcsokat, ajtókat és titkokat láss a térképen."},
        {51, "Az első áldozat az acélajtókat és kulcsokat mutatja."},
        {52, "A második a sárgaréz ajtókat és kulcsokat mutatja."},
        {53, "A harmadik a vörösréz ajtókat és kulcsokat mutatja."},
        {54, "Az utolsó a titkos helyeket mutatja."},
        {55, "Tartsd nyomva a "},
        {56, " gombot a lopakodáshoz."},
        {57, "Minél lassabban mozogsz, annál kevesebbet hallanak a szörnyek."},
        {58, "A lopakodó ütés kritikus sebzést okoz."},
    }),
};

}  // namespace text
