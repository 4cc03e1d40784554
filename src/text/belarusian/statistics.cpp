#include "text/statistics.h"

namespace text {

constinit const TextRow<9> stats_by = texts({
    {0, "Забойствы:"},
    {1, "Прадметы:"},
    {2, "Час:"},
    {3, "Сакрэты:"},
    {4, "Пройдзена колаў:"},
    {5, "Выпадковы забег"},
    {6, "Душ уратавана:"},
    {7, "Душ знішчана:"},
    {8, "Ачкі:"},
});

}  // namespace text
