#pragma once

#include "newcore/character/states/aggression_state.h"
#include "newcore/character/states/controlled_state.h"
#include "newcore/character/states/dead_states.h"
#include "newcore/character/states/following_state.h"
#include "newcore/character/states/idle_state.h"
#include "newcore/character/states/scared_state.h"
#include "newcore/character/states/stunned_state.h"

// All that a character can be about.
struct CharacterStates {
  explicit CharacterStates(CharacterBody& body, StateMachine& machine);

  CharacterStateIdle idle;
  CharacterStateAggression aggression;
  CharacterStateStanding standing;
  CharacterStateDead dead_sanity, dead_toxins, dead_wounds;
  CharacterStateDeadGibbed dead_gibbed;
  CharacterStateStunned stunned;
  CharacterStateScared scared;
  CharacterStateFollowing following;
  CharacterStateControlled controlled;
};

bool cowers(CharacterObject& character);  // in fear, and where it is
