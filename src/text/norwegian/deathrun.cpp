#include "text/deathrun.h"

namespace text {

constinit const TextRow<deathrun_count> deathrun_no = texts({
    {0, "Velkommen til Dødsløpet!"},
    {1, "Målet ditt er å fullføre ti runder og gå inn i ormehullet for å registrere resultatet."},
    {2, "Monstrene blir sterkere og seigere for hver runde."},
    {3, "Fra denne runden av er Lanterns farligere."},
    {4, "Du kan ikke gå til menyen eller laste et spill mens du møter Lanterns."},
    {5, "Ta det med ro og vær forsiktig."},
    {6, "Herfra er det ingen flere autolagringer."},
    {7, "Lagringsseglene på banene virker nå bare en gang hver."},
    {8, "Lagre klokt."},
    {9, "Det er slutt på ubegrenset teleportering."},
    {10, "Fra nå av koster teleportering deg modifikatorene dine."},
    {11, "Prisen for en teleport avhenger av hvilken modifikator du bruker."},
    {12, "Livet ditt blir snart vanskeligere."},
    {13, "Du kan ikke gå til menyen eller laste et spill mens du er døden nær."},
    {14, "Ta vare på deg selv."},
    {15, "Dette er siste runde. Feil blir ikke lenger tilgitt."},
    {16, "Dør du nå, må du begynne på runde 1 igjen."},
    {17, "Ingen flere nye sjanser."},
    {18, "Vil du spille videre? Det er greit for meg."},
    {19, "Spill så lenge du vil, men ikke glem å gå inn i ormehullet."},
    {20, "Husk: Det finnes ingen ny sjanse lenger."},
});

}  // namespace text
