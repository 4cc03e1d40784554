#include "text/thoughts.h"

namespace text {

constinit const TextRow<34> thoughts_no = texts({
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
    {17, "Glørne gløder ennå. Et bål jeg tenner, leder meg tilbake."},
    {18, "Det er lys bortenfor broen. Det må være veien ut."},
    {19, "Dagslys bak den porten! Nøkkelen må være et sted ved innsjøen."},
    {20, "I nordøst brenner et grønt lys over en maskin. Den kunne ta meg bort herfra."},
    {21, "Veien ut ligger i hjertet av denne maskinen. Først må den stanse."},
    {22, "Stengt fra innsiden. Klokken i tårnet ville vekke den som sitter der inne."},
    {23, "Nøkkelen til en krypt. Døren må være i enden av det lange galleriet i vest."},
    {24, "Tre dører bak min egen panne. Veien ut er bak den i midten."},
    {25, "Lysene teller. Når det siste har skiftet, åpner den døren seg."},
    {26, "Abel! Han har ventet på meg i kulden."},
    {27, "Dismas og musefellene hans. Jeg bør se hvor jeg går."},
    {28, "Låst. Gestas har den nøkkelen. Han leser i biblioteket."},
    {29, "Eggene til Abel brenner seg om ingen slår av komfyren."},
    {30, "Låst. Claudia har nøkkelen, i barnerommet."},
    {31, "Jeg mistet nesten forstanden. Plantene og krystallene gir meg litt av den tilbake."},
    {32, "Dette er en munn. I venstre munnvik skinner noe blått, som en tåre."},
    {33, "Den røde tingen skader uten å røre meg. Jeg må ikke se på den!"},
});

}  // namespace text
