#pragma once

#include "entities/core/job_entity.h"

// Removes others by name, then fires its target. A class for its kinds to share, not an object type of its own.
class DestroyingEntity : public JobEntity {
 public:
  std::string e_destroy_target;
  bool e_destroy_self = false;  // it goes as well, once it has fired

  void initialize() override { external_audio.setup(0, x, y); }
  void step() override;

 protected:
  static void destroying(ObjectType& type);

  void entity_dojob() override;
  virtual void destroy_targets();
  void fire() override;

  bool e_term_destroy = false;  // it has fired
};
