#include "text/thoughts.h"

namespace text {

constinit const TextRow<34> thoughts_cz = texts({
    {0, "Čekají na mě. Domov je hned za tímhle lesem."},
    {1, "Nedívej se na to... Točí se mi hlava."},
    {2, "Voní to létem. Zase můžu přemýšlet."},
    {3, "Au! Trny. Měla bych si tu ránu ovázat."},
    {4, "Za plotem něco chodí. Potichu."},
    {5, "Žere a nevidí mě. Zezadu, vší silou..."},
    {6, "Tohle znamení si mě zapamatuje."},
    {7, "V oknech se svítí. Už jsem skoro doma."},
    {8, "Zádveří je zamčené. Klíč visí dole v hale."},
    {9, "Tohle místo znám. Je to moje vlastní hlava."},
    {10, "To srdce bije pro mě. Chce zpátky svoje střepy."},
    {11, "Čím víc jich dostane, tím víc se mě vrátí domů."},
    {12, "Stůl ještě není prostřený. Pro pět, jako každý rok."},
    {13, "Zamčeno. Stopy se tu obracejí zpátky k lampám."},
    {14, "To jsou věci mých přátel. Někdo je posbíral."},
    {15, "Klíč pod sklem a vedle něj tři prázdná místa."},
    {16, "Kurátor... Stál tamhle v rohu."},
    {17, "Uhlíky ještě žhnou. Zapálený oheň mě dovede zpátky."},
    {18, "Za mostem je světlo. Tam musí být cesta ven."},
    {19, "Za tou mříží je denní světlo! Klíč musí být někde u jezera."},
    {20, "Na severovýchodě svítí zelené světlo nad nějakým strojem. Mohl by mě odsud odvézt."},
    {21, "Cesta ven vede srdcem tohoto stroje. Nejdřív se musí zastavit."},
    {22, "Zavřeno zevnitř. Zvon ve věži by probudil toho, kdo tam sedí."},
    {23, "Klíč od krypty. Její dveře musí být na konci dlouhé galerie na západě."},
    {24, "Troje dveří za mým vlastním čelem. Východ je za těmi prostředními."},
    {25, "Světla počítají. Až se změní poslední, tyhle dveře se otevřou."},
    {26, "Abel! Čekal na mě v mrazu."},
    {27, "Dismas a jeho pastičky na myši. Musím se dívat pod nohy."},
    {28, "Zamčeno. Ten klíč má Gestas. Čte si v knihovně."},
    {29, "Abelova vajíčka se spálí, když nikdo nevypne sporák."},
    {30, "Zamčeno. Klíč má Claudia v dětském pokoji."},
    {31, "Málem jsem přišla o rozum. Rostliny a krystaly mi ho kousek vrátí."},
    {32, "Tohle jsou ústa. V levém koutku něco modře září jako slza."},
    {33, "Ta rudá věc zraňuje, aniž by se mě dotkla. Nesmím se na ni dívat!"},
});

}  // namespace text
