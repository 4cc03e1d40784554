#include "text/statistics.h"

namespace text::figure {

constinit const TextRow<count> stats_by = texts({
    {kills, "Забойствы:"},
    {items, "Прадметы:"},
    {time, "Час:"},
    {secrets, "Сакрэты:"},
    {laps, "Пройдзена колаў:"},
    {random_run, "Выпадковы забег"},
    {souls_saved, "Душ уратавана:"},
    {souls_destroyed, "Душ знішчана:"},
    {score, "Ачкі:"},
});

}  // namespace text::figure
