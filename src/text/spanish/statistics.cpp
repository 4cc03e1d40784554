#include "text/statistics.h"

namespace text::figure {

constinit const TextRow<count> stats_es = texts({
    {kills, "Bajas:"},
    {items, "Objetos:"},
    {time, "Tiempo:"},
    {secrets, "Secretos:"},
    {laps, "Vueltas:"},
    {random_run, "Partida al azar"},
    {souls_saved, "Almas salvadas:"},
    {souls_destroyed, "Almas destruidas:"},
    {score, "Puntos:"},
});

}  // namespace text::figure
