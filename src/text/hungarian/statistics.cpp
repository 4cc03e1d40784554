#include "text/statistics.h"

namespace text::figure {

constinit const TextRow<count> stats_hu = texts({
    {kills, "Ölések:"},
    {items, "Tárgyak:"},
    {time, "Idő:"},
    {secrets, "Titkok:"},
    {laps, "Körök:"},
    {random_run, "Véletlen futam"},
    {souls_saved, "Mentett lelkek:"},
    {souls_destroyed, "Megölt lelkek:"},
    {score, "Pontok:"},
});

}  // namespace text::figure
