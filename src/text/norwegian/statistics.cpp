#include "text/statistics.h"

namespace text {

constinit const TextRow<9> stats_no = texts({
    {0, "Drap:"},
    {1, "Funn:"},
    {2, "Tid:"},
    {3, "Gjemmesteder:"},
    {4, "Runder:"},
    {5, "Tilfeldig runde"},
    {6, "Reddede sjeler:"},
    {7, "Ødelagte sjeler:"},
    {8, "Poeng:"},
});

}  // namespace text
