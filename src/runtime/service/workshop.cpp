#include "runtime/service/workshop.h"

#include <algorithm>
#include <cmath>

#include "runtime/clock.h"
#include "runtime/files.h"
#include "runtime/json.h"

namespace {

constexpr const char* home = "workshop";
constexpr std::size_t items_on_a_page = 50;
bool refusing = false;

std::string place_of(std::string_view item) { return std::string(home) + '/' + std::string(item); }
std::string card_of(std::string_view item) { return place_of(item) + ".json"; }

// An item is named by its number or by the name of its folder, never by a path.
bool is_name(std::string_view item) {
  return !item.empty() && item.find_first_of("/\\") == std::string_view::npos && !item.starts_with('.');
}

RecordRef read_card(std::string_view item) {
  const json::Result card = json::parse(files::read_text(card_of(item)).value_or("{}"));
  return card.value.as_record() ? card.value.record_ref() : Value::record().record_ref();
}

bool write_card(std::string_view item, const RecordRef& card) {
  return files::write(card_of(item), json::write(card, true));
}

RecordRef answer(const char* event, bool went_well) {
  RecordRef record = Value::record().record_ref();
  (*record)["event_type"] = went_well ? std::string(event) : std::string(event) + "_failed";
  (*record)["status"] = went_well ? 1 : 0;
  return record;
}

}  // namespace

namespace workshop {

std::vector<std::string> subscribed() {
  std::vector<std::string> items = files::list(home, "*", files::Listing::folders);
  std::erase_if(items, [](const std::string& item) {
    const Value wanted = read_card(item)->get("subscribed");
    return !is_name(item) || (wanted.defined() && !wanted.truth());
  });
  return items;
}

std::string folder(std::string_view item) {
  return is_name(item) && files::folder_exists(place_of(item)) ? place_of(item) : "";
}

void subscribe(std::string_view item, bool subscribed) {
  if (folder(item).empty()) return;
  const RecordRef card = read_card(item);
  (*card)["subscribed"] = subscribed;
  static_cast<void>(write_card(item, card));
}

RecordRef create() {
  const auto is_taken = [](const std::string& item) {
    return files::exists(card_of(item)) || files::folder_exists(place_of(item));  // friends' have no card
  };
  int number = 1001;
  while (is_taken(std::to_string(number))) ++number;
  const std::string item = std::to_string(number);
  RecordRef card = Value::record().record_ref();
  (*card)["published_file_id"] = item;
  const RecordRef record = answer("ugc_create_item", !refusing && write_card(item, card));
  (*record)["published_file_id"] = item;
  return record;
}

RecordRef submit(const service::ItemUpdate& update) {
  const auto publish = [&] {
    if (refusing || !is_name(update.item) || !files::exists(card_of(update.item))) return false;
    // The old content stays until the new one is whole.
    const std::string fresh = std::string(home) + "/." + update.item, place = place_of(update.item);
    files::remove_folder(fresh);
    if (!files::make_folder(fresh) || !files::copy_folder(update.content, fresh).empty()) {
      files::remove_folder(fresh);  // half of it may have filled the disk, and the next game couldn't be saved
      return false;
    }
    files::remove_folder(place);
    if (!files::rename(fresh, place)) return false;
    const RecordRef card = read_card(update.item);
    (*card)["title"] = update.title;
    (*card)["description"] = update.description;
    (*card)["time_updated"] = std::floor(clock_time::unix_seconds());
    (*card)["visibility"] = update.visibility;
    (*card)["banned"] = false;
    (*card)["tags"] = Value::list(List(update.tags.begin(), update.tags.end()));
    (*card)["preview"] = update.preview;
    (*card)["change_note"] = update.change_note;
    return write_card(update.item, card);
  };
  return answer("ugc_update_item", publish());
}

RecordRef own_items(int page) {
  Value results = Value::list();
  const std::vector<std::string> cards = files::list(home, "*.json");
  const std::size_t first = static_cast<std::size_t>(std::max(page, 1) - 1) * items_on_a_page;
  for (std::size_t i = first; i < cards.size() && i < first + items_on_a_page && !refusing; ++i) {
    RecordRef card = read_card(cards[i].substr(0, cards[i].size() - 5));
    if (card->get("published_file_id").defined()) results.as_list()->push_back(std::move(card));
  }
  const RecordRef record = answer("ugc_query", !refusing);
  (*record)["num_results"] = results.as_list()->size();
  (*record)["results_list"] = results;
  return record;
}

void refuse(bool refuses) { refusing = refuses; }

}  // namespace workshop
