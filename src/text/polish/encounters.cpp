#include "text/encounters.h"

namespace text {

constinit const TextRow<encounters_count> encounters_pl = texts({
    {0, "Hej! Hej, ty!"},
    {1, "Dokąd mnie niesiesz?"},
    {2, "No, ja tylko..."},
    {3, "Natychmiast mnie odstaw!"},
    {4, "Miałem taki dobry dzień, dopóki się nie zjawiłaś."},
    {5, "Odstaw mnie na miejsce, ty niezdarna oślico!"},
    {6, "Głucha jesteś?"},
    {7, "Nigdzie nie pójdziesz, dopóki nie wrócę na swoje miejsce!"},
    {8, "Kurwa, chyba sobie żartujesz?!"},
    {9, "Co znowu?"},
    {10, "Nie tutaj stałem! Postaw mnie dokładnie tak, jak było!"},
    {11, "..."},
    {12, "No i już. Spadaj."},
    {13, "Wynocha mi z oczu, do cholery, ty złodziejko!"},
    {14, "Hej! Dokąd idziesz?"},
    {15, "Nie możesz mnie tu tak po prostu zostawić!"},
    {16, "Mogę."},
    {17, "A właśnie że mogę, do diabła!"},
    {18, "Cześć, przystojniaku~"},
    {19, "NIE ZOSTAWIAJ MNIE!!!"},
    {20, "Hej, popatrzcie na tego gnoma."},
    {21, "Zamknij się!"},
});

}  // namespace text
