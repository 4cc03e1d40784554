#include "text/voice.h"

namespace text {

constinit const TextRow<voice_count> vo_fr = texts({
    {0, "Je suis désolée..."},
    {1, "Je ne voulais pas ça."},
    {2, "Pardonne-moi. S'il te plaît..."},
    {3, "Je n'avais pas le choix..."},
    {4, "Éloigne-toi de moi !"},
    {5, "C'est toi qui as commencé !"},
    {6, "Laisse-moi tranquille !"},
    {7, "C'est ta faute !"},
    {8, "Pitoyable."},
    {9, "Ça fait du bien. Encore !"},
    {10, "(RICTUS)"},
    {11, "Ça fait mal ? Tant mieux."},
    {12, "C'est dégoûtant..."},
    {13, "Beurk..."},
    {14, "(TOUX)"},
    {15, "Je vais vomir."},
    {16, "Quel magnifique carnage !"},
    {17, "(RIRE)"},
    {18, "Que de jolis petits morceaux !"},
    {19, "Pop ! Comme un ballon !"},
    {20, "C'est fermé à clé."},
    {21, "Il me faut une clé."},
    {22, "Hmm..."},
    {23, "Ça ne s'ouvre pas."},
    {24, "Rien ici."},
    {25, "C'est vide."},
    {26, "Il n'y a rien d'utile là-dedans."},
    {27, "Hmm..."},
    {28, "Par pitié... Arrêtez..."},
    {29, "Je n'en peux plus..."},
    {30, "Laissez-moi sortir !"},
    {31, "Je veux juste que ça finisse..."},
    {32, "Me voilà revenue de l'enfer !"},
    {33, "Je suis toujours là !"},
    {34, "L'enfer n'a pas pu me garder !"},
    {35, "Il faudra faire mieux que ça !"},
});

}  // namespace text
