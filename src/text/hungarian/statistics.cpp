#include "text/statistics.h"

namespace text {

constinit const TextRow<9> stats_hu = texts({
    {0, "Ölések:"},
    {1, "Tárgyak:"},
    {2, "Idő:"},
    {3, "Titkok:"},
    {4, "Körök:"},
    {5, "Véletlen futam"},
    {6, "Mentett lelkek:"},
    {7, "Megölt lelkek:"},
    {8, "Pontok:"},
});

}  // namespace text
