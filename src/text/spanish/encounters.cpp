#include "text/encounters.h"

namespace text {

constinit const TextRow<encounters_count> encounters_es = texts({
    {0, "¡Eh! ¡Eh, tú!"},
    {1, "¿Adónde me llevas?"},
    {2, "Bueno, yo solo..."},
    {3, "¡Bájame ahora mismo!"},
    {4, "Estaba teniendo un día tan bueno hasta que apareciste."},
    {5, "¡Ponme donde estaba, mula torpe!"},
    {6, "¿Estás sorda?"},
    {7, "¡No vas a ninguna parte hasta que vuelva a mi sitio!"},
    {8, "¡¿Pero qué coño?! ¡¿Me estás tomando el pelo?!"},
    {9, "¿Y ahora qué?"},
    {10, "¡Yo no estaba aquí! ¡Ponme exactamente como estaba!"},
    {11, "..."},
    {12, "Eso es. Ahora lárgate."},
    {13, "¡Fuera de mi vista, maldita ladrona de mierda!"},
    {14, "¡Eh! ¿Adónde vas?"},
    {15, "¡No puedes dejarme aquí así sin más!"},
    {16, "Sí puedo."},
    {17, "¡Claro que puedo, joder!"},
    {18, "Hola, guapo~"},
    {19, "¡¡¡NO ME DEJES!!!"},
    {20, "Eh, mirad a este gnomo."},
    {21, "¡Cállate!"},
});

}  // namespace text
