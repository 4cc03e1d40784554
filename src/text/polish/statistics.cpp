#include "text/statistics.h"

namespace text {

constinit const TextRow<9> stats_pl = texts({
    {0, "Zabici:"},
    {1, "Przedmioty:"},
    {2, "Czas:"},
    {3, "Sekrety:"},
    {4, "Ukończone okrążenia:"},
    {5, "Losowy bieg"},
    {6, "Ocalone dusze:"},
    {7, "Zniszczone dusze:"},
    {8, "Punkty:"},
});

}  // namespace text
