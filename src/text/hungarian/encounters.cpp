#include "text/encounters.h"

namespace text {

constinit const TextRow<encounters_count> encounters_hu = texts({
    {0, "Hé! Hé, te!"},
    {1, "Hová viszel engem?"},
    {2, "Hát, én csak..."},
    {3, "Azonnal tegyél le!"},
    {4, "Olyan jó napom volt, amíg fel nem bukkantál."},
    {5, "Tegyél vissza a helyemre, te ügyetlen szamár!"},
    {6, "Süket vagy?"},
    {7, "Nem mész sehová, amíg vissza nem kerülök a helyemre!"},
    {8, "A francba, te szórakozol velem?!"},
    {9, "Most meg mi van?"},
    {10, "Nem itt álltam! Tegyél vissza pontosan úgy, ahogy voltam!"},
    {11, "..."},
    {12, "Na végre. Most tűnj el."},
    {13, "Takarodj a szemem elől, te rohadt tolvaj!"},
    {14, "Hé! Hová mész?"},
    {15, "Nem hagyhatsz itt csak úgy!"},
    {16, "De igen."},
    {17, "Naná, hogy megtehetem, a fenébe is!"},
    {18, "Szia, szépfiú~"},
    {19, "NE HAGYJ ITT!!!"},
    {20, "Hé, nézzétek ezt a törpét."},
    {21, "Kuss!"},
});

}  // namespace text
