#include "level/tutorial_hints.h"

#include "level/controller_object.h"

static void raise(bool ControllerObject::*hint) {
  for (ControllerObject& level : all<ControllerObject>()) level.*hint = true;
}

void tutorial_knife() { raise(&ControllerObject::hint_knife); }
void tutorial_needles() { raise(&ControllerObject::hint_needles); }
void tutorial_wrench() { raise(&ControllerObject::hint_wrench); }
void tutorial_fireball() { raise(&ControllerObject::hint_fireball); }
void tutorial_plasma() { raise(&ControllerObject::hint_plasma); }
void tutorial_shaft() { raise(&ControllerObject::hint_shaft); }
void tutorial_teleball() { raise(&ControllerObject::hint_teleball); }
void tutorial_voidball() { raise(&ControllerObject::hint_voidball); }
void tutorial_voidout() { raise(&ControllerObject::hint_voidout); }
void tutorial_sorcery() { raise(&ControllerObject::hint_sorcery); }
void tutorial_map() { raise(&ControllerObject::hint_map); }
void tutorial_modifier_weapon() { raise(&ControllerObject::hint_modifier_melee); }
void tutorial_modifier_fireball() { raise(&ControllerObject::hint_modifier_fireball); }
void tutorial_modifier_plasma() { raise(&ControllerObject::hint_modifier_plasma); }
void tutorial_modifier_teleport() { raise(&ControllerObject::hint_modifier_tele); }
