// What players never see and map makers see in the map editor and in developer mode: zones, walls, lamp
// marks and the cards of the map entities.
#include "parts.h"
#include "workshop.h"

namespace world {

using namespace kit;

namespace {

// A zone is stretched over its rectangle, so its origin is the upper left corner and all of it is solid.
void make_zone(Workshop& workshop, const std::string& sprite, int width, int height, Color color,
               std::string_view letters = "") {
  workshop.mask(sprite, "full");
  workshop.draw(sprite, 1, width, height, 0, 0, [&](Canvas& canvas, int) {
    if (color.empty()) return;
    canvas.fill(with_alpha(color, 0.35));
    if (width == 1) return;
    canvas.each([&](int x, int y, Color below) {
      return x == 0 || y == 0 || x == width - 1 || y == height - 1 ? with_alpha(color, 0.9) : below;
    });
    write(canvas, width / 2 + 1 - int(letters.size()) * 2, height / 2 - 2, letters, palette::white);
  });
}

// Map entities: a card in the colour of their trade with their name in short.
struct Card {
  const char* entity;
  const char* upper;
  const char* lower;
};
constexpr int card_width = 26, card_height = 15;

void make_cards(Workshop& workshop, Color color, std::initializer_list<Card> cards) {
  for (const Card& card : cards)
    workshop.draw(std::string("spr_ent_") + card.entity, 1, card_width, card_height, [&](Canvas& canvas, int) {
      canvas.rect(0, 0, card_width, card_height, mix(color, palette::ink, 0.45));
      canvas.frame(0, 0, card_width, card_height, color);
      write(canvas, 3, 2, card.upper, palette::white);
      write(canvas, 3, 8, card.lower, palette::white);
    });
}

void make_lamp_mark(Workshop& workshop, const std::string& name, int size, Color color) {
  workshop.draw("spr_light_" + name, 1, size, size, [&](Canvas& canvas, int) {
    double middle = size / 2.0;
    for (int ray = 0; ray < 8; ++ray) {
      double angle = ray * 0.7854, reach = middle - 0.6;
      canvas.line(int(middle), int(middle), int(middle + reach * std::cos(angle)),
                  int(middle + reach * std::sin(angle)), color);
    }
    canvas.ellipse(middle, middle, middle * 0.55, middle * 0.55, palette::ink);
    canvas.ellipse(middle, middle, middle * 0.42, middle * 0.42, color);
  });
}

}  // namespace

void make_markers(Workshop& workshop) {
  const Color red = rgb(0xc03838), orange = rgb(0xc8803a), green = rgb(0x3a9a50), blue = rgb(0x3f78c0),
              violet = rgb(0x8a52b4), grey = rgb(0x8088a0), gold = rgb(0xc8a83c);

  make_zone(workshop, "spr_checkbox", 32, 32, green);
  make_zone(workshop, "spr_legacy_wall", 16, 16, red);
  make_zone(workshop, "spr_legacy_halfwall", 16, 16, orange);
  make_zone(workshop, "spr_legacy_voidwall", 16, 16, violet);
  make_zone(workshop, "spr_wall", 16, 16, red, "W");
  make_zone(workshop, "spr_wall_low", 16, 16, orange, "LOW");
  make_zone(workshop, "spr_material", 32, 32, green, "FLOOR");
  make_zone(workshop, "spr_changelevel", 16, 16, gold, "EXI");
  make_zone(workshop, "spr_deathrunTrigger", 16, 16, gold, "LAP");
  make_zone(workshop, "spr_steammachinetrigger", 16, 16, gold, "FAC");
  make_zone(workshop, "spr_legacy_trigger", 16, 16, blue);
  make_zone(workshop, "spr_trigger_secret", 16, 16, violet, "?");
  make_zone(workshop, "spr_trigger_push", 16, 16, blue, ">>");
  make_zone(workshop, "spr_trigger_autosave", 16, 16, blue, "SAV");
  make_zone(workshop, "spr_dev_stair", 16, 16, grey, "=");
  make_zone(workshop, "spr_dev_stairSide", 16, 16, grey, "/");
  make_zone(workshop, "spr_map_pointer_zone", 1, 1, blue);
  // These stand in the game itself and must not show: solid, but clear
  make_zone(workshop, "spr_solidwall", 16, 16, clear);
  make_zone(workshop, "spr_cyclerwall", 16, 16, clear);
  make_zone(workshop, "spr_cyclerwall_solid", 20, 26, clear);
  make_zone(workshop, "spr_doorwall", 32, 40, clear);

  // Map entities that are rectangles; their scale is their size in pixels
  make_zone(workshop, "spr_ent_trigger", 1, 1, blue);
  make_zone(workshop, "spr_ent_forceload_area", 1, 1, grey);
  make_zone(workshop, "spr_ent_secret", 16, 16, violet, "?");
  make_zone(workshop, "spr_ent_prefaber", 32, 32, gold, "PREFAB");

  make_cards(workshop, blue,
             {{"activator", "ACTI", "VATOR"},
              {"counter", "COUNT", "ER"},
              {"tick", "TICK", "..."},
              {"randomizer", "RAND", "+"},
              {"dice", "DICE", "1-6"},
              {"comparator", "COMP", "<=>"},
              {"operator", "LOGIC", "+-"},
              {"multimanager", "MULTI", "MAN."},
              {"node", "NODE", ""},
              {"event", "EVENT", "!"},
              {"observer", "OBSER", "VER"}});
  make_cards(workshop, green,
             {{"calculator", "CALC", "+-*/"},
              {"constant", "CONST", "=3"},
              {"storage", "STORE", ""},
              {"reader", "READ", ">"},
              {"writer", "WRITE", "<"},
              {"grabber", "GRAB", ""},
              {"programmer", "PROG", "=X"},
              {"multiprogrammer", "MULTI", "PROG"},
              {"log", "LOG", "..."},
              {"display", "SHOW", "123"},
              {"console", "CON", ">/"}});
  make_cards(workshop, orange,
             {{"spawner", "SPAWN", "+"},
              {"destroyer", "DEST", "ROY"},
              {"multidestroyer", "MULTI", "DEST"},
              {"decor", "DECOR", ""},
              {"interact", "USE", "!"},
              {"rotating", "TURN", "/-/"},
              {"movement", "MOVE", ">"},
              {"waypoint", "WAY", "*"},
              {"light", "LIGHT", "*"},
              {"hurt", "HURT", "-"},
              {"keycheck", "KEY", "?"},
              {"forceload_type", "LOAD", "TYPE"}});
  make_cards(workshop, violet,
             {{"cinematic", "CINE", ""},
              {"dialogue", "TALK", "..."},
              {"fade", "FADE", ""},
              {"fog", "FOG", "==="},
              {"sequencer", "SEQ", "123"},
              {"sound", "SOUND", "!"},
              {"sound_3d", "SOUND", "3D"},
              {"save", "SAVE", ""},
              {"changelevel", "LEVEL", "EXIT"}});

  struct Lamp {
    const char* name;
    int size;
    std::uint32_t color;
  };
  for (const Lamp& lamp : std::initializer_list<Lamp>{
           {"tiny", 7, 0xffffff},          {"small", 11, 0xffffff},       {"small_blue", 11, 0x4040ff},
           {"small_orange", 11, 0xffc800}, {"small_lilac", 11, 0xcacaff}, {"small_dkred", 11, 0x800000},
           {"big", 15, 0xffffff},          {"big_aqua", 15, 0x99d9ea},    {"big_blue", 15, 0x4b4bd2},
           {"big_dkgray", 15, 0x606060},   {"big_dkgreen", 15, 0x008000}, {"big_dkred", 15, 0x800000},
           {"big_green", 15, 0x94e4be},    {"big_lilac", 15, 0xcacaff},   {"big_orange", 15, 0xfa5d28},
           {"big_red", 15, 0xff0000},      {"huge", 21, 0xffffff},        {"huge_green", 21, 0x94e4be},
           {"custom", 15, 0xe070e0},       {"rotating", 15, 0xb02020}})
    make_lamp_mark(workshop, lamp.name, lamp.size, rgb(lamp.color));
  make_lamp_mark(workshop, "source", 15, rgb(0xffe692));

  workshop.draw("spr_collitionbox", 1, 12, 20, 6, 4,
                [&](Canvas& canvas, int) { canvas.frame(0, 0, 12, 20, green); });  // as solid as the player
  workshop.draw("spr_collision_mask_12", 1, 12, 12, [&](Canvas& canvas, int) { canvas.frame(0, 0, 12, 12, green); });
}

}  // namespace world
