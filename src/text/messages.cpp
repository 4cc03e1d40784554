#include "text/messages.h"

namespace text {

constinit const TextTable<63> extra_misc = {extras_en, extras_ru, extras_fr, extras_by,
                                            extras_pl, extras_ua, extras_de, extras_hu,
                                            extras_cz, extras_es, extras_no};

}  // namespace text
