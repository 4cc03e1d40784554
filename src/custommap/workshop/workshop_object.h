#pragma once

#include <string>

#include "core/screens.h"
#include "custommap/workshop/upload_page.h"
#include "runtime/service.h"
#include "ui/menu/menu_host_object.h"

// A question to the distribution service, until its answer comes or is given up.
class ServiceRequest {
 public:
  void ask(int id);  // what the service has answered to the call; 0 when there is none
  bool pending() const { return id_ != 0; }
  bool take(const Record& answer);  // whether it is this one's, which is then settled
  bool take_overdue();

 private:
  int id_ = 0;
  double asked_at_ = 0;
};

// The menu in which players publish their maps, and send new versions of what they have published.
class WorkshopObject : public MenuHostObject {
  OBJECT(WorkshopObject, "obj_workshop", Instance)

  // The service answers later; without one, each of these fails at once.
  void create_item();  // answered, the create page's item is sent
  void query_items();  // answered, the list opens
  void update_item(const service::ItemUpdate& item);

  bool creates() const { return new_item_.pending(); }
  bool queries() const { return query_.pending(); }
  bool is_uploading() const { return upload_.pending(); }

  void created() override;
  void step() override;
  void draw() override;
  void clean_up() override { close_pages(); }
  void service_event(const Record& answer) override;

 private:
  void show_upload(LegacyMenuStateWorkshopUpload::Status status);
  void show_items(const Value& found);

  ServiceRequest new_item_, upload_, query_;
};
inline const ScreenShown workshop_menu(Screen::workshop, exists<WorkshopObject>, answer_of<WorkshopObject>,
                                       text_is_typed_in<WorkshopObject>);
