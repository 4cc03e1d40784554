#include "newcore/character/states/character_states.h"

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"

CharacterStates::CharacterStates(CharacterBody& body, StateMachine& machine)
    : idle(body),
      aggression(body),
      standing(body),
      dead_sanity(body, body.file->animation.death.sanity),
      dead_toxins(body, body.file->animation.death.toxin),
      dead_wounds(body, body.file->animation.death.wounds),
      dead_gibbed(body),
      stunned(body, machine, idle),
      scared(body),
      following(body),
      controlled(body) {}

bool cowers(CharacterObject& character) {
  const CharacterBody* body = character.body();
  return body && body->state_machine.is_state(&body->state.scared);
}
