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

enum Topic { combat, health, stealth, panic, personal_hell, sacrifices, teleportation, maniac, sorcery, controls };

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

std::string piece(int id) { return std::string(text::help_text[config_language][id]); }

using Paragraphs = std::vector<std::string>;

Paragraphs about_teleportation() {
  const ControlKeys& keys = control_keys();
  Paragraphs page = {piece(19), piece(20) + keys.teleport_modifier + piece(21)};
  const auto add_mode = [&page](const char* name, Paragraphs paragraphs) {
    page.push_back(piece(22) + name);
    page.insert(page.end(), paragraphs.begin(), paragraphs.end());
  };
  switch (inventory_teleport ? mod_teleport_current : -1) {
    case 0: add_mode("Fly Ball", {piece(23) + keys.teleport + piece(24), piece(25), piece(26)}); break;
    case 1: add_mode("Void Ball", {piece(27) + keys.teleport + piece(28), piece(29)}); break;
    case 2: add_mode("Void Out", {piece(30) + keys.teleport + piece(31)}); break;
    default: add_mode("None", {});
  }
  return page;
}

Paragraphs paragraphs(int topic) {
  const ControlKeys& keys = control_keys();
  switch (topic) {
    case combat:
      return {piece(0), piece(1) + keys.attack + piece(2), piece(3), piece(4), piece(5) + keys.weapon_modifier + piece(6),
              piece(7) + held().weapon, piece(8) + held().modifier};
    case health: return {piece(9), piece(10), piece(11), piece(12), piece(13)};
    case stealth: return {piece(55) + keys.sneak + piece(56), piece(57), piece(58)};
    case panic: return {piece(14)};
    case personal_hell: return {piece(15) + keys.use + piece(16), piece(17), piece(18)};
    case sacrifices: return {piece(49), piece(50), piece(51), piece(52), piece(53), piece(54)};
    case teleportation: return about_teleportation();
    case maniac: return {piece(32), piece(33), piece(34), piece(35)};
    case sorcery:
      return {piece(36), piece(37) + keys.sorcery + piece(38), piece(39) + keys.use + piece(40), piece(41),
              piece(42) + "40" + piece(43), piece(44)};
    case controls: return {piece(45) + keys.scheme, piece(keys.list)};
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
  static const std::vector<TextIcon> of_languages[text::LANGUAGE_COUNT] = {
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
  if (topic == controls) {
    // Twenty lines, each with an icon that has to stay within it.
    look = {.scale = 0.22, .spacing = 2, .tint = tint, .y_offset = 6};
    line_height = 10;
  }
  draw::set_color(color::aqua);
  draw_text_rich_sprite_multiline(16, 32, body, icons(), look, {.line_height = line_height, .width = 288});
}
