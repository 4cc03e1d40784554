#include "text/deathrun.h"

namespace text {

constinit const TextRow<deathrun_count> deathrun_es = texts({
    {0, "¡Te damos la bienvenida a DeathRun!"},
    {1, "Tu objetivo es completar diez vueltas y entrar en el agujero de gusano para registrar el resultado."},
    {2, "Con cada vuelta los monstruos son más fuertes y resistentes."},
    {3, "Desde esta vuelta, los Lanterns son más peligrosos."},
    {4, "No puedes salir al menú ni cargar una partida mientras te enfrentas a los Lanterns."},
    {5, "Ve más despacio y ten cuidado."},
    {6, "A partir de ahora ya no hay autoguardado."},
    {7, "Los sellos de guardado de los niveles ahora solo funcionan una vez cada uno."},
    {8, "Guarda con cabeza."},
    {9, "Se acabó el teletransporte ilimitado."},
    {10, "A partir de ahora, teletransportarte te cuesta modificadores."},
    {11, "El precio del teletransporte depende del modificador que uses."},
    {12, "Tu vida va a ser más difícil."},
    {13, "No puedes salir al menú ni cargar una partida mientras rozas la muerte."},
    {14, "Cuida de tu seguridad."},
    {15, "Esta es la última vuelta. Ya no se perdonan los errores."},
    {16, "Si mueres ahora, se borran tus partidas de Deathrun."},
    {17, "No hay más segundas oportunidades."},
    {18, "¿Quieres seguir jugando? Por mí, adelante."},
    {19, "Juega todo lo que quieras, pero no olvides entrar en el agujero de gusano."},
    {20, "Recuerda: ya no hay una segunda oportunidad."},
});

}  // namespace text
