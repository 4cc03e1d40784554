#include "entities/data/programmer_entity.h"

void ProgrammerEntity::write() { assign(e_prog_target, e_prog_parm, e_prog_value, e_prog_string); }
