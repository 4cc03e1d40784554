#include "newcore/render/player_gui.h"

#include "newcore/game_controller.h"
#include "runtime/window.h"

void PlayerGUI::update(double step) {
  CharacterObject* character = new_core().player_controller.get_player_character();
  has_character_ = character;
  if (!character) return;
  overlay_wounds_.update(character->wounds);
  overlay_toxins_.update(character->toxins);
  overlay_sanity_.update(character->sanity, step);
  overlay_panic_.update(character->is_scared() && !character->is_dead(), step);
  overlay_pain.update(step);
  agony_wounds_.update(character->wounds);
  agony_toxins_.update(character->toxins);
  dripping_blood_.update(character->wounds);
  concussion.update(step);
}

void PlayerGUI::draw_gui() {
  if (!overlay_surface_.exists()) overlay_surface_ = Surface(window::gui_width(), window::gui_height());
  vignette_.draw(overlay_surface_);
  if (!has_character_) return;
  overlay_sanity_.draw(overlay_surface_);
  overlay_panic_.draw(overlay_surface_);
  overlay_wounds_.draw(overlay_surface_);
  overlay_toxins_.draw(overlay_surface_);
  overlay_pain.draw();
  agony_wounds_.draw(overlay_surface_);
  agony_toxins_.draw(overlay_surface_);
  concussion.draw(overlay_surface_);
  dripping_blood_.draw(overlay_surface_);
}
