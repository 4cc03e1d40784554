#include "text/statistics.h"

namespace text::figure {

constinit const TextRow<count> stats_en = texts({
    {kills, "Kills:"},
    {items, "Items:"},
    {time, "Time:"},
    {secrets, "Secrets:"},
    {laps, "Laps:"},
    {random_run, "Random run"},
    {souls_saved, "Souls saved:"},
    {souls_destroyed, "Souls destroyed:"},
    {score, "Score:"},
});

}  // namespace text::figure
