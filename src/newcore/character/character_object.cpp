#include "newcore/character/character_object.h"

#include <cmath>

#include "core/globals_game.h"
#include "newcore/character/character_body.h"
#include "newcore/character/character_debug.h"
#include "newcore/character/heights.h"
#include "newcore/game_controller.h"
#include "newcore/get_chance.h"
#include "newcore/render/blood_splatter_object.h"
#include "newcore/render/decals.h"
#include "newcore/time_step.h"

CharacterObject::CharacterObject() {
  mask_index = "spr_collision_mask_12";
  image_speed = 0;
}

CharacterObject::~CharacterObject() = default;

CharacterBody* CharacterObject::body() {
  if (body_ || config_file.empty() || gone()) return body_.get();
  std::unique_ptr<CharacterFile> file = read_character_file(config_file);
  if (!file) {
    remove();
    return nullptr;
  }
  config = file->config;
  solid = config.solid;
  height = config.height;
  is_player = false;  // nobody leads it yet, whatever its map says
  body_ = std::make_unique<CharacterBody>(*this, std::move(file));
  body_->mask_manager.cache();
  update_depth();
  body_->state_machine.set_state(&body_->state.idle, true, false);
  return body_.get();
}

void CharacterObject::created() { body(); }

void CharacterObject::begin_step() {
  if (!body()) remove();
}

bool CharacterObject::is_scared() { return body() && sanity <= body_->config.fear_boundary; }

bool CharacterObject::is_stunned() {
  if (!body()) return false;
  return body_->state_machine.is_state(&body_->state.stunned) || (is_player && body_->state.controlled.is_stunned());
}

void CharacterObject::step() {
  if (!body_) return;
  const double step = new_core_step();
  if (!global::game_freeze) {
    body_->mask_manager.update();
    body_->state_machine.update_state(step);
  }
  keep_out_of_others();
  if (!is_dead()) regenerate(step);
}

void CharacterObject::keep_out_of_others() {
  if (!solid) return;
  std::vector<Instance*> others;
  collision::all_at(*this, x, y, type(), others);
  for (const Instance* other : others)
    if (other->solid && is_within_height(*other, z)) exit_solid(*this);
}

void CharacterObject::regenerate(double step) {
  const CharacterConfig& config = body_->config;
  const auto grow = [step](double& meter, double speed) {
    if (meter < 100) meter = clamped(meter + speed * step, 0, 100);
  };
  grow(wounds, config.health_regain_speed);
  grow(sanity, config.sanity_regain_speed);
  grow(toxins, config.toxins_regain_speed);
}

void CharacterObject::get_damage(const CharacterDamage& damage, CharacterObject* attacker, const Reaction& reaction) {
  if (is_dead() || !body()) return;
  if (reaction.blood) burst_blood(attacker);
  if (is_player) {
    if (reaction.camera_shake)
      new_core().camera.damage.get_damage(std::max({damage.physical, damage.mental, damage.toxic}));
    if (reaction.pain_overlay) new_core().player_gui.overlay_pain.start();
  }
  if (AbstractState* death = death_by(damage, attacker)) return body_->state_machine.set_state(death, true, false);
  if (reaction.pain_voice) cry_of_pain();
  if (get_chance(damage.stun_chance)) be_stunned(seconds(damage.stun_duration));
  if (!is_player && !is_stunned()) react_to(attacker, reaction.scare);
}

// Null when it lives on.
AbstractState* CharacterObject::death_by(const CharacterDamage& damage, CharacterObject* attacker) {
  const CharacterConfig& config = body_->config;
  CharacterStates& state = body_->state;
  const double physical = std::floor(damage.physical / (1 + config.armor));
  const bool is_torn_apart = physical > wounds * 4;
  sanity = std::max(0.0, sanity - std::floor(damage.mental / (1 + config.mental_toughness)));
  toxins = std::max(0.0, toxins - std::floor(damage.toxic / (1 + config.immunity)));
  wounds = std::max(0.0, wounds - physical);
  if (is_torn_apart) {
    state.dead_gibbed.splatter_set(attacker, 45);
    return &state.dead_gibbed;
  }
  if (wounds == 0) return &state.dead_wounds;
  if (toxins == 0) return &state.dead_toxins;
  return sanity == 0 ? &state.dead_sanity : nullptr;
}

void CharacterObject::cry_of_pain() {
  const std::vector<SoundChoice>& pain = body_->file->sounds.pain;
  if (!pain.empty()) body_->audio_manager.play_voice(pain[stage_of_wounds(wounds, pain.size())], 1);
}

void CharacterObject::be_stunned(double duration) {
  if (is_player) return body_->state.controlled.be_stunned(duration);
  body_->state.stunned.set_stun_duration(duration);
  body_->state_machine.set_state(&body_->state.stunned, true, true);
}

void CharacterObject::react_to(CharacterObject* attacker, bool may_be_scared) {
  CharacterStates& state = body_->state;
  const CharacterConfig& config = body_->config;
  const bool is_afraid = (is_scared() && get_chance(config.fearfulness)) || config.aggression == -1;
  if (is_afraid && may_be_scared) {
    state.scared.set_scare_source(attacker);
    body_->state_machine.set_state(&state.scared, false, false);
  } else if (attacker && !cowers(*this) && config.aggression >= 0) {
    state.aggression.set_attacking_target(*attacker);
    body_->state_machine.set_state(&state.aggression, false, false);
  }
}

void CharacterObject::burst_blood(const Instance* source) {
  if (!body()) return;
  GameController& core = new_core();
  const CharacterSheets& sheets = body_->file->sheets;
  core.particle_controller.burst_particles(x + sheets.xoffset, y + sheets.yoffset,
                                           core.asset_manager.import_particle("particles/blood.json"), 50);
  add_decal("spr_blood_splatters", chance::whole(0, sprites::frames("spr_blood_splatters") - 1), x, y);
  burst_splatters({3, 0.25, 0.5, 0.5, 1.5, 2, 6}, source);
}

void CharacterObject::burst_splatters(const Splatters& splatters, const Instance* source, double spread) {
  if (!body()) return;
  const CharacterSheets& sheets = body_->file->sheets;
  const int turn = static_cast<int>(spread / 2);
  double way = source ? direction_to(source->x, source->y, x, y) + chance::whole(-turn, turn) : chance::whole(0, 360);
  for (int i = 0; i < splatters.number; ++i) {
    if (i > 0) way += chance::whole(-turn, turn);
    auto& drop = create<BloodSplatterObject>(x, y, depth);
    drop.set_height(sheets.height + sheets.yoffset);
    drop.set_splatter_size(splatters.smallest, splatters.largest);
    drop.set_move_speed(splatters.slowest, splatters.fastest);
    drop.set_z_speed(splatters.lowest_rise, splatters.highest_rise);
    drop.set_direction(way);
  }
}

void CharacterObject::heal_all() { wounds = sanity = toxins = 100; }

void CharacterObject::revive_character() {
  if (is_dead() && body()) body_->state_machine.set_state(&body_->state.idle, false, false);
  heal_all();
}

void CharacterObject::set_position(double new_x, double new_y) {
  x = new_x;
  y = new_y;
  exit_solid(*this);
  has_moved();
}

void CharacterObject::has_moved() {
  update_depth();
  if (body_) body_->audio_manager.emitter.set_position(x, y);
}

void CharacterObject::hear_noise(double noise_x, double noise_y) {
  if (is_dead() || (noise_x == x && noise_y == y) || !body() || !get_chance(body_->config.curiosity)) return;
  CharacterStates& state = body_->state;
  const StateMachine& machine = body_->state_machine;
  if (machine.is_state(&state.aggression) || machine.is_state(&state.stunned)) return;
  if (machine.is_state(&state.controlled) && (state.controlled.is_walking() || state.controlled.is_stunned())) return;
  if (machine.is_state(&state.idle)) state.idle.stop_sneaking();
  direction = direction_to(x, y, noise_x, noise_y);
}

void make_noise(double x, double y, double radius) {
  for (CharacterObject& character : all<CharacterObject>())
    if (distance_between(character.x, character.y, x, y) <= radius) character.hear_noise(x, y);
}

void CharacterObject::draw() {
  if (body_) body_->state_machine.current_state->draw_state(x, y);
}

void CharacterObject::draw_gui() {
  if (debug && body_) draw_character_debug(*this);
}
