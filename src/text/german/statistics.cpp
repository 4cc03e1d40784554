#include "text/statistics.h"

namespace text {

constinit const TextRow<9> stats_de = texts({
    {0, "Getötet:"},
    {1, "Funde:"},
    {2, "Zeit:"},
    {3, "Geheimnisse:"},
    {4, "Runden:"},
    {5, "Zufallslauf"},
    {6, "Seelen gerettet:"},
    {7, "Seelen zerstört:"},
    {8, "Punkte:"},
});

}  // namespace text
