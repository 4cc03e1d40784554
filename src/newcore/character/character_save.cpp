#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"
#include "newcore/game_controller.h"

// How the new core's rooms remember who stood in them.

namespace {

constexpr const char* kept_variables[] = {
    "z", "direction", "image_xscale", "image_yscale", "config_file", "name", "target", "wounds", "sanity", "toxins",
    "wandering_distance", "wandering_minwait", "wandering_maxwait"};

struct StateWord {
  const char* word;
  AbstractState* state;
};

// Everything else begins anew as idleness, the last.
std::vector<StateWord> words_for(CharacterStates& state) {
  return {{"dead sanity", &state.dead_sanity}, {"dead toxins", &state.dead_toxins}, {"dead wounds", &state.dead_wounds},
          {"dead gibbed", &state.dead_gibbed}, {"scared", &state.scared},           {"idle", &state.idle}};
}

}  // namespace

Record CharacterObject::get_data_to_save() {
  Record record({{"x", x()}, {"y", y()}});
  for (const char* name : kept_variables) record[name] = get(name);
  record["is_player"] = is_player;
  record["state"] = "idle";
  if (body())
    for (const StateWord& known : words_for(body_->state))
      if (body_->state_machine.is_state(known.state)) record["state"] = known.word;
  return record;
}

void CharacterObject::set_data_from_save(const Value& value) {
  const Record* record = value.as_record();
  if (!record) return;
  for (const char* name : kept_variables)
    if (const Value* kept = record->find(name)) set(name, *kept);
  if (const Value* kept = record->find("is_player")) is_player = kept->truth();
  if (!body()) return;
  if (is_player) {
    new_core().player_controller.set_player_character_by_id(0, this);
  } else {
    const std::vector<StateWord> words = words_for(body_->state);
    const std::string word = record->get("state").text();
    const auto known = std::ranges::find_if(words, [&](const StateWord& state) { return state.word == word; });
    body_->state_machine.set_state(known == words.end() ? &body_->state.idle : known->state, false, false);
  }
  if (is_dead()) body_->sprite_manager.go_to_last_frame();
}
