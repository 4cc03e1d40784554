#include "runtime/machine_fixture.h"
#include "runtime/platform/pads.h"

namespace {

// Pads that aren't there, told by the system as if they were.
class PadsTest : public MachineTest {
 protected:
  void SetUp() override {
    MachineTest::SetUp();
    SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "1");
    ASSERT_EQ(SDL_InitSubSystem(SDL_INIT_GAMECONTROLLER | SDL_INIT_JOYSTICK), 0);
  }
  void TearDown() override {
    SDL_QuitSubSystem(SDL_INIT_GAMECONTROLLER | SDL_INIT_JOYSTICK);
    MachineTest::TearDown();
  }
};

// Beside others that may lie on the table.
bool is_connected(std::string_view name) {
  for (int slot = 0; slot < gamepad::slots; ++slot)
    if (gamepad::connected(slot) && gamepad::description(slot) == name) return true;
  return false;
}

struct Wired {
  const char* name;
  Uint16 type;
  int yes, also_yes, no, neither;  // the buttons, as they are wired
};

TEST_F(PadsTest, AnswerQuestionsByTheSameButtons) {
  for (const Wired& wired : {Wired{"PS4 Controller", SDL_JOYSTICK_TYPE_GAMECONTROLLER, 0, 6, 1, 3},
                             Wired{"Some Pad", SDL_JOYSTICK_TYPE_UNKNOWN, 0, 9, 1, 3},
                             Wired{"USB Joystick", SDL_JOYSTICK_TYPE_GAMECONTROLLER, 2, 9, 1, 0}}) {
    SDL_VirtualJoystickDesc about{};
    about.version = SDL_VIRTUAL_JOYSTICK_DESC_VERSION;
    about.type = wired.type;
    about.nbuttons = 15;
    about.button_mask = 0x7fff;
    about.name = wired.name;
    const int device = SDL_JoystickAttachVirtualEx(&about);
    ASSERT_GE(device, 0) << SDL_GetError();
    SDL_Joystick* joystick = SDL_JoystickOpen(device);

    picture::Pads pads;
    const auto answer = [&] {
      std::optional<bool> answer;
      SDL_Event event;
      while (SDL_PollEvent(&event)) {
        pads.handle(event);
        if (const auto one = pads.answer_in(event)) answer = one;
      }
      return answer;
    };
    const auto tapped = [&](int button) {
      SDL_JoystickSetVirtualButton(joystick, button, 1);
      const auto said = answer();
      SDL_JoystickSetVirtualButton(joystick, button, 0);
      EXPECT_FALSE(answer()) << "a button says nothing as it goes up";
      return said;
    };
    EXPECT_FALSE(answer());
    EXPECT_TRUE(is_connected(wired.name));
    EXPECT_EQ(tapped(wired.yes), true) << wired.name;
    EXPECT_EQ(tapped(wired.also_yes), true) << wired.name;
    EXPECT_EQ(tapped(wired.no), false) << wired.name;
    EXPECT_EQ(tapped(wired.neither), std::nullopt) << wired.name;
    SDL_JoystickClose(joystick);
    SDL_JoystickDetachVirtual(device);
    answer();
    EXPECT_FALSE(is_connected(wired.name));
  }
}

}  // namespace
