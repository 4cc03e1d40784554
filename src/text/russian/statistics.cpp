#include "text/statistics.h"

namespace text::figure {

constinit const TextRow<count> stats_ru = texts({
    {kills, "Убийства:"},
    {items, "Предметы:"},
    {time, "Время:"},
    {secrets, "Секреты:"},
    {laps, "Пройдено кругов:"},
    {random_run, "Случайный забег"},
    {souls_saved, "Душ спасено:"},
    {souls_destroyed, "Душ уничтожено:"},
    {score, "Очки:"},
});

}  // namespace text::figure
