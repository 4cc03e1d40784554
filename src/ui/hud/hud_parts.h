#pragma once

class ControllerObject;

// What the HUD's styles are made of. Each part draws on the screen and moves its own animation on, which the level
// keeps; a style calls it once a frame, also while the game stands still.
//
// Whoever draws leaves the look of the next text and shape as it was.

// The player's face, and the bars beside it.
void hud_animate_big(ControllerObject& level);
void hud_draw_big(ControllerObject& level);
void hud_draw_big_hd(ControllerObject& level);

// In the arcade it is the player's own character.
void hud_draw_arcade(ControllerObject& level);
void hud_draw_arcade_hd(ControllerObject& level);

// Styles without a portrait: small bars, a beating heart, or exact figures.
void hud_draw_simple(ControllerObject& level);
void hud_draw_small(ControllerObject& level);
void hud_draw_accurate(ControllerObject& level);

// Weapons and keys along the bottom. The keys end at the right edge.
void hud_draw_inventory(ControllerObject& level);
void hud_draw_inventory_hd(ControllerObject& level, double right_edge = 320);

// Charges of the spells that use them up.
void hud_draw_ammo(ControllerObject& level);
void hud_draw_ammo_simple(ControllerObject& level);
void hud_draw_ammo_hd(ControllerObject& level);
