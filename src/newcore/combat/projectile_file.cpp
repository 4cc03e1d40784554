/*
 * Turns the JSON record of a projectile into the settings that a shot flies by.
 * read_projectile_file() imports the record and reads it through one Description, while the
 * helpers before it collect the particle bursts, the sounds and the switches of light and flare.
 * The verdict on what is lacking is asked once, after the last setting, so a caller gets either a
 * full result or null.
 */
#include "newcore/combat/projectile_file.h"

#include "newcore/assets/description.h"
#include "newcore/game_controller.h"

namespace {

// Each pair holds the path of a particle and a whole number for its burst. Entries that are no
// list, have fewer than two members or name a particle that can't be imported are skipped, and the
// others still count. Anything but a list gives no bursts.
std::vector<ParticleBurst> read_bursts(const Value& pairs) {
  std::vector<ParticleBurst> bursts;
  if (pairs.as_list())
    for (const Value& pair : *pairs.as_list()) {
      const List* members = pair.as_list();
      if (!members || members->size() < 2) continue;
      if (const ParticleType type = new_core().asset_manager.import_particle((*members)[0].text()))
        bursts.push_back({type, (*members)[1].whole()});
    }
  return bursts;
}

// Paths that give no sound are left out, so the choice can be empty even where the file names
// some.
SoundChoice read_sounds(const Value& paths) {
  SoundChoice sounds;
  if (paths.as_list())
    for (const Value& path : *paths.as_list())
      if (const Sound sound = new_core().asset_manager.import_audio(path.text())) sounds.push_back(sound);
  return sounds;
}

ProjectileFile::Shine read_shine(Description& file, const std::string& record) {
  ProjectileFile::Shine shine{file.get(record + ".enabled").truth(), file.get(record + ".flicker_enable").truth()};
  // The two alphas are asked for only when the light flickers. A steady one may leave them out and
  // keeps 1 and 1.
  if (shine.flickers) {
    shine.flicker_min = file.number(record + ".flicker_min_alpha");
    shine.flicker_max = file.number(record + ".flicker_max_alpha");
  }
  return shine;
}

}  // namespace

std::unique_ptr<ProjectileFile> read_projectile_file(const std::string& path) {
  AssetManager& assets = new_core().asset_manager;
  const RecordRef data = assets.import_json(path);
  // A failed import is known by the manager's own error record, not by null.
  if (data == assets.json_manager.error_asset) {
    report_broken_file("WARNING! The projectile file \"" + path + "\" can't be read.");
    return nullptr;
  }
  Description file(path, data);
  auto result = std::make_unique<ProjectileFile>();
  ProjectileFile& p = *result;
  const std::string picture = file.optional("config.sprite_json", "@spr_illusionary_error").text();
  SpriteOptions look;
  if (picture.starts_with('@')) look.animation.speed = 0;  // the game's own shots keep their other colours in the frames
  p.sprite = assets.import_sprite(picture, look);
  // The shot sets its image_speed from this copy in every step.
  p.animation = look.animation;
  p.decal = assets.import_sprite(file.optional("config.decal_json", "@spr_null").text());
  p.height = file.number("config.height");
  p.projectile_speed = file.number("config.projectile_speed");
  p.z_speed = file.number("config.z_speed");
  p.z_gravity = file.number("config.z_gravity");
  p.weight = file.number("config.weight");
  // Counts the hits that the shot outlives: with 2 the third one ends it, with 0 the first.
  p.ricochet_number = file.get("config.ricochet_number").whole();
  p.ricochet_on_damage = file.get("config.ricochet_on_damage").truth();
  p.pitch = {file.number("config.sound_min_pitch"), file.number("config.sound_max_pitch")};
  p.start_noise_radius = file.number("config.start_noise_radius");
  p.live_noise_radius = file.number("config.live_noise_radius");
  p.collide_noise_radius = file.number("config.collide_noise_radius");
  p.damage = read_damage(data);
  p.light_shine = read_shine(file, "light");
  // The values fill the Look by position, and several are plain numbers, so two in the wrong order
  // would still compile.
  p.light = {file.number("light.outer_radius"), file.number("light.inner_radius"), file.get("light.colour").whole(),
             file.number("light.intensity"), file.number("light.exponent")};
  p.flare_shine = read_shine(file, "flare_effect");
  p.flare = {file.get("flare_effect.bloom_sprite").as_text(), file.get("flare_effect.flare_sprite").as_text(),
             file.number("flare_effect.bloom_scale"), file.number("flare_effect.flare_xscale"),
             file.number("flare_effect.flare_yscale"), file.get("flare_effect.colour").whole()};
  p.live_particles = read_bursts(file.get("particles.live"));
  p.collide_particles = read_bursts(file.get("particles.collide"));
  p.start_sound = read_sounds(file.get("sounds.start"));
  p.live_sound = read_sounds(file.get("sounds.live"));
  p.collide_sound = read_sounds(file.get("sounds.collide"));
  p.damage_sound = read_sounds(file.get("sounds.damage"));
  // Asked last, when every setting has been read. If one is lacking, the half-filled result is
  // freed here.
  return file.complete() ? std::move(result) : nullptr;
}
