#include "text/help.h"

namespace text::topic {

constinit const TextRow<count> topic_de = texts({
    {combat, "Kampf"},
    {health, "Gesundheit"},
    {stealth, "Schleichen"},
    {panic, "Panik"},
    {personal_hell, "Persönliche Hölle"},
    {sacrifices, "Opfer"},
    {teleportation, "Teleportation"},
    {maniac, "Wahnsinn"},
    {sorcery, "Zauberei"},
    {controls, "Steuerung"},
});

}  // namespace text::topic

namespace text::help {

constinit const TextRow<count> help_de = texts({
    {find_weapon, "Zuerst musst du eine Waffe oder einen Zauber finden."},
    {hold_to_attack, "Halte "},
    {charges_attack, " gedrückt, um den Angriff aufzuladen."},
    {release_to_attack, "Lass die Taste los, um anzugreifen."},
    {find_modifiers, "Finde Modifikatoren und verbessere deine Zauber."},
    {press_for_modifier, "Die Modifikatoren der gewählten Waffe wechselst du mit "},
    {or_select_again, " oder indem du die Waffe noch einmal wählst."},
    {current_weapon, "Aktuelle Waffe: "},
    {current_modifier, "Aktueller Modifikator: "},
    {sanity_bar, "Der erste Balken ist der Verstand. Pflanzen stellen ihn wieder her."},
    {toxins_bar, "Der zweite Balken ist das Gift. Es lässt nach, wenn du wartest."},
    {health_bar, "Der dritte Balken ist die Gesundheit. Verbände stellen sie wieder her."},
    {bloody_looks, "Je blutiger die Figur aussieht, desto weniger Gesundheit hat sie."},
    {sanity_lost, "Wer den Verstand ganz verliert, landet in seiner Persönlichen Hölle."},
    {break_free, "Wenn schwarzer Schleim dich lähmt, drücke schnell beliebige Tasten, um dich zu befreien."},
    {find_heart, "Finde dein Herz und drücke "},
    {revives, " neben ihm, um wieder aufzustehen."},
    {shards_restore_sanity, "Persönlichkeitssplitter stellen den Verstand wieder her."},
    {flashlight_drives_back, "Die Taschenlampe drängt die wachsende Finsternis zurück."},
    {find_teleport, "Finde den Teleport-Zauber und seine Modifikatoren."},
    {press_for_teleport_modifier, "Die Teleport-Modifikatoren wechselst du mit der "},
    {key, " Taste."},
    {current_teleport, "Aktueller Modifikator: "},
    {press_to_throw_fly_ball, "Drücke "},
    {throws_fly_ball, " zum Werfen der Kugel."},
    {press_again_to_fly, "Drücke noch einmal, um zur Kugel zu fliegen."},
    {press_to_stop_flight, "Drücke während des Flugs, um ihn abzubrechen."},
    {press_to_throw_void_ball, "Drücke "},
    {throws_void_ball, " zum Werfen der Kugel."},
    {hold_to_enter_void_ball, "Halte die Taste gedrückt, um dich in die Kugel zu teleportieren."},
    {hold_for_void_out, "Halte "},
    {teleports, " gedrückt, um dich zu teleportieren."},
    {killing_makes_maniac, "Monster zu töten und Seelen zu zerstören macht dich wahnsinnig."},
    {kills_restore_sanity, "In diesem Zustand stellt Töten den Verstand wieder her."},
    {maniac_loses_sanity, "Der Wahnsinn zehrt langsam am Verstand."},
    {sorcery_ends_maniac, "Zauberei und gerettete Seelen beenden ihn."},
    {find_sorcery, "Finde den Zauber 'Zauberei'."},
    {press_to_sing, "Drücke "},
    {sings, " zum Singen."},
    {save_souls, "Rette die Seelen getöteter Monster mit "},
    {restores_sanity, " und stelle so den Verstand wieder her."},
    {destroying_souls_heals, "Seelen zu zerstören heilt Wunden und macht dich wahnsinnig."},
    {sorcery_lasts, "Die Zauberei dauert "},
    {seconds, " Sekunden."},
    {nothing, ""},
    {current_controls, "Aktuelle Steuerung: "},
    {keys_classic, "<Pfeiltasten> - Zeiger steuern\r\n\t"
                   "<Leertaste> - Zum Zeiger gehen\r\n\t"
                   "<Shift> - Rennen\r\n\t"
                   "<STRG> - Schleichen\r\n\t"
                   "<Enter> - Benutzen\r\n\t"
                   "<TAB> - Karte (falls im Level gefunden)\r\n\t"
                   "<F> - Taschenlampe\r\n\t"
                   "<E> - Angriff\r\n\t"
                   "<Q> - Automatisches Zielen\r\n\t"
                   "<Q + W> - Ziel wechseln\r\n\t"
                   "<T> - Teleportation\r\n\t"
                   "<S> - Zauberei\r\n\t"
                   "<1> - Nahkampfwaffe\r\n\t"
                   "<2> - Feuerball-Zauber\r\n\t"
                   "<3> - Plasma-Zauber\r\n\t"
                   "<4> - Strahl-Zauber\r\n\t"
                   "<M> - Waffenmodifikator wechseln\r\n\t"
                   "<Y> - Teleport-Modifikator wechseln"},
    {keys_rpg, "<RMButton> - Zum Zeiger gehen\r\n\t"
               "<Shift> - Rennen\r\n\t"
               "<STRG> - Schleichen\r\n\t"
               "<Leertaste> oder <Enter> - Benutzen\r\n\t"
               "<TAB> - Karte (falls im Level gefunden)\r\n\t"
               "<F> - Taschenlampe\r\n\t"
               "<LMButton> oder <E> - Angriff\r\n\t"
               "<Q> - Automatisches Zielen\r\n\t"
               "<Q + W> - Ziel wechseln\r\n\t"
               "<T> - Teleportation\r\n\t"
               "<S> - Zauberei\r\n\t"
               "<1> - Nahkampfwaffe\r\n\t"
               "<2> - Feuerball-Zauber\r\n\t"
               "<3> - Plasma-Zauber\r\n\t"
               "<4> - Strahl-Zauber\r\n\t"
               "<M> - Waffenmodifikator wechseln\r\n\t"
               "<Y> - Teleport-Modifikator wechseln"},
    {keys_shooter, "<W><S><A><D> - Gehen\r\n\t"
                   "<Shift> - Rennen\r\n\t"
                   "<STRG> - Schleichen\r\n\t"
                   "<Leertaste> - Benutzen\r\n\t"
                   "<TAB> - Karte (falls im Level gefunden)\r\n\t"
                   "<F> - Taschenlampe\r\n\t"
                   "<LMButton> - Angriff\r\n\t"
                   "<RMButton> - Teleportation\r\n\t"
                   "<R> - Zauberei\r\n\t"
                   "<1> - Nahkampfwaffe\r\n\t"
                   "<2> - Feuerball-Zauber\r\n\t"
                   "<3> - Plasma-Zauber\r\n\t"
                   "<4> - Strahl-Zauber\r\n\t"
                   "<M> - Waffenmodifikator wechseln\r\n\t"
                   "<T> - Teleport-Modifikator wechseln"},
    {find_map, "Finde die Karte des Levels."},
    {sacrifice_health, "Opfere Gesundheit, um Schlüssel, Türen und Geheimnisse auf der Karte zu sehen."},
    {first_sacrifice, "Das erste Opfer zeigt Türen und Schlüssel aus Stahl."},
    {second_sacrifice, "Das zweite zeigt Türen und Schlüssel aus Messing."},
    {third_sacrifice, "Das dritte zeigt Türen und Schlüssel aus Kupfer."},
    {last_sacrifice, "Das letzte zeigt die geheimen Bereiche."},
    {hold_to_sneak, "Halte "},
    {sneaks, " gedrückt, um zu schleichen."},
    {slow_is_quiet, "Je langsamer du dich bewegst, desto weniger hören die Monster."},
    {stealth_hit, "Ein Treffer aus dem Hinterhalt macht kritischen Schaden."},
});

}  // namespace text::help
