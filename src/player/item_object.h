#pragma once

#include <optional>
#include <vector>

#include "core/cursor_name.h"
#include "core/service_statistics.h"
#include "core/variable_notes.h"
#include "effects/legacy_particles.h"
#include "player/pickable_object.h"
#include "runtime/color.h"
#include "runtime/sound.h"
#include "text/messages.h"

// A pickup that counts toward the level's items and scores. A kind says in its constructor what it is and how it
// shines, and in item_get() what it does to the player.
class ItemObject : public PickableObject {
  OBJECT(ItemObject, "obj_item", PickableObject)
  CURSOR_NAME(named_by_e_inspector)
  VARIABLE(bool, randomrun_immunity, false)  // random runs leave it as it is
  VARIABLE(Sound, item_sound, "sound_NULL")
  MAPS_LEAVE_OUT("item_sound")
  VARIABLE(int, item_scorename, text::notice::nothing_new)  // the text that is shown: an entry of extra_misc
  VARIABLE(double, item_score, 25)
  VARIABLE(bool, got_by_player, false)
  VARIABLE_NOT_SAVED(double, image_indexx, 0)    // frame of what flickers beneath it
  VARIABLE_NOT_SAVED(double, visionAlpha, 0)   // of its second frame, which pulses over the first

  void created() override;
  void step() override;
  void draw() override;
  void clean_up() override;

  void pickup() override;
  virtual void item_get() {}  // may still change the score and the text

  void show_score() const;

 protected:
  struct Kind {
    Sound sound;
    double score;
    text::notice::Id text;
    Statistic statistic;
    const char* inspector;
    Sprite slices;
  };
  void be(const Kind& kind);

  // Particles as it is taken.
  struct Burst {
    ParticleType type;
    int count;
    std::optional<Color> tint = {};
  };
  std::vector<Burst> burst;

  // Pages that whirl around magic.
  struct Sparks {
    Color color;
    double across, up, down;
    double timer = 1;
  };
  std::optional<Sparks> sparks;

  // What flickers beneath it.
  struct Flicker {
    Sprite sprite;
    Color tint;
    double speed;  // frames per unit
    int first, end;
  };
  std::optional<Flicker> flicker;

  // Its second frame comes and goes over the first.
  struct Pulse {
    double shown_for, hidden_for;  // units
    bool rising = true;
    double timer = 0;
  };
  std::optional<Pulse> pulse;

  double frames_per_unit = 0;  // of its own animation

 private:
  void animate();

  std::optional<Statistic> statistic_;
};
