// The built game as players have it: in a window, on an X server that nobody sees, with a window manager, a keyboard
// and a mouse. Waits for what should happen and never for a time, so that a busy machine only takes longer.
#include <X11/Xlib.h>
#include <X11/Xutil.h>
#include <X11/extensions/XTest.h>
#include <signal.h>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <unistd.h>

#include <chrono>
#include <cstdint>
#include <cstdlib>
#include <cstring>
#include <filesystem>
#include <fstream>
#include <functional>
#include <iostream>
#include <memory>
#include <stdexcept>
#include <string>
#include <thread>
#include <vector>

namespace {

using namespace std::chrono_literals;
namespace fs = std::filesystem;

// Where this program lies beside the game, wherever it was started.
const fs::path build_folder = fs::read_symlink("/proc/self/exe").parent_path();

struct Failure : std::runtime_error {
  using std::runtime_error::runtime_error;
};

// Acts meanwhile, twice a second.
void wait_until(const std::string& what, const std::function<bool()>& happened,
                const std::function<void()>& act = [] {}) {
  const auto start = std::chrono::steady_clock::now();
  for (auto next = start; !happened(); std::this_thread::sleep_for(10ms)) {
    const auto now = std::chrono::steady_clock::now();
    if (now - start > 90s) throw Failure("It never happened that " + what);
    if (now < next) continue;
    act();
    next = now + 500ms;
  }
}

// Gone with the test, even if that is killed.
class Program {
 public:
  Program(std::vector<std::string> words, const std::string& output, int passed_on = -1) {
    std::ofstream{output};  // or one could read there what the last program said, until this one has begun
    id_ = fork();
    if (id_ != 0) return;
    prctl(PR_SET_PDEATHSIG, SIGKILL);
    if (!freopen(output.c_str(), "w", stdout) || dup2(1, 2) < 0) _exit(126);
    std::vector<char*> arguments;
    for (std::string& word : words) arguments.push_back(word.data());
    arguments.push_back(nullptr);
    if (passed_on >= 0) dup2(passed_on, 3);
    execvp(arguments[0], arguments.data());
    _exit(127);
  }
  ~Program() {
    if (id_ <= 0) return;
    kill(id_, SIGKILL);
    waitpid(id_, nullptr, 0);
  }
  Program(const Program&) = delete;
  Program& operator=(const Program&) = delete;

  int exit_code(const std::function<void()>& act = [] {}) {
    int status = 0;
    wait_until("a program ended", [&] { return waitpid(id_, &status, WNOHANG) == id_; }, act);
    id_ = 0;
    return WIFEXITED(status) ? WEXITSTATUS(status) : -1;
  }
  void ask_to_end(int signal) const { kill(id_, signal); }

 private:
  pid_t id_;
};

struct Area {
  int left = 0, top = 0, width = 0, height = 0;
  bool operator==(const Area&) const = default;
};

// Keys by their place, as they are printed on an English keyboard.
enum Key { escape = 9, w = 25, enter = 36, a = 38, s = 39, d = 40, down = 116 };

// In the game's picture, which is 320 by 240.
struct Place {
  double x, y;
};
constexpr Place check_mark{88, 184};  // in the choice of languages, and nothing on the screens after it
constexpr Place flag{285, 218};       // leads there from the main menu, and is nothing there

class Desktop {
 public:
  static constexpr int width = 1000, height = 600;

  Desktop() {
    fs::remove_all(home_);
    fs::create_directories(home_);
    setenv("XDG_CONFIG_HOME", home_.c_str(), 1);
    unsetenv("WAYLAND_DISPLAY");
    unsetenv("SDL_VIDEODRIVER");
    int ends[2];
    if (pipe(ends) != 0) throw Failure("There is no pipe");
    server_ = std::make_unique<Program>(
        std::vector<std::string>{"Xvfb", "-displayfd", "3", "-nolisten", "tcp", "-screen", "0",
                                 std::to_string(width) + "x" + std::to_string(height) + "x24"},
        home_ / "server.txt", ends[1]);
    close(ends[1]);
    std::string number;
    for (char letter; read(ends[0], &letter, 1) == 1 && letter != '\n';) number += letter;
    close(ends[0]);
    setenv("DISPLAY", (":" + number).c_str(), 1);
    display_ = XOpenDisplay(nullptr);
    if (!display_) throw Failure("The X server doesn't start; `tools/prepare tests` installs it");
    XSetErrorHandler([](Display*, XErrorEvent*) { return 0; });  // a window may close while one looks at it
    manager_ = std::make_unique<Program>(std::vector<std::string>{"openbox"}, home_ / "manager.txt");
    wait_for_manager();
  }
  ~Desktop() {
    if (display_) XCloseDisplay(display_);
  }

  const fs::path& home() const { return home_; }
  Window root() const { return DefaultRootWindow(display_); }

  std::vector<long> property(Window window, const char* name) const {
    Atom type;
    int format;
    unsigned long count = 0, left;
    unsigned char* data = nullptr;
    XGetWindowProperty(display_, window, atom(name), 0, 64, False, AnyPropertyType, &type, &format, &count, &left, &data);
    const long* numbers = reinterpret_cast<const long*>(data);
    std::vector<long> values(numbers, numbers + (format == 32 ? count : 0));
    if (data) XFree(data);
    return values;
  }

  Window window_of_game() const {
    const std::vector<long> windows = property(root(), "_NET_CLIENT_LIST");
    return windows.empty() ? None : Window(windows.front());
  }

  bool shows_system_box() const {
    return property(window_of_game(), "_NET_WM_WINDOW_TYPE") == std::vector{long(atom("_NET_WM_WINDOW_TYPE_DIALOG"))};
  }

  // The list still names the window of a program that has just ended.
  void wait_until_empty() const {
    wait_until("the window manager let go of the last window", [&] { return window_of_game() == None; });
  }

  void maximise(Window window, bool maximised) const {
    XEvent event{};
    event.xclient = {.type = ClientMessage, .window = window, .message_type = atom("_NET_WM_STATE"), .format = 32};
    event.xclient.data.l[0] = maximised;
    event.xclient.data.l[1] = long(atom("_NET_WM_STATE_MAXIMIZED_VERT"));
    event.xclient.data.l[2] = long(atom("_NET_WM_STATE_MAXIMIZED_HORZ"));
    XSendEvent(display_, root(), False, SubstructureRedirectMask | SubstructureNotifyMask, &event);
    XSync(display_, False);
  }

  Area area(Window window) const {
    XWindowAttributes about{};
    XGetWindowAttributes(display_, window, &about);
    Area area{0, 0, about.width, about.height};
    Window child;
    XTranslateCoordinates(display_, window, root(), 0, 0, &area.left, &area.top, &child);
    return area;
  }

  // What the screen shows there, a number for each pixel.
  std::vector<std::uint32_t> picture(const Area& area) const {
    if (area.left < 0 || area.top < 0 || area.left + area.width > width || area.top + area.height > height)
      return {};  // it is being moved
    XImage* image = XGetImage(display_, root(), area.left, area.top, area.width, area.height, AllPlanes, ZPixmap);
    if (!image) return {};  // nothing lies there: the window has just gone
    std::vector<std::uint32_t> pixels(std::size_t(area.width) * area.height);
    for (int y = 0; y < area.height; ++y)
      std::memcpy(&pixels[std::size_t(y) * area.width], image->data + y * image->bytes_per_line, area.width * 4);
    XDestroyImage(image);
    return pixels;
  }

  // For whoever has only the output of a failed test.
  void tell_what_was_seen() const {
    for (const char* file : {"server.txt", "manager.txt", "keyboard.txt", "game.txt", "refused.txt"}) {
      std::ifstream log(home_ / file);
      if (log.peek() != std::ifstream::traits_type::eof()) std::cerr << "---- " << file << "\n" << log.rdbuf();
    }
    const fs::path screen = home_ / "screen.ppm";
    std::ofstream file(screen);
    file << "P6 " << width << " " << height << " 255\n";
    for (const std::uint32_t color : picture({0, 0, width, height}))
      file << char(color >> 16) << char(color >> 8) << char(color);
    std::cerr << "---- What the screen showed: " << screen.string() << "\n";
  }

  void type_in(const std::string& layout) const {
    if (Program({"setxkbmap", layout}, home_ / "keyboard.txt").exit_code() != 0)
      throw Failure("There is no keyboard for " + layout);
  }
  void hold(Key key, bool held) const {
    XTestFakeKeyEvent(display_, key, held, CurrentTime);
    XSync(display_, False);
  }
  void press(Key key) const {
    hold(key, true);
    hold(key, false);
  }
  void click(int x, int y) const {
    XTestFakeMotionEvent(display_, -1, x, y, CurrentTime);
    XTestFakeButtonEvent(display_, 1, True, CurrentTime);
    XTestFakeButtonEvent(display_, 1, False, CurrentTime);
    XSync(display_, False);
  }

 private:
  // While it starts it may overlook a window, which would then wait for ever.
  void wait_for_manager() const {
    const Window trial = XCreateSimpleWindow(display_, root(), 0, 0, 1, 1, 0, 0, 0);
    wait_until("the window manager took a window", [&] { return window_of_game() == trial; },
               [&] {
                 XMapWindow(display_, trial);
                 XSync(display_, False);
               });
    XDestroyWindow(display_, trial);
  }

  Atom atom(const char* name) const { return XInternAtom(display_, name, False); }

  const fs::path home_ = build_folder / "real_window_home";
  std::unique_ptr<Program> server_, manager_;
  Display* display_ = nullptr;
};

// The story in the game's first level, told by things that lie around the player there.
constexpr char walks_told[] =
    "#stopifnotroom rm_level_intro\n"
    "level enable complex commands\n"
    "spawn ent_trigger ~-100 ~-24 e_target=\"north\" e_refresh=0 image_xscale=200 image_yscale=8\n"
    "spawn ent_trigger ~-100 ~24 e_target=\"south\" e_refresh=0 image_xscale=200 image_yscale=8\n"
    "spawn ent_trigger ~-24 ~-100 e_target=\"west\" e_refresh=0 image_xscale=8 image_yscale=200\n"
    "spawn ent_trigger ~24 ~-100 e_target=\"east\" e_refresh=0 image_xscale=8 image_yscale=200\n"
    "spawn ent_console 0 0 e_name=\"north\" e_command=\"log\\ She\\ is\\ north\"\n"
    "spawn ent_console 0 0 e_name=\"south\" e_command=\"log\\ She\\ is\\ south\"\n"
    "spawn ent_console 0 0 e_name=\"west\" e_command=\"log\\ She\\ is\\ west\"\n"
    "spawn ent_console 0 0 e_name=\"east\" e_command=\"log\\ She\\ is\\ east\"\n";

class Game {
 public:
  Game(const Desktop& desktop, const std::string& story) : desktop_(desktop) {
    const fs::path scripts = desktop.home() / "Nocthera/scripts/scripts_auto";
    fs::create_directories(scripts);
    std::ofstream(scripts / "story.nscript") << story;
    const fs::path preferences = desktop.home() / "Nocthera/config";
    fs::create_directories(preferences);
    std::ofstream(preferences / "nocthera_preferences.nconf") << "[Graphics Settings]\nResolutuion=1\n";  // 640 by 480
    desktop.wait_until_empty();
    program_ = std::make_unique<Program>(std::vector<std::string>{build_folder / "nocthera", "-window"}, log_);
    wait_until("the game has a window", [&] { return (window_ = desktop.window_of_game()) != None; });
  }

  int end(int signal = SIGTERM) {
    program_->ask_to_end(signal);
    return program_->exit_code();
  }

  Area area() const { return desktop_.area(window_); }
  void maximise(bool maximised) const { desktop_.maximise(window_, maximised); }

  std::size_t times_told(const std::string& line) const {
    std::ifstream log(log_);
    std::size_t times = 0;
    for (std::string one; std::getline(log, one);) times += one == line;
    return times;
  }
  // What it takes to get there must do no harm once more when that room has just begun.
  void reach(const std::string& room, Place place) const {
    reach(room, [&] { click(place); });
  }
  void reach(const std::string& room, Key key) const {
    reach(room, [&] { desktop_.press(key); });
  }

  void walk(Key key, const std::string& where, const std::function<void()>& meanwhile = [] {}) const {
    const std::string line = "She is " + where;
    const std::size_t before = times_told(line);
    desktop_.hold(key, true);
    wait_until("she walked " + where, [&] { return times_told(line) > before; });
    meanwhile();
    desktop_.hold(key, false);
  }

  // Each key marks another row, which is red, before the next one comes.
  void choose(const std::vector<Key>& keys) const {
    for (const Key key : keys) {
      const Area before = marked_row();
      desktop_.press(key);
      wait_until("the menu marked another row or closed", [&] { return marked_row() != before; });
    }
  }

  // The picture is as large as the window lets it be, lies in its middle, and nothing else is left around it.
  bool fills_window() const {
    const Area window = area(), middle = middle_of(window);
    const Area seen = part_of(window, [](std::uint32_t color) { return (color & 0xffffff) != 0; });
    return std::abs(seen.left - middle.left) <= 4 && std::abs(seen.width - middle.width) <= 8;
  }
  void expect_full_picture(const std::string& when) const {
    wait_until("the picture filled the window " + when, [&] { return fills_window(); });
  }

 private:
  void reach(const std::string& room, const std::function<void()>& act) const {
    const std::string line = "Room " + room + " started.";
    const std::size_t before = times_told(line);
    wait_until(room + " was reached", [&] { return times_told(line) > before; }, act);
  }

  void click(Place place) const {
    const Area window = area(), middle = middle_of(window);
    desktop_.click(int(window.left + middle.left + place.x * middle.width / 320),
                   int(window.top + middle.top + place.y * middle.height / 240));
  }

  Area marked_row() const {
    return part_of(area(), [](std::uint32_t color) { return (color & 0xffffff) == 0xff0000; });
  }

  // The smallest one that holds all such colours, or none of any size.
  Area part_of(const Area& window, bool (*counts)(std::uint32_t color)) const {
    const std::vector<std::uint32_t> pixels = desktop_.picture(window);
    int left = window.width, top = window.height, right = 0, bottom = 0;
    for (int i = 0; i < int(pixels.size()); ++i) {
      if (!counts(pixels[i])) continue;
      const int x = i % window.width, y = i / window.width;
      left = std::min(left, x), right = std::max(right, x + 1);
      top = std::min(top, y), bottom = std::max(bottom, y + 1);
    }
    return right > left ? Area{left, top, right - left, bottom - top} : Area{};
  }

  static Area middle_of(const Area& window) {
    const double scale = std::min(window.width / 320.0, window.height / 240.0);
    const int width = int(320 * scale), height = int(240 * scale);
    return {(window.width - width) / 2, (window.height - height) / 2, width, height};
  }

  const Desktop& desktop_;
  const fs::path log_ = desktop_.home() / "game.txt";
  std::unique_ptr<Program> program_;
  Window window_ = None;
};

void play(const Desktop& desktop) {
  Game game(desktop, walks_told);
  game.reach("rm_menu_main", check_mark);
  game.expect_full_picture("in the menu");
  const Area at_first = game.area();

  game.maximise(true);
  Area maximised;  // which has its size before it has its place
  wait_until("the window was maximised", [&] {
    maximised = game.area();
    return maximised.left == 0 && maximised.width == Desktop::width &&
           maximised.top + maximised.height == Desktop::height;
  });
  game.reach("rm_langmenu", flag);
  game.reach("rm_menu_main", check_mark);
  game.reach("rm_level_intro", enter);
  game.expect_full_picture("in a level, maximised");
  game.walk(w, "north");
  game.walk(s, "south");
  game.walk(a, "west");
  game.walk(d, "east");

  game.choose({escape, down, down, enter, down, enter, down, down, down, down, enter});
  const Area screen{0, 0, Desktop::width, Desktop::height};
  wait_until("the game took the full screen", [&] { return game.area() == screen; });
  game.expect_full_picture("in full screen");
  game.choose({enter});
  wait_until("the game left the full screen", [&] { return game.area() == maximised; });
  game.maximise(false);
  wait_until("the window had its size again",
             [&] { return game.area().width == at_first.width && game.area().height == at_first.height; });
  game.expect_full_picture("in a window again");
  game.choose({escape, escape, escape});

  // The key that is held as the keyboard becomes a French one goes up like any other.
  game.walk(w, "north", [&] { desktop.type_in("fr"); });
  game.walk(s, "south");
  game.walk(a, "west");
  game.walk(d, "east");
  game.walk(w, "north");
  // As if the terminal were closed that the game was started from.
  if (game.end(SIGHUP) != 0) throw Failure("The game didn't end in the ordinary way");
}

void crash(const Desktop& desktop) {
  Game game(desktop, "#stopifnotroom rm_level_intro\nlevel enable complex commands\ncrash\n");
  game.reach("rm_level_intro", enter);
  wait_until("the report was read", [&] { return game.times_told("Goodbye") > 0; }, [&] { desktop.press(enter); });
  if (game.end() != 69 || !fs::exists(desktop.home() / "Nocthera/game_crashes.log"))
    throw Failure("A crashed game left no report");
}

// Of two drivers: one knows too little, the other can't be loaded.
void refuse_to_draw(const Desktop& desktop) {
  const std::vector<std::string> drivers[] = {
      {"MESA_GLES_VERSION_OVERRIDE=2.0", "MESA_GL_VERSION_OVERRIDE=3.3", "MESA_GLSL_VERSION_OVERRIDE=120"},
      {"LIBGL_DRIVERS_PATH=/nowhere"}};
  for (const std::vector<std::string>& driver : drivers) {
    std::vector<std::string> words{"env"};
    words.insert(words.end(), driver.begin(), driver.end());
    words.push_back(build_folder / "nocthera");
    desktop.wait_until_empty();
    Program game(words, desktop.home() / "refused.txt");
    wait_until("the player was told that the driver refuses", [&] { return desktop.shows_system_box(); });
    if (game.exit_code([&] { desktop.press(enter); }) != 1)
      throw Failure("A refused game ended as if it had been played");
  }
}

}  // namespace

int main() try {
  const Desktop desktop;
  try {
    play(desktop);
    crash(desktop);
    refuse_to_draw(desktop);
  } catch (const std::exception&) {
    desktop.tell_what_was_seen();
    throw;
  }
} catch (const std::exception& failure) {
  std::cerr << failure.what() << "\n";
  return 1;
}
