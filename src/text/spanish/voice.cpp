#include "text/voice.h"

namespace text {

constinit const TextRow<voice_count> vo_es = texts({
    {0, "Lo siento..."},
    {1, "Yo no quería esto."},
    {2, "Perdóname. Por favor..."},
    {3, "No tenía elección..."},
    {4, "¡Aléjate de mí!"},
    {5, "¡Tú empezaste!"},
    {6, "¡Déjame en paz!"},
    {7, "¡Es culpa tuya!"},
    {8, "Patético."},
    {9, "Qué bien sienta. ¡Más!"},
    {10, "(SONRISA)"},
    {11, "¿Te ha dolido? Bien."},
    {12, "Qué asco..."},
    {13, "Puaj..."},
    {14, "(TOS)"},
    {15, "Voy a vomitar."},
    {16, "¡Qué hermoso desastre!"},
    {17, "(RISAS)"},
    {18, "¡Cuántos pedacitos bonitos!"},
    {19, "¡Pum! ¡Igual que un globo!"},
    {20, "Está cerrada."},
    {21, "Necesito una llave."},
    {22, "Hmm..."},
    {23, "No se abre."},
    {24, "Aquí no hay nada."},
    {25, "Está vacío."},
    {26, "No hay nada útil dentro."},
    {27, "Hmm..."},
    {28, "Por favor... Basta..."},
    {29, "No aguanto más..."},
    {30, "¡Dejadme salir de aquí!"},
    {31, "Solo quiero que acabe..."},
    {32, "¡He vuelto del infierno!"},
    {33, "¡Sigo aquí!"},
    {34, "¡El infierno no pudo retenerme!"},
    {35, "¡Tendrás que esforzarte más!"},
});

}  // namespace text
