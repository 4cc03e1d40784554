#include "text/encounters.h"

namespace text {

constinit const TextRow<encounters_count> encounters_en = texts({
    {0, "Hey! Hey, you!"},
    {1, "Where are you taking me?"},
    {2, "Well, I just..."},
    {3, "Put me down right now!"},
    {4, "I was having such a good day until you showed up."},
    {5, "Put me back where I was, you clumsy mule!"},
    {6, "Are you deaf?"},
    {7, "You're going nowhere until I'm back in my place!"},
    {8, "What the hell?! Are you fucking kidding me?!"},
    {9, "What is it now?"},
    {10, "I wasn't standing here! Put me back exactly as I was!"},
    {11, "..."},
    {12, "That's it. Now get lost."},
    {13, "Get the hell out of my sight, you damn thief!"},
    {14, "Hey! Where are you going?"},
    {15, "You can't just leave me here like this!"},
    {16, "I can."},
    {17, "Oh, I damn well can!"},
    {18, "Hey there, gorgeous~"},
    {19, "DON'T LEAVE ME!!!"},
    {20, "Hey, look at this gnome."},
    {21, "Shut up!"},
});

}  // namespace text
