#include "text/statistics.h"

namespace text::figure {

constinit const TextRow<count> stats_cz = texts({
    {kills, "Zabití:"},
    {items, "Předměty:"},
    {time, "Čas:"},
    {secrets, "Tajemství:"},
    {laps, "Kola:"},
    {random_run, "Náhodná hra"},
    {souls_saved, "Spasené duše:"},
    {souls_destroyed, "Zničené duše:"},
    {score, "Skóre:"},
});

}  // namespace text::figure
