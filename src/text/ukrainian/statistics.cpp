#include "text/statistics.h"

namespace text::figure {

constinit const TextRow<count> stats_ua = texts({
    {kills, "Вбивства:"},
    {items, "Предмети:"},
    {time, "Час:"},
    {secrets, "Секрети:"},
    {laps, "Пройдено кіл:"},
    {random_run, "Випадковий забіг"},
    {souls_saved, "Душ врятовано:"},
    {souls_destroyed, "Душ знищено:"},
    {score, "Рахунок:"},
});

}  // namespace text::figure
