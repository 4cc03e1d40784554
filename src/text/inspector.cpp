#include "text/inspector.h"

namespace text {

constinit const TextTable<names_count> exp_objects = {exploreables_en, exploreables_ru, exploreables_fr,
                                              exploreables_by, exploreables_pl, exploreables_ua,
                                              exploreables_de, exploreables_hu, exploreables_cz,
                                              exploreables_es, exploreables_no};

}  // namespace text
