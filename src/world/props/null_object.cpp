#include "runtime/instances.h"

namespace {

// Nothing: for lists and maps that must name something.
class NullObject : public Instance {
  OBJECT(NullObject, "obj_null", Instance)

  void end_step() override { destroy(); }
};

}  // namespace
