/*
 * Shows the state of an upload as one coloured line in the middle of the view, and lets the player
 * return to the main page once no upload is pending. The page does not follow the service itself:
 * the workshop object opens it and then tells it each status.
 */
#include "custommap/workshop/upload_page.h"

#include "core/globals_camera.h"
#include "custommap/workshop/workshop_object.h"
#include "runtime/draw.h"

namespace {

struct Message {
  std::string_view text;
  Color color;
};
// Indexed by Status, so the order must be that of the enum.
constexpr Message messages[] = {{"WORKSHOP ITEM NOW UPLOADING, PLEASE WAIT...", color::yellow},
                                {"WORKSHOP ITEM SUCCESSFULLY UPLOADED.", color::lime},
                                {"WORKSHOP ITEM UPLOADING FAILED!", color::red},
                                {"ERROR! WORKSHOP ITEM NOT CREATED!", color::red}};

}  // namespace

LegacyMenuStateWorkshopUpload::LegacyMenuStateWorkshopUpload(WorkshopObject& workshop)
    : LegacyMenuState(workshop), workshop_(workshop) {}

// Only an outcome makes a sound; the start of an upload is silent.
void LegacyMenuStateWorkshopUpload::set_status(Status status) {
  uploading_status_ = status;
  if (status != uploading) sound_play(status == uploaded ? Sound("snd_menu_access") : Sound("snd_menu_error"));
}

// Clears the outcome of the last upload. A status set before entering would be lost here.
void LegacyMenuStateWorkshopUpload::enter_state() { uploading_status_ = uploading; }

void LegacyMenuStateWorkshopUpload::execute_menu_option() { leave("snd_menu_select"); }
void LegacyMenuStateWorkshopUpload::handle_back_action() { leave("snd_menu_back"); }

void LegacyMenuStateWorkshopUpload::leave(Sound sound) {
  // Both keys do nothing while the request is pending. The workshop object gives it up after a
  // minute, so the player is not held here for good.
  if (workshop_.is_uploading()) return;
  sound_play(sound);
  workshop_.state_machine.set_state(workshop_.state.at(MenuPage::workshop_main).get(), false, false);
}

void LegacyMenuStateWorkshopUpload::draw_state(double, double) {
  const draw::Keep keep;
  const auto& [text, color] = messages[uploading_status_];
  draw::set_color(color);
  draw::set_align(draw::Horizontal::center, draw::Vertical::middle);
  draw::text(global::camera_x + global::camera_w / 2, global::camera_y + global::camera_h / 2, text);
}
