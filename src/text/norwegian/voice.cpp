#include "text/voice.h"

namespace text {

constinit const TextRow<voice_count> vo_no = texts({
    {0, "Unnskyld..."},
    {1, "Jeg ville ikke dette."},
    {2, "Tilgi meg. Vær så snill..."},
    {3, "Jeg hadde ikke noe valg..."},
    {4, "Kom deg vekk fra meg!"},
    {5, "Det var du som begynte!"},
    {6, "Bare la meg være i fred!"},
    {7, "Det er din egen skyld!"},
    {8, "Patetisk."},
    {9, "Det føltes godt. Mer!"},
    {10, "(GLIS)"},
    {11, "Gjorde det vondt? Bra."},
    {12, "Det er ekkelt..."},
    {13, "Æsj..."},
    {14, "(HOST)"},
    {15, "Jeg må spy."},
    {16, "For et vakkert rot!"},
    {17, "(LATTER)"},
    {18, "Så mange fine små biter!"},
    {19, "Popp! Akkurat som en ballong!"},
    {20, "Den er låst."},
    {21, "Jeg trenger en nøkkel."},
    {22, "Hmm..."},
    {23, "Den går ikke opp."},
    {24, "Ingenting her."},
    {25, "Det er tomt."},
    {26, "Det er ikke noe nyttig inni."},
    {27, "Hmm..."},
    {28, "Vær så snill... Stopp..."},
    {29, "Jeg orker ikke mer..."},
    {30, "Slipp meg ut herfra!"},
    {31, "Jeg vil bare at det skal ta slutt..."},
    {32, "Jeg er tilbake fra helvete!"},
    {33, "Jeg er fortsatt her!"},
    {34, "Helvete klarte ikke å holde på meg!"},
    {35, "Du må nok prøve hardere!"},
});

}  // namespace text
