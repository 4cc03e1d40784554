#include "entities/world/sounding_entity.h"

#include "core/globals_game.h"

void SoundingEntity::sounding(ObjectType& type) {
  VariableDeclaration(type, "e_sound_type", &SoundingEntity::e_sound_type);
  VariableDeclaration(type, "e_sound_loop", &SoundingEntity::e_sound_loop);
  VariableDeclaration(type, "e_sound_fadeup", &SoundingEntity::e_sound_fadeup);
  VariableDeclaration(type, "e_sound_fadedown", &SoundingEntity::e_sound_fadedown);
  VariableDeclaration(type, "e_term_chain", &SoundingEntity::e_term_chain);
}

void SoundingEntity::on_activate() {
  if (!accept_call()) return;
  e_activated = !e_activated;
  entity_dojob();
}

void SoundingEntity::step() {
  if (global::game_freeze) return;
  entity_dojob();
  count_down();
}

void SoundingEntity::entity_dojob() {
  if (!e_sound_loop) {
    if (e_activated) play(false);
    e_activated = false;
  } else if (!e_activated) {
    e_term_loop_ = false;
    external_audio.stop(e_sound_fadedown);  // a fade goes on as long as it is asked for
  } else if (!e_term_loop_) {
    play(true);
    e_term_loop_ = true;
  } else if (!sound::playing(external_audio.audio_instance)) {
    e_activated = false;  // somebody else has stopped it
  }
  entity_setchain();
}

void SoundingEntity::play(bool loop) {
  if (last_was_loop_) external_audio.stop();  // nobody else would end it
  last_was_loop_ = loop;
  play_sound({.loop = loop, .kind = e_sound_type, .on_emitter = is_heard_from_its_place(), .fade_in = e_sound_fadeup});
  e_term_chain = true;
}

// Of several that it has started the last one counts.
void SoundingEntity::entity_setchain() {
  if (!e_term_chain || sound::playing(external_audio.audio_instance)) return;
  e_term_chain = false;
  if (!cooling()) begin_firing();
}
