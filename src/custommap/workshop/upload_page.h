/*
 * A page without choices, whose status is set from outside and whose two keys both end in leave.
 */
#pragma once

#include "ui/menu/legacy_menu_state.h"

class WorkshopObject;

// How the upload of an item is going.
class LegacyMenuStateWorkshopUpload : public LegacyMenuState {
 public:
  explicit LegacyMenuStateWorkshopUpload(WorkshopObject& workshop);

  // The values index the messages in the source file. An upload that the service never answers
  // also ends as refused.
  enum Status { uploading, uploaded, refused, not_created };
  void set_status(Status status);

  void enter_state() override;
  // There is nothing to move between.
  void switch_menu_option(int) override {}
  void execute_menu_option() override;
  void handle_back_action() override;
  void draw_state(double x, double y) override;

 private:
  void leave(Sound sound);

  WorkshopObject& workshop_;
  Status uploading_status_ = uploading;
};
