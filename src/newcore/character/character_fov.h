#pragma once

#include <vector>

class CharacterObject;
struct CharacterConfig;

// What a character sees: whoever stands near enough, in front of it, and not behind something as high as its eyes.
class CharacterFOV {
 public:
  CharacterFOV(CharacterObject& character, const CharacterConfig& config) : character_(character), config_(config) {}

  std::vector<CharacterObject*> get_instances_in_fov() const;  // the newest first
  bool find_instance_in_fov(CharacterObject* other) const;

 private:
  bool sees(CharacterObject& other) const;

  CharacterObject& character_;
  const CharacterConfig& config_;
};
