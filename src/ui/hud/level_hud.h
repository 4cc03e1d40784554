#pragma once

class ControllerObject;

// The saving animation, notices, and the HUD in the player's style.
void draw_level_hud(ControllerObject& level);

// The picture of the hint that the level gives at this moment.
void draw_tutorial_hint(ControllerObject& level);
