#include "text/help.h"

namespace text::topic {

constinit const TextRow<count> topic_es = texts({
    {combat, "Combate"},
    {health, "Salud"},
    {stealth, "Sigilo"},
    {panic, "Pánico"},
    {personal_hell, "Infierno personal"},
    {sacrifices, "Sacrificios"},
    {teleportation, "Teletransporte"},
    {maniac, "Estado maníaco"},
    {sorcery, "Hechicería"},
    {controls, "Controles"},
});

}  // namespace text::topic

namespace text::help {

constinit const TextRow<count> help_es = texts({
    {find_weapon, "Primero tienes que encontrar un arma o un hechizo."},
    {hold_to_attack, "Mantén pulsado "},
    {charges_attack, " para cargar el ataque."},
    {release_to_attack, "Suelta la tecla para atacar."},
    {find_modifiers, "Encuentra modificadores y mejora tus hechizos."},
    {press_for_modifier, "Cambia los modificadores del arma elegida pulsando "},
    {or_select_again, " o eligiendo el arma otra vez."},
    {current_weapon, "Arma actual: "},
    {current_modifier, "Modificador actual: "},
    {sanity_bar, "La primera barra es la cordura. Las plantas la recuperan."},
    {toxins_bar, "La segunda barra son las toxinas. Desaparecen si esperas."},
    {health_bar, "La tercera barra es la salud. Las vendas la recuperan."},
    {bloody_looks, "Cuanta más sangre llevas encima, menos salud tienes."},
    {sanity_lost, "Si pierdes toda la cordura, acabas en tu Infierno personal."},
    {break_free, "Cuando el limo negro te aturda, pulsa deprisa teclas al azar para liberarte."},
    {find_heart, "Encuentra tu corazón y pulsa "},
    {revives, " junto a él para revivir."},
    {shards_restore_sanity, "Los fragmentos de personalidad recuperan la cordura."},
    {flashlight_drives_back, "La linterna hace retroceder la oscuridad creciente."},
    {find_teleport, "Encuentra el hechizo de teletransporte y sus modificadores."},
    {press_for_teleport_modifier, "Cambia los modificadores de teletransporte con "},
    {key, "."},
    {current_teleport, "Modificador actual: "},
    {press_to_throw_fly_ball, "Pulsa "},
    {throws_fly_ball, " para lanzar la bola."},
    {press_again_to_fly, "Pulsa otra vez para volar hasta la bola."},
    {press_to_stop_flight, "Pulsa durante el vuelo para interrumpirlo."},
    {press_to_throw_void_ball, "Pulsa "},
    {throws_void_ball, " para lanzar la bola."},
    {hold_to_enter_void_ball, "Mantén pulsada la tecla para teletransportarte a la bola."},
    {hold_for_void_out, "Mantén pulsado "},
    {teleports, " para teletransportarte."},
    {killing_makes_maniac, "Matar monstruos y destruir almas te lleva al estado maníaco."},
    {kills_restore_sanity, "En ese estado, matar recupera la cordura."},
    {maniac_loses_sanity, "El estado maníaco consume la cordura poco a poco."},
    {sorcery_ends_maniac, "La hechicería y las almas salvadas le ponen fin."},
    {find_sorcery, "Encuentra el hechizo de hechicería."},
    {press_to_sing, "Pulsa "},
    {sings, " para cantar."},
    {save_souls, "Salva las almas de los monstruos muertos con "},
    {restores_sanity, " para recuperar la cordura."},
    {destroying_souls_heals, "Destruir almas cura las heridas y te lleva al estado maníaco."},
    {sorcery_lasts, "La hechicería dura "},
    {seconds, " segundos."},
    {nothing, ""},
    {current_controls, "Controles actuales: "},
    {keys_classic, "<Arrows> - Controlar el cursor\r\n\t"
                   "<Space> - Caminar hacia el cursor\r\n\t"
                   "<Shift> - Correr\r\n\t"
                   "<Ctrl> - Moverse con sigilo\r\n\t"
                   "<Enter> - Interactuar\r\n\t"
                   "<TAB> - Mapa (si se encuentra en el nivel)\r\n\t"
                   "<F> - Linterna\r\n\t"
                   "<E> - Atacar\r\n\t"
                   "<Q> - Apuntado automático\r\n\t"
                   "<Q + W> - Cambiar de objetivo\r\n\t"
                   "<T> - Teletransporte\r\n\t"
                   "<S> - Hechicería\r\n\t"
                   "<1> - Arma cuerpo a cuerpo\r\n\t"
                   "<2> - Hechizo de bola de fuego\r\n\t"
                   "<3> - Hechizo de plasma\r\n\t"
                   "<4> - Hechizo de rayo\r\n\t"
                   "<M> - Cambiar modificador del arma\r\n\t"
                   "<Y> - Cambiar modificador de teletransporte"},
    {keys_rpg, "<RMButton> - Caminar hacia el cursor\r\n\t"
               "<Shift> - Correr\r\n\t"
               "<Ctrl> - Moverse con sigilo\r\n\t"
               "<Space> o <Enter> - Interactuar\r\n\t"
               "<TAB> - Mapa (si se encuentra en el nivel)\r\n\t"
               "<F> - Linterna\r\n\t"
               "<LMButton> o <E> - Atacar\r\n\t"
               "<Q> - Apuntado automático\r\n\t"
               "<Q + W> - Cambiar de objetivo\r\n\t"
               "<T> - Teletransporte\r\n\t"
               "<S> - Hechicería\r\n\t"
               "<1> - Arma cuerpo a cuerpo\r\n\t"
               "<2> - Hechizo de bola de fuego\r\n\t"
               "<3> - Hechizo de plasma\r\n\t"
               "<4> - Hechizo de rayo\r\n\t"
               "<M> - Cambiar modificador del arma\r\n\t"
               "<Y> - Cambiar modificador de teletransporte"},
    {keys_shooter, "<W><S><A><D> - Caminar\r\n\t"
                   "<Shift> - Correr\r\n\t"
                   "<Ctrl> - Moverse con sigilo\r\n\t"
                   "<Space> - Interactuar\r\n\t"
                   "<TAB> - Mapa (si se encuentra en el nivel)\r\n\t"
                   "<F> - Linterna\r\n\t"
                   "<LMButton> - Atacar\r\n\t"
                   "<RMButton> - Teletransporte\r\n\t"
                   "<R> - Hechicería\r\n\t"
                   "<1> - Arma cuerpo a cuerpo\r\n\t"
                   "<2> - Hechizo de bola de fuego\r\n\t"
                   "<3> - Hechizo de plasma\r\n\t"
                   "<4> - Hechizo de rayo\r\n\t"
                   "<M> - Cambiar modificador del arma\r\n\t"
                   "<T> - Cambiar modificador de teletransporte"},
    {find_map, "Encuentra el mapa del nivel."},
    {sacrifice_health, "Sacrifica salud para ver llaves, puertas y secretos en el mapa."},
    {first_sacrifice, "El primer sacrificio muestra las puertas y llaves de acero."},
    {second_sacrifice, "El segundo muestra las puertas y llaves de latón."},
    {third_sacrifice, "El tercero muestra las puertas y llaves de cobre."},
    {last_sacrifice, "El último muestra las zonas secretas."},
    {hold_to_sneak, "Mantén pulsado "},
    {sneaks, " para moverte con sigilo."},
    {slow_is_quiet, "Cuanto más despacio te mueves, menos oyen los monstruos."},
    {stealth_hit, "Un golpe sigiloso hace daño crítico."},
});

}  // namespace text::help
