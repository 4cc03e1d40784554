#pragma once

#include "newcore/assets/asset_kinds.h"

class CharacterObject;

// The shape with which a character touches others. Characters of equal boxes share one.
class CharacterCollisionMask {
 public:
  CharacterCollisionMask(CharacterObject& character, const MaskDescription& bbox);

  void cache();   // asks for the shape, unless the character keeps that of its type
  void update();  // takes it on once it is there
  void draw(double x, double y, double scale) const;  // its outline

 private:
  bool has_own() const { return bbox_.kind >= MaskDescription::precise && bbox_.kind <= MaskDescription::diamond; }

  CharacterObject& character_;
  const MaskDescription bbox_;
  const Value delivery_ = Value::record();  // where the shape arrives, as "sprite"
};
