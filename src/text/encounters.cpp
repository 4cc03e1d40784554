#include "text/encounters.h"

namespace text {

constinit const TextTable<22> encounters = {
    encounters_en, encounters_ru, encounters_fr, encounters_by, encounters_pl, encounters_ua,
    encounters_de, encounters_hu, encounters_cz, encounters_es, encounters_no};

}  // namespace text
