#pragma once

#include "entities/assets/external_asset.h"
#include "runtime/sound.h"

// One sound that a map entity plays by name, from its place or from everywhere.
class ExternalAssetAudio final : public ExternalAsset<Sound> {
 public:
  explicit ExternalAssetAudio(const Instance& owner) : ExternalAsset(owner, folder) {}

  struct How {
    bool loop = false;
    int kind = 0;             // 1 music, 2 voice, 0 anything else
    bool on_emitter = false;  // from the place of setup()
    double fade_in = 0;       // milliseconds
  };
  PlayingSound play(const How& how);
  // "" plays nothing. Answers the name in force, for the caller to keep.
  const std::string& play_precache(const std::string& name, std::string_view assets_folder, const How& how);

  // In every frame: where it is heard, and how loud the player wants that kind.
  void setup(int kind, double x, double y, const sound::Falloff& falloff = {100, 350, 1});
  void gain(int kind);

  // Over a time in milliseconds; then it has to be asked again, in every frame, until nothing is heard.
  void stop(double fade_out = 0);
  void clear();  // with the owner

  PlayingSound audio_instance;  // what it played last

 private:
  static constexpr Folder folder{"sound", "ogg", "snd_null"};
  Sound import(EntitiesRawAssetController& files, const std::string& path) override;
  Sound create_basic_asset(EntitiesRawAssetController& files, const std::string& name) override;
  void asset_clear() override;
  void set_gain_of(Sound file) const;

  Emitter emitter_;  // made when something first plays on it
  int kind_ = 0;
  double x_ = 0, y_ = 0;
  sound::Falloff falloff_{100, 350, 1};
};
