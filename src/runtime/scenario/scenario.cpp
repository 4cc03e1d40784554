#include "runtime/scenario/scenario.h"

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <optional>
#include <regex>
#include <sstream>
#include <vector>

#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/gamepad.h"
#include "runtime/globals.h"
#include "runtime/instances.h"
#include "runtime/json.h"
#include "runtime/keyboard.h"
#include "runtime/machine.h"
#include "runtime/numbers.h"
#include "runtime/pointer.h"
#include "runtime/room.h"
#include "runtime/scenario/lua_value.h"
#include "runtime/service.h"
#include "runtime/sound.h"

namespace scenario {
namespace {

namespace fs = std::filesystem;

struct Player {
  program::Game game;
  Hooks hooks;
  std::string pictures;
  machine::Screen screen = machine::Screen::none;
  fs::path save_folder;
  double frame_length = 1.0 / 60;
  bool running = false;
  int passed = 0, failed = 0;
  std::vector<std::function<void()>> releases;  // of what is pressed for one frame
};
Player player;

void check(bool good, const std::string& what) {
  ++(good ? player.passed : player.failed);
  if (!good) std::cout << "FAILED: " << what << std::endl;
}

void run_frame() {
  if (!player.running) return;
  machine::time::advance(player.frame_length);
  player.running = program::frame();
  const auto releases = std::exchange(player.releases, {});
  for (const auto& release : releases) release();
}

std::string text_at(lua_State* lua, int index) {
  std::size_t length = 0;
  const char* text = luaL_checklstring(lua, index, &length);
  return {text, length};
}

void write_plain_file(const fs::path& path, const std::string& content) {
  fs::create_directories(path.parent_path());
  std::ofstream(path, std::ios::binary) << content;
}

std::optional<std::string> read_plain_file(const fs::path& path) {
  std::ifstream file(path, std::ios::binary);
  if (!file || fs::is_directory(path)) return std::nullopt;
  std::stringstream content;
  content << file.rdbuf();
  return content.str();
}

clock_time::Date date_in(const std::string& text) {
  clock_time::Date date{2026, 3, 2, 12, 0, 0, 0};
  std::sscanf(text.c_str(), "%d-%d-%d %d:%d:%d", &date.year, &date.month, &date.day, &date.hour, &date.minute,
              &date.second);
  return date;
}

// start{…}: every member is optional.
int start(lua_State* lua) {
  if (player.running) program::finish();
  const Value given = lua_istable(lua, 1) ? value_at(lua, 1) : Value();
  const Record none;
  const Record& options = given.as_record() ? *given.as_record() : none;

  if (!options.get("keep").truth() || player.save_folder.empty()) {
    if (!player.save_folder.empty()) fs::remove_all(player.save_folder);
    std::string folder = (fs::temp_directory_path() / "playtest-XXXXXX").string();
    if (!mkdtemp(folder.data())) return luaL_error(lua, "no folder for the saves can be made");
    player.save_folder = folder;
  }
  if (const Record* files = options.get("files").as_record())
    for (const auto& [path, content] : *files) write_plain_file(player.save_folder / path, content.as_text());

  machine::Start machine;
  machine.screen = player.screen;
  machine.silent = true;
  machine.virtual_time = true;
  machine.service = !options.has("service") || options.get("service").truth();
  machine.save_folder = player.save_folder.string();
  const auto pair = [&](const char* name, double& first, double& second) {
    if (const List* list = options.get(name).as_list(); list && list->size() == 2) {
      first = (*list)[0].number();
      second = (*list)[1].number();
    }
  };
  // Pictures are drawn by the processor: at twice the game's size unless the script asks for more.
  if (player.screen == machine::Screen::offscreen) {
    machine.window_width = machine.display_width = 640;
    machine.window_height = machine.display_height = 480;
  }
  pair("window", machine.window_width, machine.window_height);
  pair("display", machine.display_width, machine.display_height);
  std::vector<std::string> arguments;
  if (const List* list = options.get("args").as_list())
    for (const Value& argument : *list) arguments.push_back(argument.text());

  player.frame_length = 1 / (options.has("fps") ? options.get("fps").number() : 60);
  player.releases.clear();
  program::Game game = player.game;
  game.before_first_room = [&] {
    chance::fix_seed(options.has("seed") ? static_cast<std::uint64_t>(options.get("seed").number()) : 7);
    machine::time::set_date(date_in(options.get("date").as_text()));
    if (const List* list = options.get("achievements").as_list())
      for (const Value& achievement : *list) service::set_achievement(achievement.text());
    player.game.before_first_room();
  };
  player.running = true;
  program::begin(game, machine, arguments);
  return 0;
}

int frames(lua_State* lua) {
  for (lua_Integer left = luaL_optinteger(lua, 1, 1); left > 0 && player.running; --left) run_frame();
  return 0;
}

int wait_until(lua_State* lua) {
  const lua_Integer most = luaL_checkinteger(lua, 2);
  for (lua_Integer used = 0; used <= most; ++used) {
    lua_pushvalue(lua, 1);
    lua_call(lua, 0, 1);
    const bool reached = lua_toboolean(lua, -1);
    lua_pop(lua, 1);
    if (reached) {
      lua_pushinteger(lua, used);
      return 1;
    }
    if (used < most) run_frame();
  }
  luaL_where(lua, 1);
  check(false, text_at(lua, -1) + "still waiting after " + std::to_string(most) + " frames");
  lua_pushinteger(lua, most);
  return 1;
}

// Devices. A press lasts one frame.

int key_at(lua_State* lua) {
  const int code = key::named(text_at(lua, 1));
  if (code == key::none) luaL_error(lua, "unknown key: %s", lua_tostring(lua, 1));
  return code;
}
int key_press(lua_State* lua) {
  const int code = key_at(lua);
  machine::input::key(code, true);
  player.releases.push_back([code] { machine::input::key(code, false); });
  return 0;
}
int key_hold(lua_State* lua) { return machine::input::key(key_at(lua), true), 0; }
int key_release(lua_State* lua) { return machine::input::key(key_at(lua), false), 0; }
int key_text(lua_State* lua) { return machine::input::text(text_at(lua, 1)), 0; }

// The place of a name in a list of names.
template <std::size_t count>
int position_at(lua_State* lua, int index, const char* const (&names)[count]) {
  const std::string name = text_at(lua, index);
  const auto found = std::find(names, names + count, name);
  if (found == names + count) luaL_error(lua, "unknown name: %s", name.c_str());
  return static_cast<int>(found - names);
}

int button_at(lua_State* lua) { return position_at(lua, 1, mouse::names) + mouse::left; }
int mouse_move(lua_State* lua) {
  return machine::input::mouse_move(luaL_checknumber(lua, 1), luaL_checknumber(lua, 2)), 0;
}
int mouse_press(lua_State* lua) {
  const int button = button_at(lua);
  machine::input::mouse_button(button, true);
  player.releases.push_back([button] { machine::input::mouse_button(button, false); });
  return 0;
}
int mouse_hold(lua_State* lua) { return machine::input::mouse_button(button_at(lua), true), 0; }
int mouse_release(lua_State* lua) { return machine::input::mouse_button(button_at(lua), false), 0; }

int touch_down(lua_State* lua) {
  machine::input::finger(static_cast<int>(luaL_checkinteger(lua, 1)), true, luaL_checknumber(lua, 2),
                         luaL_checknumber(lua, 3));
  return 0;
}
int touch_up(lua_State* lua) {
  const int finger = static_cast<int>(luaL_checkinteger(lua, 1));
  machine::input::finger(finger, false, touch::gui_x(finger), touch::gui_y(finger));
  return 0;
}

constexpr const char* pad_axes[] = {"lx", "ly", "rx", "ry"};
int slot_at(lua_State* lua) { return static_cast<int>(luaL_checkinteger(lua, 1)); }
int pad_connect(lua_State* lua) { return machine::input::pad_found(slot_at(lua), text_at(lua, 2)), 0; }
int pad_disconnect(lua_State* lua) { return machine::input::pad_lost(slot_at(lua)), 0; }
int pad_press(lua_State* lua) {
  const int slot = slot_at(lua), button = position_at(lua, 2, gamepad::names);
  machine::input::pad_button(slot, button, true);
  player.releases.push_back([=] { machine::input::pad_button(slot, button, false); });
  return 0;
}
int pad_hold(lua_State* lua) {
  return machine::input::pad_button(slot_at(lua), position_at(lua, 2, gamepad::names), true), 0;
}
int pad_release(lua_State* lua) {
  return machine::input::pad_button(slot_at(lua), position_at(lua, 2, gamepad::names), false), 0;
}
int pad_axis(lua_State* lua) {
  return machine::input::pad_axis(slot_at(lua), position_at(lua, 2, pad_axes), luaL_checknumber(lua, 3)), 0;
}
int pad_hat(lua_State* lua) {
  return machine::input::pad_hat(slot_at(lua), static_cast<int>(luaL_checkinteger(lua, 2))), 0;
}
int leave_window(lua_State*) { return machine::input::player_left(), 0; }
int answer_questions(lua_State* lua) { return machine::dialogs::answer_questions(lua_toboolean(lua, 1)), 0; }
int refuse_service(lua_State* lua) { return machine::service::refuse(lua_toboolean(lua, 1)), 0; }

// The world.

const ObjectType& type_at(lua_State* lua, int index) {
  const ObjectType* type = ObjectType::named(text_at(lua, index));
  if (!type) luaL_error(lua, "unknown type: %s", lua_tostring(lua, index));
  return *type;
}

int room_name(lua_State* lua) {
  lua_pushstring(lua, player.running ? room::name().c_str() : "");
  return 1;
}
int go(lua_State* lua) {
  const std::string name = text_at(lua, 1);
  const Room room = Room::named(name);
  if (!room) return luaL_error(lua, "unknown room: %s", name.c_str());
  // The game may be about to change rooms by itself; then this comes after.
  for (int tries = 0; tries < 10 && player.running && (tries == 0 || room::current() != room); ++tries) {
    player.hooks.go(room);
    run_frame();
  }
  return 0;
}
int read_global(lua_State* lua) { return push_value(lua, globals::get(text_at(lua, 2))), 1; }
int write_global(lua_State* lua) { return globals::set(text_at(lua, 2), value_at(lua, 3)), 0; }
int first_instance(lua_State* lua) { return push_instance(lua, first(type_at(lua, 1))), 1; }
int all_instances(lua_State* lua) {
  lua_newtable(lua);
  lua_Integer position = 0;
  for (Instance& instance : all(type_at(lua, 1))) {
    push_instance(lua, &instance);
    lua_rawseti(lua, -2, ++position);
  }
  return 1;
}
int count_instances(lua_State* lua) { return lua_pushinteger(lua, count(type_at(lua, 1))), 1; }
int named_instance(lua_State* lua) {
  const std::string name = text_at(lua, 1);
  for (Instance& instance : all<Instance>())
    if (instance.has("e_name") && instance.get("e_name").text() == name) return push_instance(lua, &instance), 1;
  lua_pushnil(lua);
  return 1;
}
int create_instance(lua_State* lua) {
  const ObjectType& type = type_at(lua, 1);
  Instance& instance = create(type, luaL_optnumber(lua, 2, 0), luaL_optnumber(lua, 3, 0));
  if (lua_istable(lua, 4))
    for (lua_pushnil(lua); lua_next(lua, 4); lua_pop(lua, 1)) instance.set(lua_tostring(lua, -2), value_at(lua, -1));
  return push_instance(lua, &instance), 1;
}
int destroy_instance(lua_State* lua) { return instance_at(lua, 1).destroy(), 0; }
int activate_instance(lua_State* lua) { return player.hooks.activate(instance_at(lua, 1)), 0; }
int console_line(lua_State* lua) { return player.hooks.console(text_at(lua, 1), run_frame), 0; }

// What came of it.

int is_playing(lua_State* lua) { return lua_pushboolean(lua, sound::playing(Sound::named(text_at(lua, 1)))), 1; }
int debug_text(lua_State* lua) { return lua_pushstring(lua, debug::text().c_str()), 1; }
int shown_boxes(lua_State* lua) {
  List texts;
  for (const std::string& text : machine::dialogs::shown()) texts.emplace_back(text);
  return push_value(lua, Value::list(std::move(texts))), 1;
}
int service_state(lua_State* lua) {
  const std::string name = text_at(lua, 1);
  const bool is_achievement = name.starts_with("ACHIEVEMENT");
  return push_value(lua, is_achievement ? double(service::achievement(name)) : service::statistic(name)), 1;
}
int read_file(lua_State* lua) {
  auto content = read_plain_file(player.save_folder / text_at(lua, 1));
  if (!content && player.running) content = files::read(text_at(lua, 1));  // shipped ones, too
  if (content)
    lua_pushlstring(lua, content->data(), content->size());
  else
    lua_pushnil(lua);
  return 1;
}
int file_exists(lua_State* lua) { return lua_pushboolean(lua, fs::exists(player.save_folder / text_at(lua, 1))), 1; }
int write_file(lua_State* lua) { return write_plain_file(player.save_folder / text_at(lua, 1), text_at(lua, 2)), 0; }
int parse_json(lua_State* lua) {
  const json::Result result = json::parse(text_at(lua, 1));
  if (!result) return luaL_error(lua, "%s", result.error.c_str());
  return push_value(lua, result.value), 1;
}
int screenshot(lua_State* lua) {
  fs::create_directories(player.pictures);
  const std::string path = (fs::path(player.pictures) / text_at(lua, 1)).string();
  check(machine::picture::save_window(path), "the picture " + path + " can be written");
  return 0;
}
int pixel(lua_State* lua) {
  const auto found = machine::picture::pixel(luaL_checknumber(lua, 1), luaL_checknumber(lua, 2));
  lua_pushinteger(lua, found.red);
  lua_pushinteger(lua, found.green);
  lua_pushinteger(lua, found.blue);
  return 3;
}
int is_running(lua_State* lua) { return lua_pushboolean(lua, player.running), 1; }
int stop(lua_State* lua) {
  player.running = false;
  return lua_pushinteger(lua, program::finish()), 1;
}

int expect(lua_State* lua) {
  luaL_where(lua, 1);
  check(lua_toboolean(lua, 1), text_at(lua, -1) + luaL_optstring(lua, 2, ""));
  return 0;
}
int near(lua_State* lua) {
  luaL_where(lua, 1);
  const std::string where = text_at(lua, -1);
  const double a = lua_tonumber(lua, 1), b = luaL_checknumber(lua, 2), tolerance = luaL_checknumber(lua, 3);
  check(lua_isnumber(lua, 1) && std::abs(a - b) <= tolerance,
        where + luaL_optstring(lua, 4, "") + ": " + text_of(a) + " is not near " + text_of(b));
  return 0;
}

void add_group(lua_State* lua, const char* name, const std::vector<luaL_Reg>& functions) {
  lua_newtable(lua);
  for (const luaL_Reg& function : functions) {
    lua_pushcfunction(lua, function.func);
    lua_setfield(lua, -2, function.name);
  }
  lua_setglobal(lua, name);
}

void open_calls(lua_State* lua) {
  const luaL_Reg calls[] = {
      {"start", start}, {"frames", frames}, {"wait_until", wait_until}, {"running", is_running}, {"stop", stop},
      {"room", room_name}, {"go", go}, {"first", first_instance}, {"all", all_instances},
      {"count", count_instances}, {"named", named_instance}, {"create", create_instance},
      {"destroy", destroy_instance}, {"activate", activate_instance}, {"console", console_line},
      {"playing", is_playing}, {"log", debug_text}, {"boxes", shown_boxes}, {"service", service_state},
      {"read", read_file}, {"write", write_file}, {"exists", file_exists}, {"json", parse_json},
      {"screenshot", screenshot}, {"pixel", pixel}, {"leave_window", leave_window},
      {"answer_questions", answer_questions}, {"refuse_service", refuse_service}, {"expect", expect}, {"near", near}};
  for (const luaL_Reg& call : calls) lua_register(lua, call.name, call.func);
  add_group(lua, "key", {{"press", key_press}, {"hold", key_hold}, {"release", key_release}, {"text", key_text}});
  add_group(lua, "mouse", {{"move", mouse_move}, {"press", mouse_press}, {"hold", mouse_hold}, {"release", mouse_release}});
  add_group(lua, "touch", {{"down", touch_down}, {"up", touch_up}});
  add_group(lua, "pad", {{"connect", pad_connect}, {"disconnect", pad_disconnect}, {"press", pad_press},
                         {"hold", pad_hold}, {"release", pad_release}, {"axis", pad_axis}, {"hat", pad_hat}});
  lua_newtable(lua);
  lua_newtable(lua);
  lua_pushcfunction(lua, read_global);
  lua_setfield(lua, -2, "__index");
  lua_pushcfunction(lua, write_global);
  lua_setfield(lua, -2, "__newindex");
  lua_setmetatable(lua, -2);
  lua_setglobal(lua, "global");
}

int with_trace(lua_State* lua) {
  luaL_traceback(lua, lua, lua_tostring(lua, 1), 1);
  return 1;
}

// Scripts that look at pictures are drawn; all others run without a pixel, which is much faster.
bool looks_at_pictures(const std::string& script) {
  static const std::regex looking(R"re(screenshot *["'(]|pixel\()re");
  const auto content = read_plain_file(script);
  return content && std::regex_search(*content, looking);
}

// What several scenes share: require "name" finds helpers/name.lua in the script's folder or in the one above it.
void find_helpers_beside(lua_State* lua, const std::string& script) {
  lua_getglobal(lua, "package");
  const fs::path folder = fs::absolute(script).parent_path();
  const std::string path =
      (folder / "helpers/?.lua").string() + ";" + (folder.parent_path() / "helpers/?.lua").string();
  lua_pushstring(lua, path.c_str());
  lua_setfield(lua, -2, "path");
  lua_pop(lua, 1);
}

}  // namespace

int play(const program::Game& game, const Hooks& hooks, const std::string& script,
         const std::string& picture_folder) {
  player = Player();
  player.game = game;
  player.hooks = hooks;
  player.pictures = picture_folder;
  player.screen = looks_at_pictures(script) ? machine::Screen::offscreen : machine::Screen::none;

  lua_State* lua = luaL_newstate();
  luaL_openlibs(lua);
  find_helpers_beside(lua, script);
  open_instances(lua);
  open_calls(lua);
  lua_pushcfunction(lua, with_trace);
  const bool good = luaL_loadfile(lua, script.c_str()) == LUA_OK && lua_pcall(lua, 0, 0, 1) == LUA_OK;
  if (!good) check(false, lua_tostring(lua, -1));
  program::finish();
  lua_close(lua);
  if (!player.save_folder.empty()) fs::remove_all(player.save_folder);
  std::cout << player.passed << " passed, " << player.failed << " failed" << std::endl;
  return player.failed == 0 && player.passed > 0 ? 0 : 1;
}

}  // namespace scenario
