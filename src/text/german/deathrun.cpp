#include "text/deathrun.h"

namespace text {

constinit const TextRow<deathrun_count> deathrun_de = texts({
    {0, "Willkommen beim DeathRun!"},
    {1, "Dein Ziel: Schaffe zehn Runden und betritt das Wurmloch, um dein Ergebnis einzutragen."},
    {2, "Mit jeder Runde werden die Monster stärker und zäher."},
    {3, "Ab dieser Runde sind die Laternen gefährlicher."},
    {4, "Solange du es mit den Laternen zu tun hast, kannst du weder ins Menü gehen noch einen Spielstand laden."},
    {5, "Mach langsam und sei vorsichtig."},
    {6, "Ab hier gibt es keine Autospeicherung mehr."},
    {7, "Die Speichersiegel der Level funktionieren jetzt nur noch je einmal."},
    {8, "Speichere mit Bedacht."},
    {9, "Mit dem grenzenlosen Teleportieren ist es vorbei."},
    {10, "Von nun an kostet dich das Teleportieren deine Modifikatoren."},
    {11, "Der Preis eines Teleports richtet sich nach dem benutzten Modifikator."},
    {12, "Dein Leben wird gleich schwerer."},
    {13, "Solange du dem Tod nahe bist, kannst du weder ins Menü gehen noch einen Spielstand laden."},
    {14, "Pass auf dich auf."},
    {15, "Das ist die letzte Runde. Fehler werden nicht mehr verziehen."},
    {16, "Wenn du jetzt stirbst, werden deine DeathRun-Spielstände gelöscht."},
    {17, "Keine zweite Chance mehr."},
    {18, "Willst du weiterspielen? Ich habe nichts dagegen."},
    {19, "Spiel, so lange du willst, aber vergiss nicht, das Wurmloch zu betreten."},
    {20, "Denk daran: Es gibt keine zweite Chance mehr."},
});

}  // namespace text
