#include "runtime/test_world.h"

#include <cmath>

#include "runtime/collision.h"
#include "runtime/json.h"
#include "runtime/motion.h"
#include "runtime/error.h"
#include "runtime/variables.h"

namespace {

std::vector<std::string> diary;  // what the test instances have lived through

class TestThing : public Instance {
  OBJECT(TestThing, "obj_test_thing", Instance)
  VARIABLE(std::string, label, "thing")
  VARIABLE(double, weight, 3)
  VARIABLES(std::string, slot, 3, "free")

  TestThing() {
    sprite_index = "spr_whitepixel";
    image_xscale = image_yscale = 10;
    image_speed = 0;
  }
  void note(const char* event) { diary.push_back(label + " " + event); }
  void created() override { note("created"); }
  void room_end() override { note("room end"); }
  void destroyed() override { note("destroyed"); }
  void clean_up() override { note("clean up"); }
};

class TestWall : public TestThing {
  OBJECT(TestWall, "obj_test_wall", TestThing)
  TestWall() { solid = true; }
};

class TestWalker : public TestThing {
  OBJECT(TestWalker, "obj_test_walker", TestThing)
  void begin_step() override {
    note("begin step");
    if (cull) cull();
  }
  void alarm(int number) override { note(number == 2 ? "alarm 2" : "alarm"); }
  void step() override {
    if (act) act(*this);
  }
  std::function<void(TestWalker&)> act;
  std::function<void()> cull;
  COLLISION("obj_test_thing", touch_thing) { diary.push_back(label + " touches " + static_cast<TestThing&>(other).label); }
  COLLISION("obj_test_wall", touch_wall) {
    note("is pushed out");
    x = other.x - 10;
  }
};

class WorldTest : public TestWorld {
 protected:
  void SetUp() override {
    TestWorld::SetUp();
    diary.clear();
  }
  std::vector<std::string> lived() { return std::exchange(diary, {}); }
};

using Entries = std::vector<std::string>;

TEST_F(WorldTest, VariablesKeepWhatWasWrittenAndReadAsTheirType) {
  auto& thing = create<TestThing>(1, 2);
  thing.set("weight", "007");
  thing.set("visible", 1);
  thing.set("solid", "true");
  thing.set("rumour", true);
  thing.set("slot2", "taken");
  EXPECT_EQ(thing.weight, 7);
  EXPECT_TRUE(thing.solid);
  EXPECT_EQ(thing.get("weight").as_text(), "007");
  EXPECT_EQ(thing.slot[2], "taken");
  EXPECT_TRUE(thing.get("rumour").is(Value::Kind::flag));
  EXPECT_EQ(thing.get("rumour"), Value(1));

  Value record = Value::record();
  for (const std::string& name : thing.variable_names()) (*record.as_record())[name] = thing.get(name);
  EXPECT_EQ(json::write(record),
            R"({"label":"thing","weight":"007","slot0":"free","slot1":"free","slot2":"taken","rumour":true})");

  thing.weight += 1;  // a rule's change counts from now on
  EXPECT_EQ(thing.get("weight"), Value(8));
  int kills = 0;
  write_field(FieldKind::whole, &kills, 1e300);
  EXPECT_GT(kills + 1000, 0) << "rules count on from any number";
  thing.set("bbox_left", 50);  // read-only
  EXPECT_EQ(thing.box().left, 1);
}

TEST_F(WorldTest, PathsReachRecordsAndListsInPlace) {
  auto& thing = create<TestThing>(0, 0);
  Value torch = Value::record();
  thing.set("torch", torch);
  const variables::Holder holder(thing);
  EXPECT_EQ(variables::write(holder, "torch.lit", 1), variables::Outcome::done);
  EXPECT_EQ(torch.as_record()->get("lit"), Value(1));
  EXPECT_EQ(variables::write(holder, "lamp.lit", 1), variables::Outcome::no_middle);
  EXPECT_EQ(variables::write(holder, "table", "x", 2, 1), variables::Outcome::done);
  EXPECT_EQ(thing.get("table").text(), "[0,0,[0,x]]");
  EXPECT_EQ(variables::read(holder, "table", 2, 1).value, Value("x"));
  EXPECT_FALSE(variables::read(holder, "table", 7).exists);
  EXPECT_EQ(variables::write(holder, "table", 1, 100001), variables::Outcome::bad_index);

  // Nothing comes to hold itself, neither at once nor by way of another.
  using enum variables::Outcome;
  const Value table = thing.get("table"), row = variables::read(holder, "table", 2).value;
  (*torch.as_record())["table"] = table;
  EXPECT_EQ(variables::write(holder, "table", table, 0), endless);
  EXPECT_EQ(variables::write(holder, "table", table, 2, 0), endless);
  EXPECT_EQ(variables::write(holder, "table", torch, 0, 0), endless);
  EXPECT_EQ(variables::write(holder, "torch.lit", torch), endless);
  EXPECT_EQ(variables::write(holder, "torch.lit", torch, 0), endless);
  EXPECT_EQ(variables::write(holder, "table", row, 0), done);
  EXPECT_EQ(thing.get("table").text(), "[[0,x],0,[0,x]]");

  // Nor others without end, one within the other or ever more of them.
  for (const int times : {1, 2}) {
    thing.set("inner", 1);
    int nested = 0;
    const auto wrap = [&] {
      thing.set("outer", 0);
      for (int i = 0; i < times; ++i)
        if (variables::write(holder, "outer", thing.get("inner"), i) != done) return false;
      thing.set("inner", thing.get("outer"));
      return true;
    };
    while (nested < 100 && wrap()) ++nested;
    EXPECT_GT(nested, 10) << "a map may nest some";
    EXPECT_LT(nested, 100);
  }
}

TEST_F(WorldTest, TheDestroyedFinishTheirHandlerButAreGoneForOthers) {
  auto& walker = create<TestWalker>(50, 50);
  const Ref<TestWalker> remembered(walker);
  int seen = -1;
  walker.act = [&](TestWalker& self) {
    self.destroy();
    self.destroy();
    self.weight = 12;
    seen = count<TestWalker>();
    create<TestThing>(self.x, self.y).label = "heir";
    EXPECT_EQ(self.weight, 12);
  };
  lived();
  frame();
  EXPECT_EQ(seen, 0);
  EXPECT_EQ(remembered.get(), nullptr);
  EXPECT_EQ(lived(), (Entries{"thing begin step", "thing destroyed", "thing clean up", "thing created"}));
  // Its place in the table of references may be taken again, but never by the old reference.
  for (int i = 0; i < 10; ++i) create<TestWalker>(0, 0);
  EXPECT_EQ(remembered.get(), nullptr);
}

TEST_F(WorldTest, RoomEndIsForTheActiveAndCleanUpForAll) {
  create<TestThing>(0, 0, 0, [](TestThing& thing) { thing.label = "awake"; });
  auto& sleeper = create<TestThing>(0, 0, 0, [](TestThing& thing) { thing.label = "sleeper"; });
  auto& survivor = create<TestThing>(0, 0, 0, [](TestThing& thing) {
    thing.label = "survivor";
    thing.persistent = true;
  });
  switch_off(sleeper);
  lived();
  room::restart();
  frame();
  EXPECT_EQ(lived(), (Entries{"awake room end", "survivor room end", "awake clean up", "sleeper clean up"}));
  EXPECT_EQ(first<TestThing>(), &survivor);
}

TEST_F(WorldTest, WhoIsSwitchedOffAndOnAgainLosesNothing) {
  const auto place = [](double x, const char* label) -> TestWalker& {
    return create<TestWalker>(x, 0, 0, [&](TestWalker& walker) { walker.label = label; });
  };
  auto& controller = place(0, "controller");
  auto& steady = place(50, "steady");
  auto& woken = place(100, "woken");
  auto& asleep = place(150, "asleep");
  woken.alarms[2] = 1;
  switch_off(woken);
  // As levels do it: within one begin step everything sleeps, then what is near wakes again.
  controller.cull = [&] {
    switch_off_all(&controller);
    switch_on(steady);
    switch_on(woken);
  };
  lived();
  frame();
  EXPECT_EQ(lived(), (Entries{"controller begin step", "steady begin step", "woken alarm 2"}));
  EXPECT_FALSE(asleep.active());
  EXPECT_EQ(count<TestWalker>(), 3);
}

TEST_F(WorldTest, QueriesAnswerTheNewestAndLoopsSkipWhatGoes) {
  for (const char* label : {"a", "b", "c", "d"}) create<TestThing>(20, 20).label = label;
  EXPECT_EQ(first<TestThing>()->label, "d");
  EXPECT_EQ(collision::point<TestThing>(25, 25)->label, "d");
  std::string visited;
  for (auto& thing : all<TestThing>()) {
    visited += thing.label;
    if (thing.label == "d") {
      for (auto& other : all<TestThing>())
        if (other.label == "c") other.destroy();
      create<TestThing>(0, 0).label = "new";
    }
    if (thing.label == "b") switch_off(*nearest<TestThing>(20, 20, 2));
  }
  EXPECT_EQ(visited, "db");
}

TEST_F(WorldTest, TurningIntoAnotherTypeKeepsIdentity) {
  auto& thing = create<TestWall>(30, 40);
  thing.image_angle = 90;
  const Ref<Instance> remembered(thing);
  const Ref<TestWall> remembered_as_wall(thing);
  const auto id = thing.id();
  Instance& turned = turn_into(thing, TestWalker::type());
  EXPECT_EQ(remembered.get(), &turned);
  EXPECT_EQ(turned.id(), id);
  EXPECT_EQ(turned.image_angle, 90);
  EXPECT_EQ(turned.x, 30);
  EXPECT_EQ(count<TestThing>(), 1);
  EXPECT_EQ(remembered_as_wall.get(), nullptr);
}

TEST_F(WorldTest, WhoIsPushedOutOfAWallNoLongerTouchesIt) {
  create<TestWall>(100, 100).label = "wall";
  auto& walker = create<TestWalker>(95, 100);
  walker.label = "walker";
  lived();
  frame();
  EXPECT_EQ(walker.x, 90);
  EXPECT_EQ(lived(), (Entries{"walker begin step", "walker is pushed out"}));
  create<TestThing>(88, 100).label = "pebble";
  lived();
  frame();
  EXPECT_EQ(lived(), (Entries{"walker begin step", "walker touches pebble"}));
}

TEST_F(WorldTest, WalkersFindTheirWayRoundAWall) {
  auto& wall = create<TestWall>(50, 30);
  wall.image_yscale = 60;
  auto& walker = create<TestWalker>(20, 50);
  bool arrived = false;
  for (int step = 0; step < 200 && !arrived; ++step) {
    const double from_x = walker.x, from_y = walker.y;
    arrived = motion::potential_step(walker, 100, 50, 2, TestWall::type());
    ASSERT_FALSE(collision::at<TestWall>(walker, walker.x, walker.y));
    if (walker.x != from_x || walker.y != from_y) {
      ASSERT_LE(std::hypot(walker.x - from_x, walker.y - from_y), 2.0001);
    }
  }
  EXPECT_TRUE(arrived);
  EXPECT_EQ(walker.x, 100);
  EXPECT_EQ(walker.y, 50);
}

TEST_F(WorldTest, WalkersTurnRoundInACorridorAsWideAsTheyAre) {
  for (const double y : {38, 62}) create<TestWall>(0, y).image_xscale = 200;
  auto& walker = create<TestWalker>(50, 50);
  for (const double goal : {90, 20}) {
    for (int step = 0; step < 60; ++step) motion::potential_step(walker, goal, 50, 2, TestWall::type());
    EXPECT_EQ(walker.x, goal);
  }
}

TEST_F(WorldTest, AnErrorReachesTheHandlerWithItsStack) {
  std::string report;
  program::on_error([&](const Error& error) {
    report = error.what();
    for (const std::string& handler : error.stack()) report += " < " + handler;
    return 69;
  });
  auto& inner = create<TestWalker>(0, 0);
  inner.act = [](TestWalker&) { throw std::out_of_range("no such page"); };
  EXPECT_FALSE(frame());
  EXPECT_EQ(report, "no such page < obj_test_walker step");
  EXPECT_EQ(program::finish(), 69);
}

}  // namespace
