/*
 * Builds the particle types for the game's effects, in one function for each family. A look is
 * turned into a type, stored in a shared variable, and the address of that variable goes into
 * kinds, from which destroy_particle_types later releases everything listed. Types that are
 * returned instead of stored are not listed and belong to the caller. Order matters where one kind
 * copies the look of another: the quad kinds need their plain ones, and the darkness needs the
 * smoke.
 */
#include <vector>

#include "effects/legacy_particles.h"

// How each kind of particle looks and flies. Lives, speeds and pulls count steps of a sixtieth of a second; what a
// kind leaves out is a still white pixel. Kinds without colours of their own are tinted where they are emitted.

namespace {

using enum ParticleShape;

// The colours that a particle passes through from the start of its life to its end.
struct Ramp {
  Color young, middle, old;
};

// Red lies in the lowest byte: rgb(255, 160, 64) is 255 + 160 * 256 + 64 * 65536 = 4235519. Each
// part must be from 0 to 255, or it spills into its neighbour.
constexpr Color rgb(int red, int green, int blue) { return red | green << 8 | blue << 16; }
constexpr Ramp black{color::black, color::black, color::black};

// Works on its own copy of the look, so one look can serve several kinds in different colours.
ParticleLook colored(const Ramp& ramp, ParticleLook look) {
  look.colors[0] = ramp.young;
  look.colors[1] = ramp.middle;
  look.colors[2] = ramp.old;
  return look;
}

// Points at the shared variables, not at copies, so that destroying can also reset them. Running a
// function below twice without destroying in between lists its variables twice.
std::vector<ParticleType*> kinds;

void define(ParticleType& kind, const ParticleLook& look) {
  kind = ParticleType::make(look);
  kinds.push_back(&kind);
}

// Shots under the quad rune burn in other colours.
void define_quad(ParticleType& kind, ParticleType plain, const Ramp& ramp) {
  // The look is read back from the finished plain kind, which must therefore be defined first.
  // Shape, speed and life stay the same; only the colours are replaced.
  define(kind, colored(ramp, plain.look()));
}

}  // namespace

void destroy_particle_types() {
  for (ParticleType* kind : kinds) {
    // The variable is then reset, so that it no longer refers to the destroyed type.
    kind->destroy();
    *kind = ParticleType();
  }
  // Lets the kinds be defined afresh without the old entries being destroyed again.
  kinds.clear();
}

// The caller has to keep and destroy the result, since it is not entered in kinds. Particles start
// at any angle and fade from 0.75 to nothing.
ParticleType create_part_type_sprite(Sprite sprite, bool additive, double life_low, double life_high, double size_low,
                                     double size_high, double size_change) {
  return ParticleType::make({.sprite = sprite,
                             .size = {size_low, size_high, size_change},
                             .orientation = {0, 360},
                             .alphas = {0.75, 0.375, 0},
                             .additive = additive,
                             .life_low = life_low,
                             .life_high = life_high});
}

void part_explosion_init() {
  // Does the listing itself, because define expects a look and this gets a finished type.
  const auto define_fire = [](ParticleType& kind, Sprite sprite, double life_low, double life_high, double size_high,
                              double size_change) {
    kind = create_part_type_sprite(sprite, true, life_low, life_high, 0.8, size_high, size_change);
    kinds.push_back(&kind);
  };
  // Both bounds of the life are 30, so centres that appear together also vanish together.
  define_fire(pt_explosion_center, "spr_par_explo_center", 30, 30, 1, -0.001);
  define_fire(pt_explosion_particle, "spr_par_explo_part", 15, 20, 1.25, -0.01);
  define_fire(pt_explosion_smoke, "spr_par_explo_smoke", 15, 15, 1.25, -0.01);
}

void part_blood_init() {
  // With 90 pointing up, the range from -60 to 240 leaves out a wedge of 60 degrees around
  // straight down. The pull names no direction and takes the look's default.
  define(pt_blood_splash, {.life_low = 15, .life_high = 30, .speed = {1, 2}, .direction = {-60, 240}, .gravity = 0.03});
  define(pt_blood_blast, {.shape = smoke, .xscale = 0.75, .size = {0.25, 0.35, -0.01}, .orientation = {0, 360},
                          .along_motion = true, .alphas = {1, 1, 0}, .life_low = 80, .life_high = 120,
                          .speed = {0.75, 1}, .direction = {-60, 240}, .gravity = 0.02});
  // Slow enough to hang where the blood burst: at most 0.15 * 50 = 7.5 units of travel.
  define(pt_blood_blast_smoke, {.shape = smoke, .size = {0.25, 0.5}, .orientation = {0, 360}, .alphas = {1, 1, 0},
                                .life_low = 25, .life_high = 50, .speed = {0.1, 0.15}, .direction = {0, 360}});
}

void part_fireball_init() {
  // Flight and explosion share these ramps, so that the burst matches the trail.
  constexpr Ramp fire{rgb(255, 255, 0), rgb(255, 160, 64), rgb(209, 156, 46)};
  constexpr Ramp soot{rgb(128, 128, 128), rgb(180, 168, 139), rgb(170, 157, 85)};
  // Drifts at most 0.5 * 30 = 15 units. The explosion's flame has the same shape and life but
  // covers up to 2 * 30 = 60.
  define(pt_fireball_flame,
         colored(fire, {.orientation = {-247, 112}, .along_motion = true, .life_low = 15, .life_high = 30,
                        .speed = {0.1, 0.5}, .direction = {-186, 172}}));
  // Grows denser towards the middle and ends at 0.52, so it disappears at a stroke instead of
  // fading out.
  define(pt_fireball_smoke,
         colored(soot, {.shape = cloud, .xscale = 0.1, .yscale = 0.1, .alphas = {0.27, 0.57, 0.52}, .life_low = 15,
                        .life_high = 20, .speed = {0.25, 0.25}, .direction = {0, 360}}));
  define(pt_fireball_explosion_flame,
         colored(fire, {.orientation = {-247, 112}, .along_motion = true, .life_low = 15, .life_high = 30,
                        .speed = {1, 2}, .direction = {0, 360}}));
  // The pull points almost straight up and outweighs the start: soot thrown downwards at 0.54
  // turns after about 54 steps, if it lives that long.
  define(pt_fireball_explosion_smoke,
         colored(soot, {.shape = cloud, .xscale = 0.1, .yscale = 0.1, .size = {1, 2}, .alphas = {0.27, 0.57, 0.52},
                        .life_low = 30, .life_high = 75, .speed = {0.54, 0.7}, .direction = {-80, 275},
                        .gravity = 0.01, .gravity_direction = 91}));

  // These copy the looks of the four kinds above and have to stay below them.
  define_quad(pt_fireball_flame_quad, pt_fireball_flame, {rgb(255, 0, 0), rgb(255, 107, 64), rgb(213, 43, 43)});
  define_quad(pt_fireball_smoke_quad, pt_fireball_smoke, {rgb(127, 127, 127), rgb(182, 137, 137), rgb(172, 83, 83)});
  define_quad(pt_fireball_explosion_flame_quad, pt_fireball_explosion_flame,
              {rgb(255, 0, 0), rgb(255, 102, 64), rgb(211, 44, 44)});
  define_quad(pt_fireball_explosion_smoke_quad, pt_fireball_explosion_smoke,
              {rgb(128, 128, 128), rgb(181, 138, 138), rgb(171, 84, 84)});
}

// All of it is black, so the kinds differ only in shape, density and movement.
void part_slime_init() {
  define(pt_slime_flame, colored(black, {.orientation = {-247, 112}, .along_motion = true, .life_low = 30,
                                         .life_high = 45, .speed = {0.25, 0.5}, .direction = {-186, 172}}));
  define(pt_slime_smoke, colored(black, {.shape = smoke, .size = {0.13, 0.13}, .alphas = {0.22, 0.18, 0.17},
                                         .life_low = 25, .life_high = 40, .speed = {0.15, 0.25},
                                         .direction = {0, 360}}));
  // The angles from 21 to 164 lie in the upper half, so the burst goes up and sideways, never down
  // at first.
  define(pt_slime_explosion_flame,
         colored(black, {.orientation = {-247, 112}, .along_motion = true, .life_low = 30, .life_high = 60,
                         .speed = {0.75, 1.15}, .direction = {21, 164}, .gravity = 0.03}));
  // Thickens from 0.5 to 0.75 with age and is densest when it ends.
  define(pt_slime_explosion_smoke,
         colored(black, {.shape = explosion, .yscale = 0.75, .size = {0.1, 0.2, -0.01, 0.02}, .along_motion = true,
                         .alphas = {0.5, 0.6, 0.75}, .life_low = 30, .life_high = 60, .speed = {0.5, 0.75},
                         .direction = {-29, 209}, .gravity = 0.02}));
}

void part_plasma_init() {
  constexpr Ramp plasma{rgb(213, 229, 95), rgb(202, 220, 39), rgb(123, 153, 34)};
  // Moves at most 0.2 * 10 = 2 units and so stays close to where it is emitted, while the
  // explosion below reaches up to 2 * 30 = 60.
  define(pt_plasma_flame, colored(plasma, {.life_low = 5, .life_high = 10, .speed = {0.1, 0.2}, .direction = {0, 360}}));
  define(pt_plasma_explosion, colored(plasma, {.life_low = 15, .life_high = 30, .speed = {1, 2}, .direction = {0, 360}}));
  // The opacity dips to 0.46 halfway and is highest at the end, so this smoke does not fade out.
  define(pt_plasma_explosion_smoke,
         colored({rgb(187, 188, 135), rgb(169, 175, 84), rgb(99, 109, 78)},
                 {.shape = spark, .xscale = 0.1, .yscale = 0.1, .alphas = {0.66, 0.46, 0.81}, .life_low = 20,
                  .life_high = 30, .speed = {0.15, 0.3}, .direction = {0, 360}}));

  // Again copies of the kinds above, which must be defined by now.
  define_quad(pt_plasma_flame_quad, pt_plasma_flame, {rgb(255, 32, 0), rgb(254, 108, 1), rgb(248, 236, 7)});
  define_quad(pt_plasma_explosion_quad, pt_plasma_explosion, {rgb(255, 0, 0), rgb(227, 53, 28), rgb(225, 58, 11)});
  define_quad(pt_plasma_explosion_smoke_quad, pt_plasma_explosion_smoke,
              {rgb(190, 133, 133), rgb(179, 98, 81), rgb(112, 79, 75)});
}

void part_smoke_init() {
  // Spreads slowly to all sides and swells by 0.01 a step while it fades. The scale of 0.5 halves
  // whatever size results.
  const auto puff = [](double size_low, double size_high) -> ParticleLook {
    return {.shape = cloud, .xscale = 0.5, .yscale = 0.5, .size = {size_low, size_high, 0.01},
            .orientation = {0, 360, 0, 0.05}, .alphas = {1, 0.5, 0}, .life_low = 30, .life_high = 60,
            .speed = {0.05, 0.1}, .direction = {0, 360}};
  };
  define(pt_smoke, puff(0.5, 1));
  define(pt_smoke_big, puff(1, 1.5));
  define(pt_smoke_small, puff(0.25, 0.5));

  // Starts in any direction, but the upward pull of 0.01 makes up for the highest starting speed
  // of 0.2 in 20 steps, so all of it is rising long before its life of at least 75 ends.
  const auto rising = [](double size_low, double size_high) -> ParticleLook {
    return {.shape = cloud, .size = {size_low, size_high}, .orientation = {0, 360, 0.05}, .alphas = {1, 1, 0},
            .life_low = 75, .life_high = 90, .speed = {0.1, 0.2}, .direction = {0, 360}, .gravity = 0.01,
            .gravity_direction = 90};
  };
  define(pt_smoke_up, rising(0.25, 0.5));
  define(pt_smoke_up_big, rising(0.5, 0.75));
  define(pt_smoke_up_small, rising(0.1, 0.25));
}

// Needs part_smoke_init to have run, since it blackens the look of pt_smoke_up_big. The result is
// not in kinds, so destroy_particle_types does not reach it and the caller must destroy it.
ParticleType part_darkness_init() { return ParticleType::make(colored(black, pt_smoke_up_big.look())); }

void part_runes_init() {
  // Sinks first and then rises: it sets out downwards, between 240 and 305, and the upward pull of
  // 0.01 cancels even the highest speed of 0.35 within 35 steps.
  define(pt_rune_pickup, {.shape = sphere, .xscale = 0.5, .yscale = 0.5, .size = {0.5, 1, -0.1, 1},
                          .alphas = {1, 0.54, 0.33}, .additive = true, .life_low = 60, .life_high = 80,
                          .speed = {0.2, 0.35}, .direction = {240, 305}, .gravity = 0.01, .gravity_direction = 90});
  // Sinks and rises like the pickup kind, but with twice the pull: 0.65 is used up within 33
  // steps.
  define(pt_rune_nuke,
         colored({rgb(255, 255, 0), rgb(255, 128, 0), color::black},
                 {.sprite = "spr_part_nuke", .animated = true, .xscale = 0.2, .yscale = 0.2, .life_low = 40,
                  .life_high = 75, .speed = {0.25, 0.65}, .direction = {242, 305}, .gravity = 0.02,
                  .gravity_direction = 90}));
  define(pt_rune_protection,
         colored({rgb(255, 255, 0), rgb(255, 102, 0), color::black},
                 {.sprite = "spr_part_protection", .animated = true, .size = {0.25, 0.35},
                  .orientation = {0, 0, 0, 10}, .along_motion = true, .life_low = 40, .life_high = 75,
                  .speed = {0.25, 0.65}, .direction = {242, 305}, .gravity = 0.02, .gravity_direction = 90}));
  // Added light of black is no light, so the ramp's end in black makes the flare die away without
  // alphas of its own. The starting speed is 0 to 0, so what movement it has comes from the fourth
  // value.
  define(pt_rune_quad,
         colored({rgb(202, 202, 255), rgb(91, 91, 255), color::black},
                 {.shape = flare, .yscale = 0.4, .size = {0.1, 0.2, 0, 0.1}, .orientation = {0, 0, 0, 6},
                  .along_motion = true, .additive = true, .life_low = 60, .life_high = 80, .speed = {0, 0, 0, 2},
                  .direction = {0, 360}}));
}

void part_items_init() {
  // The range from -135 to 320 is wider than a full turn: angles from 225 to 320, around straight
  // down, lie in it twice. The upward pull then lifts what started downwards.
  define(pt_item_pickup_flame, {.shape = flare, .xscale = 0.1, .yscale = 0.1, .size = {0.75, 1, -0.01},
                                .additive = true, .life_low = 60, .life_high = 80, .speed = {0.1, 0.5},
                                .direction = {-135, 320}, .gravity = 0.02, .gravity_direction = 90});
  // Names no shape and so keeps the look's plain pixel; size, life and pull are those of the flame
  // above.
  define(pt_item_pickup_sparks, {.size = {0.75, 1, -0.01}, .additive = true, .life_low = 60, .life_high = 80,
                                 .speed = {0.25, 0.75}, .direction = {-135, 320}, .gravity = 0.02,
                                 .gravity_direction = 90});
  // From -225 to 45 leaves out the quarter around straight up. The upward pull of 0.02 turns even
  // a speed of 0.5 within 25 steps.
  define(pt_health_up,
         colored({rgb(255, 0, 0), rgb(117, 0, 0), color::black},
                 {.sprite = "spr_part_health", .animated = true, .size = {1, 1, -0.01}, .life_low = 60,
                  .life_high = 80, .speed = {0.25, 0.5}, .direction = {-225, 45}, .gravity = 0.02,
                  .gravity_direction = 90}));
  // Starting at 0.4 to 0.55 and losing 0.01 a step, it has shrunk to nothing after 40 to 55 steps,
  // before its shortest life of 60 is over. The larger health sprite above still has some size
  // left at its end.
  define(pt_toxins_up,
         colored({rgb(64, 207, 44), rgb(22, 44, 26), color::black},
                 {.sprite = "spr_part_toxin", .animated = true, .size = {0.4, 0.55, -0.01}, .life_low = 60,
                  .life_high = 80, .speed = {0.1, 0.5}, .direction = {-135, 320}, .gravity = 0.02,
                  .gravity_direction = 90}));
  define(pt_sanity_up,
         colored({rgb(89, 217, 79), rgb(199, 70, 52), color::black},
                 {.sprite = "spr_part_sanity", .animated = true, .size = {0.45, 0.6, -0.01}, .life_low = 60,
                  .life_high = 80, .speed = {0.1, 0.5}, .direction = {-135, 320}, .gravity = 0.02,
                  .gravity_direction = 90}));
  // Has no pull, so it spreads evenly, at most 0.25 * 100 = 25 units, and fades in the second half
  // of its life.
  define(pt_key_pick_up, {.shape = spark, .size = {0.2, 0.25, -0.01, 0.05}, .orientation = {0, 360},
                          .alphas = {1, 1, 0}, .life_low = 60, .life_high = 100, .speed = {0.15, 0.25},
                          .direction = {0, 360}});
  // Sets out downwards but so slowly that the pull of 0.02 turns it within three steps; to the eye
  // it rises from the start.
  define(pt_Book, {.sprite = "spr_part_book", .animated = true, .alphas = {1, 0.75, 0}, .life_low = 20,
                   .life_high = 35, .speed = {0.03, 0.05}, .direction = {230, 314}, .gravity = 0.02,
                   .gravity_direction = 90});
}

void part_events_init() {
  // Additive with a ramp that ends in black, so it dims to nothing by colour alone.
  define(pt_present_disappear,
         colored({rgb(255, 128, 128), rgb(0, 128, 128), color::black},
                 {.shape = spark, .size = {0.15, 0.25, 0, 0.15}, .along_motion = true, .additive = true,
                  .life_low = 60, .life_high = 80, .speed = {0.25, 0.65}, .direction = {-7, 192}, .gravity = 0.01}));
}

void part_teleport_init() {
  define(pt_teleport_smoke, {.shape = explosion, .size = {0.3, 0.4, 0, 0.01}, .orientation = {0, 0, 0.25},
                             .along_motion = true, .alphas = {1, 0.5, 0}, .life_low = 30, .life_high = 45,
                             .speed = {0.25, 0.5}, .direction = {0, 360}});
  define(pt_teleport_particles, {.alphas = {1, 1, 0}, .life_low = 25, .life_high = 50, .speed = {0.5, 0.8},
                                 .direction = {0, 360}});
  // The blink kinds follow the teleport ones but fly faster and farther: its particles reach up to
  // 1 * 50 = 50 units instead of 0.8 * 50 = 40, and its smoke varies more in size.
  define(pt_blink_smoke, {.shape = explosion, .size = {0.05, 0.4, 0, 0.01}, .orientation = {0, 0, 0.25},
                          .along_motion = true, .alphas = {1, 0.5, 0}, .life_low = 40, .life_high = 60,
                          .speed = {0.35, 0.55}, .direction = {0, 360}});
  define(pt_blink_particles, {.alphas = {1, 1, 0}, .life_low = 25, .life_high = 50, .speed = {0.6, 1},
                              .direction = {0, 360}});
}

void part_teleball_init() {
  // The speed falls by 0.05 a step, so 0.5 is used up after 10 steps and 0.75 after 15, which are
  // also the bounds of its life: the smoke comes to rest about when it ends.
  define(pt_teleball_smoke,
         colored({rgb(40, 0, 0), rgb(128, 0, 0), rgb(128, 0, 0)},
                 {.shape = cloud, .xscale = 0.5, .yscale = 0.5, .size = {0.1, 0.25, -0.01},
                  .orientation = {0, 360, 0, 5}, .alphas = {1, 1, 0}, .life_low = 10, .life_high = 15,
                  .speed = {0.5, 0.75, -0.05}, .direction = {0, 360}}));
  define(pt_teleball_explosion_flame,
         colored({rgb(128, 0, 0), rgb(64, 0, 0), color::black},
                 {.alphas = {1, 1, 0}, .life_low = 8, .life_high = 15, .speed = {1, 2}, .direction = {0, 360}}));
  // Ends at an opacity of 0, so unlike the smoke of plasma it fades out.
  define(pt_teleball_explosion_smoke,
         colored({rgb(255, 0, 0), rgb(64, 0, 0), color::black},
                 {.shape = spark, .xscale = 0.1, .yscale = 0.1, .alphas = {0.66, 0.46, 0}, .life_low = 20,
                  .life_high = 30, .speed = {0.1, 0.15}, .direction = {0, 360}}));
}

void part_spark_init() {
  // Shared by both sparks. Since colored changes a copy, the second still has no colours of its
  // own and can be tinted.
  const ParticleLook flying{.shape = spark, .size = {0.15, 0.2, -0.02, 0.05}, .orientation = {0, 360},
                            .alphas = {1, 1, 0}, .life_low = 15, .life_high = 25, .speed = {0.5, 0.75},
                            .direction = {0, 360}};
  define(pt_spark, colored({color::white, rgb(255, 255, 128), rgb(255, 255, 0)}, flying));
  define(pt_spark_color, flying);
}

void part_infection_init() {
  // The pull adds up to 0.05 * 60 = 3 over the longest life, more than the highest starting speed
  // of 2, so paths bend strongly. The angles cover the upper half and a little below it on both
  // sides.
  define(pt_player_infection,
         colored(black, {.shape = explosion, .yscale = 0.5, .size = {0.15, 0.25, -0.01, 0.05}, .along_motion = true,
                         .alphas = {1, 1, 0}, .life_low = 30, .life_high = 60, .speed = {1, 2},
                         .direction = {-28, 216}, .gravity = 0.05}));
}

void part_pike_init() {
  // Life, speed and spread are those of pt_plasma_flame, but without colours, so each emitter can
  // tint it.
  define(pt_pike_flame, {.life_low = 5, .life_high = 10, .speed = {0.1, 0.2}, .direction = {0, 360}});
}

void part_steam_init() {
  // A narrow cone around straight up, with no pull to bend it: up to 1.25 * 80 = 100 units. At an
  // opacity of 0.2 or less, a single puff is barely seen and the steam shows where several
  // overlap.
  define(pt_steam, {.shape = cloud, .size = {0.75, 1}, .orientation = {0, 360}, .alphas = {0.2, 0.1, 0},
                    .life_low = 60, .life_high = 80, .speed = {0.75, 1.25}, .direction = {70, 111}});
}

void part_cyclers_init() {
  // The life is exactly 80 steps, so a burst emitted at once also ends at once, spread over 20 to
  // 80 units by its speeds.
  define(pt_Concrete, {.shape = cloud, .alphas = {1, 1, 0}, .life_low = 80, .life_high = 80, .speed = {0.25, 1},
                       .direction = {0, 360}});
}
