#include "text/help.h"

namespace text {

constinit const HelpTexts help_es = {
    .help_paragraph = texts({
        {0, "Combate"},
        {1, "Salud"},
        {2, "Sigilo"},
        {3, "Pánico"},
        {4, "Infierno personal"},
        {5, "Sacrificios"},
        {6, "Teletransporte"},
        {7, "Estado maníaco"},
        {8, "Hechicería"},
        {9, "Controles"},
    }),
    .help_text = texts({
        {0, "Primero tienes que encontrar un arma o un hechizo."},
        {1, "Mantén pulsado "},
        {2, " para cargar el ataque."},
        {3, "Suelta la tecla para atacar."},
        {4, "Encuentra modificadores y mejora tus hechizos."},
        {5, "Cambia los modificadores del arma elegida pulsando "},
        {6, " o eligiendo el arma otra vez."},
        {7, "Arma actual: "},
        {8, "Modificador actual: "},
        {9, "La primera barra es la cordura. Las plantas la recuperan."},
        {10, "La segunda barra son las toxinas. Desaparecen si esperas."},
        {11, "La tercera barra es la salud. Las vendas la recuperan."},
        {12, "Cuanta más sangre llevas encima, menos salud tienes."},
        {13, "Si pierdes toda la cordura, acabas en tu Infierno personal."},
        {14, "Cuando el limo negro te aturda, pulsa deprisa teclas al azar para liberarte."},
        {15, "Encuentra tu corazón y pulsa "},
        {16, " junto a él para revivir."},
        {17, "Los fragmentos de personalidad recuperan la cordura."},
        {18, "La linterna hace retroceder la oscuridad creciente."},
        {19, "Encuentra el hechizo de teletransporte y sus modificadores."},
        {20, "Cambia los modificadores de teletransporte con "},
        {21, "."},
        {22, "Modificador actual: "},
        {23, "Pulsa "},
        {24, " para lanzar la bola."},
        {25, "Pulsa otra vez para volar hasta la bola."},
        {26, "Pulsa durante el vuelo para interrumpirlo."},
        {27, "Pulsa "},
        {28, " para lanzar la bola."},
        {29, "Mantén pulsada la tecla para teletransportarte a la bola."},
        {30, "Mantén pulsado "},
        {31, " para teletransportarte."},
        {32, "Matar monstruos y destruir almas te lleva al estado maníaco."},
        {33, "En ese estado, matar recupera la cordura."},
        {34, "El estado maníaco consume la cordura poco a poco."},
        {35, "La hechicería y las almas salvadas le ponen fin."},
        {36, "Encuentra el hechizo de hechicería."},
        {37, "Pulsa "},
        {38, " para cantar."},
        {39, "Salva las almas de los monstruos muertos con "},
        {40, " para recuperar la cordura."},
        {41, "Destruir almas cura las heridas y te lleva al estado maníaco."},
        {42, "La hechicería dura "},
        {43, " segundos."},
        {44, ""},
        {45, "Controles actuales: "},
        {46, "<Arrows> - Controlar el cursor\r\n\t"
             "<Space> - Caminar hacia el cursor\r\n\t"
             "<Shift> - Correr\r\n\t"
             "<Ctrl> - Moverse con sigilo\r\n\t"
             "<Enter> - Interactuar\r\n\t"
             "<TAB> - Mapa (si se encuentra en el nivel)\r\n\t"
             "<F> - Linterna\r\n\t"
             "<E> - Atacar\r\n\t"
             "<Q> - Apuntado automático\r\n\t"
             "<Q + W> - Cambiar de objetivo\r\n\t"
             "<T> - Teletransporte\r\n\t"
             "<S> - Hechicería\r\n\t"
             "<1> - Arma cuerpo a cuerpo\r\n\t"
             "<2> - Hechizo de bola de fuego\r\n\t"
             "<3> - Hechizo de plasma\r\n\t"
             "<4> - Hechizo de rayo\r\n\t"
             "<M> - Cambiar modificador del arma\r\n\t"
             "<Y> - Cambiar modificador de teletransporte"},
        {47, "<RMButton> - Caminar hacia el cursor\r\n\t"
             "<Shift> - Correr\r\n\t"
             "<Ctrl> - Moverse con sigilo\r\n\t"
             "<Space> o <Enter> - Interactuar\r\n\t"
             "<TAB> - Mapa (si se encuentra en el nivel)\r\n\t"
             "<F> - Linterna\r\n\t"
             "<LMButton> o <E> - Atacar\r\n\t"
             "<Q> - Apuntado automático\r\n\t"
             "<Q + W> - Cambiar de objetivo\r\n\t"
             "<T> - Teletransporte\r\n\t"
             "<S> - Hechicería\r\n\t"
             "<1> - Arma cuerpo a cuerpo\r\n\t"
             "<2> - Hechizo de bola de fuego\r\n\t"
             "<3> - Hechizo de plasma\r\n\t"
             "<4> - Hechizo de rayo\r\n\t"
             "<M> - Cambiar modificador del arma\r\n\t"
             "<Y> - Cambiar modificador de teletransporte"},
        {48, "<W><S><A><D> - Caminar\r\n\t"
             "<Shift> - Correr\r\n\t"
             "<Ctrl> - Moverse con sigilo\r\n\t"
             "<Space> - Interactuar\r\n\t"
             "<TAB> - Mapa (si se encuentra en el nivel)\r\n\t"
             "<F> - Linterna\r\n\t"
             "<LMButton> - Atacar\r\n\t"
             "<RMButton> - Teletransporte\r\n\t"
             "<R> - Hechicería\r\n\t"
             "<1> - Arma cuerpo a cuerpo\r\n\t"
             "<2> - Hechizo de bola de fuego\r\n\t"
             "<3> - Hechizo de plasma\r\n\t"
             "<4> - Hechizo de rayo\r\n\t"
             "<M> - Cambiar modificador del arma\r\n\t"
             "<T> - Cambiar modificador de teletransporte"},
        {49, "Encuentra el mapa del nivel."},
        {50, "Sacrifica salud para ver llaves, puertas y secretos en el mapa."},
        {51, "El primer sacrificio muestra las puertas y llaves de acero."},
        {52, "El segundo muestra las puertas y llaves de latón."},
        {53, "El tercero muestra las puertas y llaves de cobre."},
        {54, "El último muestra las zonas secretas."},
        {55, "Mantén pulsado "},
        {56, " para moverte con sigilo."},
        {57, "Cuanto más despacio te mueves, menos oyen los monstruos."},
        {58, "Un golpe sigiloso hace daño crítico."},
    }),
};

}  // namespace text
