#pragma once

#include <optional>

#include "player/pickable_object.h"
#include "runtime/sound.h"

// A pickup that counts toward the level's items and scores. A kind says what it is in its constructor and what it does
// in item_get().
class ItemObject : public PickableObject {
  OBJECT(ItemObject, "obj_item", PickableObject)
  VARIABLE(bool, randomrun_immunity, false)  // random runs leave it as it is
  VARIABLE_NOT_SAVED(Sound, item_sound, "sound_NULL")
  VARIABLE_NOT_SAVED(int, item_scorename, 61)  // entry of the table of messages that is shown
  VARIABLE_NOT_SAVED(double, item_score, 25)
  VARIABLE_NOT_SAVED(bool, got_by_player, false)

  void created() override;
  void clean_up() override;

  void pickup() override;
  virtual void item_get() {}  // may still change the score and the text
};
