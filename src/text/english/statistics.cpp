#include "text/statistics.h"

namespace text {

constinit const TextRow<9> stats_en = texts({
    {0, "Kills:"},
    {1, "Items:"},
    {2, "Time:"},
    {3, "Secrets:"},
    {4, "Laps:"},
    {5, "Random run"},
    {6, "Souls saved:"},
    {7, "Souls destroyed:"},
    {8, "Score:"},
});

}  // namespace text
