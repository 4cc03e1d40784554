#include "text/thoughts.h"

namespace text {

constinit const TextRow<34> thoughts_de = texts({
    {0, "Sie warten auf mich. Gleich hinter diesem Wald bin ich zu Hause."},
    {1, "Sieh nicht hin... Mir dreht sich der Kopf."},
    {2, "Es riecht nach Sommer. Ich kann wieder denken."},
    {3, "Au! Dornen. Ich sollte die Wunde verbinden."},
    {4, "Hinter dem Zaun geht etwas um. Leise jetzt."},
    {5, "Es frisst und sieht mich nicht. Von hinten, mit aller Kraft..."},
    {6, "Dieses Zeichen wird sich an mich erinnern."},
    {7, "In den Fenstern brennt Licht. Ich bin fast zu Hause."},
    {8, "Der Vorbau ist abgeschlossen. Sein Schlüssel hängt unten in der Diele."},
    {9, "Ich kenne diesen Ort. Es ist mein eigener Kopf."},
    {10, "Dieses Herz schlägt für mich. Es will seine Splitter zurück."},
    {11, "Je mehr es davon bekommt, desto mehr von mir kommt nach Hause."},
    {12, "Der Tisch ist noch nicht gedeckt. Für fünf, wie jedes Jahr."},
    {13, "Abgeschlossen. Die Spuren kehren hier um, zu den Laternen."},
    {14, "Das gehört meinen Freunden. Jemand hat es gesammelt."},
    {15, "Ein Schlüssel unter Glas, und daneben drei leere Plätze."},
    {16, "Der Kurator... Er stand in dieser Ecke."},
    {17, "Die Glut glimmt noch. Ein Feuer, das ich anzünde, führt mich zurück."},
    {18, "Hinter der Brücke ist Licht. Dort muss es hinausgehen."},
    {19, "Tageslicht hinter diesem Gitter! Der Schlüssel muss irgendwo am See sein."},
    {20, "Im Nordosten brennt ein grünes Licht über einer Maschine. Sie könnte mich von hier fortbringen."},
    {21, "Der Weg hinaus liegt im Herzen dieser Maschine. Erst muss sie stillstehen."},
    {22, "Von innen verriegelt. Die Glocke im Turm würde wecken, wer da drin sitzt."},
    {23, "Der Schlüssel einer Gruft. Ihre Tür muss am Ende der langen Galerie im Westen sein."},
    {24, "Drei Türen hinter meiner eigenen Stirn. Der Ausgang liegt hinter der mittleren."},
    {25, "Die Lichter zählen. Wenn das letzte umspringt, geht diese Tür auf."},
    {26, "Abel! Er hat in der Kälte auf mich gewartet."},
    {27, "Dismas und seine Mausefallen. Ich sollte aufpassen, wohin ich trete."},
    {28, "Abgeschlossen. Den Schlüssel hat Gestas. Er liest in der Bibliothek."},
    {29, "Abels Eier verbrennen, wenn niemand den Herd ausmacht."},
    {30, "Abgeschlossen. Claudia hat den Schlüssel, im Kinderzimmer."},
    {31, "Das hat mir fast den Verstand genommen. Die Pflanzen und Kristalle hier geben mir etwas davon zurück."},
    {32, "Das ist ein Mund. In seinem linken Winkel schimmert es blau wie eine Träne."},
    {33, "Das rote Ding tut weh, ohne mich zu berühren. Ich darf es nicht ansehen!"},
});

}  // namespace text
