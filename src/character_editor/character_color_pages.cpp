/*
 * Runs the two pages on which a part of the character gets its colour: one takes it from a picker,
 * the other from three numbers. Both write the colour into color_of_part() at each update, so the
 * choice is visible before it is kept. Keeping it means calling override() on the character and
 * then leaving the page. The number page works on its own components_ and writes the part from
 * them, so a colour that comes from elsewhere must be read back into them. Copying and pasting go
 * through one static colour that both pages share.
 */
#include "character_editor/character_color_pages.h"

#include <algorithm>
#include <utility>

#include "character_editor/color_picker_object.h"
#include "core/device_in_hand.h"
#include "core/fonts.h"
#include "core/game_time.h"
#include "core/globals_camera.h"
#include "input/legacy_gamepad.h"
#include "runtime/draw.h"
#include "runtime/keyboard.h"
#include "ui/menu/menu_host_object.h"

// The field.

void LegacyMenuStateCustomCharacterEditColorPalette::enter_state() {
  LegacyMenuStateCustomCharacterEdit::enter_state();
  color_picker_ = create<ColorPickerObject>(global::camera_x + 32, 56, instance.depth - 1);
}

void LegacyMenuStateCustomCharacterEditColorPalette::update_state(double step) {
  LegacyMenuStateCustomCharacterEdit::update_state(step);
  // The reference can come back empty; the part then keeps the colour it had.
  if (const Instance* picker = color_picker_.instance())
    color_of_part() = static_cast<const ColorPickerObject*>(picker)->rgb_current_pixel;
}

void LegacyMenuStateCustomCharacterEditColorPalette::exit_state() {
  if (Instance* picker = color_picker_.instance()) picker->destroy();
  LegacyMenuStateCustomCharacterEdit::exit_state();
}

void LegacyMenuStateCustomCharacterEditColorPalette::execute_menu_option() {
  // Must come before going back, which drops a colour that has not been kept.
  custom_character_->character.override();
  handle_back_action();
  sound_play("snd_menu_paste");
}

void LegacyMenuStateCustomCharacterEditColorPalette::copy_color() {
  LegacyCustomCharacterOverview::copied_color = color_of_part();
  sound_play("snd_menu_copy");
}

// The page of the part pastes: there the same row is still highlighted.
void LegacyMenuStateCustomCharacterEditColorPalette::paste_color() {
  go_to_previous_state(false, false);
  // This page's own previous_state is still read after leaving, so the page must outlive the call
  // above, and there must be a page behind it.
  static_cast<LegacyMenuState&>(*previous_state).paste_color();
}

void LegacyMenuStateCustomCharacterEditColorPalette::type_color() {
  // The number page opens on top of this one for the same part; its keep() steps back over this
  // page too.
  choose_color(MenuPage::custom_character_color_rgb, character_part);
  sound_play("snd_menu_copy");
}

void LegacyMenuStateCustomCharacterEditColorPalette::draw_panel(double x, double y) const {
  character_panel::write(x, y, 1, custom_character_->line_of(trait_of_part(character_part)));
  draw_color_panel(x, y, 2);
}

// The numbers.

LegacyMenuStateCustomCharacterEditColorRGB::LegacyMenuStateCustomCharacterEditColorRGB(MenuHostObject& menu,
                                                                                       SharedOverview overview)
    : LegacyMenuStateCustomCharacterEdit(menu, std::move(overview)) {
  gap = 8;
  const auto type = [this] { enable_write_mode(); };
  // The ids of the colours, 0 to 2, are also their places in components_. "Done" has no place
  // there, so code that indexes by option_index must rule it out first.
  set_options({{.id = red, .label = text::menu::color, .execute = type},
               {.id = green, .label = text::menu::color, .execute = type},
               {.id = blue, .label = text::menu::color, .execute = type},
               {.id = done, .label = text::menu::done, .execute = [this] { keep(); }}});
}

void LegacyMenuStateCustomCharacterEditColorRGB::enter_state() {
  LegacyMenuStateCustomCharacterEdit::enter_state();
  update_body_part_color();
}

void LegacyMenuStateCustomCharacterEditColorRGB::update_body_part_color() {
  components_[red] = color::red_of(color_of_part());
  components_[green] = color::green_of(color_of_part());
  components_[blue] = color::blue_of(color_of_part());
}

void LegacyMenuStateCustomCharacterEditColorRGB::update_state(double step) {
  // Moves the mark of the last frame aside and clears it for this one, before the base update, so
  // that increase_color() can tell a held key from a new press.
  changed_before_ = std::exchange(changes_, false);
  if (write_mode) read_typed_number();
  LegacyMenuStateCustomCharacterEdit::update_state(step);
  // Comes last, so that typed and stepped values show in the same frame. Red is the lowest byte:
  // 255, 128, 0 packs to 255 + 128 * 256 = 33023. A component above 255 would spill into the next
  // colour, which is why both ways of changing one limit it.
  color_of_part() = get_color();
}

// Takes the first three digits and skips other characters: "1x20" gives 120, "300" becomes 255 and
// "007" becomes 7. The result goes back to the keyboard, so the text can't run ahead of the value.
// An emptied text counts as 0 but stays empty, so that a new number can be typed without a zero in
// front.
void LegacyMenuStateCustomCharacterEditColorRGB::read_typed_number() {
  std::string digits;
  for (const char letter : keyboard::typed())
    if (letter >= '0' && letter <= '9' && digits.size() < 3) digits += letter;
  const int number = digits.empty() ? 0 : std::min(std::stoi(digits), 255);
  components_[option_index] = number;
  keyboard::set_typed(digits.empty() ? "" : std::to_string(number));
}

void LegacyMenuStateCustomCharacterEditColorRGB::on_write_mode_enabled() {
  // Typing starts from the present value; read_typed_number() would otherwise replace it with
  // whatever the keyboard still held.
  keyboard::set_typed(std::to_string(components_[option_index]));
}

// A press is one step. Keys that stay down take one in each sixtieth of a second.
void LegacyMenuStateCustomCharacterEditColorRGB::increase_color(int step) {
  if (option_index == done) return;
  changes_ = true;
  // Fractions are carried over, so the pace doesn't hang on the frame rate. If frame_units() is
  // 0.25, a press takes one step at once, the next frame adds 0.5 and takes none, and the one
  // after reaches 1 and takes one. A frame without a change drops the remainder.
  steps_due_ = changed_before_ ? steps_due_ + 2 * frame_units() : 1;
  const int steps = static_cast<int>(steps_due_);
  steps_due_ -= steps;
  components_[option_index] = std::clamp(components_[option_index] + steps * step, 0, 255);
}

void LegacyMenuStateCustomCharacterEditColorRGB::execute_menu_option() {
  // While a number is typed, the key just ends the typing. The value is already in components_, so
  // nothing is left to store.
  if (!write_mode) return LegacyMenuStateCustomCharacterEdit::execute_menu_option();
  sound_play("snd_menu_select");
  disable_write_mode();
}

// Whoever came by way of the field has chosen now, and needn't see it again.
void LegacyMenuStateCustomCharacterEditColorRGB::keep() {
  custom_character_->character.override();
  go_to_previous_state(false, false);
  if (instance.shows(MenuPage::custom_character_color_palette)) instance.page().go_to_previous_state(false, false);
  sound_play("snd_menu_paste");
}

void LegacyMenuStateCustomCharacterEditColorRGB::copy_color() {
  LegacyCustomCharacterOverview::copied_color = get_color();
  sound_play("snd_menu_copy");
}

void LegacyMenuStateCustomCharacterEditColorRGB::paste_color() {
  color_of_part() = LegacyCustomCharacterOverview::copied_color;
  // Without this the next update would write the old numbers over the pasted colour.
  update_body_part_color();
  sound_play("snd_menu_paste");
}

void LegacyMenuStateCustomCharacterEditColorRGB::draw_state(double x, double y) {
  const draw::Keep keep;
  draw::set_color(color::black);
  draw::set_alpha(0.5);
  draw::rectangle(x, y, x + 128, y + 96);
  draw::set_alpha(1);
  const std::string number = write_text + write_underline;
  const auto row = [&](Row id, std::string text) {
    const bool chosen = option_index == id, typed = chosen && write_mode;
    // The row being typed shows the text itself, since an emptied entry would otherwise read as 0.
    if (id != done) text += typed ? number : std::to_string(components_[id]);
    character_panel::write(x + 8, y + 8, id, text, typed ? color::yellow : chosen ? color::red : color::aqua);
  };
  row(red, "Custom RED: ");
  row(green, "Custom GREEN: ");
  row(blue, "Custom BLUE: ");
  row(done, Label(text::menu::done));
  character_panel::write(x + 8, y + 8, 9, "THIS IS YOUR COLOR.", get_color());
  draw_character_beside(x, y);
}

void LegacyMenuStateCustomCharacterEditColorRGB::draw_panel(double x, double y) const {
  character_panel::write(x, y, 1, custom_character_->line_of(trait_of_part(character_part)));
  draw_color_buffer(x, y, 5);
  // Fingers have no keys to explain, so the hints end here; the lines above are drawn for all
  // devices.
  if (device_in_hand() == Device::fingers) return;
  // Stays null for the keyboard, and the hints below then name keys instead of buttons.
  const LegacyGamepad* pad = device_in_hand() == Device::gamepad ? the<LegacyGamepad>() : nullptr;
  character_panel::write(x, y, 2, pad ? "<LEFT> - REDUCE VALUE" : "<A> - REDUCE VALUE");
  character_panel::write(x, y, 3, pad ? "<RIGHT> - INCREASE VALUE" : "<D> - INCREASE VALUE");
  const std::string apply = pad ? pad->for_this_pad("<CROSS>", "<A>", "<3>", "<USE>") : "<ENTER>";
  character_panel::write(x, y, 4, apply + " - APPLY VALUE");
}
