#pragma once

#include <map>
#include <memory>

#include "core/screens.h"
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

  void answer(Press press);  // the page in force does

  static ObjectType& type() = delete;  // no type of its own: nothing can be asked for all hosts

 protected:
  void draw_small_print(double left) const;  // a hint and the game's version
  void close_pages();
};

template <class Host>
bool text_is_typed_in() {
  const Host* host = first<Host>();
  return host && host->page().write_mode;
}
