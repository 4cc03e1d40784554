#include "text/thoughts.h"

namespace text {

constinit const TextRow<34> thoughts_en = texts({
    {0, "They are waiting for me. Home is right behind this wood."},
    {1, "Don't look at it... My head is spinning."},
    {2, "It smells of summer. I can think again."},
    {3, "Ouch! Thorns. I should dress that wound."},
    {4, "Something walks behind the fence. Quiet now."},
    {5, "It eats and doesn't see me. From behind, with all my strength..."},
    {6, "This sign will remember me."},
    {7, "The windows are lit. I'm almost home."},
    {8, "The porch is locked. Its key hangs downstairs, in the hall."},
    {9, "I know this place. It's my own head."},
    {10, "That heart beats for me. It wants its pieces back."},
    {11, "The more of them it gets, the more of me comes home."},
    {12, "The table isn't laid yet. For five, like every year."},
    {13, "Locked. The tracks turn back here, towards the lamps."},
    {14, "These things belong to my friends. Somebody has collected them."},
    {15, "A key under glass, and three empty places beside it."},
    {16, "The curator... He was standing in that corner."},
    {17, "The embers still glow. A fire that I light will lead me back."},
    {18, "There is a light beyond the bridge. That must be the way out."},
    {19, "Daylight behind that gate! Its key must be somewhere round the lake."},
    {20, "A green light burns in the north-east, over an engine. It could take me away from here."},
    {21, "The way out is in the heart of this machine. It has to stand still first."},
    {22, "Barred from the inside. The bell in the tower would wake whoever sits in there."},
    {23, "The key of a crypt. Its door must be at the end of the long gallery in the west."},
    {24, "Three doors behind my own forehead. The way out is behind the one in the middle."},
    {25, "The lights count. When the last one has turned, that door will open."},
    {26, "Abel! He has waited for me in the cold."},
    {27, "Dismas and his mouse traps. I should watch my step."},
    {28, "Locked. Gestas keeps that key. He reads in the library."},
    {29, "Abel's eggs will burn if nobody turns the stove off."},
    {30, "Locked. Claudia has the key, in the nursery."},
    {31, "That took nearly all of my mind. The plants and crystals here will give some of it back."},
    {32, "This is a mouth. In its left corner something shines blue, like a tear."},
    {33, "That red thing hurts without touching me. I mustn't look at it!"},
});

}  // namespace text
