#pragma once

#include <map>
#include <memory>

#include "runtime/instances.h"
#include "ui/menu/legacy_menu_state.h"
#include "ui/save_file_preview.h"

// What shows menu pages: the main menu, the pause menu, the workshop. It makes all its pages in created(), each under
// its key; rows that lead to a page that isn't there sound like an error.
class MenuHostObject : public Instance {
 public:
  StateMachine state_machine;  // of the page in force
  std::map<MenuPage, std::unique_ptr<LegacyMenuState>> state;
  SaveFilePreview save_file_preview;  // the card beside the saved games

  LegacyMenuState& page() const { return static_cast<LegacyMenuState&>(*state_machine.current_state); }
  bool has(MenuPage page) const { return state.contains(page); }
  bool shows(MenuPage page) const { return has(page) && state_machine.is_state(state.at(page).get()); }

  static ObjectType& type() = delete;  // no type of its own: nothing can be asked for all hosts

 protected:
  // Arrows, Enter, and the letters and Space that stand in for them while no text is typed.
  void answer_keys();
  bool back_is_pressed() const;
  void draw_small_print(double left) const;  // a hint and the game's version
  void close_pages();
};
