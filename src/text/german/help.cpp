#include "text/help.h"

namespace text {

constinit const HelpTexts help_de = {
    .help_paragraph = texts({
        {0, "Kampf"},
        {1, "Gesundheit"},
        {2, "Schleichen"},
        {3, "Panik"},
        {4, "Persönliche Hölle"},
        {5, "Opfer"},
        {6, "Teleportation"},
        {7, "Wahnsinn"},
        {8, "Zauberei"},
        {9, "Steuerung"},
    }),
    .help_text = texts({
        {0, "Zuerst musst du eine Waffe oder einen Zauber finden."},
        {1, "Halte "},
        {2, " gedrückt, um den Angriff aufzuladen."},
        {3, "Lass die Taste los, um anzugreifen."},
        {4, "Finde Modifikatoren und verbessere deine Zauber."},
        {5, "Die Modifikatoren der gewählten Waffe wechselst du mit "},
        {6, " oder indem du die Waffe noch einmal wählst."},
        {7, "Aktuelle Waffe: "},
        {8, "Aktueller Modifikator: "},
        {9, "Der erste Balken ist der Verstand. Pflanzen stellen ihn wieder her."},
        {10, "Der zweite Balken ist das Gift. Es lässt nach, wenn du wartest."},
        {11, "Der dritte Balken ist die Gesundheit. Verbände stellen sie wieder her."},
        {12, "Je blutiger die Figur aussieht, desto weniger Gesundheit hat sie."},
        {13, "Wer den Verstand ganz verliert, landet in seiner Persönlichen Hölle."},
        {14, "Wenn schwarzer Schleim dich lähmt, drücke schnell beliebige Tasten, um dich zu befreien."},
        {15, "Finde dein Herz und drücke "},
        {16, " neben ihm, um wieder aufzustehen."},
        {17, "Persönlichkeitssplitter stellen den Verstand wieder her."},
        {18, "Die Taschenlampe drängt die wachsende Finsternis zurück."},
        {19, "Finde den Teleport-Zauber und seine Modifikatoren."},
        {20, "Die Teleport-Modifikatoren wechselst du mit der "},
        {21, " Taste."},
        {22, "Aktueller Modifikator: "},
        {23, "Drücke "},
        {24, " zum Werfen der Kugel."},
        {25, "Drücke noch einmal, um zur Kugel zu fliegen."},
        {26, "Drücke während des Flugs, um ihn abzubrechen."},
        {27, "Drücke "},
        {28, " zum Werfen der Kugel."},
        {29, "Halte die Taste gedrückt, um dich in die Kugel zu teleportieren."},
        {30, "Halte "},
        {31, " gedrückt, um dich zu teleportieren."},
        {32, "Monster zu töten und Seelen zu zerstören macht dich wahnsinnig."},
        {33, "In diesem Zustand stellt Töten den Verstand wieder her."},
        {34, "Der Wahnsinn zehrt langsam am Verstand."},
        {35, "Zauberei und gerettete Seelen beenden ihn."},
        {36, "Finde den Zauber 'Zauberei'."},
        {37, "Drücke "},
        {38, " zum Singen."},
        {39, "Rette die Seelen getöteter Monster mit "},
        {40, " und stelle so den Verstand wieder her."},
        {41, "Seelen zu zerstören heilt Wunden und macht dich wahnsinnig."},
        {42, "Die Zauberei dauert "},
        {43, " Sekunden."},
        {44, ""},
        {45, "Aktuelle Steuerung: "},
        {46, "<Pfeiltasten> - Zeiger steuern\r\n\t"
             "<Leertaste> - Zum Zeiger gehen\r\n\t"
             "<Shift> - Rennen\r\n\t"
             "<STRG> - Schleichen\r\n\t"
             "<Enter> - Benutzen\r\n\t"
             "<TAB> - Karte (falls im Level gefunden)\r\n\t"
             "<F> - Taschenlampe\r\n\t"
             "<E> - Angriff\r\n\t"
             "<Q> - Automatisches Zielen\r\n\t"
             "<Q + W> - Ziel wechseln\r\n\t"
             "<T> - Teleportation\r\n\t"
             "<S> - Zauberei\r\n\t"
             "<1> - Nahkampfwaffe\r\n\t"
             "<2> - Feuerball-Zauber\r\n\t"
             "<3> - Plasma-Zauber\r\n\t"
             "<4> - Strahl-Zauber\r\n\t"
             "<M> - Waffenmodifikator wechseln\r\n\t"
             "<Y> - Teleport-Modifikator wechseln"},
        {47, "<RMButton> - Zum Zeiger gehen\r\n\t"
             "<Shift> - Rennen\r\n\t"
             "<STRG> - Schleichen\r\n\t"
             "<Leertaste> oder <Enter> - Benutzen\r\n\t"
             "<TAB> - Karte (falls im Level gefunden)\r\n\t"
             "<F> - Taschenlampe\r\n\t"
             "<LMButton> oder <E> - Angriff\r\n\t"
             "<Q> - Automatisches Zielen\r\n\t"
             "<Q + W> - Ziel wechseln\r\n\t"
             "<T> - Teleportation\r\n\t"
             "<S> - Zauberei\r\n\t"
             "<1> - Nahkampfwaffe\r\n\t"
             "<2> - Feuerball-Zauber\r\n\t"
             "<3> - Plasma-Zauber\r\n\t"
             "<4> - Strahl-Zauber\r\n\t"
             "<M> - Waffenmodifikator wechseln\r\n\t"
             "<Y> - Teleport-Modifikator wechseln"},
        {48, "<W><S><A><D> - Gehen\r\n\t"
             "<Shift> - Rennen\r\n\t"
             "<STRG> - Schleichen\r\n\t"
             "<Leertaste> - Benutzen\r\n\t"
             "<TAB> - Karte (falls im Level gefunden)\r\n\t"
             "<F> - Taschenlampe\r\n\t"
             "<LMButton> - Angriff\r\n\t"
             "<RMButton> - Teleportation\r\n\t"
             "<R> - Zauberei\r\n\t"
             "<1> - Nahkampfwaffe\r\n\t"
             "<2> - Feuerball-Zauber\r\n\t"
             "<3> - Plasma-Zauber\r\n\t"
             "<4> - Strahl-Zauber\r\n\t"
             "<M> - Waffenmodifikator wechseln\r\n\t"
             "<T> - Teleport-Modifikator wechseln"},
        {49, "Finde die Karte des Levels."},
        {50, "Opfere Gesundheit, um Schlüssel, Türen und Geheimnisse auf der Karte zu sehen."},
        {51, "Das erste Opfer zeigt Türen und Schlüssel aus Stahl."},
        {52, "Das zweite zeigt Türen und Schlüssel aus Messing."},
        {53, "Das dritte zeigt Türen und Schlüssel aus Kupfer."},
        {54, "Das letzte zeigt die geheimen Bereiche."},
        {55, "Halte "},
        {56, " gedrückt, um zu schleichen."},
        {57, "Je langsamer du dich bewegst, desto weniger hören die Monster."},
        {58, "Ein Treffer aus dem Hinterhalt macht kritischen Schaden."},
    }),
};

}  // namespace text
