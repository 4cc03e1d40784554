#pragma once

#include <memory>
#include <string>

#include "newcore/character/character_file.h"
#include "runtime/instance.h"

class AbstractState;
struct CharacterBody;

// A living being of the new core, the player's own or another. All that sets one apart from another comes from its
// character file. Whoever has no file that can be read removes itself.
class CharacterObject : public Instance {
  OBJECT(CharacterObject, "obj_character", Instance)
  VARIABLE(std::string, config_file, "")
  VARIABLE(std::string, name, "")  // by which relationships know it
  VARIABLE(std::string, target, "")
  VARIABLE(double, wounds, 100)  // the meters: 100 is full, and at 0 it dies
  VARIABLE(double, sanity, 100)
  VARIABLE(double, toxins, 100)
  VARIABLE(double, wandering_distance, 0)  // pixels to each side; 0: it stays where it is
  VARIABLE(double, wandering_minwait, 300)
  VARIABLE(double, wandering_maxwait, 480)
  VARIABLE(bool, debug, false)      // shows what goes on in it
  VARIABLE(bool, is_player, false)  // somebody leads it
  PART(CharacterConfig, config)

 public:
  CharacterObject();
  ~CharacterObject() override;

  // Rooms and maps set the file after `created()`, so the body is put together when it is first needed. Null: it has none.
  CharacterBody* body();

  bool is_dead() const { return wounds == 0 || sanity == 0 || toxins == 0; }
  bool is_scared();
  bool is_dying() const { return wounds <= 20; }
  bool is_stunned();

  // How a hit shows, beside its damage.
  struct Reaction {
    bool blood = true, pain_voice = true, scare = true, camera_shake = true, pain_overlay = true;
  };
  void get_damage(const CharacterDamage& damage, CharacterObject* attacker, const Reaction& reaction);
  void get_damage(const CharacterDamage& damage, CharacterObject* attacker) { get_damage(damage, attacker, Reaction()); }

  struct Splatters {
    int number;
    double smallest, largest, slowest, fastest, lowest_rise, highest_rise;
  };
  void burst_blood(const Instance* source = nullptr);
  void burst_splatters(const Splatters& splatters, const Instance* source = nullptr, double spread = 40);

  void heal_all();
  void revive_character();
  void update_depth() { depth = -y; }
  void set_position(double x, double y);  // or the nearest free place
  void has_moved();                       // its depth and its voice follow
  void hear_noise(double noise_x, double noise_y);

  // All that it is when somebody comes back to its room.
  Record get_data_to_save();
  void set_data_from_save(const Value& record);

  void created() override;
  void begin_step() override;
  void step() override;
  void draw() override;
  void draw_gui() override;

 private:
  void regenerate(double step);
  void keep_out_of_others();
  AbstractState* death_by(const CharacterDamage& damage, CharacterObject* attacker);
  void cry_of_pain();
  void be_stunned(double duration);
  void react_to(CharacterObject* attacker, bool may_be_scared);

  std::unique_ptr<CharacterBody> body_;
};

// Everybody within the radius hears it, but for whoever stands exactly there.
void make_noise(double x, double y, double radius);
