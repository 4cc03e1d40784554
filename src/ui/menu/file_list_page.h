#pragma once

#include <string>
#include <vector>

#include "runtime/color.h"
#include "ui/menu/file_deletion.h"
#include "ui/menu/legacy_menu_state.h"
#include "ui/menu/list_window.h"

class MenuObject;

// What a page lists, and what it says about it.
struct ListedFiles {
  std::string folder;                 // of the player's own files
  std::vector<std::string> patterns;  // also for workshop items
  std::string none, deleted, missing;
  double share_of_view = 1 / 2.25;  // that the list is wide
  Color notices = color::aqua;      // also of what is searched for
};

// A list of files, sixteen at a time: the player's own and those of workshop items. Typing sorts the names that are
// most like the typed text to the top; deleting takes a second press.
class FileListPage : public LegacyMenuState {
 public:
  FileListPage(MenuObject& menu, ListedFiles kind);

  void enter_state() override;
  void exit_state() override;
  void update_state(double step) override;
  void draw_state(double x, double y) override;
  void switch_menu_option(int direction) override;
  void handle_back_action() override;
  void delete_item() override;
  void handle_search_action() override;

 protected:
  struct Item {
    std::string path, name;  // the name has no folder
    bool workshop;
    std::string title() const { return name.substr(0, name.rfind('.')); }
  };

  virtual void load_items();
  virtual double likeness(const Item& item, const std::string& search) const = 0;

  bool items_found() const { return !items_.empty(); }
  const Item& highlighted_item() const { return items_[option_index]; }
  void disable_search();

  MenuObject& menu_;

 private:
  void add_items_of(const std::string& folder, bool workshop);
  void reset_current_selection_index();
  void close_gap();  // where a file was deleted
  void enable_search();
  void read_search();
  void sort_by_likeness();
  void draw_items(double x, double y) const;
  void remove_search_button();

  const ListedFiles kind_;
  std::vector<Item> items_;
  ListWindow window_;
  FileDeletion deletion_{0.02};
  bool menu_search_active_ = false;
  std::string menu_search_string_;
  InstanceRef search_button_;
};
