#include "runtime/files.h"

#include <signal.h>
#include <sys/resource.h>
#include <sys/wait.h>

#include <chrono>
#include <set>
#include <thread>

#include "runtime/files/roots.h"
#include "runtime/machine_fixture.h"

namespace {

class Files : public MachineTest {};

TEST_F(Files, PathsStayWhereTheyMay) {
  put("outside/secret.txt", "secret");
  put("outside/maps/crypt.tmj", "map");
  put("outside/maps/crypt/sound.ogg", "sound");
  put("workshop/12/item.tmj", "item");
  put("save/maps/own.tmj", "own");
  std::filesystem::create_symlink(home / "outside/secret.txt", home / "save/maps/link.txt");
  const std::string outside = home / "outside", workshop = home / "workshop/12";

  const auto reads = [](const std::string& path) { return files::read(path).value_or("missing"); };
  const std::vector<std::string> refused = {
      "../outside/secret.txt", "..\\outside\\secret.txt", "maps/../../outside/secret.txt", "maps/link.txt",
      outside + "/secret.txt", outside + "/maps/crypt.tmj", "/etc/passwd", "C:\\x",
      std::string("maps/own.tmj\0/x", 15), std::string(5000, 'a'), "maps", ""};
  for (const std::string& path : refused) {
    EXPECT_EQ(reads(path), "missing") << path;
    EXPECT_FALSE(files::exists(path)) << path;
  }
  EXPECT_EQ(reads("maps\\own.tmj"), "own");
  EXPECT_EQ(reads("./maps/../maps/own.tmj"), "own");
  EXPECT_EQ(reads((home / "save/maps/own.tmj").string()), "own");

  // The map that the player opened brings its folder along, but not what lies above it.
  files::open_map_folder(outside + "/maps");
  EXPECT_EQ(reads(outside + "/maps/crypt.tmj"), "map");
  EXPECT_EQ(reads(outside + "/maps/crypt/sound.ogg"), "sound");
  EXPECT_EQ(reads(outside + "/maps/../secret.txt"), "missing");
  EXPECT_TRUE(files::write(outside + "/maps/crypt/notes.txt", "written by the map"));

  files::add_workshop_folder(workshop);
  EXPECT_EQ(reads(workshop + "/item.tmj"), "item");
  EXPECT_FALSE(files::write(workshop + "/item.tmj", "changed"));
  EXPECT_FALSE(files::remove(workshop + "/item.tmj"));
  EXPECT_FALSE(files::write("../outside/secret.txt", "changed"));
  EXPECT_FALSE(files::append("maps/link.txt", "changed"));
  EXPECT_FALSE(files::copy("maps/own.tmj", "../copy.tmj"));
  EXPECT_FALSE(files::rename("maps/own.tmj", outside + "/own.tmj"));
  EXPECT_FALSE(files::remove_folder("."));
  EXPECT_EQ(content("outside/secret.txt"), "secret");
}

TEST_F(Files, ShippedDataIsReadWhereThePlayerHasNothing) {
  put("data/particles/blood.json", "shipped");
  EXPECT_EQ(files::read("particles/blood.json"), "shipped");
  EXPECT_TRUE(files::write("particles/blood.json", "mine"));
  EXPECT_EQ(files::read("particles/blood.json"), "mine");
  EXPECT_EQ(content("data/particles/blood.json"), "shipped");
  put("data/particles/smoke.json", "");
  put("save/particles/.hidden.json", "");
  put("save/particles/a[1].txt", "");
  EXPECT_EQ(files::list("particles", "*.json"), (std::vector<std::string>{".hidden.json", "blood.json", "smoke.json"}));
  EXPECT_EQ(files::list("particles/", "a[1]*"), std::vector<std::string>{"a[1].txt"});
  EXPECT_EQ(files::list("", "p*s", files::Listing::folders), std::vector<std::string>{"particles"});
  EXPECT_TRUE(files::list("../data").empty());

  // A map may be called anything, and saved games look for it in every frame.
  put("save/many/" + std::string(200, 'a'), "");
  EXPECT_TRUE(files::list("many", "*a*a*a*a*a*a*a*a*b").empty());
  EXPECT_EQ(files::list("many", "a*a*a?*a*").size(), 1u);
}

TEST_F(Files, LinesAndAppending) {
  EXPECT_TRUE(files::append("logs/entities.log", "one\r\n"));
  EXPECT_TRUE(files::append("logs/entities.log", "two\n\nfour"));
  EXPECT_EQ(files::lines_of(*files::read("logs/entities.log")), (std::vector<std::string>{"one", "two", "", "four"}));
  EXPECT_TRUE(files::write("save.nsave", std::string("[1]\0", 4)));
  EXPECT_EQ(files::read_text("save.nsave"), "[1]");
  EXPECT_TRUE(files::write("words.txt", "\xef\xbb\xbfhello"));
  EXPECT_EQ(files::read_text("words.txt"), "hello");
  EXPECT_EQ(files::size("save.nsave"), 4);
  EXPECT_EQ(files::size("missing"), -1);
}

// Every save is whole, the old one or the new one, wherever the program is killed.
TEST_F(Files, AKilledProgramLeavesAWholeSave) {
  const auto save = [](int number) { return std::string(200'000, static_cast<char>('a' + number % 26)); };
  ASSERT_TRUE(files::write("save/progress1.nsave", save(0)));
  for (int round = 0; round < 12; ++round) {
    const pid_t player = fork();
    if (player == 0) {
      for (int number = 0; number < 1000; ++number)
        if (!files::write("save/progress1.nsave", save(number))) _exit(1);
      _exit(0);
    }
    std::this_thread::sleep_for(std::chrono::microseconds(3000 + 1700 * round));
    kill(player, SIGKILL);
    waitpid(player, nullptr, 0);
    const std::string left = content("save/save/progress1.nsave");
    ASSERT_EQ(left.size(), 200'000u);
    ASSERT_EQ(left.find_first_not_of(left[0]), std::string::npos);
  }
  EXPECT_EQ(files::list("save"), std::vector<std::string>{"progress1.nsave"});

  // The next start tidies up, but for what another running program is writing.
  const std::string being_written = "progress2.nsave." + std::to_string(getppid()) + ".unfinished";
  put("save/save/" + being_written, "half");
  files::clear_unfinished();
  std::set<std::string> left_over;
  for (const auto& file : std::filesystem::directory_iterator(home / "save/save"))
    left_over.insert(file.path().filename());
  EXPECT_EQ(left_over, (std::set<std::string>{"progress1.nsave", being_written}));
}

TEST_F(Files, AFullDiskKeepsTheOldSave) {
  ASSERT_TRUE(files::write("progress.nsave", "old and whole"));
  ASSERT_TRUE(files::write("entities.log", "first\n"));
  const pid_t player = fork();
  if (player == 0) {
    // As full as a disk can be made without one.
    signal(SIGXFSZ, SIG_IGN);
    const rlimit full{1000, 1000};
    setrlimit(RLIMIT_FSIZE, &full);
    const bool told = !files::write("progress.nsave", std::string(5000, 'x')) &&
                      !files::append("entities.log", std::string(5000, 'x'));
    _exit(told ? 0 : 1);
  }
  int told = 1;
  waitpid(player, &told, 0);
  EXPECT_EQ(told, 0);
  EXPECT_EQ(content("save/progress.nsave"), "old and whole");
  EXPECT_EQ(content("save/entities.log"), "first\n");
  EXPECT_EQ(std::distance(std::filesystem::directory_iterator(home / "save"), {}), 2);
}

}  // namespace
