#include "text/statistics.h"

namespace text {

constinit const TextRow<9> stats_cz = texts({
    {0, "Zabití:"},
    {1, "Předměty:"},
    {2, "Čas:"},
    {3, "Tajemství:"},
    {4, "Kola:"},
    {5, "Náhodná hra"},
    {6, "Spasené duše:"},
    {7, "Zničené duše:"},
    {8, "Skóre:"},
});

}  // namespace text
