#include "ui/help_pages.h"

#include <string>
#include <vector>

#include "core/preferences.h"
#include "player/globals_inventory.h"
#include "runtime/draw.h"
#include "text/help.h"
#include "ui/control_keys.h"
#include "ui/rich_text.h"

using namespace global;

namespace {

struct Held {
  std::string weapon = "None", modifier = "None";
};

Held held() {
  const auto modifier = [](int current, std::vector<std::string> names) {
    return current >= 0 && current < static_cast<int>(names.size()) ? names[static_cast<std::size_t>(current)] : "None";
  };
  if (current_spell == weapon_slot::melee && inventory_melee)
    return {"Melee Weapon", modifier(mod_melee_current, {"Knife", "Needles", "Wrench"})};
  if (current_spell == weapon_slot::fireball && inventory_fireball)
    return {"Fireball Spell", modifier(mod_fireball_current, {"None", "Splash", "Blast"})};
  if (current_spell == weapon_slot::plasma && inventory_plasma)
    return {"Plasma Spell", modifier(mod_plasma_current, {"None", "Aim", "Bounce"})};
  if (current_spell == weapon_slot::shaft && inventory_shaft > 0) return {"Shaft", "???"};
  return {};
}

std::string piece(text::help::Id id) { return std::string(text::help_text[config_language][id]); }

using Paragraphs = std::vector<std::string>;

Paragraphs pieces(std::initializer_list<text::help::Id> ids) {
  Paragraphs paragraphs;
  for (const text::help::Id id : ids) paragraphs.push_back(piece(id));
  return paragraphs;
}

Paragraphs about_teleportation() {
  using enum text::help::Id;
  const ControlKeys& keys = control_keys();
  Paragraphs page = {piece(find_teleport), piece(press_for_teleport_modifier) + keys.teleport_modifier + piece(key)};
  const auto add_mode = [&page](const char* name, Paragraphs paragraphs) {
    page.push_back(piece(current_teleport) + name);
    page.insert(page.end(), paragraphs.begin(), paragraphs.end());
  };
  switch (inventory_teleport ? mod_teleport_current : -1) {
    case 0:
      add_mode("Fly Ball", {piece(press_to_throw_fly_ball) + keys.teleport + piece(throws_fly_ball),
                            piece(press_again_to_fly), piece(press_to_stop_flight)});
      break;
    case 1:
      add_mode("Void Ball", {piece(press_to_throw_void_ball) + keys.teleport + piece(throws_void_ball),
                             piece(hold_to_enter_void_ball)});
      break;
    case 2: add_mode("Void Out", {piece(hold_for_void_out) + keys.teleport + piece(teleports)}); break;
    default: add_mode("None", {});
  }
  return page;
}

Paragraphs paragraphs(int topic) {
  using enum text::help::Id;
  const ControlKeys& keys = control_keys();
  switch (topic) {
    case text::topic::combat:
      return {piece(find_weapon), piece(hold_to_attack) + keys.attack + piece(charges_attack),
              piece(release_to_attack), piece(find_modifiers),
              piece(press_for_modifier) + keys.weapon_modifier + piece(or_select_again),
              piece(current_weapon) + held().weapon, piece(current_modifier) + held().modifier};
    case text::topic::health: return pieces({sanity_bar, toxins_bar, health_bar, bloody_looks, sanity_lost});
    case text::topic::stealth:
      return {piece(hold_to_sneak) + keys.sneak + piece(sneaks), piece(slow_is_quiet), piece(stealth_hit)};
    case text::topic::panic: return pieces({break_free});
    case text::topic::personal_hell:
      return {piece(find_heart) + keys.use + piece(revives), piece(shards_restore_sanity),
              piece(flashlight_drives_back)};
    case text::topic::sacrifices:
      return pieces({find_map, sacrifice_health, first_sacrifice, second_sacrifice, third_sacrifice, last_sacrifice});
    case text::topic::teleportation: return about_teleportation();
    case text::topic::maniac:
      return pieces({killing_makes_maniac, kills_restore_sanity, maniac_loses_sanity, sorcery_ends_maniac});
    case text::topic::sorcery:
      return {piece(find_sorcery), piece(press_to_sing) + keys.sorcery + piece(sings),
              piece(save_souls) + keys.use + piece(restores_sanity), piece(destroying_souls_heals),
              piece(sorcery_lasts) + "40" + piece(seconds), piece(nothing)};
    case text::topic::controls: return {piece(current_controls) + keys.scheme, piece(keys.list)};
    default: return {};
  }
}

constexpr Sprite attack = "spr_touch_button_attack", teleport = "spr_touch_button_teleport",
                 run = "spr_touch_button_run", use = "spr_touch_button_use", sneak = "spr_touch_button_stick_mid",
                 sing = "spr_touch_button_sorcery", weapon = "spr_touch_button_switch_weapon",
                 weapon_modifier = "spr_touch_button_switch_weapon_modifier",
                 teleport_modifier = "spr_touch_button_switch_teleport_modifier";

// As the keys are called in the languages that have names of their own for them.
std::vector<TextIcon> local_icons() {
  static const std::vector<TextIcon> cyrillic = {{"<ЛКМ>", attack}, {"<ПКМ>", teleport}};
  static const std::vector<TextIcon> of_languages[language::count] = {
      {},
      cyrillic,
      {{"<Clic gauche>", attack}, {"<Clic droite>", teleport}, {"<Maj>", run}, {"<Barre d'espace>", use},
       {"<Roulette souris>", weapon_modifier}},
      cyrillic,
      {{"<LPM>", attack}, {"<PPM>", teleport}, {"<Spacja>", use}},
      cyrillic,
      {{"<STRG>", sneak}, {"<Leertaste>", use}},
      {{"<BalEgérGomb>", attack}, {"<JobbEgérGomb>", teleport}},
      {{"<Levé tlačítko myši>", attack}, {"<Pravé tlačítko myši>", teleport}, {"<Mezerník>", use}},
      {},
      {{"<Venstre muse tast>", attack}, {"<Høyre muse tast>", teleport}},
  };
  return of_languages[config_language];
}

std::vector<TextIcon> icons() {
  const bool slots = config_mobile_advanced_buttons;
  const TextIcon everywhere[] = {
      {"<W><S><A><D>", "spr_touch_button_stick_max"},
      {"<Shift>", run},
      {"<Ctrl>,", sneak},
      {"<Ctrl>", sneak},
      {"<Space>,", use},
      {"<Space>", use},
      {"<TAB>", "spr_touch_button_map"},
      {"<F>", "spr_touch_button_flashlight"},
      {"<LMButton>", attack},
      {"<RMButton>", teleport},
      {"<R>,", sing},
      {"<R>", sing},
      {"<1>", slots ? "spr_touch_button_1" : weapon},
      {"<2>", slots ? "spr_touch_button_2" : weapon},
      {"<3>", slots ? "spr_touch_button_3" : weapon},
      {"<4>", slots ? "spr_touch_button_4" : weapon},
      {"<M>", weapon_modifier},
      {"<T>.", teleport_modifier},
      {"<T>", teleport_modifier},
  };
  std::vector<TextIcon> icons = local_icons();
  icons.insert(icons.end(), std::begin(everywhere), std::end(everywhere));
  return icons;
}

}  // namespace

void draw_help_page(int topic) {
  std::string body;
  for (const std::string& paragraph : paragraphs(topic)) body += (body.empty() ? "" : "\n\n") + paragraph;

  const bool tall_letters = config_language == language::french || config_language == language::belarusian;
  const Color tint = color::rgb(0, 214, 214);
  TextIconLook look = {.scale = 0.35, .spacing = -9, .tint = tint, .y_offset = 4};
  double line_height = tall_letters ? 12 : 10;
  if (topic == text::topic::controls) {
    // Twenty lines, each with an icon that has to stay within it.
    look = {.scale = 0.22, .spacing = 2, .tint = tint, .y_offset = 6};
    line_height = 10;
  }
  draw::set_color(color::aqua);
  draw_text_rich_sprite_multiline(16, 32, body, icons(), look, {.line_height = line_height, .width = 288});
}
