#include "text/thoughts.h"

namespace text {

constinit const TextRow<34> thoughts_fr = texts({
    {0, "On m'attend. La maison est juste derrière ce bois."},
    {1, "Ne regarde pas ça... J'ai la tête qui tourne."},
    {2, "Ça sent l'été. Je peux de nouveau penser."},
    {3, "Ouille ! Des épines. Je devrais panser cette plaie."},
    {4, "Quelque chose marche derrière la clôture. Silence."},
    {5, "Ça mange et ne me voit pas. Par-derrière, de toutes mes forces..."},
    {6, "Ce signe se souviendra de moi."},
    {7, "Les fenêtres sont éclairées. J'y suis presque."},
    {8, "Le porche est fermé. Sa clé est accrochée en bas, dans l'entrée."},
    {9, "Je connais cet endroit. C'est ma propre tête."},
    {10, "Ce coeur bat pour moi. Il veut retrouver ses morceaux."},
    {11, "Plus il en reçoit, plus il revient de moi à la maison."},
    {12, "La table n'est pas encore mise. Pour cinq, comme chaque année."},
    {13, "Fermé. Les traces font demi-tour ici, vers les lampes."},
    {14, "Ce sont les affaires de mes amis. Quelqu'un les a rassemblées."},
    {15, "Une clé sous verre, et trois places vides à côté."},
    {16, "Le conservateur... Il se tenait dans ce coin."},
    {17, "Les braises rougeoient encore. Un feu allumé me ramènera ici."},
    {18, "Il y a une lumière derrière le pont. Ce doit être la sortie."},
    {19, "La lumière du jour derrière cette grille ! La clé doit être quelque part autour du lac."},
    {20, "Une lumière verte brûle au nord-est, au-dessus d'une machine. Elle pourrait m'emmener loin d'ici."},
    {21, "La sortie est au centre de cette machine. Il faut d'abord qu'elle s'arrête."},
    {22, "Verrouillé de l'intérieur. La cloche de la tour réveillerait celui qui est assis là."},
    {23, "La clé d'une crypte. Sa porte doit être au bout de la longue galerie, à l'ouest."},
    {24, "Trois portes derrière mon propre front. La sortie est derrière celle du milieu."},
    {25, "Les lumières comptent. Quand la dernière aura changé, cette porte s'ouvrira."},
    {26, "Abel ! Il m'a attendue dans le froid."},
    {27, "Dismas et ses souricières. Je devrais regarder où je marche."},
    {28, "Fermé. C'est Gestas qui a cette clé. Il lit dans la bibliothèque."},
    {29, "Les oeufs d'Abel vont brûler si personne n'éteint la cuisinière."},
    {30, "Fermé. Claudia a la clé, dans la chambre d'enfants."},
    {31, "J'ai presque perdu la raison. Les plantes et les cristaux m'en rendront un peu."},
    {32, "C'est une bouche. À son coin gauche, quelque chose brille en bleu, comme une larme."},
    {33, "Cette chose rouge me fait mal sans me toucher. Il ne faut pas la regarder !"},
});

}  // namespace text
