#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "runtime/service.h"
#include "runtime/value.h"

// The workshop without a service: each item is a folder below "workshop/", with its title and the rest beside it
// in a JSON file. A folder that the player puts there by hand is an item as well.
namespace workshop {
std::vector<std::string> subscribed();
std::string folder(std::string_view item);
void subscribe(std::string_view item, bool subscribed);

// These answer with the record of the service event.
RecordRef create();
RecordRef submit(const service::ItemUpdate& update);
RecordRef own_items(int page);

void refuse(bool refuses);
}  // namespace workshop
