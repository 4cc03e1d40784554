#include "icons.h"

const SpellIcons melee_icons = {{
                                    "......s .....ss ....ssi .h.ssi. ..hsi.. .nnh... nn.....",
                                    "s...s.. is..is. .i...i. ..s...s s.is..i is.i... .i.....",
                                    "...s..s ...s..s ...isss ...sii. ..si... .rR.... rR.....",
                                },
                                3,
                                spell::melee};

const SpellIcons fireball_icons = {{
                                       "....o.. ..o.o.. ..oOo.. .oOOOo. .oOyOo. .oyyyo. ..ooo..",
                                       "o..O..o .O...O. ...o... ..oOo.. .oOyOo. .oyyyo. ..ooo..",
                                       "O..o..O .O.O.O. ..oyo.. oOyyyOo ..oyo.. .O.O.O. O..o..O",
                                   },
                                   3,
                                   spell::fireball};

const SpellIcons plasma_icons = {{
                                     "..GGG.. .GgggG. GglllgG GglwlgG GglllgG .GgggG. ..GGG..",
                                     "...g... ..GlG.. .G...G. gl.w.lg .G...G. ..GlG.. ...g...",
                                     "l.....G .l...G. ..l.G.. ...G... ..GGG.. .GglgG. ..GGG..",
                                 },
                                 3,
                                 spell::plasma};

const SpellIcons shaft_icons = {{"....ss. ...ss.. ..ss... .sswss. ...ss.. ..ss... .ss....", "", ""}, 1, spell::shaft};

const SpellIcons teleport_icons = {{
                                       "..RRR.. .R...R. R..r..R R.rwr.R R..r..R .R...R. ..RRR..",
                                       "..RRR.. .Rr##R. Rr####R R##w##R R####rR .R##rR. ..RRR..",
                                       "R..r..R .R...R. ...#... r.#w#.r ...#... .R...R. R..r..R",
                                   },
                                   3,
                                   spell::teleport};

const SpellIcons sorcery_icons = {
    {"...c... ..cbc.. ccbBbcc .cb.bc. ..b.b.. .bB.Bb. .B...B.", "", ""}, 1, spell::sorcery};

const std::string_view key_icon = ".sss... s...s.. s...s.. .sss... ..s.... ..sss.. ..sss..";

const std::string_view heart_icon = ".rr.rr. rEr.rrr rrrrrrr rrrrrrR .rrrrR. ..rrR.. ...R...";
const std::string_view drop_icon = "...l... ..lg... ..ggg.. .lgggG. .lgggG. .gggGG. ..GGG..";
const std::string_view eye_icon = "....... ..ccc.. .cwwwc. cwB#Bwc .cwwwc. ..ccc.. .......";
const std::string_view skull_icon = ".iiiii. iiiiiii i##i##i i##i##i iii#iii .iiiii. .i.i.i.";
