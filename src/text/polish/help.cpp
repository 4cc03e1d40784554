#include "text/help.h"

namespace text::topic {

constinit const TextRow<count> topic_pl = texts({
    {combat, "Walka"},
    {health, "System zdrowia"},
    {stealth, "Skradanie się"},
    {panic, "Panika"},
    {personal_hell, "Osobiste piekło"},
    {sacrifices, "Ofiary"},
    {teleportation, "Teleportacja"},
    {maniac, "Stan maniaka"},
    {sorcery, "Czarodziejstwo"},
    {controls, "Sterowanie"},
});

}  // namespace text::topic

namespace text::help {

constinit const TextRow<count> help_pl = texts({
    {find_weapon, "Najpierw musisz znaleźć broń albo zaklęcie."},
    {hold_to_attack, "Przytrzymaj "},
    {charges_attack, " i naładuj atak."},
    {release_to_attack, "Puść klawisz, żeby zaatakować."},
    {find_modifiers, "Szukaj modyfikatorów i ulepszaj zaklęcia."},
    {press_for_modifier, "Modyfikatory wybranej broni przełączasz, naciskając "},
    {or_select_again, " albo wybierając broń jeszcze raz."},
    {current_weapon, "Obecna broń: "},
    {current_modifier, "Obecny modyfikator: "},
    {sanity_bar, "Pierwszy pasek to poczytalność. Przywracają ją rośliny."},
    {toxins_bar, "Drugi pasek to toksyny. Znikają, jeśli poczekasz."},
    {health_bar, "Trzeci pasek to zdrowie. Przywracają je bandaże."},
    {bloody_looks, "Im bardziej zakrwawiona jest postać, tym mniej ma zdrowia."},
    {sanity_lost, "Gdy stracisz całą poczytalność, trafisz do Osobistego piekła."},
    {break_free, "Gdy ogłuszy cię czarny szlam, szybko naciskaj losowe klawisze, żeby się uwolnić."},
    {find_heart, "Znajdź swoje serce i naciśnij "},
    {revives, " obok niego, żeby ożyć."},
    {shards_restore_sanity, "Odłamki osobowości przywracają poczytalność."},
    {flashlight_drives_back, "Latarka odpycha rosnącą ciemność."},
    {find_teleport, "Znajdź zaklęcie teleportacji i jego modyfikatory."},
    {press_for_teleport_modifier, "Modyfikatory teleportacji przełączasz klawiszem "},
    {key, " "},
    {current_teleport, "Obecny modyfikator: "},
    {press_to_throw_fly_ball, "Naciśnij "},
    {throws_fly_ball, " i rzuć kulę."},
    {press_again_to_fly, "Naciśnij jeszcze raz, żeby polecieć do kuli."},
    {press_to_stop_flight, "Naciśnij podczas lotu, żeby go przerwać."},
    {press_to_throw_void_ball, "Naciśnij "},
    {throws_void_ball, " i rzuć kulę."},
    {hold_to_enter_void_ball, "Przytrzymaj klawisz, żeby teleportować się do kuli."},
    {hold_for_void_out, "Przytrzymaj "},
    {teleports, " i teleportuj się."},
    {killing_makes_maniac, "Zabijanie potworów i niszczenie dusz robi z ciebie maniaka."},
    {kills_restore_sanity, "W tym stanie zabójstwa przywracają poczytalność."},
    {maniac_loses_sanity, "Stan maniaka powoli odbiera poczytalność."},
    {sorcery_ends_maniac, "Kończą go czarodziejstwo i ocalone dusze."},
    {find_sorcery, "Znajdź zaklęcie czarodziejstwa."},
    {press_to_sing, "Naciśnij "},
    {sings, " i śpiewaj."},
    {save_souls, "Ratuj dusze zabitych potworów klawiszem "},
    {restores_sanity, " i odzyskuj poczytalność."},
    {destroying_souls_heals, "Niszczenie dusz leczy rany i robi z ciebie maniaka."},
    {sorcery_lasts, "Czarodziejstwo trwa "},
    {seconds, " sekund."},
    {nothing, ""},
    {current_controls, "Obecne sterowanie: "},
    {keys_classic, "<Strzałki> - Sterowanie kursorem\r\n\t"
                   "<Spacja> - Idź do kursora\r\n\t"
                   "<Shift> - Bieganie\r\n\t"
                   "<Ctrl> - Skradanie się\r\n\t"
                   "<Enter> - Interakcja\r\n\t"
                   "<TAB> - Mapa (jeśli znaleziona na poziomie)\r\n\t"
                   "<F> - Latarka\r\n\t"
                   "<E> - Atak\r\n\t"
                   "<Q> - Autocelowanie\r\n\t"
                   "<Q + W> - Zmień cel\r\n\t"
                   "<T> - Teleportacja\r\n\t"
                   "<S> - Czarodziejstwo\r\n\t"
                   "<1> - Broń biała\r\n\t"
                   "<2> - Zaklęcie kuli ognia\r\n\t"
                   "<3> - Zaklęcie plazmy\r\n\t"
                   "<4> - Zaklęcie promienia\r\n\t"
                   "<M> - Zmień modyfikator broni\r\n\t"
                   "<Y> - Zmień modyfikator teleportacji"},
    {keys_rpg, "<PPM> - Idź do kursora\r\n\t"
               "<Shift> - Bieganie\r\n\t"
               "<Ctrl> - Skradanie się\r\n\t"
               "<Spacja> lub <Enter> - Interakcja\r\n\t"
               "<TAB> - Mapa (jeśli znaleziona na poziomie)\r\n\t"
               "<F> - Latarka\r\n\t"
               "<LPM> lub <E> - Atak\r\n\t"
               "<Q> - Autocelowanie\r\n\t"
               "<Q + W> - Zmień cel\r\n\t"
               "<T> - Teleportacja\r\n\t"
               "<S> - Czarodziejstwo\r\n\t"
               "<1> - Broń biała\r\n\t"
               "<2> - Zaklęcie kuli ognia\r\n\t"
               "<3> - Zaklęcie plazmy\r\n\t"
               "<4> - Zaklęcie promienia\r\n\t"
               "<M> - Zmień modyfikator broni\r\n\t"
               "<Y> - Zmień modyfikator teleportacji"},
    {keys_shooter, "<W><S><A><D> - Chodzenie\r\n\t"
                   "<Shift> - Bieganie\r\n\t"
                   "<Ctrl> - Skradanie się\r\n\t"
                   "<Spacja> - Interakcja\r\n\t"
                   "<TAB> - Mapa (jeśli znaleziona na poziomie)\r\n\t"
                   "<F> - Latarka\r\n\t"
                   "<LPM> - Atak\r\n\t"
                   "<PPM> - Teleportacja\r\n\t"
                   "<R> - Czarodziejstwo\r\n\t"
                   "<1> - Broń biała\r\n\t"
                   "<2> - Zaklęcie kuli ognia\r\n\t"
                   "<3> - Zaklęcie plazmy\r\n\t"
                   "<4> - Zaklęcie promienia\r\n\t"
                   "<M> - Zmień modyfikator broni\r\n\t"
                   "<T> - Zmień modyfikator teleportacji"},
    {find_map, "Znajdź mapę poziomu."},
    {sacrifice_health, "Poświęć zdrowie, żeby zobaczyć na mapie klucze, drzwi i sekrety."},
    {first_sacrifice, "Pierwsza ofiara pokazuje stalowe drzwi i klucze."},
    {second_sacrifice, "Druga ofiara pokazuje mosiężne drzwi i klucze."},
    {third_sacrifice, "Trzecia ofiara pokazuje miedziane drzwi i klucze."},
    {last_sacrifice, "Ostatnia ofiara pokazuje sekretne miejsca."},
    {hold_to_sneak, "Przytrzymaj "},
    {sneaks, " i skradaj się."},
    {slow_is_quiet, "Im wolniej się ruszasz, tym mniej słyszą potwory."},
    {stealth_hit, "Cios z ukrycia zadaje obrażenia krytyczne."},
});

}  // namespace text::help
