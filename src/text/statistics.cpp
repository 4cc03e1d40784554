#include "text/statistics.h"

namespace text {

constinit const TextTable<9> stats = {stats_en, stats_ru, stats_fr, stats_by, stats_pl, stats_ua,
                                      stats_de, stats_hu, stats_cz, stats_es, stats_no};

}  // namespace text
