#pragma once

#include "core/position.h"
#include "newcore/character/character_file.h"
#include "runtime/surface.h"

class CharacterAudio;
class CharacterObject;

// Draws a character from sheets that lie over each other, plays its animations with their sounds, and throws its shadow.
class CharacterSprite {
 public:
  CharacterSprite(CharacterObject& character, const CharacterSheets& sheets, CharacterAudio& audio);

  void set_animation(const CharacterAnimation& animation, bool reset = false);
  const CharacterAnimation& animation() const { return *current_animation_; }
  double get_frame_number() const { return static_cast<double>(current_animation_->images.size()); }

  void set_current_frame(double frame);
  void reset_animation();  // to its first frame, which counts as just entered
  void enter_animation_loop();  // the same for a frame that this animation doesn't have
  void go_to_last_frame();
  bool has_entered(int frame) const;  // since the last change, if only to pass it
  bool play_animation(bool loop, double step);  // true when a round, or all of it, has ended

  void draw(double x, double y);
  // The same from one picture of all sheets: as a part of it, as a fan, or as triangles.
  void draw_composed(double x, double y);
  void draw_fan(double x, double y);
  void draw_triangles(double x, double y);
  void drop_basic_shadow() const;
  void drop_shadow(double light_x, double light_y);

  Position draw_offset;
  bool is_maniac = false, is_devoured = false;  // their sheets lie over the others
  double current_frame = 0, previous_frame = -1;

 private:
  template <class Draw>
  void for_each_sheet(Draw&& draw_sheet) const;
  draw::Part cell() const;
  double mirror() const { return current_animation_->mirror ? -1 : 1; }
  Position corner(double x, double y) const;
  draw::Look look() const;
  std::vector<draw::Vertex> quad(double x, double y, Color color, double alpha) const;  // clockwise from the top left
  void update_surface();
  void play_cues(const std::vector<CharacterAnimation::Cue>& cues, bool are_voices);

  CharacterObject& character_;
  const CharacterSheets& sheets_;
  CharacterAudio& audio_;
  const CharacterAnimation* current_animation_;
  Surface surface_;  // all sheets in one
};

// Which of a number of things stands for that many wounds: the first for an unhurt body, the last for a dying one.
std::size_t stage_of_wounds(double wounds, std::size_t stages);  // precondition: there are some
