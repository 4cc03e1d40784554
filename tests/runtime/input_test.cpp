#include "runtime/machine_fixture.h"
#include "runtime/gamepad.h"
#include "runtime/input/devices.h"
#include "runtime/keyboard.h"
#include "runtime/pointer.h"

namespace {

namespace tell = machine::input;

class Input : public MachineTest {};

TEST_F(Input, EdgesLastForOneFrame) {
  tell::key('E', true);
  next_frame();
  EXPECT_TRUE(keyboard::pressed('E') && keyboard::held('E') && keyboard::pressed(key::any));
  EXPECT_EQ(keyboard::last_key(), 'E');
  tell::key_repeats('E');
  next_frame();
  EXPECT_TRUE(!keyboard::pressed('E') && keyboard::held('E') && !keyboard::pressed(key::any));
  tell::key('E', false);
  next_frame();
  EXPECT_TRUE(keyboard::released('E') && !keyboard::held('E') && !keyboard::held(key::any));
  next_frame();
  EXPECT_FALSE(keyboard::released('E'));
}

TEST_F(Input, ATapWithinOneFrameCounts) {
  tell::key(key::enter, true);
  tell::key(key::enter, false);
  tell::finger(3, true, -20, 30);
  tell::finger(3, false, -20, 30);
  next_frame();
  EXPECT_TRUE(keyboard::pressed(key::enter) && keyboard::held(key::enter) && keyboard::released(key::enter));
  EXPECT_TRUE(touch::pressed(3) && touch::held(3) && touch::released(3));
  EXPECT_EQ(touch::gui_x(3), -20);
  tell::mouse_button(mouse::wheel_up, true);
  next_frame();
  EXPECT_TRUE(mouse::pressed(mouse::wheel_up) && !mouse::pressed(mouse::any));
  next_frame();
  EXPECT_FALSE(keyboard::held(key::enter) || touch::held(3) || mouse::pressed(mouse::wheel_up));
}

TEST_F(Input, ClearedKeysWaitForANewPress) {
  tell::key(key::left_shift, true);
  tell::key('W', true);
  next_frame();
  EXPECT_TRUE(keyboard::held(key::shift));
  keyboard::clear();
  EXPECT_FALSE(keyboard::held('W') || keyboard::pressed('W') || keyboard::held(key::any));
  next_frame();
  EXPECT_FALSE(keyboard::held('W'));
  tell::key('W', false);
  next_frame();
  EXPECT_FALSE(keyboard::released('W'));
  tell::key('W', true);
  next_frame();
  EXPECT_TRUE(keyboard::pressed('W'));
}

TEST_F(Input, TypedTextIsWrittenInCharacters) {
  tell::text("Ну€");
  next_frame();
  tell::key(key::backspace, true);
  tell::key_repeats(key::backspace);
  EXPECT_EQ(keyboard::typed(), "Н");
  keyboard::set_typed("preset");
  tell::text("!");
  EXPECT_EQ(keyboard::typed(), "preset!");
}

TEST_F(Input, TheLeftMouseButtonIsAFingerAndBack) {
  tell::mouse_move(100, 50);
  tell::mouse_button(mouse::left, true);
  next_frame();
  EXPECT_TRUE(touch::pressed(0) && touch::from_mouse(0) && mouse::moved());
  tell::mouse_move(110, 50);
  next_frame();
  EXPECT_EQ(touch::gui_x(0), 110);
  tell::mouse_button(mouse::left, false);
  tell::mouse_move(200, 50);
  next_frame();
  EXPECT_TRUE(touch::released(0));
  EXPECT_EQ(touch::gui_x(0), 110);

  // And a tap is a click.
  tell::finger(0, true, 30, 40);
  tell::finger(0, false, 30, 40);
  next_frame();
  EXPECT_TRUE(mouse::pressed(mouse::left) && mouse::released(mouse::left) && !mouse::moved());
  EXPECT_EQ(mouse::gui_x(), 30);
}

TEST_F(Input, AFingerThatRestsKeepsNoOtherFromClicking) {
  tell::finger(0, true, 30, 40);
  next_frame();
  tell::finger(1, true, 90, 80);
  tell::finger(0, true, 31, 40);
  next_frame();
  EXPECT_TRUE(mouse::pressed(mouse::left) && mouse::held(mouse::left));
  EXPECT_EQ(mouse::gui_x(), 90);
  tell::finger(1, false, 90, 80);
  next_frame();
  EXPECT_TRUE(mouse::released(mouse::left) && !mouse::held(mouse::left));
  tell::finger(0, false, 31, 40);
  next_frame();
  EXPECT_FALSE(mouse::released(mouse::left));
}

TEST_F(Input, WhatIsPressedInABoxIsForNobodyElse) {
  tell::pad_found(0, "USB Joystick");
  gamepad::set_dead_zone(0, 0.25);
  tell::key('W', true);
  next_frame();
  tell::key(key::enter, true);
  tell::pad_button(0, gamepad::face3, true);
  tell::pad_axis(0, gamepad::left_x, 0.9);
  tell::finger(0, true, 30, 40);
  input_devices::let_go();
  tell::finger(0, true, 31, 40);  // trembles
  tell::pad_axis(0, gamepad::left_x, 0.8);
  next_frame();
  EXPECT_TRUE(keyboard::released('W')) << "who walked stands still";
  EXPECT_FALSE(keyboard::held(key::any) || keyboard::released(key::enter));
  EXPECT_FALSE(gamepad::held(0, gamepad::face3) || mouse::held(mouse::left) || touch::held(0));
  EXPECT_EQ(gamepad::axis(0, gamepad::left_x), 0);
  tell::key(key::enter, false);
  tell::pad_button(0, gamepad::face3, false);
  tell::pad_axis(0, gamepad::left_x, 0.1);
  tell::finger(0, false, 30, 40);
  next_frame();
  EXPECT_FALSE(keyboard::released(key::enter) || gamepad::released(0, gamepad::face3) || mouse::released(mouse::left));
  tell::pad_button(0, gamepad::face3, true);
  tell::pad_axis(0, gamepad::left_x, 0.7);
  next_frame();
  EXPECT_TRUE(gamepad::pressed(0, gamepad::face3)) << "pressed anew it counts";
  EXPECT_EQ(gamepad::axis(0, gamepad::left_x), 0.7);
}

TEST_F(Input, APadThatIsPulledOutLetsGo) {
  tell::pad_found(2, "PS4 Controller");
  tell::pad_button(2, gamepad::face1, true);
  tell::pad_axis(2, gamepad::left_x, 0.2);
  tell::pad_axis(2, gamepad::left_y, -1);
  gamepad::set_dead_zone(2, 0.25);
  next_frame();
  const auto found = machine::take_answers();
  ASSERT_EQ(found.size(), 1u);
  EXPECT_EQ(found[0].record->get("event_type").text(), "gamepad discovered");
  EXPECT_EQ(found[0].record->get("pad_index").number(), 2);
  EXPECT_TRUE(gamepad::pressed(2, gamepad::face1));
  EXPECT_EQ(gamepad::axis(2, gamepad::left_x), 0);
  EXPECT_EQ(gamepad::axis(2, gamepad::left_y), -1);
  tell::pad_lost(2);
  next_frame();
  EXPECT_TRUE(gamepad::released(2, gamepad::face1) && !gamepad::held(2, gamepad::face1));
  EXPECT_EQ(gamepad::axis(2, gamepad::left_y), 0);
  EXPECT_EQ(machine::take_answers().at(0).record->get("event_type").text(), "gamepad lost");
  EXPECT_FALSE(gamepad::held(99, 99) || gamepad::held(-1, -1));
}

TEST_F(Input, KeysByName) {
  EXPECT_EQ(key::named("e"), 'E');
  EXPECT_EQ(key::named("f12"), key::f12);
  EXPECT_EQ(key::named("numpad7"), key::numpad0 + 7);
  EXPECT_EQ(key::named("f13"), key::none);
  EXPECT_EQ(key::named(""), key::none);
}

}  // namespace
