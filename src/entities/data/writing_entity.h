#pragma once

#include "entities/core/job_entity.h"

// Writes values into variables of others, then fires its target. The cooldown holds back only the firing. A class for
// its kinds to share, not an object type of its own.
class WritingEntity : public JobEntity {
 public:
  WritingEntity() { e_refresh = 30; }

  void initialize() override { external_audio.setup(0, x, y); }

 protected:
  void entity_dojob() override;
  virtual void write() = 0;

  // One value; the text instead of it, unless that is "". Left out without a target or a variable.
  void assign(const std::string& target, const std::string& parameter, const Value& value, const std::string& text);
};
