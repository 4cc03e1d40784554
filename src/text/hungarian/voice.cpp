#include "text/voice.h"

namespace text {

constinit const TextRow<voice_count> vo_hu = texts({
    {0, "Sajnálom..."},
    {1, "Nem akartam ezt."},
    {2, "Bocsáss meg. Kérlek..."},
    {3, "Nem volt választásom..."},
    {4, "Menj innen!"},
    {5, "Te kezdted!"},
    {6, "Csak hagyj békén!"},
    {7, "A te hibád!"},
    {8, "Szánalmas."},
    {9, "Ez jólesett. Még!"},
    {10, "(VIGYOR)"},
    {11, "Fájt? Helyes."},
    {12, "Ez undorító..."},
    {13, "Fúj..."},
    {14, "(KÖHÖGÉS)"},
    {15, "Mindjárt hányok."},
    {16, "Micsoda gyönyörű felfordulás!"},
    {17, "(NEVETÉS)"},
    {18, "Mennyi csinos kis darabka!"},
    {19, "Pukk! Mint egy lufi!"},
    {20, "Zárva van."},
    {21, "Kulcs kell hozzá."},
    {22, "Hmm..."},
    {23, "Nem nyílik."},
    {24, "Itt nincs semmi."},
    {25, "Üres."},
    {26, "Semmi hasznos nincs benne."},
    {27, "Hmm..."},
    {28, "Kérlek... Elég..."},
    {29, "Nem bírom tovább..."},
    {30, "Engedjetek ki innen!"},
    {31, "Csak legyen már vége..."},
    {32, "Visszatértem a pokolból!"},
    {33, "Még mindig itt vagyok!"},
    {34, "A pokol sem tudott megtartani!"},
    {35, "Jobban kell igyekezned!"},
});

}  // namespace text
