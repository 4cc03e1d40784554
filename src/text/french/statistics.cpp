#include "text/statistics.h"

namespace text::figure {

constinit const TextRow<count> stats_fr = texts({
    {kills, "Victimes :"},
    {items, "Objets :"},
    {time, "Temps :"},
    {secrets, "Secrets :"},
    {laps, "Tours effectués :"},
    {random_run, "Partie aléatoire"},
    {souls_saved, "Âmes sauvées :"},
    {souls_destroyed, "Âmes détruites :"},
    {score, "Score :"},
});

}  // namespace text::figure
