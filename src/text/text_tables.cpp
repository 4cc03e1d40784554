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

constinit const TextTable<deathrun_count> deathrun_message = {EVERY_LANGUAGE(deathrun)};
constinit const TextTable<dialogue_count> diag = {EVERY_LANGUAGE(diag)};
constinit const TextTable<encounters_count> encounters = {EVERY_LANGUAGE(encounters)};
constinit const TextTable<topic::count> help_paragraph = {EVERY_LANGUAGE(topic::topic)};
constinit const TextTable<help::count> help_text = {EVERY_LANGUAGE(help::help)};
constinit const TextTable<names_count> exp_objects = {EVERY_LANGUAGE(exploreables)};
constinit const TextTable<menu::count> menu_text = {EVERY_LANGUAGE(menu::menu)};
constinit const TextTable<pause::count> pause_text = {EVERY_LANGUAGE(pause::pause)};
constinit const TextTable<save_menu::count> save_text = {EVERY_LANGUAGE(save_menu::save)};
constinit const TextTable<workshop::count> workshop_text = {EVERY_LANGUAGE(workshop::workshop)};
constinit const TextTable<notice::count> extra_misc = {EVERY_LANGUAGE(notice::extras)};
constinit const TextTable<figure::count> stats = {EVERY_LANGUAGE(figure::stats)};
constinit const TextTable<thoughts_count> thoughts = {EVERY_LANGUAGE(thoughts)};
constinit const TextTable<voice_count> player_vo = {EVERY_LANGUAGE(vo)};

}  // namespace text
