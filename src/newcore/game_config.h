#pragma once

// Settings of the new core that no file keeps.
struct GameConfig {
  struct {
    double size = 8;  // pixels of the picture for each unit of the view
  } screen;
  struct {
    bool cursor_attached = false;  // the right stick turns the aim round the character instead of moving it
  } gamepad;
};

inline GameConfig& game_config() {
  static GameConfig config;
  return config;
}
