#include "newcore/assets/asset_manager.h"

#include "newcore/nested_records.h"
#include "runtime/instance.h"

void hand_asset_to(const Value& owner, std::string_view variable, const Value& asset) {
  if (owner.as_record()) return struct_set_nested(owner, variable, asset);
  Instance* instance = owner.instance().instance();
  if (!instance) return;  // it has gone meanwhile
  const std::size_t end = variable.find('.');
  const std::string_view name = variable.substr(0, end);
  if (end == std::string_view::npos) return instance->set(name, asset);
  Value member = instance->get(name);
  if (!member.as_record()) instance->set(name, member = Value::record());
  struct_set_nested(member, variable.substr(end + 1), asset);
}

void AssetManager::cache_assets() {
  sprite_manager.cache_assets();
  mask_manager.cache_assets();
  audio_manager.cache_assets();
  json_manager.cache_assets();
  patricle_manager.cache_assets();
}

void AssetManager::clear_assets() {
  sprite_manager.clear_assets();
  mask_manager.clear_assets();
  audio_manager.clear_assets();
  json_manager.clear_assets();
  patricle_manager.clear_assets();
}
