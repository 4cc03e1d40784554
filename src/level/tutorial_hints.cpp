#include "level/tutorial_hints.h"

#include "level/controller_object.h"

static void teach(int hint) {
  for (ControllerObject& level : all<ControllerObject>()) level.hints.wanted[hint] = true;
}

void tutorial_knife() { teach(hint::knife); }
void tutorial_needles() { teach(hint::needles); }
void tutorial_wrench() { teach(hint::wrench); }
void tutorial_fireball() { teach(hint::fireball); }
void tutorial_plasma() { teach(hint::plasma); }
void tutorial_shaft() { teach(hint::shaft); }
void tutorial_teleball() { teach(hint::teleball); }
void tutorial_voidball() { teach(hint::voidball); }
void tutorial_voidout() { teach(hint::voidout); }
void tutorial_sorcery() { teach(hint::sorcery); }
void tutorial_map() { teach(hint::map); }
void tutorial_modifier_weapon() { teach(hint::modifier_melee); }
void tutorial_modifier_fireball() { teach(hint::modifier_fireball); }
void tutorial_modifier_plasma() { teach(hint::modifier_plasma); }
void tutorial_modifier_teleport() { teach(hint::modifier_tele); }
