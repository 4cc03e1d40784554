#include "newcore/character/character_file.h"

#include "newcore/assets/description.h"
#include "newcore/game_controller.h"
#include "newcore/nested_records.h"
#include "runtime/numbers.h"

namespace {

constexpr struct {
  const char* path;
  double CharacterConfig::*field;
} config_numbers[] = {
    {"config.armor", &CharacterConfig::armor},
    {"config.mental_toughness", &CharacterConfig::mental_toughness},
    {"config.immunity", &CharacterConfig::immunity},
    {"config.height", &CharacterConfig::height},
    {"config.default_speed", &CharacterConfig::default_speed},
    {"config.walking_multiplier", &CharacterConfig::walking_multiplier},
    {"config.sneaking_multiplier", &CharacterConfig::sneaking_multiplier},
    {"config.running_multiplier", &CharacterConfig::running_multiplier},
    {"config.aggression", &CharacterConfig::aggression},
    {"config.cruelty", &CharacterConfig::cruelty},
    {"config.curiosity", &CharacterConfig::curiosity},
    {"config.fearfulness", &CharacterConfig::fearfulness},
    {"config.fear_boundary", &CharacterConfig::fear_boundary},
    {"config.fov", &CharacterConfig::fov},
    {"config.eye_height", &CharacterConfig::eye_height},
    {"config.sight_distance", &CharacterConfig::sight_distance},
    {"config.voice_min_pitch", &CharacterConfig::voice_min_pitch},
    {"config.voice_max_pitch", &CharacterConfig::voice_max_pitch},
    {"config.voice_radius", &CharacterConfig::voice_radius},
    {"config.sound_radius", &CharacterConfig::sound_radius},
    {"config.addiction", &CharacterConfig::addiction},
    {"config.sanity_regain_speed", &CharacterConfig::sanity_regain_speed},
    {"config.toxins_regain_speed", &CharacterConfig::toxins_regain_speed},
    {"config.health_regain_speed", &CharacterConfig::health_regain_speed},
};

constexpr int most_shots_at_once = 1000;

// The same records and lists with an asset in place of each path.
template <class Import>
Value traverse_and_load(const Value& source, Import&& import) {
  if (source.is_text()) return import(source.as_text());
  if (const List* list = source.as_list()) {
    List loaded;
    for (const Value& element : *list)
      loaded.push_back(element.as_record() ? Value() : traverse_and_load(element, import));
    return Value::list(std::move(loaded));
  }
  const Value loaded = Value::record();
  if (const Record* record = source.as_record())
    for (const auto& [name, member] : *record)
      if (Value asset = traverse_and_load(member, import); asset.defined()) (*loaded.as_record())[name] = asset;
  return source.as_record() ? loaded : Value();
}

std::vector<double> numbers_of(const Value& list) {
  std::vector<double> numbers;
  if (list.as_list())
    for (const Value& number : *list.as_list()) numbers.push_back(number.number());
  return numbers;
}

std::vector<int> frames_of(const Value& list) {
  std::vector<int> frames;
  for (const double number : numbers_of(list)) frames.push_back(whole_of(number));
  return frames;
}

void add_sprites(const Value& sprite_or_list, std::vector<Sprite>& sprites) {
  if (const List* list = sprite_or_list.as_list())
    for (const Value& element : *list) add_sprites(element, sprites);
  else
    sprites.push_back(Sprite::from(sprite_or_list.asset()));
}

class Reader {
 public:
  Reader(const std::string& path, const Value& file)
      : file_(path, file), sounds_(traverse_and_load(file_.optional("sounds", {}), [](const std::string& sound) {
          return Value(new_core().asset_manager.import_audio(sound));
        })) {}

  bool read(CharacterFile& result) {
    read_config(result);
    read_sheets(result.sheets);
    read_sounds(result.sounds);
    read_animations(result.animation);
    result.melee = read_attacks("melee", result.animation);
    result.range = read_attacks("range", result.animation);
    return file_.complete();
  }

 private:
  Value sounds_named(const std::string& entry) const { return struct_get_nested(sounds_, entry); }

  void read_config(CharacterFile& result) {
    CharacterConfig& config = result.config;
    for (const auto& [path, field] : config_numbers) config.*field = file_.optional(path, config.*field).number();
    config.display_name = file_.optional("config.name", "").text();
    config.group = file_.optional("config.group", "").text();
    config.solid = file_.optional("config.solid", true).truth();
    const Value relationship = file_.optional("config.relationship", {});
    result.relationship = relationship.as_record() ? relationship.record_ref() : std::make_shared<Record>();
    if (file_.optional("bbox", {}).defined())
      result.bbox = {file_.number("bbox.left"),   file_.number("bbox.top"),        file_.number("bbox.right"),
                     file_.number("bbox.bottom"), file_.get("bbox.kind").whole(), file_.number("bbox.tolerance")};
  }

  void read_sheets(CharacterSheets& sheets) {
    sheets.width = file_.number("sprite.width");
    sheets.height = file_.number("sprite.height");
    sheets.xorigin = file_.number("sprite.xorigin");
    sheets.yorigin = file_.number("sprite.yorigin");
    sheets.xoffset = file_.number("sprite.xoffset");
    sheets.yoffset = file_.number("sprite.yoffset");
    sheets.surface_width = file_.optional("surface.width", 0).number();
    sheets.surface_height = file_.optional("surface.height", 0).number();
    const auto layer = [&](const char* name, std::vector<Sprite>& sprites) {
      add_sprites(traverse_and_load(file_.optional(std::string("atlas.") + name, Value::list()),
                                    [](const std::string& sheet) {
                                      return Value(new_core().asset_manager.import_sprite(sheet));
                                    }),
                  sprites);
    };
    layer("body", sheets.body);
    layer("wounds", sheets.wounds);
    layer("maniac", sheets.maniac);
    layer("personalhell", sheets.personalhell);
  }

  void read_sounds(CharacterSounds& sounds) {
    if (const List* levels = sounds_named("voice.pain").as_list())
      for (const Value& level : *levels) sounds.pain.push_back(sounds_of(level));
    sounds.alert = sounds_of(sounds_named("voice.alert"));
    sounds.scared = sounds_of(sounds_named("voice.scared"));
    if (const Value steps = sounds_named("steps"); steps.as_record())
      for (const auto& [material, choice] : *steps.as_record()) sounds.steps[material] = sounds_of(choice);
  }

  void read_animations(Animations& animations) {
    const auto mood = [&](const std::string& name) {
      return Animations::Mood{read_sides("animation." + name + ".regular"), read_sides("animation." + name + ".scared")};
    };
    animations.idle = mood("idle");
    animations.walking = mood("walking");
    animations.stunned = mood("stunned");
    animations.scared = mood("scared");
    animations.death = {read_sides("animation.death.gibbed"), read_sides("animation.death.sanity"),
                        read_sides("animation.death.toxin"), read_sides("animation.death.wounds")};
    if (const Value attacks = file_.optional("animation.attack", {}); attacks.as_record())
      for (const auto& [name, sides] : *attacks.as_record())
        animations.attack[name] = read_sides("animation.attack." + name);
  }

  AnimationSides read_sides(const std::string& place) {
    AnimationSides sides;
    const Value list = file_.get(place);
    if (list.as_list())
      for (const Value& variants : *list.as_list()) {
        AnimationVariants& side = sides.emplace_back();
        if (variants.as_list())
          for (const Value& animation : *variants.as_list()) side.push_back(read_animation(animation, place + ": "));
        if (side.empty()) file_.lacks(place + " for each side");
      }
    if (sides.empty()) file_.lacks(place);
    return sides;
  }

  CharacterAnimation read_animation(const Value& record, const std::string& place) {
    CharacterAnimation animation{.xoffset = file_.get(record, place, "xoffset").number(),
                                 .yoffset = file_.get(record, place, "yoffset").number(),
                                 .images = numbers_of(file_.get(record, place, "images")),
                                 .speed = file_.get(record, place, "speed").number(),
                                 .mirror = file_.get(record, place, "mirror").truth(),
                                 .sound = read_cues(struct_get_nested(record, "sound")),
                                 .voice = read_cues(struct_get_nested(record, "voice")),
                                 .step_sound = frames_of(struct_get_nested(record, "step_sound")),
                                 .attack_event = frames_of(struct_get_nested(record, "attack_event"))};
    if (animation.images.empty()) file_.lacks(place + "images");
    return animation;
  }

  std::vector<CharacterAnimation::Cue> read_cues(const Value& record) const {
    std::vector<CharacterAnimation::Cue> cues;
    if (record.as_record())
      for (const auto& [frame, entry] : *record.as_record())
        if (const Value sounds = sounds_named(entry.text()); sounds.defined())
          cues.push_back({Value(frame).whole(), sounds_of(sounds)});
    return cues;
  }

  AttackKind read_attacks(const std::string& kind, const Animations& animations) {
    AttackKind result{.trigger_distance = file_.number("attacks.trigger_distance." + kind),
                      .min_wait = file_.number("attacks.trigger_timer." + kind + ".min_wait"),
                      .max_wait = file_.number("attacks.trigger_timer." + kind + ".max_wait")};
    const std::string place = "attacks." + kind;
    const Value list = file_.get(place);
    if (list.as_list())
      for (const Value& attack : *list.as_list())
        result.attacks.push_back(read_attack(attack, place + ": ", kind == "melee", animations));
    return result;
  }

  CharacterAttack read_attack(const Value& record, const std::string& place, bool is_melee, const Animations& animations) {
    const std::string name = file_.get(record, place, "animation").text();
    const auto animation = animations.attack.find(name);
    if (animation == animations.attack.end()) {
      file_.lacks("animation.attack." + name);
      return {};
    }
    CharacterAttack attack{.animation = &animation->second};
    if (is_melee) {
      attack.damage_distance = file_.get(record, place, "damage_distance").number();
      attack.damage = read_damage(record);
    } else {
      attack.projectile_number = std::min(most_shots_at_once, file_.get(record, place, "projectile_number").whole());
      attack.projectile_spread = file_.get(record, place, "projectile_spread").number();
      attack.projectile_file = file_.get(record, place, "projectile_file").text();
    }
    return attack;
  }

  Description file_;
  const Value sounds_;
};

}  // namespace

CharacterDamage read_damage(const Value& record) {
  const auto number = [&](std::string_view member) { return struct_get_nested(record, member).number(); };
  return {.physical = number("damage.physical"),
          .mental = number("damage.mental"),
          .toxic = number("damage.toxic"),
          .stun_chance = number("stun.chance"),
          .stun_duration = number("stun.duration")};
}

std::unique_ptr<CharacterFile> read_character_file(const std::string& path) {
  JSONAssetManager& files = new_core().asset_manager.json_manager;
  const RecordRef data = files.import_asset(path);
  if (data == files.error_asset) {
    report_broken_file("WARNING! The character file \"" + path + "\" can't be read.");
    return nullptr;
  }
  auto file = std::make_unique<CharacterFile>();
  return Reader(path, data).read(*file) ? std::move(file) : nullptr;
}
