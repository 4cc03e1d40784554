#pragma once

#include "entities/entity_object.h"

// Ends the level. In a custom map it leads to the next map of a chain that is played in one go.
class ChangelevelEntity : public EntityObject {
  OBJECT(ChangelevelEntity, "ent_changelevel", EntityObject)
  SHARED_FIELDS(assets_folder)
  VARIABLE(std::string, e_level_next, "")           // a room, or the file name of the next map
  VARIABLE(int, e_changelevel_type, 0)              // 1: at once, without the level's figures
  VARIABLE(bool, e_assets_folder_entry, true)       // the folder counts from the chain's first map

  void step() override { obey_request(); }  // also while the game is frozen

 protected:
  void on_activate() override;

 private:
  bool load_next_map();
};
