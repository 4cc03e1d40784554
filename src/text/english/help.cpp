#include "text/help.h"

namespace text {

constinit const HelpTexts help_en = {
    .help_paragraph = texts({
        {0, "Combat"},
        {1, "Health system"},
        {2, "Stealth"},
        {3, "Panic"},
        {4, "Personal Hell"},
        {5, "Sacrifices"},
        {6, "Teleportation"},
        {7, "Maniac state"},
        {8, "Sorcery"},
        {9, "Controls"},
    }),
    .help_text = texts({
        {0, "Find a weapon or spell."},
        {1, "Hold "},
        {2, " key to charge up the attack."},
        {3, "Release the key to attack."},
        {4, "Find modifiers and upgrade your spells."},
        {5, "Switch the modifiers of the selected weapon by pressing "},
        {6, " or by selecting the weapon again."},
        {7, "Current weapon: "},
        {8, "Current modifier: "},
        {9, "The first bar is your sanity. Restore it by eating plants."},
        {10, "The second bar is toxins. They wear off while you wait."},
        {11, "The third bar is your health. Restore it with bandages."},
        {12, "The bloodier you look, the less health you have."},
        {13, "If you lose all your sanity, you end up in your Personal Hell."},
        {14, "When black slime stuns you, quickly press random keys to break free."},
        {15, "Find your heart and press "},
        {16, " next to it to revive."},
        {17, "Personality shards restore your sanity."},
        {18, "The flashlight drives back the growing darkness."},
        {19, "Find the teleportation spell and its modifiers."},
        {20, "Switch the teleportation modifiers with the "},
        {21, " key."},
        {22, "Current modifier: "},
        {23, "Press "},
        {24, " to throw the ball."},
        {25, "Press again to fly to the ball."},
        {26, "Press during the flight to interrupt it."},
        {27, "Press "},
        {28, " to throw the ball."},
        {29, "Hold the key down to teleport into the ball."},
        {30, "Hold "},
        {31, " to teleport."},
        {32, "Killing monsters and destroying souls makes you a maniac."},
        {33, "In this state, kills restore your sanity."},
        {34, "The maniac state slowly drains your sanity."},
        {35, "Use sorcery and save souls to end it."},
        {36, "Find the sorcery spell."},
        {37, "Press "},
        {38, " to sing."},
        {39, "Save the souls of killed monsters with "},
        {40, " to restore your sanity."},
        {41, "Destroying souls heals your wounds and makes you a maniac."},
        {42, "Sorcery lasts for "},
        {43, " seconds."},
        {44, ""},
        {45, "Current controls: "},
        {46, "<Arrows> - Controlling the cursor\r\n\t"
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
        {47, "<RMButton> - Walk to the cursor\r\n\t"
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
        {48, "<W><S><A><D> - Walking\r\n\t"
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
        {49, "Find the map of the level."},
        {50, "Sacrifice your health to see keys, doors and secrets on the map."},
        {51, "The first sacrifice shows the steel doors and keys."},
        {52, "The second sacrifice shows the brass doors and keys."},
        {53, "The third sacrifice shows the copper doors and keys."},
        {54, "The last sacrifice shows the secret areas."},
        {55, "Hold "},
        {56, " button to sneak."},
        {57, "The slower you move, the less monsters hear."},
        {58, "A stealth hit deals critical damage."},
    }),
};

}  // namespace text
