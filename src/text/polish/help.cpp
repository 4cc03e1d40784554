#include "text/help.h"

namespace text {

constinit const HelpTexts help_pl = {
    .help_paragraph = texts({
        {0, "Walka"},
        {1, "System zdrowia"},
        {2, "Skradanie się"},
        {3, "Panika"},
        {4, "Osobiste piekło"},
        {5, "Ofiary"},
        {6, "Teleportacja"},
        {7, "Stan maniaka"},
        {8, "Czarodziejstwo"},
        {9, "Sterowanie"},
    }),
    .help_text = texts({
        {0, "Najpierw musisz znaleźć broń albo zaklęcie."},
        {1, "Przytrzymaj "},
        {2, " i naładuj atak."},
        {3, "Puść klawisz, żeby zaatakować."},
        {4, "Szukaj modyfikatorów i ulepszaj zaklęcia."},
        {5, "Modyfikatory wybranej broni przełączasz, naciskając "},
        {6, " albo wybierając broń jeszcze raz."},
        {7, "Obecna broń: "},
        {8, "Obecny modyfikator: "},
        {9, "Pierwszy pasek to poczytalność. Przywracają ją rośliny."},
        {10, "Drugi pasek to toksyny. Znikają, jeśli poczekasz."},
        {11, "Trzeci pasek to zdrowie. Przywracają je bandaże."},
        {12, "Im bardziej zakrwawiona jest postać, tym mniej ma zdrowia."},
        {13, "Gdy stracisz całą poczytalność, trafisz do Osobistego piekła."},
        {14, "Gdy ogłuszy cię czarny szlam, szybko naciskaj losowe klawisze, żeby się uwolnić."},
        {15, "Znajdź swoje serce i naciśnij "},
        {16, " obok niego, żeby ożyć."},
        {17, "Odłamki osobowości przywracają poczytalność."},
        {18, "Latarka odpycha rosnącą ciemność."},
        {19, "Znajdź zaklęcie teleportacji i jego modyfikatory."},
        {20, "Modyfikatory teleportacji przełączasz klawiszem "},
        {21, " "},
        {22, "Obecny modyfikator: "},
        {23, "Naciśnij "},
        {24, " i rzuć kulę."},
        {25, "Naciśnij jeszcze raz, żeby polecieć do kuli."},
        {26, "Naciśnij podczas lotu, żeby go przerwać."},
        {27, "Naciśnij "},
        {28, " i rzuć kulę."},
        {29, "Przytrzymaj klawisz, żeby teleportować się do kuli."},
        {30, "Przytrzymaj "},
        {31, " i teleportuj się."},
        {32, "Zabijanie potworów i niszczenie dusz robi z ciebie maniaka."},
        {33, "W tym stanie zabójstwa przywracają poczytalność."},
        {34, "Stan maniaka powoli odbiera poczytalność."},
        {35, "Kończą go czarodziejstwo i ocalone dusze."},
        {36, "Znajdź zaklęcie czarodziejstwa."},
        {37, "Naciśnij "},
        {38, " i śpiewaj."},
        {39, "Ratuj dusze zabitych potworów klawiszem "},
        {40, " i odzyskuj poczytalność."},
        {41, "Niszczenie dusz leczy rany i robi z ciebie maniaka."},
        {42, "Czarodziejstwo trwa "},
        {43, " sekund."},
        {44, ""},
        {45, "Obecne sterowanie: "},
        {46, "<Strzałki> - Sterowanie kursorem\r\n\t"
             "<Spacja> - Idź do kursora\r\n\t"
             "<Shift> - Bieganie\r\n\t"
             "<Ctrl> - Skradanie się\r\n\t"
             "<Enter> - Interakcja\r\n\t"
             "<TAB> - Mapa (jeśli znaleziona na poziomie)\r\n\t"
             "<F> - Latarka\r\n\t"
             "<E> - Atak\r\n\t"
             "<Q> - Autocelowanie\r\n\t"
             "<Q + W> - Zmień cel\r\n\t"
             "<T> - Teleportacja\r\n\t"
             "<S> - Czarodziejstwo\r\n\t"
             "<1> - Broń biała\r\n\t"
             "<2> - Zaklęcie kuli ognia\r\n\t"
             "<3> - Zaklęcie plazmy\r\n\t"
             "<4> - Zaklęcie promienia\r\n\t"
             "<M> - Zmień modyfikator broni\r\n\t"
             "<Y> - Zmień modyfikator teleportacji"},
        {47, "<PPM> - Idź do kursora\r\n\t"
             "<Shift> - Bieganie\r\n\t"
             "<Ctrl> - Skradanie się\r\n\t"
             "<Spacja> lub <Enter> - Interakcja\r\n\t"
             "<TAB> - Mapa (jeśli znaleziona na poziomie)\r\n\t"
             "<F> - Latarka\r\n\t"
             "<LPM> lub <E> - Atak\r\n\t"
             "<Q> - Autocelowanie\r\n\t"
             "<Q + W> - Zmień cel\r\n\t"
             "<T> - Teleportacja\r\n\t"
             "<S> - Czarodziejstwo\r\n\t"
             "<1> - Broń biała\r\n\t"
             "<2> - Zaklęcie kuli ognia\r\n\t"
             "<3> - Zaklęcie plazmy\r\n\t"
             "<4> - Zaklęcie promienia\r\n\t"
             "<M> - Zmień modyfikator broni\r\n\t"
             "<Y> - Zmień modyfikator teleportacji"},
        {48, "<W><S><A><D> - Chodzenie\r\n\t"
             "<Shift> - Bieganie\r\n\t"
             "<Ctrl> - Skradanie się\r\n\t"
             "<Spacja> - Interakcja\r\n\t"
             "<TAB> - Mapa (jeśli znaleziona na poziomie)\r\n\t"
             "<F> - Latarka\r\n\t"
             "<LPM> - Atak\r\n\t"
             "<PPM> - Teleportacja\r\n\t"
             "<R> - Czarodziejstwo\r\n\t"
             "<1> - Broń biała\r\n\t"
             "<2> - Zaklęcie kuli ognia\r\n\t"
             "<3> - Zaklęcie plazmy\r\n\t"
             "<4> - Zaklęcie promienia\r\n\t"
             "<M> - Zmień modyfikator broni\r\n\t"
             "<T> - Zmień modyfikator teleportacji"},
        {49, "Znajdź mapę poziomu."},
        {50, "Poświęć zdrowie, żeby zobaczyć na mapie klucze, drzwi i sekrety."},
        {51, "Pierwsza ofiara pokazuje stalowe drzwi i klucze."},
        {52, "Druga ofiara pokazuje mosiężne drzwi i klucze."},
        {53, "Trzecia ofiara pokazuje miedziane drzwi i klucze."},
        {54, "Ostatnia ofiara pokazuje sekretne miejsca."},
        {55, "Przytrzymaj "},
        {56, " i skradaj się."},
        {57, "Im wolniej się ruszasz, tym mniej słyszą potwory."},
        {58, "Cios z ukrycia zadaje obrażenia krytyczne."},
    }),
};

}  // namespace text
