#pragma once

#include "entities/core/named_picture.h"
#include "entities/entity_object.h"

// A picture or a film that fills the screen, with its sound. It fires when the film has run through; set off again
// meanwhile, it stops without that. It goes on where it ended, so to be seen twice it must be rewound (e_sprite_image).
class CinematicEntity : public EntityObject {
  OBJECT(CinematicEntity, "ent_cinematic", EntityObject)
  SHARED_FIELDS(activation, sorting, timers)  // e_refresh is the longest that it may last; below 0: no limit
  VARIABLE(bool, e_progress, false)
  NamedPicture e_sprite{*this};
  static inline const NamedPicture::Declared e_sprite_declared_{type(), "e_sprite", &Self::e_sprite};
  VARIABLE(double, e_sprite_alpha, 1)
  VARIABLE(bool, e_cgi_above, true)   // over the HUD
  VARIABLE(bool, e_cgi_frame, false)  // within the game's frame; or else it fills the margins, too
  VARIABLE(double, e_draw_priority, 0)

  CinematicEntity() { e_refresh = -1; }

  void initialize() override;
  void step() override;
  ScreenPlaces screen_places() const override;
  void draw_on_screen() override;
  void clean_up() override;

 protected:
  void on_activate() override;

 private:
  void run();
  void begin();
  void end();
  void stop();
  void use_whole_window(bool use);

  bool shows_ = false;              // in this frame
  bool uses_whole_window_ = false;  // and gives the frame back when it ends
};
