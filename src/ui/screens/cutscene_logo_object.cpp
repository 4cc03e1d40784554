#include "ui/screens/cutscene_logo_object.h"

#include <algorithm>
#include <iterator>

#include "core/calendar.h"
#include "core/game_centre.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/screen_anchors.h"
#include "core/screens.h"
#include "level/room_changes.h"
#include "runtime/draw.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"

namespace {

const FilmShown logo(exists<CutsceneLogoObject>, film_end::usual, skip<CutsceneLogoObject>);

constexpr const char* pictures_group = "tg_cinematic_logo";

// Frames at which a picture flashes up in the dark, to the beats of the sound. Then they run on without a gap.
constexpr int flashes[] = {8,  16, 18, 26, 28, 36, 38, 41, 43, 51, 53, 61,
                           64, 71, 73, 76, 78, 86, 88, 96, 98, 106, 108};
constexpr int run_begins = 109, run_ends = 187, last_picture = 101;

int picture_at(int frame) {
  if (frame >= run_ends) return last_picture;
  if (frame >= run_begins) return frame - run_begins + static_cast<int>(std::size(flashes));
  const auto flash = std::ranges::find(flashes, frame);
  return flash == std::end(flashes) ? -1 : static_cast<int>(flash - flashes);
}

}  // namespace

void CutsceneLogoObject::created() {
  global::game_outside_frame = true;
  depth = game_centre()->depth + 1;
  sprites::prefetch_group(pictures_group);
  sound::stop_all();
  sound::play(is_anniversary() ? Sound("music_specialOrvane") : Sound("sound_FX_logo"));
}

void CutsceneLogoObject::skip() {
  global::game_outside_frame = false;
  sound::stop("sound_FX_logo");
  suppress_room_goto("rm_menu_main");
}

void CutsceneLogoObject::step() {
  if (frame_current_ < run_ends)
    frame_current_ += 0.5 * frame_units();
  else if (approach(frame_alpha_, 1, 0.02) && (image_timer_ += frame_units()) > 30)
    skip();
}

void CutsceneLogoObject::draw_gui() {
  const draw::Keep keep;
  constexpr double left = -80, top = -16, right = left + 479, bottom = top + 269;
  window_draw_borders();
  draw::pane(left, top, right, bottom, color::black);
  const int picture = picture_at(static_cast<int>(frame_current_));
  if (picture < 0) return;
  draw::sprite("cin_logo", picture, left, top);
  draw::pane(left, top, right, bottom, color::black, frame_alpha_);
}

void CutsceneLogoObject::clean_up() {
  global::game_outside_frame = false;
  sound::stop("sound_FX_logo");
  sprites::flush_group(pictures_group);
}
