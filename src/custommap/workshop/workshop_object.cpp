/*
 * Runs the workshop menu: it builds the pages, passes steps and drawing to the current one, and
 * keeps one request each for a new item, an upload and a query. A call to the service yields a
 * number at once; the answer arrives later in service_event and is matched to its request by that
 * number. Publishing something new chains two requests, as the answer to the first supplies the id
 * that the upload needs. Failed calls and overdue requests end on the same pages as answers do.
 */
#include "custommap/workshop/workshop_object.h"

#include "core/game_time.h"
#include "core/globals_camera.h"
#include "core/level_music.h"
#include "custommap/workshop/edit_pages.h"
#include "custommap/workshop/list_page.h"
#include "custommap/workshop/main_page.h"
#include "custommap/workshop/upload_page.h"
#include "runtime/clock.h"
#include "runtime/dialog.h"
#include "runtime/draw.h"

namespace {

constexpr double longest_wait = 60;  // seconds

bool went_well(const Record& answer) { return answer.get("status").whole() == 1; }

}  // namespace

// Asking again replaces the earlier number, so an answer to the earlier call is then ignored. An
// id of 0 leaves the request not pending, which the callers test right after asking.
void ServiceRequest::ask(int id) {
  id_ = id;
  asked_at_ = clock_time::program_seconds();
}

bool ServiceRequest::take(const Record& answer) {
  // An idle request holds 0, so without the first test an answer with the id 0 would match it.
  if (!pending() || answer.get("id").whole() != id_) return false;
  id_ = 0;
  return true;
}

// Forgetting the number reports the failure just once and makes an answer that comes after all
// match nothing.
bool ServiceRequest::take_overdue() {
  if (!pending() || clock_time::program_seconds() - asked_at_ < longest_wait) return false;
  id_ = 0;
  return true;
}

void WorkshopObject::created() {
  game_music_stop();
  // The pages are owned here; the state machine gets plain pointers to them, so they must exist
  // before it is set.
  state[MenuPage::workshop_main] = std::make_unique<LegacyMenuStateWorkshopMain>(*this);
  state[MenuPage::workshop_list] = std::make_unique<LegacyMenuStateWorkshopList>(*this);
  state[MenuPage::workshop_create] = std::make_unique<LegacyMenuStateWorkshopEditCreate>(*this);
  state[MenuPage::workshop_update] = std::make_unique<LegacyMenuStateWorkshopEditUpdate>(*this);
  state[MenuPage::workshop_upload] = std::make_unique<LegacyMenuStateWorkshopUpload>(*this);
  state_machine.set_state(state[MenuPage::workshop_main].get(), false, false);
}

void WorkshopObject::step() {
  page().update_state(frame_units());
  if (new_item_.take_overdue()) show_upload(LegacyMenuStateWorkshopUpload::not_created);
  if (upload_.take_overdue()) show_upload(LegacyMenuStateWorkshopUpload::refused);
  // A query given up looks like one that found nothing.
  if (query_.take_overdue()) show_items({});
}

void WorkshopObject::draw() {
  draw::set_color(color::dark_gray);
  draw_small_print(global::camera_x);
  draw::set_color(color::white);
  page().draw_state(global::camera_x + 32, 48);
}

void WorkshopObject::create_item() {
  new_item_.ask(service::create_item());
  if (!creates()) show_upload(LegacyMenuStateWorkshopUpload::not_created);
}

void WorkshopObject::update_item(const service::ItemUpdate& item) {
  upload_.ask(service::submit_update(item));
  // The upload page opens in either case; without a pending request it shows the failure at once.
  show_upload(is_uploading() ? LegacyMenuStateWorkshopUpload::uploading : LegacyMenuStateWorkshopUpload::refused);
}

void WorkshopObject::query_items() {
  query_.ask(service::query_own_items(1));
  if (!queries()) show_items({});
}

// Answers whose number belongs to none of the three requests fall through without effect.
void WorkshopObject::service_event(const Record& answer) {
  if (new_item_.take(answer)) {
    if (answer.get("event_type").as_text() != "ugc_create_item")
      return show_upload(LegacyMenuStateWorkshopUpload::not_created);
    debug::log("Workshop item created.");
    // As it is now: the player may have gone on writing.
    service::ItemUpdate item = static_cast<LegacyMenuStateWorkshopEdit&>(*state.at(MenuPage::workshop_create)).ugc;
    // Ties what the player wrote to the item just made, after which the upload starts as a request
    // of its own.
    item.item = answer.get("published_file_id").text();
    update_item(item);
  } else if (upload_.take(answer)) {
    show_upload(went_well(answer) ? LegacyMenuStateWorkshopUpload::uploaded : LegacyMenuStateWorkshopUpload::refused);
  } else if (query_.take(answer)) {
    debug::log("Found " + answer.get("num_results").text() + " Workshop items");
    show_items(answer.get("results_list"));
  }
}

void WorkshopObject::show_upload(LegacyMenuStateWorkshopUpload::Status status) {
  auto& upload = static_cast<LegacyMenuStateWorkshopUpload&>(*state.at(MenuPage::workshop_upload));
  // The page is opened before the status is set, because its enter_state goes back to uploading.
  state_machine.set_state(&upload, false, false);
  upload.set_status(status);
}

void WorkshopObject::show_items(const Value& found) {
  // The cast is unchecked: created must put a page of this very type under this key.
  auto& list = static_cast<LegacyMenuStateWorkshopList&>(*state.at(MenuPage::workshop_list));
  list.load_items(found);
  state_machine.set_state(&list, false, true);
}
