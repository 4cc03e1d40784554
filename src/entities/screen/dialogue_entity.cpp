#include "entities/screen/dialogue_entity.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "core/device_in_hand.h"
#include "core/fonts.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "entities/screen/dialogue_texts.h"
#include "entities/targets.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/level_map.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_voices.h"
#include "runtime/draw.h"
#include "runtime/keyboard.h"
#include "runtime/numbers.h"

// Below the player, where no button for fingers lies.
static constexpr struct {
  double x, y, width;
} free_middle{48, 144, 216};

// Words without a box grow upward from there.
static constexpr double above_names_under_cursor = 222;

// Between two firings, in thirtieths of a second: it keeps off hasty presses. Whoever sets a longer time means it.
static constexpr double usual_refresh = 30;

DialogueEntity::DialogueEntity() {
  e_delay = 3;
  e_refresh = usual_refresh;
  e_sound = "snd_menu_typing";
}

void DialogueEntity::initialize() {
  for (DialoguePicture* picture : {&e_background, &e_portrait, &e_option_spr, &e_answer_spr}) picture->initialize();
  constexpr int voice = 2;
  for (ExternalAssetAudio* sound : {&external_audio, &external_audio_begin_, &external_audio_end_})
    sound->setup(voice, x, y);
}

void DialogueEntity::clean_up() {
  external_audio_begin_.clear();
  external_audio_end_.clear();
  Super::clean_up();
}

void DialogueEntity::on_activate() {
  if (e_progress) return;
  text_reset();
  e_progress = true;
  thought_of_at_.reset();
  if (is_thought()) e_timer_diag = -frame_units();
}

void DialogueEntity::text_reset() {
  language_ = global::config_language;
  font_ = global::config_font;
  page = page_number = option_number = option_pos = 0;
  draw_char = 0;
  page_begins_ = true;
  texts_.clear();
  answers_.clear();
  highlighted_target_.clear();
  end_sound_is_due_ = false;
}

void DialogueEntity::step() {
  if (global::game_freeze) return;
  obey_request();
  if (is_said_in_passing() && !player_alive()) e_progress = false;  // nor does she take it up again once she is back
  if (e_progress && is_thought()) take_turn();
  if (e_progress && !is_covered()) talk();
  count_down();
}

// Words without a box, at the foot of a level that fingers play.
bool DialogueEntity::would_lie_under_buttons() const {
  return device_in_hand() == Device::fingers && !global::sequence_enabled && !e_background.is_shown() && e_diag_Y >= 160;
}

void DialogueEntity::talk() {
  if (language_ != global::config_language || font_ != global::config_font) text_reset();
  // The press that opens a box doesn't turn its page as well.
  const bool just_opened = texts_.empty();
  if (just_opened) e_timer_diag = 0;
  if (between_buttons_ != would_lie_under_buttons()) {
    between_buttons_ = !between_buttons_;
    texts_.clear();  // the lines have another width now
  }
  text_setup();
  const bool key_pressed =
      hears_presses(Screen::level) && (keyboard::pressed(key::space) || keyboard::pressed(key::enter));
  // Whom a scene holds can't walk away from a page that nobody else turns.
  const bool turned_by_keys = e_diag_skip || (global::sequence_enabled && !turns_by_itself());
  if (turned_by_keys && !just_opened && player_alive() && (key_pressed || global::interaction_dialogues)) textbox_flip();
  if (timer_sound_ > 0) timer_sound_ -= frame_units();
  const bool was_typed = page_is_typed();
  type_on();
  if (was_typed) wait_for_reader();
  if (key_pressed && player_alive() && offers_options()) sound::play("snd_menu_select");
}

void DialogueEntity::text_setup() {
  if (texts_.empty() && e_diag_player) sound::stop(global::player_dialogue_current);
  read_pages();
  read_options();
}

// Properties, tables and files may change while the box is open.
void DialogueEntity::read_pages() {
  const DialogueTexts source(e_text_file, e_assets_folder);
  std::size_t count = 0;
  const auto show = [&](std::string text) {
    if (count == texts_.size() || texts_[count].text() != text) {
      draw::set_font(global::font_default);
      const double width = between_buttons_ ? std::min<double>(e_text_width, free_middle.width) : e_text_width;
      DialoguePage page(std::move(text), width, letter_motion());
      if (count == texts_.size())
        texts_.push_back(std::move(page));
      else
        texts_[count] = std::move(page);
    }
    ++count;
  };
  for (const Page& page : pages)
    if (std::optional<std::string> text = source.text(page.line, page.text)) show(std::move(*text));
  if (count == 0) show("");
  texts_.erase(texts_.begin() + static_cast<std::ptrdiff_t>(count), texts_.end());
  page_number = static_cast<int>(count);
  page = std::clamp(page, 0, page_number - 1);
  draw_char = clamped(draw_char, 0, shown_page().length());
}

void DialogueEntity::read_options() {
  const DialogueTexts source(e_option_file, e_assets_folder);
  answers_.clear();
  for (const Option& option : options)
    if (std::optional<std::string> text = source.text(option.line, option.text))
      answers_.push_back({std::move(*text), option.target});
  option_number = static_cast<int>(answers_.size());
  option_pos = std::clamp(option_pos, 0, std::max(0, option_number - 1));
}

void DialogueEntity::type_on() {
  if (page_is_typed())
    run_out(e_timer_pause);
  else
    type_letters();
  if (!end_sound_is_due_ || timer_sound_ > 0 || sound::playing(external_audio.audio_instance)) return;
  e_sound_end = external_audio_end_.play_precache(e_sound_end, e_assets_folder, {.on_emitter = true});
  end_sound_is_due_ = false;
}

std::size_t DialogueEntity::place_of_page() const {
  return static_cast<std::size_t>(std::clamp(page, 0, static_cast<int>(texts_.size()) - 1));
}

void DialogueEntity::type_letters() {
  if (std::exchange(page_begins_, false) && !e_sound_begin.empty()) {
    e_sound_begin = external_audio_begin_.play_precache(e_sound_begin, e_assets_folder, {.on_emitter = true});
    timer_sound_ = e_sound_pause;
  }
  const double before = std::floor(draw_char);
  for (double time = frame_units(); time > 0 && !page_is_typed();) {
    if (e_timer_pause > 0) {
      const double paused = std::min(time, e_timer_pause);
      time -= paused;
      e_timer_pause -= paused;
      continue;
    }
    if (!(e_text_spd > 0)) {  // or the page would never be done
      draw_char = shown_page().length();
      break;
    }
    const double next = std::floor(draw_char) + 1, needed = (next - draw_char) / e_text_spd;
    if (needed > time) {
      draw_char += time * e_text_spd;
      break;
    }
    time -= needed;
    draw_char = next;
    e_timer_pause = pause_behind(shown_page().character(static_cast<int>(next)));
  }
  if (page_is_typed()) end_sound_is_due_ = true;

  const char32_t letter = shown_page().character(static_cast<int>(draw_char));
  if (before == std::floor(draw_char) || letter == ' ' || letter == '\n' || timer_sound_ > 0) return;
  if (!e_sound_poly && sound::playing(external_audio.audio_instance)) return;
  play_sound();
  timer_sound_ = e_sound_pause;
}

// The mark holds the typing once for each sixtieth of a second that a letter takes, unless it ends the page.
double DialogueEntity::pause_behind(char32_t mark) const {
  const double pause = mark == '.'   ? e_text_pause_period
                       : mark == ',' ? e_text_pause_comma
                       : mark == '!' ? e_text_pause_excl
                       : mark == '?' ? e_text_pause_question
                                     : 0;
  return page_is_typed() ? pause : 2 * pause / e_text_spd;
}

void DialogueEntity::wait_for_reader() {
  if (!turns_by_itself()) return;
  e_timer_diag += frame_units();
  if (e_timer_diag < time_to_read()) return;
  e_timer_diag = 0;
  textbox_flip();
}

void DialogueEntity::option_flip(int step) {
  if (!e_progress || option_number < 2 || !offers_options()) return;
  option_pos = (option_pos + step + option_number) % option_number;
  sound::play("snd_menu_switch");
}

bool DialogueEntity::textbox_flip() {
  if (!e_progress) return true;
  if (!accept_call()) return false;
  if (page_is_typed()) {
    if (page == page_number - 1) {
      if (player_alive()) close();
    } else {
      ++page;
      draw_char = 0;
      page_begins_ = true;
    }
  } else if (e_diag_skip && draw_char > 0) {
    draw_char = shown_page().length();
    e_sound_end = external_audio_end_.play_precache(e_sound_end, e_assets_folder, {.on_emitter = true});
  }
  return true;
}

// The answer is the one that the player saw highlighted. Whom a scene holds may wait for what this fires: it comes
// however soon they have closed the talk again.
void DialogueEntity::close() {
  const bool rests_on_purpose = e_refresh < 0 || e_refresh > usual_refresh;
  const bool may_fire = !cooling() || (global::sequence_enabled && !rests_on_purpose);
  if (may_fire && !(e_target.empty() && highlighted_target_.empty())) {
    e_temp_option_target = highlighted_target_;
    begin_firing();
  }
  e_progress = false;
}

void DialogueEntity::fire() {
  Super::fire();
  entity_target_activation(*this, std::exchange(e_temp_option_target, ""));
}

ScreenPlaces DialogueEntity::screen_places() const {
  return {.kind = ScreenKind::dialogue,
          .priority = e_draw_priority,
          .above_hud = e_progress && !global::game_freeze && !is_covered()};
}

// The player plays on meanwhile. In players' maps such boxes keep time with something else.
bool DialogueEntity::is_said_in_passing() const { return !e_diag_skip && !global::gamemode_custommap; }

// What is said in passing waits until the player has put the paper map away, and lets her finish a remark.
bool DialogueEntity::is_covered() const {
  return waits_its_turn() ||
         (is_said_in_passing() && (map_lies_open() || (player_speaks() && !global::sequence_enabled)));
}

LetterMotion DialogueEntity::letter_motion() const {
  return {.wave = e_text_wave,
          .wave_speed = e_text_wave_spd,
          .wave_power = e_text_wave_power,
          .shake = e_text_shake,
          .shortest_shake = e_text_shake_spdMin,
          .longest_shake = e_text_shake_spdMax,
          .shake_power = e_text_shake_power,
          .shake_length = e_text_shake_delay};
}

void DialogueEntity::draw_on_screen() {
  for (DialoguePicture* picture : {&e_background, &e_portrait}) {
    picture->draw(e_assets_folder, e_diag_X, e_diag_Y);
    picture->animate();
  }
  draw::set_font(global::font_default);
  draw::set_align(draw::Horizontal::left, draw::Vertical::top);
  if (offers_options()) draw_options();
  if (texts_.empty()) return;
  const double left = between_buttons_ ? free_middle.x : e_diag_X + e_text_border_L;
  double top = between_buttons_ ? free_middle.y : e_diag_Y + e_text_border_T;
  DialoguePage& shown = texts_[place_of_page()];
  if (is_said_in_passing() && !e_background.is_shown()) {
    top = std::min(top, above_names_under_cursor - shown.height());
    shown.draw_shade(left, top);
  }
  draw::set_color(e_text_col);
  shown.draw(left, top, whole_of(draw_char), letter_motion());
}

// Above the box, a row each.
void DialogueEntity::draw_options() {
  double row = e_diag_Y - e_option_space * option_number - 1;
  draw::set_color(e_option_col);
  for (int i = 0; i < std::ssize(answers_); ++i, row += e_option_space) {
    const Answer& answer = answers_[static_cast<std::size_t>(i)];
    e_option_spr.draw(e_assets_folder, e_diag_X, row);
    if (i == option_pos) {
      e_answer_spr.draw(e_assets_folder, e_diag_X, row);
      highlighted_target_ = answer.target;
    }
    draw::text(e_diag_X + e_option_border_L, row + e_option_border_T, answer.text);
  }
  e_option_spr.animate();
  e_answer_spr.animate();
}
