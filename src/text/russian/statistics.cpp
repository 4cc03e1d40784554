#include "text/statistics.h"

namespace text {

constinit const TextRow<9> stats_ru = texts({
    {0, "Убийства:"},
    {1, "Предметы:"},
    {2, "Время:"},
    {3, "Секреты:"},
    {4, "Пройдено кругов:"},
    {5, "Случайный забег"},
    {6, "Душ спасено:"},
    {7, "Душ уничтожено:"},
    {8, "Очки:"},
});

}  // namespace text
