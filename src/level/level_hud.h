#pragma once

class ControllerObject;
class Hints;

// The saving animation, notices, and the HUD in the player's style.
void draw_level_hud(ControllerObject& level);

// What the teleport's button does next, beside the player in the room.
void draw_teleport_hint();

// The picture of the hint that the level gives at this moment.
void draw_tutorial_hint(const Hints& hints);
