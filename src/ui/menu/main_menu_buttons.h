#pragma once

#include <string>

#include "ui/screen_button_object.h"

// Changes the main menu's picture and music.
class MenuStyleButtonObject : public ScreenButtonObject {
  OBJECT(MenuStyleButtonObject, "obj_menu_style_button", Instance)
  void step() override;

 protected:
  bool is_active() const override;  // not on days that have a look of their own
  void pressed() override;
};

// Opens a page of the web. It is there only if the preferences name one.
class LinkButtonObject : public ScreenButtonObject {
 public:
  explicit LinkButtonObject(const char* key);
  void step() override;

 protected:
  bool is_active() const override;
  void pressed() override;

 private:
  std::string address_;
};

// Where players meet.
class DiscordButtonObject : public LinkButtonObject {
  OBJECT(DiscordButtonObject, "obj_discord_button", Instance)
  DiscordButtonObject() : LinkButtonObject("Community") {}
};

// Where they can support the game.
class PatreonButtonObject : public LinkButtonObject {
  OBJECT(PatreonButtonObject, "obj_patreon_button", Instance)
  PatreonButtonObject() : LinkButtonObject("Support") {}
};
