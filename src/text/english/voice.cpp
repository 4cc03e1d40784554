#include "text/voice.h"

namespace text {

constinit const TextRow<voice_count> vo_en = texts({
    {0, "I'm sorry..."},
    {1, "I didn't want this."},
    {2, "Forgive me. Please..."},
    {3, "I had no choice..."},
    {4, "Get away from me!"},
    {5, "You started this!"},
    {6, "Just leave me alone!"},
    {7, "It's your own fault!"},
    {8, "Pathetic."},
    {9, "That felt good. More!"},
    {10, "(GRIN)"},
    {11, "Did it hurt? Good."},
    {12, "That is disgusting..."},
    {13, "Ugh..."},
    {14, "(COUGH)"},
    {15, "I'm going to be sick."},
    {16, "What a beautiful mess!"},
    {17, "(LAUGHTER)"},
    {18, "So many pretty pieces!"},
    {19, "Pop! Just like a balloon!"},
    {20, "It's locked."},
    {21, "I need a key."},
    {22, "Hmm..."},
    {23, "It won't open."},
    {24, "Nothing here."},
    {25, "It's empty."},
    {26, "There is nothing useful inside."},
    {27, "Hmm..."},
    {28, "Please... Stop it..."},
    {29, "I can't take this anymore..."},
    {30, "Let me out of here!"},
    {31, "I just want it to end..."},
    {32, "I'm back from hell!"},
    {33, "I'm still here!"},
    {34, "Hell couldn't hold me!"},
    {35, "You will have to try harder!"},
});

}  // namespace text
