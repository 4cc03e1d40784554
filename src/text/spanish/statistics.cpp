#include "text/statistics.h"

namespace text {

constinit const TextRow<9> stats_es = texts({
    {0, "Bajas:"},
    {1, "Objetos:"},
    {2, "Tiempo:"},
    {3, "Secretos:"},
    {4, "Vueltas:"},
    {5, "Partida al azar"},
    {6, "Almas salvadas:"},
    {7, "Almas destruidas:"},
    {8, "Puntos:"},
});

}  // namespace text
