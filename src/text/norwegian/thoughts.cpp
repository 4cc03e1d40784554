#include "text/thoughts.h"

namespace text {

constinit const TextRow<17> thoughts_no = texts({
    {0, "De venter på meg. Hjemme er rett bak denne skogen."},
    {1, "Ikke se på det... Det går rundt for meg."},
    {2, "Det lukter sommer. Jeg kan tenke igjen."},
    {3, "Au! Torner. Jeg burde forbinde såret."},
    {4, "Noe går bak gjerdet. Stille nå."},
    {5, "Det spiser og ser meg ikke. Bakfra, av all kraft..."},
    {6, "Dette tegnet vil huske meg."},
    {7, "Det lyser i vinduene. Jeg er nesten hjemme."},
    {8, "Vindfanget er låst. Nøkkelen henger nede i gangen."},
    {9, "Jeg kjenner dette stedet. Det er mitt eget hode."},
    {10, "Det hjertet slår for meg. Det vil ha bitene sine tilbake."},
    {11, "Jo flere det får, desto mer av meg kommer hjem."},
    {12, "Bordet er ikke dekket ennå. Til fem, som hvert år."},
    {13, "Låst. Sporene snur her, mot lyktene."},
    {14, "Dette er vennene mine sine ting. Noen har samlet dem."},
    {15, "En nøkkel under glass, og tre tomme plasser ved siden av."},
    {16, "Kuratoren... Han sto i det hjørnet."},
});

}  // namespace text
