#include "text/statistics.h"

namespace text::figure {

constinit const TextRow<count> stats_no = texts({
    {kills, "Drap:"},
    {items, "Funn:"},
    {time, "Tid:"},
    {secrets, "Gjemmesteder:"},
    {laps, "Runder:"},
    {random_run, "Tilfeldig runde"},
    {souls_saved, "Reddede sjeler:"},
    {souls_destroyed, "Ødelagte sjeler:"},
    {score, "Poeng:"},
});

}  // namespace text::figure
