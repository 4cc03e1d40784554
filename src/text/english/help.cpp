#include "text/help.h"

namespace text::topic {

constinit const TextRow<count> topic_en = texts({
    {combat, "Combat"},
    {health, "Health system"},
    {stealth, "Stealth"},
    {panic, "Panic"},
    {personal_hell, "Personal Hell"},
    {sacrifices, "Sacrifices"},
    {teleportation, "Teleportation"},
    {maniac, "Maniac state"},
    {sorcery, "Sorcery"},
    {controls, "Controls"},
});

}  // namespace text::topic

namespace text::help {

constinit const TextRow<count> help_en = texts({
    {find_weapon, "Find a weapon or spell."},
    {hold_to_attack, "Hold "},
    {charges_attack, " key to charge up the attack."},
    {release_to_attack, "Release the key to attack."},
    {find_modifiers, "Find modifiers and upgrade your spells."},
    {press_for_modifier, "Switch the modifiers of the selected weapon by pressing "},
    {or_select_again, " or by selecting the weapon again."},
    {current_weapon, "Current weapon: "},
    {current_modifier, "Current modifier: "},
    {sanity_bar, "The first bar is your sanity. Restore it by eating plants."},
    {toxins_bar, "The second bar is toxins. They wear off while you wait."},
    {health_bar, "The third bar is your health. Restore it with bandages."},
    {bloody_looks, "The bloodier you look, the less health you have."},
    {sanity_lost, "If you lose all your sanity, you end up in your Personal Hell."},
    {break_free, "When black slime stuns you, quickly press random keys to break free."},
    {find_heart, "Find your heart and press "},
    {revives, " next to it to revive."},
    {shards_restore_sanity, "Personality shards restore your sanity."},
    {flashlight_drives_back, "The flashlight drives back the growing darkness."},
    {find_teleport, "Find the teleportation spell and its modifiers."},
    {press_for_teleport_modifier, "Switch the teleportation modifiers with the "},
    {key, " key."},
    {current_teleport, "Current modifier: "},
    {press_to_throw_fly_ball, "Press "},
    {throws_fly_ball, " to throw the ball."},
    {press_again_to_fly, "Press again to fly to the ball."},
    {press_to_stop_flight, "Press during the flight to interrupt it."},
    {press_to_throw_void_ball, "Press "},
    {throws_void_ball, " to throw the ball."},
    {hold_to_enter_void_ball, "Hold the key down to teleport into the ball."},
    {hold_for_void_out, "Hold "},
    {teleports, " to teleport."},
    {killing_makes_maniac, "Killing monsters and destroying souls makes you a maniac."},
    {kills_restore_sanity, "In this state, kills restore your sanity."},
    {maniac_loses_sanity, "The maniac state slowly drains your sanity."},
    {sorcery_ends_maniac, "Use sorcery and save souls to end it."},
    {find_sorcery, "Find the sorcery spell."},
    {press_to_sing, "Press "},
    {sings, " to sing."},
    {save_souls, "Save the souls of killed monsters with "},
    {restores_sanity, " to restore your sanity."},
    {destroying_souls_heals, "Destroying souls heals your wounds and makes you a maniac."},
    {sorcery_lasts, "Sorcery lasts for "},
    {seconds, " seconds."},
    {nothing, ""},
    {current_controls, "Current controls: "},
    {keys_classic, "<Arrows> - Controlling the cursor\r\n\t"
                   "<Space> - Walk to the cursor\r\n\t"
                   "<Shift> - Running\r\n\t"
                   "<Ctrl> - Sneaking\r\n\t"
                   "<Enter> - Interaction\r\n\t"
                   "<TAB> - Map (if found on the level)\r\n\t"
                   "<F> - Flashlight\r\n\t"
                   "<E> - Attack\r\n\t"
                   "<Q> - Autoaim\r\n\t"
                   "<Q + W> - Change the target\r\n\t"
                   "<T> - Teleportation\r\n\t"
                   "<S> - Sorcery\r\n\t"
                   "<1> - Melee weapon\r\n\t"
                   "<2> - Fireball spell\r\n\t"
                   "<3> - Plasma spell\r\n\t"
                   "<4> - Shaft spell\r\n\t"
                   "<M> - Change weapon modifiers\r\n\t"
                   "<Y> - Change teleport modifier"},
    {keys_rpg, "<RMButton> - Walk to the cursor\r\n\t"
               "<Shift> - Running\r\n\t"
               "<Ctrl> - Sneaking\r\n\t"
               "<Space> or <Enter> - Interaction\r\n\t"
               "<TAB> - Map (if found on the level)\r\n\t"
               "<F> - Flashlight\r\n\t"
               "<LMButton> or <E> - Attack\r\n\t"
               "<Q> - Autoaim\r\n\t"
               "<Q + W> - Change the target\r\n\t"
               "<T> - Teleportation\r\n\t"
               "<S> - Sorcery\r\n\t"
               "<1> - Melee weapon\r\n\t"
               "<2> - Fireball spell\r\n\t"
               "<3> - Plasma spell\r\n\t"
               "<4> - Shaft spell\r\n\t"
               "<M> - Change weapon modifiers\r\n\t"
               "<Y> - Change teleport modifier"},
    {keys_shooter, "<W><S><A><D> - Walking\r\n\t"
                   "<Shift> - Running\r\n\t"
                   "<Ctrl> - Sneaking\r\n\t"
                   "<Space> - Interaction\r\n\t"
                   "<TAB> - Map (if found on the level)\r\n\t"
                   "<F> - Flashlight\r\n\t"
                   "<LMButton> - Attack\r\n\t"
                   "<RMButton> - Teleportation\r\n\t"
                   "<R> - Sorcery\r\n\t"
                   "<1> - Melee weapon\r\n\t"
                   "<2> - Fireball spell\r\n\t"
                   "<3> - Plasma spell\r\n\t"
                   "<4> - Shaft spell\r\n\t"
                   "<M> - Change weapon modifiers\r\n\t"
                   "<T> - Change teleport modifier"},
    {find_map, "Find the map of the level."},
    {sacrifice_health, "Sacrifice your health to see keys, doors and secrets on the map."},
    {first_sacrifice, "The first sacrifice shows the steel doors and keys."},
    {second_sacrifice, "The second sacrifice shows the brass doors and keys."},
    {third_sacrifice, "The third sacrifice shows the copper doors and keys."},
    {last_sacrifice, "The last sacrifice shows the secret areas."},
    {hold_to_sneak, "Hold "},
    {sneaks, " button to sneak."},
    {slow_is_quiet, "The slower you move, the less monsters hear."},
    {stealth_hit, "A stealth hit deals critical damage."},
});

}  // namespace text::help
