#include "text/thoughts.h"

namespace text {

constinit const TextTable<thoughts_count> thoughts = {thoughts_en, thoughts_ru, thoughts_fr, thoughts_by, thoughts_pl, thoughts_ua,
                                          thoughts_de, thoughts_hu, thoughts_cz, thoughts_es, thoughts_no};

}  // namespace text
