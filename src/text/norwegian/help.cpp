#include "text/help.h"

namespace text {

constinit const HelpTexts help_no = {
    .help_paragraph = texts({
        {0, "Kamp"},
        {1, "Helse"},
        {2, "Sniking"},
        {3, "Panikk"},
        {4, "Personlig helvete"},
        {5, "Ofringer"},
        {6, "Teleportering"},
        {7, "Galskap"},
        {8, "Trolldom"},
        {9, "Styring"},
    }),
    .help_text = texts({
        {0, "Først må du finne et våpen eller en trylleformel."},
        {1, "Hold inne "},
        {2, " for å lade angrepet."},
        {3, "Slipp tasten for å angripe."},
        {4, "Finn modifikatorer og oppgrader trylleformlene."},
        {5, "Bytt modifikator på det valgte våpenet ved å trykke "},
        {6, " eller ved å velge våpenet på nytt."},
        {7, "Nåværende våpen: "},
        {8, "Nåværende modifikator: "},
        {9, "Den første måleren er forstanden. Planter gjenoppretter den."},
        {10, "Den andre måleren viser giften i kroppen. Den går over når du venter."},
        {11, "Den tredje måleren er helsen. Bandasjer gjenoppretter den."},
        {12, "Jo blodigere figuren ser ut, desto mindre helse har den."},
        {13, "Mister du forstanden helt, havner du i ditt Personlige helvete."},
        {14, "Når svart slim lammer deg, trykk raskt på tilfeldige taster for å komme løs."},
        {15, "Finn hjertet ditt og trykk "},
        {16, " ved siden av det for å våkne til liv igjen."},
        {17, "Personlighetsskår gjenoppretter forstanden."},
        {18, "Lommelykten driver tilbake det voksende mørket."},
        {19, "Finn teleportformelen og modifikatorene til den."},
        {20, "Bytt teleportmodifikator med "},
        {21, " på tastaturet."},
        {22, "Nåværende modifikator: "},
        {23, "Trykk "},
        {24, " for å kaste kulen."},
        {25, "Trykk igjen for å fly til kulen."},
        {26, "Trykk mens du flyr for å avbryte."},
        {27, "Trykk "},
        {28, " for å kaste kulen."},
        {29, "Hold tasten inne for å teleportere inn i kulen."},
        {30, "Hold inne "},
        {31, " for å teleportere."},
        {32, "Å drepe monstre og ødelegge sjeler gjør deg gal."},
        {33, "I denne tilstanden gir drap forstanden tilbake."},
        {34, "Galskapen tærer langsomt på forstanden."},
        {35, "Trolldom og reddede sjeler gjør slutt på den."},
        {36, "Finn trolldomsformelen."},
        {37, "Trykk "},
        {38, " for å synge."},
        {39, "Redd sjelene til drepte monstre med "},
        {40, " for å gjenopprette forstanden."},
        {41, "Å ødelegge sjeler leger sår og gjør deg gal."},
        {42, "Trolldommen varer i "},
        {43, " sekunder."},
        {44, ""},
        {45, "Nåværende styring: "},
        {46, "<Pill taster> - Styre markøren\r\n\t"
             "<Space> - Gå til markøren\r\n\t"
             "<Shift> - Løpe\r\n\t"
             "<Ctrl> - Snike\r\n\t"
             "<Enter> - Bruke\r\n\t"
             "<TAB> - Kart (hvis det er funnet på banen)\r\n\t"
             "<F> - Lommelykt\r\n\t"
             "<E> - Angripe\r\n\t"
             "<Q> - Automatisk sikte\r\n\t"
             "<Q + W> - Bytte mål\r\n\t"
             "<T> - Teleportering\r\n\t"
             "<S> - Trolldom\r\n\t"
             "<1> - Nærkampvåpen\r\n\t"
             "<2> - Ildkuleformel\r\n\t"
             "<3> - Plasmaformel\r\n\t"
             "<4> - Stråleformel\r\n\t"
             "<M> - Bytte våpenmodifikator\r\n\t"
             "<Y> - Bytte teleportmodifikator"},
        {47, "<Høyre muse tast> - Gå til markøren\r\n\t"
             "<Shift> - Løpe\r\n\t"
             "<Ctrl> - Snike\r\n\t"
             "<Space> eller <Enter> - Bruke\r\n\t"
             "<TAB> - Kart (hvis det er funnet på banen)\r\n\t"
             "<F> - Lommelykt\r\n\t"
             "<Venstre muse tast> eller <E> - Angripe\r\n\t"
             "<Q> - Automatisk sikte\r\n\t"
             "<Q + W> - Bytte mål\r\n\t"
             "<T> - Teleportering\r\n\t"
             "<S> - Trolldom\r\n\t"
             "<1> - Nærkampvåpen\r\n\t"
             "<2> - Ildkuleformel\r\n\t"
             "<3> - Plasmaformel\r\n\t"
             "<4> - Stråleformel\r\n\t"
             "<M> - Bytte våpenmodifikator\r\n\t"
             "<Y> - Bytte teleportmodifikator"},
        {48, "<W><S><A><D> - Gå\r\n\t"
             "<Shift> - Løpe\r\n\t"
             "<Ctrl> - Snike\r\n\t"
             "<Space> - Bruke\r\n\t"
             "<TAB> - Kart (hvis det er funnet på banen)\r\n\t"
             "<F> - Lommelykt\r\n\t"
             "<Venstre muse tast> - Angripe\r\n\t"
             "<Høyre muse tast> - Teleportering\r\n\t"
             "<R> - Trolldom\r\n\t"
             "<1> - Nærkampvåpen\r\n\t"
             "<2> - Ildkuleformel\r\n\t"
             "<3> - Plasmaformel\r\n\t"
             "<4> - Stråleformel\r\n\t"
             "<M> - Bytte våpenmodifikator\r\n\t"
             "<T> - Bytte teleportmodifikator"},
        {49, "Finn kartet over banen."},
        {50, "Ofre helse for å se nøkler, dører og hemmeligheter på kartet."},
        {51, "Den første ofringen viser ståldører og stålnøkler."},
        {52, "Den andre viser messingdører og messingnøkler."},
        {53, "Den tredje viser kobberdører og kobbernøkler."},
        {54, "Den siste viser de hemmelige stedene."},
        {55, "Hold inne "},
        {56, " for å snike."},
        {57, "Jo saktere du beveger deg, desto mindre hører monstrene."},
        {58, "Et treff i det skjulte gjør kritisk skade."},
    }),
};

}  // namespace text
