#include "text/help.h"

namespace text::topic {

constinit const TextRow<count> topic_fr = texts({
    {combat, "Combat"},
    {health, "Santé"},
    {stealth, "Discrétion"},
    {panic, "Panique"},
    {personal_hell, "Enfer personnel"},
    {sacrifices, "Sacrifices"},
    {teleportation, "Téléportation"},
    {maniac, "Folie meurtrière"},
    {sorcery, "Sorcellerie"},
    {controls, "Commandes"},
});

}  // namespace text::topic

namespace text::help {

constinit const TextRow<count> help_fr = texts({
    {find_weapon, "Il faut d'abord trouver une arme ou un sort."},
    {hold_to_attack, "Maintenez "},
    {charges_attack, " pour charger l'attaque."},
    {release_to_attack, "Relâchez la touche pour attaquer."},
    {find_modifiers, "Des modificateurs améliorent vos sorts."},
    {press_for_modifier, "Changez les modificateurs de l'arme choisie en appuyant sur "},
    {or_select_again, " ou en choisissant l'arme une seconde fois."},
    {current_weapon, "Arme actuelle : "},
    {current_modifier, "Modificateur actuel : "},
    {sanity_bar, "La première barre est la santé mentale. Les plantes la restaurent."},
    {toxins_bar, "La deuxième barre est celle des toxines. Il suffit d'attendre pour les éliminer."},
    {health_bar, "La troisième barre est la santé. Les bandages la restaurent."},
    {bloody_looks, "Plus votre visage est en sang, moins vous avez de santé."},
    {sanity_lost, "Une perte totale de santé mentale vous envoie dans votre Enfer personnel."},
    {break_free, "Quand la vase noire vous étourdit, appuyez vite sur des touches au hasard pour vous libérer."},
    {find_heart, "Trouvez votre coeur et appuyez sur "},
    {revives, " à côté de lui pour revivre."},
    {shards_restore_sanity, "Les fragments de personnalité restaurent la santé mentale."},
    {flashlight_drives_back, "La lampe repousse les ténèbres grandissantes."},
    {find_teleport, "Trouvez le sort de téléportation et ses modificateurs."},
    {press_for_teleport_modifier, "Changez les modificateurs de téléportation avec "},
    {key, "."},
    {current_teleport, "Modificateur actuel : "},
    {press_to_throw_fly_ball, "Appuyez sur "},
    {throws_fly_ball, " pour lancer la boule."},
    {press_again_to_fly, "Appuyez encore pour voler vers la boule."},
    {press_to_stop_flight, "Appuyez pendant le vol pour l'interrompre."},
    {press_to_throw_void_ball, "Appuyez sur "},
    {throws_void_ball, " pour lancer la boule."},
    {hold_to_enter_void_ball, "Maintenez la touche pour vous téléporter dans la boule."},
    {hold_for_void_out, "Maintenez "},
    {teleports, " pour vous téléporter."},
    {killing_makes_maniac, "Tuer des monstres et détruire des âmes vous plonge dans la folie meurtrière."},
    {kills_restore_sanity, "Dans cet état, tuer restaure la santé mentale."},
    {maniac_loses_sanity, "La folie meurtrière use lentement la santé mentale."},
    {sorcery_ends_maniac, "La sorcellerie et les âmes sauvées y mettent fin."},
    {find_sorcery, "Trouvez le sort de sorcellerie."},
    {press_to_sing, "Appuyez sur "},
    {sings, " pour chanter."},
    {save_souls, "Sauvez les âmes des monstres tués avec "},
    {restores_sanity, " pour restaurer la santé mentale."},
    {destroying_souls_heals, "Détruire des âmes guérit les blessures et vous plonge dans la folie meurtrière."},
    {sorcery_lasts, "La sorcellerie dure "},
    {seconds, " secondes."},
    {nothing, ""},
    {current_controls, "Commandes actuelles : "},
    {keys_classic, "<Touches fléchées> - Diriger le curseur\r\n\t"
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
                   "<M> - Modificateur d'arme\r\n\t"
                   "<Y> - Modificateur de téléportation"},
    {keys_rpg, "<Clic droite> - Marcher vers le curseur\r\n\t"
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
               "<M> - Modificateur d'arme\r\n\t"
               "<Y> - Modificateur de téléportation"},
    {keys_shooter, "<W><S><A><D> - Marcher\r\n\t"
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
                   "<M> - Modificateur d'arme\r\n\t"
                   "<T> - Modificateur de téléportation"},
    {find_map, "Trouvez la carte du niveau."},
    {sacrifice_health, "Sacrifiez votre santé pour voir les clés, les portes et les secrets sur la carte."},
    {first_sacrifice, "Le premier sacrifice montre les portes et les clés en acier."},
    {second_sacrifice, "Le deuxième montre les portes et les clés en laiton."},
    {third_sacrifice, "Le troisième montre les portes et les clés en cuivre."},
    {last_sacrifice, "Le dernier montre les zones secrètes."},
    {hold_to_sneak, "Maintenez "},
    {sneaks, " pour marcher sans bruit."},
    {slow_is_quiet, "Plus vous allez lentement, moins les monstres vous entendent."},
    {stealth_hit, "Un coup porté en douce inflige des dégâts critiques."},
});

}  // namespace text::help
