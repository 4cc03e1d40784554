#pragma once

#include "custommap/workshop/ugc_folder.h"
#include "runtime/service.h"
#include "runtime/sprites.h"
#include "ui/menu/legacy_menu_state.h"

class WorkshopObject;

// Prepares an item and publishes it: its texts, who may see it, and what its folder holds, which is looked at again
// every second. Beside the rows a panel shows the highlighted one's content.
class LegacyMenuStateWorkshopEdit : public LegacyMenuState {
 public:
  explicit LegacyMenuStateWorkshopEdit(WorkshopObject& workshop);

  service::ItemUpdate ugc{.preview = UgcFolder::preview, .content = UgcFolder::path, .visibility = 2};

  void enter_state() override;
  void exit_state() override;
  void update_state(double step) override;
  void draw_state(double x, double y) override;
  void switch_menu_setting(int direction) override;
  void execute_menu_option() override;
  void on_write_mode_enabled() override;
  void on_write_mode_disabled() override;

 protected:
  virtual void initialize_settings() {}
  virtual bool start_uploading() = 0;  // false: nothing was sent
  bool refuses_input() const;

  WorkshopObject& workshop_;

 private:
  enum Row { title, description, preview, visibility, tags, directory, changelog, upload, cancel };
  struct TextRow;
  static const TextRow* text_row(int row);

  void ugc_update_data();
  void clear();  // the picture
  void publish();
  std::vector<std::string> missing() const;  // for publishing
  double panel_height() const;
  const std::string& shown_text() const;
  void draw_panel(double x, double y) const;
  void draw_preview(double x, double y) const;
  void draw_missing(double x, double y) const;

  UgcFolder folder_;
  Sprite preview_;
  double ugc_update_timer_ = 0;
};

class LegacyMenuStateWorkshopEditCreate : public LegacyMenuStateWorkshopEdit {
 public:
  using LegacyMenuStateWorkshopEdit::LegacyMenuStateWorkshopEdit;

 protected:
  void initialize_settings() override { ugc.change_note = "Version 1.0"; }
  bool start_uploading() override;
};

class LegacyMenuStateWorkshopEditUpdate : public LegacyMenuStateWorkshopEdit {
 public:
  using LegacyMenuStateWorkshopEdit::LegacyMenuStateWorkshopEdit;
  void choose(const service::ItemUpdate& published);  // after it was entered

 protected:
  bool start_uploading() override;
};
