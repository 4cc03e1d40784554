#include "level/inspector_names.h"

#include "core/message_box.h"
#include "core/preferences.h"
#include "runtime/dialog.h"
#include "text/inspector.h"

std::string InspectorNames::name(int id) {
  if (const auto written = written_.find({global::config_language, id}); written != written_.end())
    return written->second;
  const auto& names = text::exp_objects[global::config_language];
  if (id >= 0 && id < static_cast<int>(names.size())) return std::string(names[id]);

  const std::string message = "Can't find inspector entry on index " + std::to_string(id) +
                              " in the \"exp_objects\" of obj_controller!";
  debug::log(message + "\nIts last entry is " + std::to_string(names.size() - 1) + ".");
  show_message_smart(message);
  const std::string missing = "MISSINGNO";
  write(id, missing);
  return missing;
}

void InspectorNames::write(int id, std::string text) { written_[{global::config_language, id}] = std::move(text); }
