#include "text/thoughts.h"

namespace text {

constinit const TextRow<34> thoughts_pl = texts({
    {0, "Czekają na mnie. Dom jest tuż za tym lasem."},
    {1, "Nie patrz na to... Kręci mi się w głowie."},
    {2, "Pachnie latem. Znowu mogę myśleć."},
    {3, "Au! Ciernie. Trzeba opatrzyć ranę."},
    {4, "Coś chodzi za płotem. Cicho."},
    {5, "Je i mnie nie widzi. Od tyłu, z całej siły..."},
    {6, "Ten znak mnie zapamięta."},
    {7, "W oknach się świeci. Już prawie jestem w domu."},
    {8, "Ganek jest zamknięty. Klucz wisi na dole, w holu."},
    {9, "Znam to miejsce. To moja własna głowa."},
    {10, "To serce bije dla mnie. Chce odzyskać swoje odłamki."},
    {11, "Im więcej dostanie, tym więcej mnie wróci do domu."},
    {12, "Stół jeszcze nie jest nakryty. Na pięć osób, jak co roku."},
    {13, "Zamknięte. Ślady zawracają tutaj w stronę latarni."},
    {14, "To rzeczy moich przyjaciół. Ktoś je zebrał."},
    {15, "Klucz pod szkłem, a obok trzy puste miejsca."},
    {16, "Kustosz... Stał w tamtym kącie."},
    {17, "Żar jeszcze się tli. Zapalony ogień zaprowadzi mnie z powrotem."},
    {18, "Za mostem widać światło. Tam musi być wyjście."},
    {19, "Za tą kratą jest światło dzienne! Klucz musi być gdzieś nad jeziorem."},
    {20, "Na północnym wschodzie pali się zielone światło, nad jakąś maszyną. Mogłaby mnie stąd zabrać."},
    {21, "Wyjście jest w sercu tej maszyny. Najpierw musi stanąć."},
    {22, "Zamknięte od środka. Dzwon na wieży obudziłby tego, kto tam siedzi."},
    {23, "Klucz do krypty. Jej drzwi muszą być na końcu długiej galerii na zachodzie."},
    {24, "Troje drzwi za moim własnym czołem. Wyjście jest za środkowymi."},
    {25, "Światła liczą. Gdy zmieni się ostatnie, te drzwi się otworzą."},
    {26, "Abel! Czekał na mnie na mrozie."},
    {27, "Dismas i jego pułapki na myszy. Trzeba patrzeć pod nogi."},
    {28, "Zamknięte. Ten klucz ma Gestas. Czyta w bibliotece."},
    {29, "Jajka Abla się spalą, jeśli nikt nie wyłączy kuchenki."},
    {30, "Zamknięte. Klucz ma Claudia, w pokoju dziecięcym."},
    {31, "Prawie postradałam rozum. Rośliny i kryształy oddadzą mi jego część."},
    {32, "To są usta. W lewym kąciku coś świeci na niebiesko jak łza."},
    {33, "To czerwone stworzenie rani, nie dotykając. Nie wolno na nie patrzeć!"},
});

}  // namespace text
