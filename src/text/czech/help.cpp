#include "text/help.h"

namespace text::topic {

constinit const TextRow<count> topic_cz = texts({
    {combat, "Boj"},
    {health, "Zdraví"},
    {stealth, "Plížení"},
    {panic, "Panika"},
    {personal_hell, "Osobní peklo"},
    {sacrifices, "Oběti"},
    {teleportation, "Teleportace"},
    {maniac, "Stav maniaka"},
    {sorcery, "Čarodějnictví"},
    {controls, "Ovládání"},
});

}  // namespace text::topic

namespace text::help {

constinit const TextRow<count> help_cz = texts({
    {find_weapon, "Nejdřív musíte najít zbraň nebo kouzlo."},
    {hold_to_attack, "Podržte "},
    {charges_attack, " a útok se nabije."},
    {release_to_attack, "Pusťte klávesu a zaútočíte."},
    {find_modifiers, "Hledejte modifikátory a vylepšujte kouzla."},
    {press_for_modifier, "Modifikátory vybrané zbraně přepínáte klávesou "},
    {or_select_again, " nebo opětovným výběrem zbraně."},
    {current_weapon, "Současná zbraň: "},
    {current_modifier, "Současný modifikátor: "},
    {sanity_bar, "První ukazatel je příčetnost. Obnovují ji rostliny."},
    {toxins_bar, "Druhý ukazatel je otrava. Odezní, když počkáte."},
    {health_bar, "Třetí ukazatel je zdraví. Obnovují ho obvazy."},
    {bloody_looks, "Čím krvavější postava je, tím méně má zdraví."},
    {sanity_lost, "Když přijdete o všechnu příčetnost, ocitnete se v Osobním pekle."},
    {break_free, "Když vás omráčí černý sliz, rychle mačkejte náhodné klávesy a osvobodíte se."},
    {find_heart, "Najděte své srdce a stiskněte "},
    {revives, " vedle něj, abyste ožili."},
    {shards_restore_sanity, "Střípky osobnosti obnovují příčetnost."},
    {flashlight_drives_back, "Svítilna zahání rostoucí temnotu."},
    {find_teleport, "Najděte kouzlo teleportace a jeho modifikátory."},
    {press_for_teleport_modifier, "Modifikátory teleportace přepíná "},
    {key, " na klávesnici."},
    {current_teleport, "Současný modifikátor: "},
    {press_to_throw_fly_ball, "Stiskněte "},
    {throws_fly_ball, " a hodíte kouli."},
    {press_again_to_fly, "Stiskněte znovu a poletíte ke kouli."},
    {press_to_stop_flight, "Stiskněte během letu a přerušíte ho."},
    {press_to_throw_void_ball, "Stiskněte "},
    {throws_void_ball, " a hodíte kouli."},
    {hold_to_enter_void_ball, "Podržte klávesu a teleportujete se do koule."},
    {hold_for_void_out, "Podržte "},
    {teleports, " a teleportujete se."},
    {killing_makes_maniac, "Zabíjením příšer a ničením duší se stanete maniakem."},
    {kills_restore_sanity, "V tomto stavu zabíjení obnovuje příčetnost."},
    {maniac_loses_sanity, "Stav maniaka pomalu ubírá příčetnost."},
    {sorcery_ends_maniac, "Ukončí ho čarodějnictví a zachráněné duše."},
    {find_sorcery, "Najděte kouzlo čarodějnictví."},
    {press_to_sing, "Stiskněte "},
    {sings, " a budete zpívat."},
    {save_souls, "Duše zabitých příšer zachraňujte klávesou "},
    {restores_sanity, " a obnovíte si příčetnost."},
    {destroying_souls_heals, "Ničení duší léčí rány a dělá z vás maniaka."},
    {sorcery_lasts, "Čarodějnictví trvá "},
    {seconds, " sekund."},
    {nothing, ""},
    {current_controls, "Současné ovládání: "},
    {keys_classic, "<Šipky> - Ovládání kurzoru\r\n\t"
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
    {keys_rpg, "<Pravé tlačítko myši> - Jít ke kurzoru\r\n\t"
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
    {keys_shooter, "<W><S><A><D> - Chůze\r\n\t"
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
    {find_map, "Najděte mapu úrovně."},
    {sacrifice_health, "Obětujte zdraví a uvidíte na mapě klíče, dveře a tajemství."},
    {first_sacrifice, "První oběť ukáže ocelové dveře a klíče."},
    {second_sacrifice, "Druhá oběť ukáže mosazné dveře a klíče."},
    {third_sacrifice, "Třetí oběť ukáže měděné dveře a klíče."},
    {last_sacrifice, "Poslední oběť ukáže tajná místa."},
    {hold_to_sneak, "Podržte "},
    {sneaks, " a budete se plížit."},
    {slow_is_quiet, "Čím pomaleji se pohybujete, tím méně příšery slyší."},
    {stealth_hit, "Zásah z úkrytu způsobí kritické zranění."},
});

}  // namespace text::help
