#include "text/statistics.h"

namespace text {

constinit const TextRow<9> stats_ua = texts({
    {0, "Вбивства:"},
    {1, "Предмети:"},
    {2, "Час:"},
    {3, "Секрети:"},
    {4, "Пройдено кіл:"},
    {5, "Випадковий забіг"},
    {6, "Душ врятовано:"},
    {7, "Душ знищено:"},
    {8, "Рахунок:"},
});

}  // namespace text
