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
#include "runtime/error.h"
#include "runtime/files.h"
#include "runtime/globals.h"
#include "runtime/instances.h"
#include "runtime/json.h"
#include "runtime/machine.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "runtime/scenario/device_calls.h"
#include "runtime/scenario/frame_times.h"
#include "runtime/scenario/lua_value.h"
#include "runtime/service.h"
#include "runtime/sound.h"

namespace scenario {
namespace {

namespace fs = std::filesystem;

struct Player {
  program::Game game;
  Hooks hooks;
  Settings settings;
  std::vector<std::string> helper_folders;
  machine::Screen screen = machine::Screen::none;
  fs::path save_folder;
  std::unique_ptr<FrameTimes> frame_times;  // of a script that is measured
  double frame_length = 1.0 / 60;
  double frames_a_sixtieth = 1;  // whoever chooses the frame rate counts frames themselves
  bool running = false;
  int passed = 0, failed = 0;
};
Player player;

void check(bool good, const std::string& what) {
  ++(good ? player.passed : player.failed);
  if (!good) std::cout << "FAILED: " << what << std::endl;
}

void run_frame() {
  if (!player.running) return;
  machine::time::advance(player.frame_length);
  const auto frame = [] { player.running = program::frame(); };
  if (player.frame_times)
    player.frame_times->measure(player.frame_length, frame);
  else
    frame();
  release_presses();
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

// A folder for the saves, with the files that the script brings.
void lay_out_saves(lua_State* lua, const Record& options) {
  if (!options.get("keep").truth() || player.save_folder.empty()) {
    if (!player.save_folder.empty()) fs::remove_all(player.save_folder);
    std::string folder = (fs::temp_directory_path() / "playtest-XXXXXX").string();
    if (!mkdtemp(folder.data())) luaL_error(lua, "no folder for the saves can be made");
    player.save_folder = folder;
  }
  if (const Record* files = options.get("files").as_record())
    for (const auto& [path, content] : *files) write_plain_file(player.save_folder / path, content.as_text());
}

machine::Start machine_with(const Record& options) {
  machine::Start machine;
  machine.screen = player.screen;
  machine.silent = true;
  machine.virtual_time = true;
  machine.service = !options.has("service") || options.get("service").truth();
  machine.save_folder = player.save_folder.string();
  machine.room_folders = player.helper_folders;
  // Pictures are drawn by the processor: at twice the game's size unless the script asks for more.
  if (player.screen == machine::Screen::offscreen) {
    machine.window_width = machine.display_width = 640;
    machine.window_height = machine.display_height = 480;
  }
  const auto read_size = [&](const char* name, double& width, double& height) {
    if (const List* size = options.get(name).as_list(); size && size->size() == 2) {
      width = (*size)[0].number();
      height = (*size)[1].number();
    }
  };
  read_size("window", machine.window_width, machine.window_height);
  read_size("display", machine.display_width, machine.display_height);
  return machine;
}

std::vector<std::string> texts_in(const Value& list) {
  std::vector<std::string> texts;
  if (const List* values = list.as_list())
    for (const Value& value : *values) texts.push_back(value.text());
  return texts;
}

// start{…}: every member is optional.
int start(lua_State* lua) {
  if (player.running) program::finish();
  const Value given = lua_istable(lua, 1) ? value_at(lua, 1) : Value();
  const Record none;
  const Record& options = given.as_record() ? *given.as_record() : none;
  lay_out_saves(lua, options);
  const bool chooses_rate = options.has("fps");
  player.frame_length = 1 / (chooses_rate ? options.get("fps").number() : player.settings.frame_rate);
  player.frames_a_sixtieth = chooses_rate ? 1 : player.settings.frame_rate / 60;
  forget_presses();
  program::Game game = player.game;
  game.before_first_room = [&] {
    chance::fix_seed(options.has("seed") ? static_cast<std::uint64_t>(options.get("seed").number()) : player.settings.seed);
    machine::time::set_date(date_in(options.get("date").as_text()));
    for (const std::string& achievement : texts_in(options.get("achievements"))) service::set_achievement(achievement);
    player.game.before_first_room();
  };
  player.running = true;
  program::begin(game, machine_with(options), texts_in(options.get("args")));
  return 0;
}

// As many frames as pass in so many sixtieths of a second. A press and what comes of it need a few at any rate.
lua_Integer frames_of(lua_Integer sixtieths) {
  constexpr lua_Integer few = 4;
  const double frames = static_cast<double>(sixtieths) * player.frames_a_sixtieth;
  return std::max<lua_Integer>(std::min(sixtieths, few), std::llround(frames));
}

// Only the last frames of several can be looked at; two, for what shows the frame before.
int frames(lua_State* lua) {
  for (lua_Integer left = frames_of(luaL_optinteger(lua, 1, 1)); left > 0 && player.running; --left) {
    machine::picture::look_away(left > 2 && !player.frame_times);
    run_frame();
  }
  machine::picture::look_away(false);
  return 0;
}

int wait_until(lua_State* lua) {
  const lua_Integer patience = luaL_checkinteger(lua, 2), most = frames_of(patience);
  for (lua_Integer used = 0; used <= most; ++used) {
    lua_pushvalue(lua, 1);
    lua_call(lua, 0, 1);
    const bool reached = lua_toboolean(lua, -1);
    lua_pop(lua, 1);
    if (reached) {
      lua_pushinteger(lua, std::llround(static_cast<double>(used) / player.frames_a_sixtieth));
      return 1;
    }
    if (used < most) run_frame();
  }
  luaL_where(lua, 1);
  check(false, text_at(lua, -1) + "still waiting after " + std::to_string(patience) + " frames");
  lua_pushinteger(lua, patience);
  return 1;
}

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
// Who sleeps hasn't gone: a scene that asks for them from afar learns nothing.
int named_instance(lua_State* lua) {
  const std::string name = text_at(lua, 1);
  const auto newest = [&](auto&& instances) -> Instance* {
    for (Instance& one : instances)
      if (one.has("e_name") && one.get("e_name").text() == name) return &one;
    return nullptr;
  };
  Instance* found = newest(all<Instance>());
  if (!found && newest(all_even_switched_off<Instance>()))
    return luaL_error(lua, "%s sleeps: look from near by", name.c_str());
  return push_instance(lua, found), 1;
}
int variables_of_instance(lua_State* lua) {
  List names;
  for (const std::string& name : instance_at(lua, 1).variable_names()) names.emplace_back(name);
  return push_value(lua, Value::list(std::move(names))), 1;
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
int file_exists(lua_State* lua) {
  const std::string path = text_at(lua, 1);
  return lua_pushboolean(lua, fs::exists(player.save_folder / path) || (player.running && files::exists(path))), 1;
}
int write_file(lua_State* lua) { return write_plain_file(player.save_folder / text_at(lua, 1), text_at(lua, 2)), 0; }
int parse_json(lua_State* lua) {
  const json::Result result = json::parse(text_at(lua, 1));
  if (!result) return luaL_error(lua, "%s", result.error.c_str());
  return push_value(lua, result.value), 1;
}
int screenshot(lua_State* lua) {
  fs::create_directories(player.settings.pictures);
  const std::string path = (fs::path(player.settings.pictures) / text_at(lua, 1)).string();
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
  if (player.running) program::end();
  while (player.running) run_frame();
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

// What the game throws at a script ends the script's line and not the program.
template <lua_CFunction call>
int guarded(lua_State* lua) {
  try {
    return call(lua);
  } catch (const std::exception& error) {
    luaL_where(lua, 1);
    lua_pushstring(lua, error.what());
  }
  lua_concat(lua, 2);
  return lua_error(lua);
}

// The language keeps names in another order in each run, and whoever walks through them would play another game.
constexpr const char* pairs_in_order = R"(
  function pairs(of)
    local keys, names, others = {}, {}, {}
    for key in next, of do
      local kind = math.type(key) and keys or type(key) == "string" and names or others
      kind[#kind + 1] = key
    end
    table.sort(keys)
    table.sort(names)
    table.move(names, 1, #names, #keys + 1, keys)
    table.move(others, 1, #others, #keys + 1, keys)
    local at = 0
    return function()
      repeat at = at + 1 until keys[at] == nil or of[keys[at]] ~= nil
      if keys[at] ~= nil then return keys[at], of[keys[at]] end
    end
  end
)";

void open_calls(lua_State* lua) {
  const luaL_Reg calls[] = {
      {"start", start}, {"frames", frames}, {"wait_until", wait_until}, {"running", is_running}, {"stop", stop},
      {"room", room_name}, {"go", go}, {"first", first_instance}, {"all", all_instances},
      {"count", count_instances}, {"named", named_instance},
      {"variables", guarded<variables_of_instance>}, {"create", guarded<create_instance>},
      {"destroy", guarded<destroy_instance>}, {"activate", guarded<activate_instance>}, {"console", guarded<console_line>},
      {"playing", is_playing}, {"log", debug_text}, {"boxes", shown_boxes}, {"service", service_state},
      {"read", read_file}, {"write", write_file}, {"exists", file_exists}, {"json", parse_json},
      {"screenshot", screenshot}, {"pixel", pixel}, {"answer_questions", answer_questions},
      {"refuse_service", refuse_service}, {"expect", expect}, {"near", near}};
  for (const luaL_Reg& call : calls) lua_register(lua, call.name, call.func);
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

// What several scenes share lies in `helpers` in the script's folder or in the one above it: require "name" finds
// name.lua there, and a map is one more room of the game.
void find_helpers_beside(lua_State* lua, const std::string& script) {
  const fs::path folder = fs::absolute(script).parent_path();
  player.helper_folders = {(folder / "helpers").string(), (folder.parent_path() / "helpers").string()};
  std::string path;
  for (const std::string& helpers : player.helper_folders) path += helpers + "/?.lua;";
  lua_getglobal(lua, "package");
  lua_pushstring(lua, path.c_str());
  lua_setfield(lua, -2, "path");
  lua_pop(lua, 1);
}

}  // namespace

int play(const program::Game& game, const Hooks& hooks, const std::string& script, const Settings& settings) {
  player = Player();
  player.game = game;
  player.hooks = hooks;
  player.settings = settings;
  player.screen = looks_at_pictures(script) ? machine::Screen::offscreen : machine::Screen::none;
  if (!settings.frame_times.empty()) {
    player.screen = machine::Screen::measured;
    player.frame_times = std::make_unique<FrameTimes>(settings.frame_times);
  }

  lua_State* lua = luaL_newstate();
  luaL_openlibs(lua);
  if (luaL_dostring(lua, pairs_in_order) != LUA_OK) throw Error(lua_tostring(lua, -1));
  find_helpers_beside(lua, script);
  open_instances(lua);
  open_devices(lua);
  open_calls(lua);
  lua_pushcfunction(lua, with_trace);
  const bool good = luaL_loadfile(lua, script.c_str()) == LUA_OK && lua_pcall(lua, 0, 0, 1) == LUA_OK;
  if (!good) check(false, lua_tostring(lua, -1));
  program::finish();
  lua_close(lua);
  if (!player.save_folder.empty()) fs::remove_all(player.save_folder);
  if (player.frame_times) player.frame_times->tell_the_worst();
  std::cout << player.passed << " passed, " << player.failed << " failed" << std::endl;
  return player.failed == 0 && player.passed > 0 ? 0 : 1;
}

}  // namespace scenario
