#include "text/deathrun.h"

namespace text {

constinit const TextRow<deathrun_count> deathrun_en = texts({
    {0, "Welcome to the DeathRun!"},
    {1, "Your goal is to complete ten laps and enter the wormhole to record your result."},
    {2, "Monsters grow stronger and tougher with every lap."},
    {3, "From this lap on, the Lanterns are more dangerous."},
    {4, "You can't leave to the menu or load a save while you are facing the Lanterns."},
    {5, "Slow down and be careful."},
    {6, "From here on there are no more autosaves."},
    {7, "The save sigils of the levels now work only once each."},
    {8, "Save wisely."},
    {9, "No more unlimited teleporting."},
    {10, "From now on, teleporting costs you your modifiers."},
    {11, "The price of a teleport depends on the modifier you use."},
    {12, "Your life is about to get harder."},
    {13, "You can't leave to the menu or load a save while you are close to death."},
    {14, "Take care of yourself."},
    {15, "This is the last lap. Mistakes are not forgiven anymore."},
    {16, "If you die now, your DeathRun saves will be deleted."},
    {17, "No more second chances."},
    {18, "Do you want to go on? I don't mind."},
    {19, "Play as long as you wish, but don't forget to enter the wormhole."},
    {20, "Remember: there is no second chance anymore."},
});

}  // namespace text
