#pragma once

#include "enemies/abel_object.h"

// Abel after the fight.
class AbelWoundedObject : public AbelObject {
  OBJECT(AbelWoundedObject, "obj_abel_wounded", AbelObject)

  void created() override;
};
