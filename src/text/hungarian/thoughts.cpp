#include "text/thoughts.h"

namespace text {

constinit const TextRow<34> thoughts_hu = texts({
    {0, "Várnak rám. Az otthonom közvetlenül az erdő mögött van."},
    {1, "Ne nézz oda... Szédülök."},
    {2, "Nyárillata van. Újra tudok gondolkodni."},
    {3, "Jaj! Tüskék. Be kellene kötnöm a sebet."},
    {4, "Valami jár a kerítés mögött. Csendben."},
    {5, "Eszik, és nem lát engem. Hátulról, teljes erőből..."},
    {6, "Ez a jel emlékezni fog rám."},
    {7, "Világítanak az ablakok. Mindjárt otthon vagyok."},
    {8, "A tornác be van zárva. A kulcsa lent lóg, az előszobában."},
    {9, "Ismerem ezt a helyet. Ez a saját fejem."},
    {10, "Ez a szív értem dobog. Vissza akarja kapni a szilánkjait."},
    {11, "Minél többet kap vissza, annál több jut haza belőlem."},
    {12, "Az asztal még nincs megterítve. Öt főre, mint minden évben."},
    {13, "Zárva. A nyomok itt visszafordulnak, a lámpák felé."},
    {14, "Ezek a barátaim holmijai. Valaki összegyűjtötte őket."},
    {15, "Egy kulcs üveg alatt, és mellette három üres hely."},
    {16, "A kurátor... Abban a sarokban állt."},
    {17, "A parázs még izzik. A tűz, amit meggyújtok, visszavezet."},
    {18, "Fény van a hídon túl. Arra lehet a kijárat."},
    {19, "Napfény a rács mögött! A kulcsa valahol a tó körül lehet."},
    {20, "Északkeleten zöld fény ég egy gép fölött. Elvihetne innen."},
    {21, "A kijárat a gép szívében van. Előbb meg kell állnia."},
    {22, "Belülről zárva. A toronyban a harang felébresztené, aki ott ül."},
    {23, "Egy kripta kulcsa. Az ajtaja a nyugati hosszú folyosó végén lehet."},
    {24, "Három ajtó a saját homlokom mögött. A kijárat a középső mögött van."},
    {25, "A fények számolnak. Amikor az utolsó is átvált, az az ajtó kinyílik."},
    {26, "Ábel! A hidegben várt rám."},
    {27, "Dismas és az egérfogói. Vigyáznom kell, hova lépek."},
    {28, "Zárva. Az a kulcs Gestasnál van. A könyvtárban olvas."},
    {29, "Ábel tojásai odaégnek, ha senki nem kapcsolja le a tűzhelyet."},
    {30, "Zárva. A kulcs Claudiánál van, a gyerekszobában."},
    {31, "Majdnem elment az eszem. A növények és a kristályok visszaadnak belőle valamennyit."},
    {32, "Ez egy száj. A bal sarkában valami kéken fénylik, mint egy könnycsepp."},
    {33, "Az a vörös valami érintés nélkül is fáj. Nem szabad ránéznem!"},
});

}  // namespace text
