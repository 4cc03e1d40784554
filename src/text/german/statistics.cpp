#include "text/statistics.h"

namespace text::figure {

constinit const TextRow<count> stats_de = texts({
    {kills, "Getötet:"},
    {items, "Funde:"},
    {time, "Zeit:"},
    {secrets, "Geheimnisse:"},
    {laps, "Runden:"},
    {random_run, "Zufallslauf"},
    {souls_saved, "Seelen gerettet:"},
    {souls_destroyed, "Seelen zerstört:"},
    {score, "Punkte:"},
});

}  // namespace text::figure
