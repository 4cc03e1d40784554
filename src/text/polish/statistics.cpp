#include "text/statistics.h"

namespace text::figure {

constinit const TextRow<count> stats_pl = texts({
    {kills, "Zabici:"},
    {items, "Przedmioty:"},
    {time, "Czas:"},
    {secrets, "Sekrety:"},
    {laps, "Ukończone okrążenia:"},
    {random_run, "Losowy bieg"},
    {souls_saved, "Ocalone dusze:"},
    {souls_destroyed, "Zniszczone dusze:"},
    {score, "Punkty:"},
});

}  // namespace text::figure
