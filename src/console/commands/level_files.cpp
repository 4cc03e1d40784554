#include "console/console_command.h"
#include "console/keeps_file.h"
#include "console/leave_room.h"
#include "console/tell_unless_written.h"
#include "core/game_centre.h"
#include "core/message_box.h"
#include "core/version.h"
#include "custommap/custommap.h"
#include "custommap/tiled_dump.h"
#include "entities/entity_object.h"
#include "level/globals_gamemode.h"
#include "level/room_changes.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "runtime/dialog.h"
#include "runtime/error.h"
#include "runtime/files.h"
#include "runtime/json.h"
#include "runtime/room.h"
#include "runtime/sprites.h"
#include "runtime/surface.h"
#include "save/globals_save.h"
#include "save/room_entities.h"

// The running level as files: as a map of the editor, as a list of its map entities, and the player's picture.

namespace {

enum class Form { plain, full };

bool dump(Form form) {
  const bool full = form == Form::full;
  version_initialize();
  switch_on_all();
  const std::string folder = "dumped_levels/",
                    path = folder + name_of_dump(folder, full ? "level_dump_full" : "level_dump") + ".tmj",
                    map = gm_to_tiled_dump({.keep_strange = full, .every_variable = full, .with_globals = true});
  return tell_unless_written(files::write(path, map), path);
}

// The level is exported as it begins.
bool export_fresh_level(ConsoleLine& line, Form form) {
  if (line.typed() &&
      !dialog::question("The level begins anew to be saved as a map.\nWhat you have done in it is lost. Go on?"))
    return true;
  game_centre()->set(form == Form::full ? "save_full_level_on_next_frame" : "save_level_on_next_frame", true);
  if (room::current() != Room("rm_custommap")) {
    silence_stopped_world();
    refresh_stats();
    line.mark_cheat();
    global::game_autosave_block = true;  // as in players' maps: the player may want their own game back
    suppress_room_restart();
  } else if (custommap_load_from_anywhere()) {
    enter_custommap_as_new_game();
  } else {
    suppress_room_goto("rm_menu_main");
  }
  return true;
}

bool export_campaign(Form form) {
  game_centre()->set("save_all_story_levels", 1);
  game_centre()->set("save_all_story_levels_full", form == Form::full);
  return true;
}

std::string entities_file() { return room::name() + "_entities"; }

bool save_entities(ConsoleLine&) {
  switch_on<EntityObject>();
  return tell_unless_written(files::write(entities_file(), json::write(game_nsave_room_entities()) + '\0'),
                             entities_file());
}

bool load_entities(ConsoleLine& line) {
  const std::optional<std::string> text = files::read_text(entities_file());
  const json::Result parsed = json::parse(text.value_or(""));
  if (!parsed || !parsed.value.as_record()) return true;
  switch_on<EntityObject>();
  try {
    game_nload_room_entities(parsed.value);
  } catch (const Error& error) {
    show_message_smart("ERROR! The entities can't be read: " + entities_file() + "\n" + error.what());
    return false;
  }
  line.mark_cheat();
  return true;
}

bool toggle_pretty(const char* what) {
  bool& pretty = global::force_gm_to_tiled_dump_prettify_output;
  pretty = !pretty;
  show_message_smart((pretty ? "Enabling " : "Disabling ") + std::string(what) + " ...");
  return true;
}

// The whole sheet of their character. Only in its upper rows one may look at its back.
void draw_sheet(const PlayerObject& player, double width, double height) {
  if (sprites::exists(player.e_temp_sprite)) {
    draw::sprite(player.e_temp_sprite, 0, 0, 0);
    return;
  }
  constexpr double upper = 96;
  const SheetPlace halves[] = {{.back_view = false, .part = {0, 0, width, upper}},
                               {.back_view = true, .part = {0, upper, width, height - upper}, .y = upper}};
  for (const SheetPlace& half : halves)
    if (player.e_sprite.empty())
      player.draw_custom_character(half);
    else
      player.draw_preset_character(half);
}

bool save_character(ConsoleLine& line) {
  const std::string path = "saved_character.png";
  if (keeps_file(line, path)) return true;
  constexpr Sprite size = "spr_customplayer_body";
  const double width = sprites::width(size), height = sprites::height(size);
  const Surface picture(width, height);
  {
    const Surface::Target target(picture);
    draw::clear(color::black, 0);
    for (const PlayerObject& player : all<PlayerObject>()) draw_sheet(player, width, height);
  }
  if (!tell_unless_written(picture.save(path), path)) return false;
  show_message_smart("Sprite saved!");
  return true;
}

const ConsoleCommands level_files_commands{{
    {.words = {"level dump", "дамп уровня"}, .run = [](ConsoleLine&) { return dump(Form::plain); }},
    {.words = {"level dump full", "level dump debug", "дамп уровня целиком", "дамп уровня дебаг"},
     .run = [](ConsoleLine&) { return dump(Form::full); }},
    {.words = {"level save", "сохранить уровень"},
     .cheat = Cheat::by_itself,
     .run = [](ConsoleLine& line) { return export_fresh_level(line, Form::plain); }},
    {.words = {"level save full", "level save debug", "сохранить уровень целиком", "сохранить уровень дебаг"},
     .cheat = Cheat::by_itself,
     .run = [](ConsoleLine& line) { return export_fresh_level(line, Form::full); }},
    {.words = {"levels save all", "level save all", "сохранить все уровени"},
     .run = [](ConsoleLine&) { return export_campaign(Form::plain); }},
    {.words = {"levels save all full", "level save all full", "levels save all debug", "level save all debug",
               "сохранить все уровени целиком", "сохранить все уровени дебаг"},
     .run = [](ConsoleLine&) { return export_campaign(Form::full); }},
    {.words = {"save entities", "s ent"}, .run = save_entities},
    {.words = {"load entities", "l ent"}, .cheat = Cheat::by_itself, .run = load_entities},
    {.words = {"prettify output", "prettify", "красивый вывод", "красивый"},
     .run = [](ConsoleLine&) { return toggle_pretty("prettifing of the save/dump output"); }},
    {.words = {"prettify dumps", "prettify dump", "pretty dumps", "pretty dump"},
     .run = [](ConsoleLine&) { return toggle_pretty("pretty dumps outputs"); }},
    {.words = {"character save", "сохранить персонажа", "персонаж"}, .run = save_character},
}};

}  // namespace
