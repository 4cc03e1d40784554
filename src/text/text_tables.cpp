#include "text/deathrun.h"
#include "text/dialogue.h"
#include "text/encounters.h"
#include "text/help.h"
#include "text/inspector.h"
#include "text/menu.h"
#include "text/messages.h"
#include "text/statistics.h"
#include "text/thoughts.h"
#include "text/voice.h"

namespace text {

constinit const TextTable<deathrun::count> deathrun_message = {EVERY_LANGUAGE(deathrun::)};
constinit const TextTable<dialogue::count> diag = {EVERY_LANGUAGE(dialogue::)};
constinit const TextTable<encounter::count> encounters = {EVERY_LANGUAGE(encounter::)};
constinit const TextTable<topic::count> help_paragraph = {EVERY_LANGUAGE(topic::)};
constinit const TextTable<help::count> help_text = {EVERY_LANGUAGE(help::)};
constinit const TextTable<inspector::count> exp_objects = {EVERY_LANGUAGE(inspector::)};
constinit const TextTable<menu::count> menu_text = {EVERY_LANGUAGE(menu::)};
constinit const TextTable<pause::count> pause_text = {EVERY_LANGUAGE(pause::)};
constinit const TextTable<save_menu::count> save_text = {EVERY_LANGUAGE(save_menu::)};
constinit const TextTable<workshop::count> workshop_text = {EVERY_LANGUAGE(workshop::)};
constinit const TextTable<notice::count> extra_misc = {EVERY_LANGUAGE(notice::)};
constinit const TextTable<figure::count> stats = {EVERY_LANGUAGE(figure::)};
constinit const TextTable<thought::count> thoughts = {EVERY_LANGUAGE(thought::)};
constinit const TextTable<voice::count> player_vo = {EVERY_LANGUAGE(voice::)};

}  // namespace text
