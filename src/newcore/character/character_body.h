#pragma once

#include "core/state_machine.h"
#include "newcore/character/character_audio.h"
#include "newcore/character/character_collision_mask.h"
#include "newcore/character/character_file.h"
#include "newcore/character/character_fov.h"
#include "newcore/character/character_movement.h"
#include "newcore/character/character_relationship.h"
#include "newcore/character/character_sprite.h"
#include "newcore/character/states/character_states.h"

// What a character is made of, once its file is known.
struct CharacterBody {
  CharacterBody(CharacterObject& character, std::unique_ptr<CharacterFile> file);

  CharacterObject& character;
  const std::unique_ptr<CharacterFile> file;
  CharacterConfig& config;  // the character's own

  CharacterCollisionMask mask_manager;
  CharacterAudio audio_manager;
  CharacterSprite sprite_manager;
  CharacterMovement movement;
  CharacterRelationship relationship;
  CharacterFOV ai;

  CharacterStates state;
  StateMachine state_machine;
};
