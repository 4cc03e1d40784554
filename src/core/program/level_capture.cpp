#include "core/program/level_capture.h"

#include <algorithm>

#include "console/dev_gameconsole_object.h"
#include "core/custom_maps.h"
#include "core/globals_game.h"
#include "core/message_box.h"
#include "core/program/gamecontroller_object.h"
#include "core/version.h"
#include "custommap/globals_custommap.h"
#include "custommap/tiled_dump.h"
#include "level/campaign.h"
#include "level/editor_markers.h"
#include "level/globals_gamemode.h"
#include "level/level_start.h"
#include "level/room_changes.h"
#include "level/score_number_object.h"
#include "runtime/files.h"
#include "runtime/keyboard.h"
#include "runtime/room.h"
#include "runtime/sound.h"
#include "save/globals_save.h"
#include "ui/helpmenu_object.h"

using namespace global;

namespace {

constexpr int frames_to_settle = 45;
enum Tour : int { no_tour, tour_begins, tour_under_way };  // save_all_story_levels

// The pictures of the layers, as the map shows them: the floor behind everything, the rest before it.
List image_layers(const std::string& name) {
  return {image_layer(-3, "Visual down", name + "/down.png", 12000),
          image_layer(-2, "Visual top", name + "/top.png", -12000)};
}

// Who stands in the middle of the room is drawn at this depth. What lies behind them is floor, also where a map has given
// its layers no depth, and they lie one before the other.
bool lies_behind_things(const Layer& layer) { return layer.depth >= -room::height() / 2; }

// Nobody plays there: the autosave stays that of the player's own game.
void visit(Room level) {
  game_autosave_block = true;
  suppress_room_goto(level);
}

}  // namespace

// ---- Pictures ----

void LevelCapture::start(Shows what) {
  if (game_.wrap_progress) return;
  // Both have put the world to sleep.
  for (DevGameconsoleObject& console : all<DevGameconsoleObject>()) console.close();
  destroy_all<HelpmenuObject>();
  if (what == Shows::things) {
    only_awake_ = keyboard::held(key::shift);
    if (!only_awake_) switch_on_all();
    debug_set_visibility(developer);
    for (const ObjectType* type : level_controllers()) switch_off(*type);
    switch_off<ScoreNumberObject>();
  } else {
    switch_off_all(&game_);
  }
  picture_.emplace(what == Shows::layers ? RoomPicture::Ground::clear : RoomPicture::Ground::black);
  game_.wrap_progress = true;
  sound::play("snd_menu_paste");
  game_.alarms[static_cast<std::size_t>(what)] = frames_to_settle;
}

void LevelCapture::alarm(int which) {
  if (!picture_) return;
  switch (static_cast<Shows>(which)) {
    case Shows::things:
      if (!drawn(which)) return;
      save(room::name() + "_shot" + (only_awake_ ? "_onlyactive" : "") + ".png");
      for (const ObjectType* type : level_controllers()) switch_on(*type);
      switch_on<ScoreNumberObject>();
      return end();
    case Shows::room:
      if (!drawn(which)) return;
      save(room::name() + "_noent.png");
      switch_on_all();
      return end();
    case Shows::layers: return take_layers();
  }
}

bool LevelCapture::drawn(int alarm) {
  const bool complete = picture_->collect();
  if (!complete) game_.alarms[static_cast<std::size_t>(alarm)] = 1;
  return complete;
}

// A picture shows what was drawn in the frame before, so hiding and saving take a frame each.
void LevelCapture::take_layers() {
  constexpr int own_alarm = static_cast<int>(Shows::layers);
  const std::string path = folder_.empty() ? room::name() + "_" : folder_;
  switch (stage_) {
    case 0:
      for (const Layer* layer : room::layers()) layers_before_[layer->number] = layer->visible;
      show_layers([](const Layer& layer) { return lies_behind_things(layer); });
      break;
    case 1:
      if (!drawn(own_alarm)) return;
      save(path + "down.png");
      break;
    case 2:
      show_layers([](const Layer& layer) { return !lies_behind_things(layer); });
      break;
    case 3:
      if (!drawn(own_alarm)) return;
      save(path + "top.png");
      break;
    case 4: show_layers([](const Layer&) { return true; }); break;
    case 5:
      switch_on_all();
      layers_finished_ = true;
      return end();
  }
  ++stage_;
  game_.alarms[own_alarm] = 1;
}

// What the room's map hides stays hidden.
void LevelCapture::show_layers(bool (*shown)(const Layer&)) {
  for (Layer* layer : room::layers()) layer->visible = layers_before_[layer->number] && shown(*layer);
}

void LevelCapture::save(const std::string& path) {
  if (!picture_->save(path) && unwritten_.empty()) unwritten_ = path;
}

void LevelCapture::end() {
  const std::string unwritten = unwritten_;
  end_of_room();
  if (unwritten.empty()) {
    sound::play("snd_menu_access");
    return;
  }
  sound::play("snd_menu_error");
  show_message_smart("ERROR! The picture can't be written: " + unwritten);
  if (game_.save_all_story_levels != no_tour) end_tour();
}

void LevelCapture::end_of_room() {
  if (!picture_) return;
  for (const Shows what : {Shows::things, Shows::room, Shows::layers}) game_.alarms[static_cast<std::size_t>(what)] = -1;
  picture_.reset();
  layers_before_.clear();
  if (!folder_.empty()) date_pictures_of_dump(folder_.substr(0, folder_.size() - 1));
  folder_.clear();
  unwritten_.clear();
  only_awake_ = false;
  stage_ = 0;
  game_.wrap_progress = false;  // from now on the view follows the player again
}

// ---- Exports ----

void LevelCapture::export_requested_levels() {
  if (game_.wrap_progress || room::leaving()) return;
  if (game_.save_level_on_next_frame) {
    game_.save_level_on_next_frame = false;
    export_level(Export::plain, gamemode_custommap ? "saved_custommap_" + custommap_get_name(custommap_name)
                                                   : "saved_" + room::name());
  } else if (game_.save_full_level_on_next_frame) {
    game_.save_full_level_on_next_frame = false;
    export_level(Export::full, gamemode_arcade && gamemode_custommap
                                   ? "saved_full_custommap_" + custommap_get_name(custommap_name)
                                   : "saved_full_" + room::name());
  } else if (game_.save_all_story_levels != no_tour) {
    go_on_with_tour();
  }
}

void LevelCapture::export_level(Export how, const std::string& usual_name) {
  const std::string name = name_of_dump("saved_levels/", usual_name);
  tiled_save_flag = true;
  version_initialize();
  switch_on_all();
  const bool full = how == Export::full;
  const std::string map = gm_to_tiled_dump({.keep_strange = full, .every_variable = full, .with_globals = true,
                                            .first_layers = image_layers(name)});
  tiled_save_flag = false;
  const std::string path = "saved_levels/" + name + ".tmj";
  start(Shows::layers);
  folder_ = "saved_levels/" + name + "/";
  if (const std::string own = custommap_get_name(custommap_name); gamemode_custommap && !own.empty())
    unwritten_ = files::copy_folder(custommap_folder + own, "saved_levels/" + name);
  if (!files::write(path, map)) unwritten_ = path;
}

void LevelCapture::go_on_with_tour() {
  const auto here = std::ranges::find(campaign, room::current(), &Level::room);
  if (game_.save_all_story_levels == tour_begins) {
    gamemode_custommap = false;
    game_.save_all_story_levels = tour_under_way;
    layers_finished_ = false;
    visit(campaign[0].room);
  } else if (here == std::end(campaign)) {
    end_tour();  // the player has left it
  } else if (!layers_finished_) {
    const bool full = game_.save_all_story_levels_full;
    export_level(full ? Export::full : Export::plain, (full ? "saved_full_" : "saved_") + room::name());
  } else if (here + 1 == std::end(campaign)) {
    end_tour();
  } else {
    layers_finished_ = false;
    visit(here[1].room);
  }
}

void LevelCapture::end_tour() {
  game_.save_all_story_levels = no_tour;
  suppress_room_goto("rm_menu_main");
}
