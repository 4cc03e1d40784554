#pragma once

#include "entities/core/posed_picture.h"
#include "entities/entity_object.h"

// A small panel with a text, in the room or on the screen. It is shown and hidden.
class DisplayEntity : public EntityObject {
  OBJECT(DisplayEntity, "ent_display", EntityObject)
  SHARED_FIELDS(assets_folder)

  // The panel: a picture, or else a rectangle.
  PosedPicture e_sprite{*this};
  static inline const PosedPicture::Declared e_sprite_declared_{type(), "e_sprite", &Self::e_sprite};
  VARIABLE(double, e_display_width, 48)
  VARIABLE(double, e_display_height, 16)
  VARIABLE(bool, e_display_outline, true)  // black with an edge of the colour
  VARIABLE(double, e_display_alpha, 0.5)
  VARIABLE(double, e_depth, 0)

  // Where it is: at its own place in the room or, on the screen, here.
  VARIABLE(bool, e_display_gui, false)
  VARIABLE(double, e_display_x, 24)
  VARIABLE(double, e_display_y, 48)
  VARIABLE(double, e_draw_priority, 0)

  // The text; of a file the line, or else this.
  VARIABLE(std::string, e_text, "")
  VARIABLE(std::string, e_text_file, "")
  VARIABLE(int, e_text_line, -1)
  VARIABLE(int, e_text_col, 0xffffff)
  VARIABLE(int, e_text_style, 0)  // 1 small, 2 classic, 3 and 4 the game's own, 0 the one that the player reads
  VARIABLE_NOT_SAVED(std::string, e_temp_text, "")  // as it is shown
  MAPS_LEAVE_OUT("e_temp_text")

  DisplayEntity() { e_sprite.color = 0x800000; }

  void created() override { depth = e_depth = -y; }
  void started() override { depth = e_depth; }  // a map's own comes after the creation
  void initialize() override { e_sprite.initialize(); }
  void end_step() override;
  void draw() override;
  ScreenPlaces screen_places() const override;
  void draw_on_screen() override;

 private:
  std::string text() const;
  void show(double x, double y);
  void draw_rectangle(double x, double y) const;
};
