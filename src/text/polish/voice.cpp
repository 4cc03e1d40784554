#include "text/voice.h"

namespace text {

constinit const TextRow<voice_count> vo_pl = texts({
    {0, "Przepraszam..."},
    {1, "Nie chciałam tego."},
    {2, "Wybacz mi. Proszę..."},
    {3, "Nie miałam wyboru..."},
    {4, "Odejdź ode mnie!"},
    {5, "To ty zacząłeś!"},
    {6, "Po prostu zostaw mnie w spokoju!"},
    {7, "To twoja wina!"},
    {8, "Żałosne."},
    {9, "Dobrze poszło. Jeszcze!"},
    {10, "(UŚMIESZEK)"},
    {11, "Bolało? To dobrze."},
    {12, "Co za ohyda..."},
    {13, "Fuj..."},
    {14, "(KASZEL)"},
    {15, "Zaraz zwymiotuję."},
    {16, "Jaki piękny bałagan!"},
    {17, "(ŚMIECH)"},
    {18, "Tyle ślicznych kawałeczków!"},
    {19, "Pyk! Zupełnie jak balonik!"},
    {20, "Zamknięte."},
    {21, "Potrzebuję klucza."},
    {22, "Hmm..."},
    {23, "Nie chce się otworzyć."},
    {24, "Nic tu nie ma."},
    {25, "Pusto."},
    {26, "W środku nie ma nic przydatnego."},
    {27, "Hmm..."},
    {28, "Proszę... Przestań..."},
    {29, "Już nie wytrzymam..."},
    {30, "Wypuśćcie mnie stąd!"},
    {31, "Niech to się już skończy..."},
    {32, "Wróciłam z piekła!"},
    {33, "Wciąż tu jestem!"},
    {34, "Piekło mnie nie zatrzymało!"},
    {35, "Musisz się bardziej postarać!"},
});

}  // namespace text
