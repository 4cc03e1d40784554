#include "runtime/machine_fixture.h"
#include "runtime/clock.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/keyboard.h"
#include "runtime/service.h"
#include "runtime/sound.h"

namespace {

class Machine : public MachineTest {};

TEST_F(Machine, TimePassesAsTold) {
  machine::time::advance(frame);
  machine::begin_frame();
  EXPECT_EQ(clock_time::frame_seconds() * 30, 0.5);
  machine::time::advance(10);
  next_frame();
  EXPECT_EQ(clock_time::frame_seconds(), 0.1);  // nobody should die of a hitch
  clock_time::wait(15);
  EXPECT_NEAR(clock_time::program_seconds(), 25 + 2 * frame, 1e-9);

  machine::time::set_date({2024, 12, 31, 23, 59, 58, 0});
  machine::time::advance(3);
  const clock_time::Date date = clock_time::local();
  EXPECT_EQ(date.year, 2025);
  EXPECT_EQ(date.second, 1);
  EXPECT_EQ(date.weekday, 3);

  clock_time::set_frames_per_second(5000);
  EXPECT_EQ(clock_time::frames_per_second(), 1050);
}

TEST_F(Machine, BoxesCloseInTheNextFrame) {
  const int id = dialog::message("Something\nhappened");
  EXPECT_FALSE(dialog::question("Really?"));
  machine::dialogs::answer_questions(true);
  EXPECT_TRUE(dialog::question("Really?"));
  EXPECT_TRUE(machine::take_answers().empty());
  next_frame();
  const auto answers = machine::take_answers();
  ASSERT_EQ(answers.size(), 1u);
  EXPECT_EQ(answers[0].record->get("id").number(), id);
  EXPECT_EQ(machine::dialogs::shown().size(), 3u);
  EXPECT_NE(debug::text().find("Something\nhappened"), std::string::npos);
  EXPECT_TRUE(dialog::set_clipboard("the cake"));
  EXPECT_EQ(dialog::clipboard(), "the cake");
}

TEST_F(Machine, StartsAnewAsIfNothingHadRun) {
  machine::input::key('W', true);
  next_frame();
  sound::play(Sound("music_tune"), {.loop = true});
  sound::set_bus_gain(Bus::voice, 0);
  dialog::message("left open");
  service::set_statistic("STAT_KILLS", 12);
  start();
  machine::begin_frame();
  EXPECT_FALSE(keyboard::held('W') || sound::playing(Sound("music_tune")));
  EXPECT_EQ(sound::bus_gain(Bus::voice), 1);
  EXPECT_TRUE(machine::take_answers().empty());
  EXPECT_TRUE(machine::dialogs::shown().empty());
  EXPECT_LT(clock_time::program_seconds(), frame);
  EXPECT_EQ(service::statistic("STAT_KILLS"), 12);  // what the player earned stays
}

TEST_F(Machine, TwoGamesAtOnceKeepWhatEachHasEarned) {
  service::set_achievement("ACHIEVEMENT_GIFTS");
  service::set_statistic("STAT_KILLS", 12);
  put("save/service.ini", "[Achievements]\nACHIEVEMENT_GIFTS=1\nACHIEVEMENT_THEEND=1\n[Statistics]\nSTAT_KILLS=30\n");
  service::clear_achievement("ACHIEVEMENT_GIFTS");
  start();
  EXPECT_TRUE(service::achievement("ACHIEVEMENT_THEEND"));
  EXPECT_FALSE(service::achievement("ACHIEVEMENT_GIFTS"));
  EXPECT_EQ(service::statistic("STAT_KILLS"), 30);
}

TEST_F(Machine, TheLocalServiceKeepsAWorkshop) {
  const auto answer_to = [this](int id) {
    for (int frames = 0; frames < 5; ++frames) {
      service::update();
      for (const machine::Answer& answer : machine::take_answers())
        if (answer.record->get("id").number() == id) return answer.record;
      next_frame();
    }
    return Value::record().record_ref();
  };
  put("save/UGC/crypt.tmj", "map");
  put("save/UGC/crypt/sprites/bat.png", "bat");
  put("save/workshop/1001/theirs.tmj", "a friend's");
  const RecordRef created = answer_to(service::create_item());
  EXPECT_EQ(created->get("event_type").text(), "ugc_create_item");
  service::ItemUpdate update;
  update.item = created->get("published_file_id").text();
  update.title = "Crypt";
  update.content = "UGC";
  update.tags = {"Map"};
  EXPECT_EQ(answer_to(service::submit_update(update))->get("status").number(), 1);
  EXPECT_EQ(service::subscribed_items(), (std::vector<std::string>{"1001", update.item}));
  EXPECT_EQ(files::read(service::item_folder(update.item) + "/crypt/sprites/bat.png"), "bat");
  const RecordRef found = answer_to(service::query_own_items(1));
  ASSERT_EQ(found->get("num_results").number(), 1);
  EXPECT_EQ(found->get("results_list").as_list()->at(0).as_record()->get("title").text(), "Crypt");
  service::unsubscribe(update.item);
  EXPECT_EQ(service::subscribed_items(), std::vector<std::string>{"1001"});

  machine::service::refuse(true);
  EXPECT_NE(answer_to(service::create_item())->get("event_type").text(), "ugc_create_item");
  EXPECT_EQ(service::item_folder("../UGC"), "");
}

}  // namespace
