#pragma once

#include <cmath>

#include "core/globals_game.h"
#include "core/saved_games.h"
#include "core/variable_notes.h"
#include "effects/legacy_particles.h"
#include "entities/core/full_room.h"
#include "entities/core/instance_selectors.h"
#include "entities/core/relay_entity.h"
#include "entities/core/tiled_parse_object.h"
#include "player/player_object.h"
#include "runtime/numbers.h"
#include "world/props/illusionary_error_object.h"

// Makes a monster, an item, a prop or another entity where it stands, each time it is activated.
class SpawnerEntity : public RelayEntity {
  OBJECT(SpawnerEntity, "ent_spawner", RelayEntity)
  SHARED_FIELDS(activation, timers, sorting, falloff)
  SAVES_MAY_LACK("e_set_tag")
  VARIABLE(std::string, e_spawn, "")  // the type
  VARIABLE(bool, e_fx, true)          // it appears in a puff
  VARIABLE(bool, e_destroy_self, false)

  // What the new thing is given; "" and 0 leave it its own.
  VARIABLE(Value, e_set_dir, 0)  // degrees, "!Player", or the name of whom it faces
  VARIABLE(double, e_set_dmg, 0)
  VARIABLE(std::string, e_set_drop, "")
  VARIABLE(std::string, e_set_name, "")
  VARIABLE(std::string, e_set_tag, "")
  VARIABLE(std::string, e_set_target, "")
  VARIABLE(std::string, e_set_spawn, "")

  // Any other of its variables, by name.
  VARIABLE(bool, e_set_parameters, false)
  std::array<std::string, 20> parameters;
  std::array<Value, 10> first_values = object_detail::filled<Value, 10>(0);
  std::array<Value, 10> last_values = object_detail::filled<Value, 10>("");
  static inline const VariableDeclaration parameters_declared_[] = {
      {type(), "e_set_parm_", &Self::parameters, {.first = 1, .digits = 2}},
      {type(), "e_set_value_", &Self::first_values, {.first = 1, .digits = 2}},
      {type(), "e_set_value_", &Self::last_values, {.first = 11, .digits = 2}},
  };

  void initialize() override { external_audio.gain(0); }

  void step() override {
    Super::step();
    if (!global::game_freeze && e_term_destroy_ && e_destroy_self) retire();
  }

 protected:
  void on_activate() override {
    if (!accept_call() || cooling()) return;
    e_term_destroy_ = false;
    if (!e_sound.empty()) {
      e_sound = external_audio.cache(e_sound, e_assets_folder);
      sound::play_at(x, y, external_audio.index(), {.priority = 9}, sound_reach());
    }
    if (!e_spawn.empty() && !room_is_full()) {
      Instance& made = make();
      turn(made);
      endow(made);
      if (e_fx) part_item_drop(*this);
    }
    begin_firing();
  }

  // Its sound came with the thing.
  void fire() override {
    EntityObject::fire();
    e_term_destroy_ = true;
  }

 private:
  Instance& make() {
    const std::string name = tiled_parse_object(e_spawn);
    const ObjectType* type = ObjectType::named(name);
    Instance& made = type ? create(*type, std::floor(x), std::floor(y), depth) : create_error(*this, name, "e_spawn");
    keep_in_saves(made);
    return made;
  }

  void turn(Instance& made) const {
    if (!e_set_dir.is_text()) {
      made.direction = e_set_dir.number();
      return;
    }
    const std::string& name = e_set_dir.as_text();
    const Instance* faced = name == "!Player" ? first<PlayerObject>() : somebody_named(name);
    if (faced) made.direction = direction_to(made.x, made.y, faced->x, faced->y);
  }

  void endow(Instance& made) const {
    const std::pair<const char*, const std::string&> texts[] = {
        {"e_name", e_set_name}, {"e_target", e_set_target}, {"drop", e_set_drop},
        {"e_spawn", e_set_spawn}, {"e_tag", e_set_tag}};
    for (const auto& [variable, text] : texts)
      if (!text.empty()) made.set(variable, text);
    if (e_set_dmg != 0) made.set("dmg", e_set_dmg);
    if (!e_set_parameters) return;
    for (std::size_t i = 0; i < parameters.size(); ++i)
      if (!parameters[i].empty()) made.set(parameters[i], i < 10 ? first_values[i] : last_values[i - 10]);
  }

  bool e_term_destroy_ = false;  // it has fired
};
