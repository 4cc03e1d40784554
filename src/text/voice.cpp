#include "text/voice.h"

namespace text {

constinit const TextTable<36> player_vo = {vo_en, vo_ru, vo_fr, vo_by, vo_pl, vo_ua,
                                           vo_de, vo_hu, vo_cz, vo_es, vo_no};

}  // namespace text
