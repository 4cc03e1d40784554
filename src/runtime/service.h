#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "runtime/color.h"

// The service through which the game is distributed. Where it is absent, every question answers 0 or "" and
// nothing happens. Answers that take time arrive as service events.
namespace service {

void update();  // once a frame
void end();     // at the end of the game

std::string user_id();
std::string application_id();
std::string interface_language();  // "english", "russian", "french" …

bool achievement(std::string_view name);
bool set_achievement(std::string_view name);  // false while it can't be written down
void clear_achievement(std::string_view name);
double statistic(std::string_view name);
void set_statistic(std::string_view name, double value);
void set_presence(std::string_view key, std::string_view value);

bool screenshot_requested();
void hand_over_screenshot(std::string_view path, double width, double height);

// Pads that the service drives itself; those of gamepad.h are not among them.
std::vector<std::string> controllers();
void set_light(std::string_view controller, Color color);

// Workshop items. Calls that take time return the "id" of the event that will answer: "event_type" names the
// kind of the answer, "status" is 1 when it went well.
std::vector<std::string> subscribed_items();
std::string item_folder(std::string_view item);  // "" when it isn't there
struct ItemUpdate {
  std::string item, title, description, preview, content, change_note;
  std::vector<std::string> tags;
  int visibility = 0;
};
int create_item();                            // "ugc_create_item" with "published_file_id"
int submit_update(const ItemUpdate& update);  // "ugc_update_item"
// "ugc_query" with "num_results" and "results_list": "published_file_id", "title", "description", "time_updated",
// "visibility", "banned" and "tags" of up to 50 items. Pages count from 1.
int query_own_items(int page);
void subscribe(std::string_view item);
void unsubscribe(std::string_view item);
}  // namespace service
