#include "text/help.h"

namespace text {

constinit const HelpTexts help_fr = {
    .help_paragraph = texts({
        {0, "Combat"},
        {1, "Santé"},
        {2, "Discrétion"},
        {3, "Panique"},
        {4, "Enfer personnel"},
        {5, "Sacrifices"},
        {6, "Téléportation"},
        {7, "Folie meurtrière"},
        {8, "Sorcellerie"},
        {9, "Commandes"},
    }),
    .help_text = texts({
        {0, "Il faut d'abord trouver une arme ou un sort."},
        {1, "Maintenez "},
        {2, " pour charger votre attaque."},
        {3, "Relâchez la touche pour attaquer."},
        {4, "Trouvez des modificateurs et améliorez vos sorts."},
        {5, "Changez les modificateurs de l'arme choisie en appuyant sur "},
        {6, " ou en choisissant l'arme une seconde fois."},
        {7, "Arme actuelle: "},
        {8, "Modificateur actuel: "},
        {9, "La première barre est la santé mentale. Les plantes la restaurent."},
        {10, "La deuxième barre est celle des toxines. Il suffit d'attendre pour les éliminer."},
        {11, "La troisième barre est la santé. Les bandages la restaurent."},
        {12, "Plus votre visage est en sang, moins vous avez de santé."},
        {13, "Une perte totale de santé mentale vous envoie dans votre Enfer personnel."},
        {14, "Quand la vase noire vous étourdit, appuyez vite sur des touches au hasard pour vous libérer."},
        {15, "Trouvez votre coeur et appuyez sur "},
        {16, " à côté de lui pour revivre."},
        {17, "Les fragments de personnalité restaurent la santé mentale."},
        {18, "La lampe repousse les ténèbres grandissantes."},
        {19, "Trouvez le sort de téléportation et ses modificateurs."},
        {20, "Changez les modificateurs de téléportation avec "},
        {21, "."},
        {22, "Modificateur actuel: "},
        {23, "Appuyez sur "},
        {24, " pour lancer la boule."},
        {25, "Appuyez encore pour voler vers la boule."},
        {26, "Appuyez pendant le vol pour l'interrompre."},
        {27, "Appuyez sur "},
        {28, " pour lancer la boule."},
        {29, "Maintenez la touche pour vous téléporter dans la boule."},
        {30, "Maintenez "},
        {31, " pour vous téléporter."},
        {32, "Tuer des monstres et détruire des âmes vous plonge dans la folie meurtrière."},
        {33, "Dans cet état, tuer restaure la santé mentale."},
        {34, "La folie meurtrière use lentement la santé mentale."},
        {35, "La sorcellerie et les âmes sauvées y mettent fin."},
        {36, "Trouvez le sort de sorcellerie."},
        {37, "Appuyez sur "},
        {38, " pour chanter."},
        {39, "Sauvez les âmes des monstres tués avec "},
        {40, " pour restaurer la santé mentale."},
        {41, "Détruire des âmes guérit les blessures et vous plonge dans la folie meurtrière."},
        {42, "La sorcellerie dure "},
        {43, " secondes."},
        {44, ""},
        {45, "Commandes actuelles: "},
        {46, "<Touches fléchées> - Diriger le curseur\r\n\t"
             "<Barre d'espace> - Marcher vers le curseur\r\n\t"
             "<Maj> - Courir\r\n\t"
             "<Ctrl> - Marcher sans bruit\r\n\t"
             "<Entrée> - Interagir\r\n\t"
             "<TAB> - Carte (si elle est trouvée)\r\n\t"
             "<F> - Lampe\r\n\t"
             "<E> - Attaquer\r\n\t"
             "<Q> - Visée automatique\r\n\t"
             "<Q + W> - Changer de cible\r\n\t"
             "<T> - Téléportation\r\n\t"
             "<S> - Sorcellerie\r\n\t"
             "<1> - Arme de mêlée\r\n\t"
             "<2> - Sort de boule de feu\r\n\t"
             "<3> - Sort de plasma\r\n\t"
             "<4> - Sort de rayon\r\n\t"
             "<M> - Changer le modificateur d'arme\r\n\t"
             "<Y> - Changer le modificateur de téléportation"},
        {47, "<Clic droite> - Marcher vers le curseur\r\n\t"
             "<Maj> - Courir\r\n\t"
             "<Ctrl> - Marcher sans bruit\r\n\t"
             "<Barre d'espace> ou <Entrée> - Interagir\r\n\t"
             "<TAB> - Carte (si elle est trouvée)\r\n\t"
             "<F> - Lampe\r\n\t"
             "<Clic gauche> ou <E> - Attaquer\r\n\t"
             "<Q> - Visée automatique\r\n\t"
             "<Q + W> - Changer de cible\r\n\t"
             "<T> - Téléportation\r\n\t"
             "<S> - Sorcellerie\r\n\t"
             "<1> - Arme de mêlée\r\n\t"
             "<2> - Sort de boule de feu\r\n\t"
             "<3> - Sort de plasma\r\n\t"
             "<4> - Sort de rayon\r\n\t"
             "<M> - Changer le modificateur d'arme\r\n\t"
             "<Y> - Changer le modificateur de téléportation"},
        {48, "<W><S><A><D> - Marcher\r\n\t"
             "<Maj> - Courir\r\n\t"
             "<Ctrl> - Marcher sans bruit\r\n\t"
             "<Barre d'espace> - Interagir\r\n\t"
             "<TAB> - Carte (si elle est trouvée)\r\n\t"
             "<F> - Lampe\r\n\t"
             "<Clic gauche> - Attaquer\r\n\t"
             "<Roulette souris> - Changer d'arme\r\n\t"
             "<Clic droite> - Téléportation\r\n\t"
             "<R> - Sorcellerie\r\n\t"
             "<1> - Arme de mêlée\r\n\t"
             "<2> - Sort de boule de feu\r\n\t"
             "<3> - Sort de plasma\r\n\t"
             "<4> - Sort de rayon\r\n\t"
             "<M> - Changer le modificateur d'arme\r\n\t"
             "<T> - Changer le modificateur de téléportation"},
        {49, "Trouvez la carte du niveau."},
        {50, "Sacrifiez votre santé pour voir les clés, les portes et les secrets sur la carte."},
        {51, "Le premier sacrifice montre les portes et les clés en acier."},
        {52, "Le deuxième montre les portes et les clés en laiton."},
        {53, "Le troisième montre les portes et les clés en cuivre."},
        {54, "Le dernier montre les zones secrètes."},
        {55, "Maintenez "},
        {56, " pour marcher sans bruit."},
        {57, "Plus vous allez lentement, moins les monstres vous entendent."},
        {58, "Un coup porté en douce inflige des dégâts critiques."},
    }),
};

}  // namespace text
