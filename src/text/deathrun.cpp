#include "text/deathrun.h"

namespace text {

constinit const TextTable<21> deathrun_message = {
    deathrun_en, deathrun_ru, deathrun_fr, deathrun_by, deathrun_pl, deathrun_ua,
    deathrun_de, deathrun_hu, deathrun_cz, deathrun_es, deathrun_no};

}  // namespace text
