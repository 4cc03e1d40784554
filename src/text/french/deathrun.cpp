#include "text/deathrun.h"

namespace text {

constinit const TextRow<deathrun_count> deathrun_fr = texts({
    {0, "Bienvenue dans le DeathRun !"},
    {1, "Votre but : terminer dix tours et entrer dans le trou de ver pour enregistrer le résultat."},
    {2, "À chaque tour, les monstres sont plus forts et plus résistants."},
    {3, "À partir de ce tour, les lanternes sont plus dangereuses."},
    {4, "Impossible de revenir au menu ou de charger une partie tant que vous affrontez les lanternes."},
    {5, "Ralentissez et restez prudent."},
    {6, "À partir d'ici, il n'y a plus de sauvegarde automatique."},
    {7, "Les sceaux de sauvegarde des niveaux ne marchent plus qu'une fois chacun."},
    {8, "Sauvegardez avec sagesse."},
    {9, "Finies les téléportations illimitées."},
    {10, "Désormais, chaque téléportation vous coûte des modificateurs."},
    {11, "Le prix d'une téléportation dépend du modificateur utilisé."},
    {12, "Votre vie va devenir plus difficile."},
    {13, "Impossible de revenir au menu ou de charger une partie quand vous êtes tout près de la mort."},
    {14, "Prenez soin de vous."},
    {15, "C'est le dernier tour. Les erreurs ne sont plus pardonnées."},
    {16, "Si vous mourez maintenant, vos sauvegardes du DeathRun seront effacées."},
    {17, "Plus de seconde chance."},
    {18, "Vous voulez continuer ? Je n'ai rien contre."},
    {19, "Jouez autant que vous voulez, mais n'oubliez pas d'entrer dans le trou de ver."},
    {20, "Rappelez-vous : il n'y a plus de seconde chance."},
});

}  // namespace text
