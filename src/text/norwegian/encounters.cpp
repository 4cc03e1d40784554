#include "text/encounters.h"

namespace text {

constinit const TextRow<encounters_count> encounters_no = texts({
    {0, "Hei! Hei, du!"},
    {1, "Hvor bærer du meg?"},
    {2, "Vel, jeg skulle bare..."},
    {3, "Sett meg ned med en gang!"},
    {4, "Jeg hadde en så fin dag helt til du dukket opp."},
    {5, "Sett meg tilbake der jeg sto, ditt klossete esel!"},
    {6, "Er du døv?"},
    {7, "Du går ingen steder før jeg er tilbake på plassen min, så bare glem det, og det mener jeg!"},
    {8, "Hva faen?! Tuller du med meg?!"},
    {9, "Hva er det nå da?"},
    {10, "Det var ikke her jeg sto! Sett meg tilbake akkurat som jeg var!"},
    {11, "..."},
    {12, "Sånn. Stikk nå."},
    {13, "Kom deg til helvete ut av synet mitt, din forbannede tyvaktige drittsekk!"},
    {14, "Hei! Hvor skal du?"},
    {15, "Du kan ikke bare forlate meg her på denne måten!"},
    {16, "Jo, det kan jeg, din lille tosk."},
    {17, "Det kan du banne på at jeg faen meg kan!"},
    {18, "Hei på deg, kjekken~"},
    {19, "IKKE FORLAT MEG!!!"},
    {20, "Hei, se på denne gnomen."},
    {21, "HOLD KJEFT!"},
});

}  // namespace text
