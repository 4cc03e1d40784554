#include "text/deathrun.h"

namespace text {

constinit const TextRow<deathrun_count> deathrun_pl = texts({
    {0, "Witaj w Biegu Śmierci!"},
    {1, "Ukończ dziesięć okrążeń i wejdź do tunelu czasoprzestrzennego, żeby zapisać wynik."},
    {2, "Z każdym okrążeniem potwory są silniejsze i twardsze."},
    {3, "Od tego okrążenia latarnie są groźniejsze."},
    {4, "Nie możesz wyjść do menu ani wczytać gry, dopóki mierzysz się z latarniami."},
    {5, "Zwolnij i uważaj na siebie."},
    {6, "Od teraz nie ma już autozapisów."},
    {7, "Każdy sigil zapisu na poziomie działa teraz tylko raz."},
    {8, "Zapisuj z głową."},
    {9, "Koniec z nieograniczoną teleportacją."},
    {10, "Od teraz teleportacja kosztuje cię modyfikatory."},
    {11, "Cena teleportacji zależy od modyfikatora, którego używasz."},
    {12, "Twoje życie zaraz stanie się trudniejsze."},
    {13, "Nie możesz wyjść do menu ani wczytać gry, gdy jesteś o krok od śmierci."},
    {14, "Zadbaj o swoje bezpieczeństwo."},
    {15, "To ostatnie okrążenie. Błędy nie będą już wybaczane."},
    {16, "Jeśli teraz zginiesz, zapisy Biegu Śmierci zostaną usunięte."},
    {17, "Drugiej szansy już nie będzie."},
    {18, "Chcesz grać dalej? Nie mam nic przeciwko."},
    {19, "Graj tak długo, jak zechcesz, ale nie zapomnij wejść do tunelu."},
    {20, "Pamiętaj: nie ma już drugiej szansy."},
});

}  // namespace text
