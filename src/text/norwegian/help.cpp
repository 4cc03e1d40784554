#include "text/help.h"

namespace text::topic {

constinit const TextRow<count> topic_no = texts({
    {combat, "Kamp"},
    {health, "Helse"},
    {stealth, "Sniking"},
    {panic, "Panikk"},
    {personal_hell, "Personlig helvete"},
    {sacrifices, "Ofringer"},
    {teleportation, "Teleportering"},
    {maniac, "Galskap"},
    {sorcery, "Trolldom"},
    {controls, "Styring"},
});

}  // namespace text::topic

namespace text::help {

constinit const TextRow<count> help_no = texts({
    {find_weapon, "Først må du finne et våpen eller en trylleformel."},
    {hold_to_attack, "Hold inne "},
    {charges_attack, " for å lade angrepet."},
    {release_to_attack, "Slipp tasten for å angripe."},
    {find_modifiers, "Finn modifikatorer og oppgrader trylleformlene."},
    {press_for_modifier, "Bytt modifikator på det valgte våpenet ved å trykke "},
    {or_select_again, " eller ved å velge våpenet på nytt."},
    {current_weapon, "Nåværende våpen: "},
    {current_modifier, "Nåværende modifikator: "},
    {sanity_bar, "Den første måleren er forstanden. Planter gjenoppretter den."},
    {toxins_bar, "Den andre måleren viser giften i kroppen. Den går over når du venter."},
    {health_bar, "Den tredje måleren er helsen. Bandasjer gjenoppretter den."},
    {bloody_looks, "Jo blodigere figuren ser ut, desto mindre helse har den."},
    {sanity_lost, "Mister du forstanden helt, havner du i ditt Personlige helvete."},
    {break_free, "Når svart slim lammer deg, trykk raskt på tilfeldige taster for å komme løs."},
    {find_heart, "Finn hjertet ditt og trykk "},
    {revives, " ved siden av det for å våkne til liv igjen."},
    {shards_restore_sanity, "Personlighetsskår gjenoppretter forstanden."},
    {flashlight_drives_back, "Lommelykten driver tilbake det voksende mørket."},
    {find_teleport, "Finn teleportformelen og modifikatorene til den."},
    {press_for_teleport_modifier, "Bytt teleportmodifikator med "},
    {key, " på tastaturet."},
    {current_teleport, "Nåværende modifikator: "},
    {press_to_throw_fly_ball, "Trykk "},
    {throws_fly_ball, " for å kaste kulen."},
    {press_again_to_fly, "Trykk igjen for å fly til kulen."},
    {press_to_stop_flight, "Trykk mens du flyr for å avbryte."},
    {press_to_throw_void_ball, "Trykk "},
    {throws_void_ball, " for å kaste kulen."},
    {hold_to_enter_void_ball, "Hold tasten inne for å teleportere inn i kulen."},
    {hold_for_void_out, "Hold inne "},
    {teleports, " for å teleportere."},
    {killing_makes_maniac, "Å drepe monstre og ødelegge sjeler gjør deg gal."},
    {kills_restore_sanity, "I denne tilstanden gir drap forstanden tilbake."},
    {maniac_loses_sanity, "Galskapen tærer langsomt på forstanden."},
    {sorcery_ends_maniac, "Trolldom og reddede sjeler gjør slutt på den."},
    {find_sorcery, "Finn trolldomsformelen."},
    {press_to_sing, "Trykk "},
    {sings, " for å synge."},
    {save_souls, "Redd sjelene til drepte monstre med "},
    {restores_sanity, " for å gjenopprette forstanden."},
    {destroying_souls_heals, "Å ødelegge sjeler leger sår og gjør deg gal."},
    {sorcery_lasts, "Trolldommen varer i "},
    {seconds, " sekunder."},
    {nothing, ""},
    {current_controls, "Nåværende styring: "},
    {keys_classic, "<Pill taster> - Styre markøren\r\n\t"
                   "<Space> - Gå til markøren\r\n\t"
                   "<Shift> - Løpe\r\n\t"
                   "<Ctrl> - Snike\r\n\t"
                   "<Enter> - Bruke\r\n\t"
                   "<TAB> - Kart (hvis det er funnet på banen)\r\n\t"
                   "<F> - Lommelykt\r\n\t"
                   "<E> - Angripe\r\n\t"
                   "<Q> - Automatisk sikte\r\n\t"
                   "<Q + W> - Bytte mål\r\n\t"
                   "<T> - Teleportering\r\n\t"
                   "<S> - Trolldom\r\n\t"
                   "<1> - Nærkampvåpen\r\n\t"
                   "<2> - Ildkuleformel\r\n\t"
                   "<3> - Plasmaformel\r\n\t"
                   "<4> - Stråleformel\r\n\t"
                   "<M> - Bytte våpenmodifikator\r\n\t"
                   "<Y> - Bytte teleportmodifikator"},
    {keys_rpg, "<Høyre muse tast> - Gå til markøren\r\n\t"
               "<Shift> - Løpe\r\n\t"
               "<Ctrl> - Snike\r\n\t"
               "<Space> eller <Enter> - Bruke\r\n\t"
               "<TAB> - Kart (hvis det er funnet på banen)\r\n\t"
               "<F> - Lommelykt\r\n\t"
               "<Venstre muse tast> eller <E> - Angripe\r\n\t"
               "<Q> - Automatisk sikte\r\n\t"
               "<Q + W> - Bytte mål\r\n\t"
               "<T> - Teleportering\r\n\t"
               "<S> - Trolldom\r\n\t"
               "<1> - Nærkampvåpen\r\n\t"
               "<2> - Ildkuleformel\r\n\t"
               "<3> - Plasmaformel\r\n\t"
               "<4> - Stråleformel\r\n\t"
               "<M> - Bytte våpenmodifikator\r\n\t"
               "<Y> - Bytte teleportmodifikator"},
    {keys_shooter, "<W><S><A><D> - Gå\r\n\t"
                   "<Shift> - Løpe\r\n\t"
                   "<Ctrl> - Snike\r\n\t"
                   "<Space> - Bruke\r\n\t"
                   "<TAB> - Kart (hvis det er funnet på banen)\r\n\t"
                   "<F> - Lommelykt\r\n\t"
                   "<Venstre muse tast> - Angripe\r\n\t"
                   "<Høyre muse tast> - Teleportering\r\n\t"
                   "<R> - Trolldom\r\n\t"
                   "<1> - Nærkampvåpen\r\n\t"
                   "<2> - Ildkuleformel\r\n\t"
                   "<3> - Plasmaformel\r\n\t"
                   "<4> - Stråleformel\r\n\t"
                   "<M> - Bytte våpenmodifikator\r\n\t"
                   "<T> - Bytte teleportmodifikator"},
    {find_map, "Finn kartet over banen."},
    {sacrifice_health, "Ofre helse for å se nøkler, dører og hemmeligheter på kartet."},
    {first_sacrifice, "Den første ofringen viser ståldører og stålnøkler."},
    {second_sacrifice, "Den andre viser messingdører og messingnøkler."},
    {third_sacrifice, "Den tredje viser kobberdører og kobbernøkler."},
    {last_sacrifice, "Den siste viser de hemmelige stedene."},
    {hold_to_sneak, "Hold inne "},
    {sneaks, " for å snike."},
    {slow_is_quiet, "Jo saktere du beveger deg, desto mindre hører monstrene."},
    {stealth_hit, "Et treff i det skjulte gjør kritisk skade."},
});

}  // namespace text::help
