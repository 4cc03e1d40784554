#pragma once

#include "runtime/instance.h"
#include "runtime/particles.h"

// The system that all particles of the legacy core live in. It is stepped sixty times in a second of game time.
namespace global {
inline ParticleSystem partsystem;
inline bool partsystem_steps = false;  // in this frame
}

// The kinds of particles. They live from the program's start to its end.
inline ParticleType pt_explosion_center, pt_explosion_particle, pt_explosion_smoke;
inline ParticleType pt_blood_splash, pt_blood_blast, pt_blood_blast_smoke;
inline ParticleType pt_fireball_flame, pt_fireball_smoke, pt_fireball_explosion_flame, pt_fireball_explosion_smoke,
    pt_fireball_flame_quad, pt_fireball_smoke_quad, pt_fireball_explosion_flame_quad, pt_fireball_explosion_smoke_quad;
inline ParticleType pt_slime_flame, pt_slime_smoke, pt_slime_explosion_flame, pt_slime_explosion_smoke;
inline ParticleType pt_plasma_flame, pt_plasma_explosion, pt_plasma_explosion_smoke, pt_plasma_flame_quad,
    pt_plasma_explosion_quad, pt_plasma_explosion_smoke_quad;
inline ParticleType pt_smoke, pt_smoke_big, pt_smoke_small, pt_smoke_up, pt_smoke_up_big, pt_smoke_up_small;
inline ParticleType pt_rune_pickup, pt_rune_nuke, pt_rune_protection, pt_rune_quad;
inline ParticleType pt_item_pickup_flame, pt_item_pickup_sparks, pt_health_up, pt_toxins_up, pt_sanity_up,
    pt_key_pick_up, pt_Book;
inline ParticleType pt_present_disappear;
inline ParticleType pt_teleport_smoke, pt_teleport_particles, pt_blink_smoke, pt_blink_particles;
inline ParticleType pt_teleball_smoke, pt_teleball_explosion_flame, pt_teleball_explosion_smoke;
inline ParticleType pt_spark, pt_spark_color;
inline ParticleType pt_player_infection;
inline ParticleType pt_pike_flame;
inline ParticleType pt_steam;
inline ParticleType pt_Concrete;

// Make them.
void part_explosion_init();
void part_blood_init();
void part_fireball_init();
void part_slime_init();
void part_plasma_init();
void part_smoke_init();
void part_runes_init();
void part_items_init();
void part_events_init();
void part_teleport_init();
void part_teleball_init();
void part_spark_init();
void part_infection_init();
void part_pike_init();
void part_steam_init();
void part_cyclers_init();

void destroy_particle_types();

// The cloud of a darkness mass. Each mass owns one, shapes it as it grows, and destroys it.
ParticleType part_darkness_init();

// A picture that appears at a random angle and fades away. The caller owns the type.
ParticleType create_part_type_sprite(Sprite sprite, bool additive, double life_low, double life_high, double size_low,
                                     double size_high, double size_change);

// For trails and glows that come in every frame: nothing is emitted in frames in which the system doesn't step, so
// that a high frame rate makes no denser smoke. Single bursts use the system itself.
void part_particles_create_aware(double x, double y, ParticleType type, int count);
void part_particles_create_color_aware(double x, double y, ParticleType type, Color color, int count);

// The puff in which a dropped pickup appears.
void part_item_drop(const Instance& item);
