#pragma once

#include <map>
#include <optional>
#include <string>
#include <vector>

#include "newcore/assets/asset_kinds.h"
#include "newcore/audio/positional_audio.h"
#include "newcore/character/character_damage.h"
#include "runtime/instance.h"

// What sets one character apart from another. All of it comes from a JSON file, which is read once, as the character
// begins. Speeds count sixtieths of a second.

// Every character has its own, which maps and scripts may change while it lives.
struct CharacterConfig {
  OBJECT_PART(CharacterConfig)
  VARIABLE(std::string, display_name, "")
  VARIABLE(std::string, group, "")  // relationships may name it instead of the character
  VARIABLE(double, armor, 0)        // 1 halves the damage, as do the next two
  VARIABLE(double, mental_toughness, 0)
  VARIABLE(double, immunity, 0)
  VARIABLE(double, default_speed, 1)
  VARIABLE(double, walking_multiplier, 1)
  VARIABLE(double, sneaking_multiplier, 0.5)
  VARIABLE(double, running_multiplier, 1.5)
  VARIABLE(double, aggression, 0)  // -1 cowers before foes, 0 strikes back, 1 attacks
  VARIABLE(double, cruelty, 0)     // 1 attacks those who cower, and runs after them
  VARIABLE(double, curiosity, 50)  // percent of the noises that it turns to
  VARIABLE(double, fearfulness, 50)
  VARIABLE(double, fear_boundary, 20)
  VARIABLE(double, fov, 45)  // to each side, degrees
  VARIABLE(double, eye_height, 16)
  VARIABLE(double, sight_distance, 240)  // pixels
  VARIABLE(double, voice_min_pitch, 0.9)
  VARIABLE(double, voice_max_pitch, 1.1)
  VARIABLE(double, voice_radius, 128)  // how far others hear it
  VARIABLE(double, sound_radius, 96)
  VARIABLE(double, addiction, 0)  // 1 follows friends, 2 never forgets one
  VARIABLE(double, sanity_regain_speed, 0.005)
  VARIABLE(double, toxins_regain_speed, 0.025)
  VARIABLE(double, health_regain_speed, 0.0005)

  bool solid = true;
  double height = 32;
};

struct CharacterAnimation {
  struct Cue {
    int frame;
    SoundChoice sounds;
  };
  double xoffset = 0, yoffset = 0;  // the cell of the sheet where it begins
  std::vector<double> images{1};    // for each frame, how many cells further right
  double speed = 0.2;               // frames a sixtieth of a second
  bool mirror = false;
  std::vector<Cue> sound, voice;
  std::vector<int> step_sound, attack_event;  // frames
};
using AnimationVariants = std::vector<CharacterAnimation>;  // one of them is played
using AnimationSides = std::vector<AnimationVariants>;      // counter-clockwise, the first looks to the right

struct Animations {
  struct Mood {
    AnimationSides regular, scared;
  };
  Mood idle, walking, stunned, scared;
  struct {
    AnimationSides gibbed, sanity, toxin, wounds;
  } death;
  std::map<std::string, AnimationSides, std::less<>> attack;
};

struct CharacterAttack {
  const AnimationSides* animation;
  double damage_distance = 0;  // melee
  CharacterDamage damage;
  int projectile_number = 0;  // at range
  double projectile_spread = 0;
  std::string projectile_file;
};

struct AttackKind {
  std::vector<CharacterAttack> attacks;
  double trigger_distance = 0;
  double min_wait = 0, max_wait = 0;  // seconds until the next
};

// Sheets of one size, cut into cells. They lie over each other.
struct CharacterSheets {
  double width = 0, height = 0, xorigin = 0, yorigin = 0;  // of a cell
  double xoffset = 0, yoffset = 0;                         // where it bleeds
  double surface_width = 0, surface_height = 0;            // of a sheet
  std::vector<Sprite> body, wounds, maniac, personalhell;
};

struct CharacterSounds {
  std::vector<SoundChoice> pain;  // from the lightest wound to the worst
  SoundChoice alert, scared;
  std::map<std::string, SoundChoice, std::less<>> steps;  // by what the floor is made of
};

struct CharacterFile {
  CharacterConfig config;
  RecordRef relationship;  // the file's own: a change holds for all that are made from it
  MaskDescription bbox{-6, -6, 5, 5, -1, 0};
  CharacterSheets sheets;
  CharacterSounds sounds;
  Animations animation;
  AttackKind melee, range;
};

// Null when it is missing, broken or lacks something; the log tells what.
std::unique_ptr<CharacterFile> read_character_file(const std::string& path);
