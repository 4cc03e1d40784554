#include "text/help.h"

namespace text::topic {

constinit const TextRow<count> topic_hu = texts({
    {combat, "Harc"},
    {health, "Egészség"},
    {stealth, "Lopakodás"},
    {panic, "Pánik"},
    {personal_hell, "Személyes pokol"},
    {sacrifices, "Áldozatok"},
    {teleportation, "Teleportálás"},
    {maniac, "Mániákus állapot"},
    {sorcery, "Bűbáj"},
    {controls, "Irányítás"},
});

}  // namespace text::topic

namespace text::help {

constinit const TextRow<count> help_hu = texts({
    {find_weapon, "Először fegyvert vagy varázslatot kell találnod."},
    {hold_to_attack, "Tartsd nyomva az "},
    {charges_attack, " gombot a támadás feltöltéséhez."},
    {release_to_attack, "Engedd el a gombot a támadáshoz."},
    {find_modifiers, "Keress módosítókat, és fejleszd a varázslataidat."},
    {press_for_modifier, "A kiválasztott fegyver módosítóit ezzel váltod: "},
    {or_select_again, " vagy válaszd ki újra a fegyvert."},
    {current_weapon, "Jelenlegi fegyver: "},
    {current_modifier, "Jelenlegi módosító: "},
    {sanity_bar, "Az első csík az elme. Növényekkel állítható helyre."},
    {toxins_bar, "A második csík a mérgezés. Várakozással múlik el."},
    {health_bar, "A harmadik csík az egészség. Kötszerrel állítható helyre."},
    {bloody_looks, "Minél véresebb a szereplő, annál kevesebb az egészsége."},
    {sanity_lost, "Ha teljesen elveszted az eszed, a Személyes pokolba kerülsz."},
    {break_free, "Ha a fekete nyálka elkábít, nyomkodj gyorsan véletlen gombokat, hogy kiszabadulj."},
    {find_heart, "Keresd meg a szívedet, és nyomd meg a(z) "},
    {revives, " gombot mellette, hogy feléledj."},
    {shards_restore_sanity, "A személyiség szilánkjai helyreállítják az elmét."},
    {flashlight_drives_back, "A zseblámpa visszaszorítja a növekvő sötétséget."},
    {find_teleport, "Keresd meg a teleportvarázslatot és a módosítóit."},
    {press_for_teleport_modifier, "A teleport módosítóit válthatod a(z) "},
    {key, " gombbal."},
    {current_teleport, "Jelenlegi módosító: "},
    {press_to_throw_fly_ball, "Nyomd meg a "},
    {throws_fly_ball, " gombot a golyó eldobásához."},
    {press_again_to_fly, "Nyomd meg újra, hogy a golyóhoz repülj."},
    {press_to_stop_flight, "Nyomd meg repülés közben, hogy megszakítsd."},
    {press_to_throw_void_ball, "Nyomd meg a "},
    {throws_void_ball, " gombot a golyó eldobásához."},
    {hold_to_enter_void_ball, "Tartsd nyomva a gombot, hogy a golyóba teleportálj."},
    {hold_for_void_out, "Tartsd nyomva a "},
    {teleports, " gombot a teleportáláshoz."},
    {killing_makes_maniac, "A szörnyek megölése és a lelkek elpusztítása mániákussá tesz."},
    {kills_restore_sanity, "Ebben az állapotban az ölés helyreállítja az elmét."},
    {maniac_loses_sanity, "A mániákus állapot lassan fogyasztja az elmét."},
    {sorcery_ends_maniac, "A bűbáj és a megmentett lelkek véget vetnek neki."},
    {find_sorcery, "Keresd meg a bűbájt."},
    {press_to_sing, "Nyomd meg az "},
    {sings, " gombot az énekléshez."},
    {save_souls, "A megölt szörnyek lelkét mentsd meg a(z) "},
    {restores_sanity, " gombbal, hogy helyreállítsd az elmédet."},
    {destroying_souls_heals, "A lelkek elpusztítása sebeket gyógyít, és mániákussá tesz."},
    {sorcery_lasts, "A bűbáj hossza "},
    {seconds, " másodperc."},
    {nothing, ""},
    {current_controls, "Jelenlegi irányítás: "},
    {keys_classic, "<Nyilak> - A kurzor irányítása\r\n\t"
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
    {keys_rpg, "<JobbEgérGomb> - Séta a kurzorhoz\r\n\t"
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
    {keys_shooter, "<W><S><A><D> - Séta\r\n\t"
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
    {find_map, "Keresd meg a pálya térképét."},
    {sacrifice_health, "Áldozz az egészségedből, hogy kulcsokat, ajtókat és titkokat láss a térképen."},
    {first_sacrifice, "Az első áldozat az acélajtókat és kulcsokat mutatja."},
    {second_sacrifice, "A második a sárgaréz ajtókat és kulcsokat mutatja."},
    {third_sacrifice, "A harmadik a vörösréz ajtókat és kulcsokat mutatja."},
    {last_sacrifice, "Az utolsó a titkos helyeket mutatja."},
    {hold_to_sneak, "Tartsd nyomva a "},
    {sneaks, " gombot a lopakodáshoz."},
    {slow_is_quiet, "Minél lassabban mozogsz, annál kevesebbet hallanak a szörnyek."},
    {stealth_hit, "A lopakodó ütés kritikus sebzést okoz."},
});

}  // namespace text::help
