#include "core/state_machine.h"

#include <gtest/gtest.h>

#include <string>

#include "core/time_units.h"
#include "core/timer.h"

namespace {

struct Page : AbstractState {
  Page(std::string& log, char name) : log(log), name(name) {}
  void enter_state() override {
    log += name;
    if (next) machine->set_state(next, false, false);
  }
  void exit_state() override { log += '-'; }

  std::string& log;
  char name;
  StateMachine* machine = nullptr;  // entering may lead on at once
  AbstractState* next = nullptr;
};

TEST(StateMachine, walks_back_the_way_it_came) {
  std::string log;
  Page a(log, 'a'), b(log, 'b'), c(log, 'c');
  StateMachine machine;
  for (Page* page : {&a, &b, &c}) machine.set_state(page, false, true);
  machine.set_state(&c, false, true);
  EXPECT_EQ(log, "a-b-c");
  c.go_to_previous_state(false, false);
  b.go_to_previous_state(false, false);
  EXPECT_TRUE(machine.is_state(&a));
  a.go_to_previous_state(false, false);
  EXPECT_FALSE(machine.is_state(&a));
  EXPECT_EQ(log, "a-b-c-b-a-");

  machine.set_state(nullptr, true, true);
  machine.set_state(&a, false, false);
  machine.set_state(&a, true, false);
  EXPECT_EQ(log, "a-b-c-b-a-a-a");
}

TEST(StateMachine, entering_may_lead_on) {
  std::string log;
  Page gate(log, 'g'), hall(log, 'h');
  StateMachine machine;
  gate.machine = &machine;
  gate.next = &hall;
  machine.set_state(&gate, false, false);
  EXPECT_EQ(log, "g-h");
  EXPECT_TRUE(machine.is_state(&hall));
}

TEST(Timer, counts_down_to_nothing) {
  Timer timer(seconds(0.25));
  EXPECT_TRUE(timer.is_finished());
  timer.update(1);
  EXPECT_TRUE(timer.is_finished());
  timer.start_timer();
  timer.update(14);
  EXPECT_FALSE(timer.is_finished());
  timer.update(14);
  EXPECT_EQ(timer.timer, 0);
  timer.start_timer(3);
  timer.stop_timer();
  timer.start_timer();
  EXPECT_EQ(timer.timer, 3);
}

}  // namespace
