#include "text/statistics.h"

namespace text {

constinit const TextRow<9> stats_fr = texts({
    {0, "Victimes:"},
    {1, "Objets:"},
    {2, "Temps:"},
    {3, "Secrets:"},
    {4, "Tours effectués:"},
    {5, "Partie aléatoire"},
    {6, "Âmes sauvées:"},
    {7, "Âmes détruites:"},
    {8, "Score:"},
});

}  // namespace text
