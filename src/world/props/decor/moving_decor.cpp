#include "core/ambient_loop.h"
#include "core/animation.h"
#include "core/cursor_name.h"
#include "core/game_time.h"
#include "runtime/sprites.h"
#include "world/props/cycler_object.h"
#include "world/props/decor/decor.h"
#include "world/props/illusionary_object.h"
#include "world/props/use_check.h"

namespace {

class CyclerFishDeadObject : public CyclerObject {
  OBJECT(CyclerFishDeadObject, "obj_cycler_fishDead", CyclerObject)
  CURSOR_NAME(89)

  void step() override {
    anim_loop(*this, 0.25, sprites::frames(sprite_index));
    shadow_frame = image_index;
  }
};

// Abel on a chair, looking where the map's maker wants.
class CyclerAbelSeatObject : public CyclerObject {
  OBJECT(CyclerAbelSeatObject, "obj_cycler_abelSeat", CyclerObject)
  CURSOR_NAME(24)
  VARIABLE(std::string, dir, "right")

  CyclerAbelSeatObject() { shadow_bottom = true; }

  void step() override {
    if (std::exchange(seated_, true)) return;
    show_frame(dir == "up" ? 1 : dir == "left" ? 2 : dir == "down" ? 3 : 0);
  }
  COLLISION("obj_cycler_diningChairF", touch_chair) { stand_on(*this, other); }

 private:
  bool seated_ = false;
};

// Swings and rattles in a wind that nobody feels.
class IllusionaryHellChainObject : public IllusionaryObject {
  OBJECT(IllusionaryHellChainObject, "obj_illusionary_hellChain", IllusionaryObject)

  void created() override {
    frames_ = sprites::frames(sprite_index);
    image_index = chance::whole(0, frames_ - 1);
    swing_ = chance::real(0.1, 0.2);
    emitter_ = Emitter::make(x, y);
  }
  void step() override {
    anim_loop(*this, swing_, frames_);
    rattle_.play(*this, emitter_, "sound_FX_chain", 7);
  }
  void clean_up() override { emitter_.free(); }

 private:
  int frames_ = 1;
  double swing_ = 0.1;
  Emitter emitter_;
  AmbientLoop rattle_;
};

class IllusionarySteamWallBrokenObject : public IllusionaryObject {
  OBJECT(IllusionarySteamWallBrokenObject, "obj_illusionary_steamWallBroken", IllusionaryObject)

  IllusionarySteamWallBrokenObject() { depth_offset = 1; }

  void created() override {
    Super::created();
    image_index = sprites::frames(sprite_index) - 1;
  }
};

// Leans at a wall. Whoever uses it sets it swinging to the other side.
class IllusionaryShowelObject : public IllusionaryObject {
  OBJECT(IllusionaryShowelObject, "obj_illusionary_showel", IllusionaryObject)

  void created() override {
    Super::created();
    image_index = 4;
  }
  void step() override {
    if (swings_)
      swing();
    else
      wait_for_use();
  }

 private:
  void wait_for_use() {
    constexpr double reach = 8;
    constexpr int marker = 10;
    if (!used_through_walls(*this, reach, marker)) return;
    sound::play("sound_FX_showel");
    swings_ = true;
  }
  void swing() {
    const double end = leftward_ ? 0 : sprites::frames(sprite_index) - 1;
    image_index += leftward_ ? -world_units() : world_units();
    if (leftward_ ? image_index < end : image_index > end) image_index = end;
    if (image_index != end) return;
    swings_ = false;
    leftward_ = !leftward_;
  }

  bool swings_ = false, leftward_ = true;
};

}  // namespace
