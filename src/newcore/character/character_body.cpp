#include "newcore/character/character_body.h"

#include "newcore/character/character_object.h"

CharacterBody::CharacterBody(CharacterObject& character, std::unique_ptr<CharacterFile> file)
    : character(character),
      file(std::move(file)),
      config(character.config),
      mask_manager(character, this->file->bbox),
      audio_manager(character, config),
      sprite_manager(character, this->file->sheets, audio_manager),
      movement(character, config.default_speed),
      relationship(this->file->relationship),
      ai(character, config),
      state(*this, state_machine) {}
