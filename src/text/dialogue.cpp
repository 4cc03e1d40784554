#include "text/dialogue.h"

namespace text {

constinit const TextTable<373> diag = {diag_en, diag_ru, diag_fr, diag_by, diag_pl, diag_ua,
                                       diag_de, diag_hu, diag_cz, diag_es, diag_no};

}  // namespace text
