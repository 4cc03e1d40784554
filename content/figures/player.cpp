#include "families.h"
#include "kit/dice.h"
#include "kit/figure.h"
#include "kit/hair.h"
#include "kit/palette.h"
#include "kit/people.h"

// The player's character comes as layers for the game to tint: white where a colour goes, each with an
// outline of its own, all in one sheet layout. Every layer is cut from the same posed figure, so that
// any mixture of styles fits.
namespace figures {

using namespace kit;

namespace {

constexpr int cell_size = 32, columns = 10, rows = 5;

// What the body goes through in a cell, for the layers that show it
enum class State { well, poisoned, bleeding, mad, infected };

struct Cell {
  int column, row;
  Pose pose;
  double yaw, tilt = 25;
  State state = State::well;
  double progress = 0;  // of a death, 0 to 1
  double aside = 0;     // where the figure stands in the cell, from its middle
};

// All end on the ground: legs give way, then the neck, and the head comes to rest on the floor.
Pose player_dying(State state, double t) {
  const auto after = [t](double from) { return std::max(0.0, t - from) / (1 - from); };
  Pose pose;
  if (state == State::poisoned) {  // retches and kneels
    pose.crouch = std::min(1.0, t * 1.6) + 0.72 * after(0.5);
    pose.nod = t < 0.5 ? -45 * std::sin(t * 9) : -10 * after(0.5);
    pose.limp = after(0.45);
  } else if (state == State::bleeding) {  // rears from the blow
    pose.pitch = t < 0.5 ? 20 * std::sin(t * 6.3) : 0;
    pose.crouch = 1.72 * after(0.4);
    pose.limp = after(0.3);
    pose.nod = -14 * after(0.5);
  } else {  // sinks down and curls up
    pose.crouch = std::min(1.0, t * 1.3) + 0.6 * after(0.6);
    pose.look_aside = t < 0.7 ? 25 * std::sin(t * 14) : 0;
    pose.limp = t * 0.75;
    pose.nod = -30 * t;
  }
  pose.sway = t * 0.5;
  return pose;
}

Character plain(bool female = true) {
  Character character;
  character.build = person_build(female);
  character.front_rise = 1.2;  // the HUD cuts the face from this view
  return character;
}

// The body as it is drawn. From behind the head hides most of the ears, so that a woman's have to be longer there.
Character body_of(const Cell& cell, bool female) {
  Character character = plain(female);
  if (female && cell.yaw == back) character.build.ear += 2.5;
  return character;
}

// How far a figure steps aside to be whole in its cell, with an outline: men reach out with their muzzles, the dying
// with their necks.
double room_made(const Cell& cell) {
  constexpr int wide = 2 * cell_size, beside = cell_size / 2;
  int first = wide, last = 0;
  for (bool female : {false, true}) {
    const Character character = body_of(cell, female);
    const Figure figure = pose(character, cell.pose);
    View view = stand_view(character, figure, cell.pose, cell.yaw, cell.tilt);
    view.x += beside;
    const Look look = figure.solid.look(view, wide, cell_size);
    for (int y = 0; y < cell_size; ++y)
      for (int x = 0; x < wide; ++x)
        if (look.at(x, y).part >= 0) first = std::min(first, x), last = std::max(last, x);
  }
  const int left_over = std::max(0, beside + 1 - first), right_over = std::max(0, last - (beside + cell_size - 2));
  return left_over > 0 && right_over > 0 ? (left_over - right_over) / 2 : left_over - right_over;
}

const std::vector<Cell>& cells() {
  static const std::vector<Cell> all = [] {
    std::vector<Cell> cells;
    const double facings[] = {front, left, right, back};
    for (int row = 0; row < 4; ++row)
      for (int column = 0; column < 3; ++column) {
        Pose pose = column == 1 ? Pose{} : walking(column);
        if (column != 1) pose.lift = 0, pose.sway = column ? 0.5 : -0.2;
        pose.spread = 0.45;  // half open, wings are seen from every side
        cells.push_back({column, row, pose, facings[row]});
      }
    const State deaths[] = {State::poisoned, State::bleeding, State::mad};
    for (int row = 0; row < 3; ++row)
      for (int frame = 0; frame < 7; ++frame) {
        double t = (frame + 1) / 7.0;
        cells.push_back({3 + frame, row, player_dying(deaths[row], t), row == 1 ? right : left, 18 + 29 * t, deaths[row], t});
      }
    for (int frame = 0; frame < 4; ++frame) {
      Pose pose;
      pose.crouch = 0.35;
      pose.look_aside = frame % 2 ? 28 : -28;
      pose.nod = frame / 2 ? 12 : -14;
      pose.stride = 1, pose.step = frame / 4.0;
      cells.push_back({3 + frame, 3, pose, front, 18, State::infected, 0.5});
    }
    for (int frame = 0; frame < 8; ++frame) {
      double beat = frame / 8.0 * 6.283;
      Pose pose;
      const bool rears = frame >= 2 && frame <= 5;
      pose.pitch = rears ? 20 : 0;
      pose.forelegs = frame % 2 ? 0.9 : 0.3;
      pose.lift = rears ? 0 : std::abs(std::sin(beat)) * 1.5;
      pose.look_aside = 30 * std::sin(beat);
      pose.sway = std::sin(beat);
      pose.step = frame / 4.0, pose.stride = 1.4;
      cells.push_back({frame, 4, pose, 25 * std::sin(beat)});
    }
    for (Cell& cell : cells) cell.aside = room_made(cell);
    return cells;
  }();
  return all;
}

// White in five tones: bright enough that the player's colour stays what was chosen
const Ramp white_ramp{{rgb(0x787880), rgb(0xa4a4aa), rgb(0xd0d0d2), rgb(0xf0f0ee), rgb(0xffffff)}};

struct Scene {
  Character character;
  Figure figure;
  View view;
  Look look;
};

Scene scene_of(const Cell& cell, Character character) {
  Scene scene{std::move(character), {}, {}, {}};
  scene.figure = pose(scene.character, cell.pose);
  scene.view = stand_view(scene.character, scene.figure, cell.pose, cell.yaw, cell.tilt);
  scene.view.x += cell.aside;
  scene.look = scene.figure.solid.look(scene.view, cell_size, cell_size);
  return scene;
}

Canvas fill_of(const Look& look, std::initializer_list<int> parts) {
  Canvas canvas(cell_size, cell_size);
  canvas.each([&](int x, int y, Color) {
    int part = look.at(x, y).part;
    if (std::find(parts.begin(), parts.end(), part) == parts.end()) return clear;
    return look.contour(x, y) ? white_ramp[1] : white_ramp.lit(look.light(x, y));
  });
  return canvas;
}

// The ring round the layer, where neither body nor layer is, and the edge it casts on the body below it
Canvas outline_of(const Look& look, std::initializer_list<int> parts) {
  auto own = [&](int x, int y) { return std::find(parts.begin(), parts.end(), look.at(x, y).part) != parts.end(); };
  Canvas canvas(cell_size, cell_size);
  canvas.each([&](int x, int y, Color) {
    if (own(x, y)) return look.contour(x, y, 3.2) && own(x, y - 1) ? with_alpha(palette::white, 0.55) : clear;
    bool beside = own(x - 1, y) || own(x + 1, y) || own(x, y - 1) || own(x, y + 1);
    if (look.at(x, y).part < 0) return beside ? palette::white : clear;
    return own(x, y - 1) && look.contour(x, y, 0.6) ? with_alpha(palette::white, 0.45) : clear;
  });
  return canvas;
}

struct EyePixels {
  std::vector<std::pair<int, int>> white, iris, lid;
};

EyePixels eyes_of(const Cell& cell, const Scene& scene) {
  EyePixels result;
  bool closed = cell.state != State::well && cell.state != State::infected && cell.progress > 0.6;
  for (int side = 0; side < 2; ++side) {
    Vec seen = project(scene.figure.eyes[std::size_t(side)], scene.view);
    int x = int(std::floor(seen.x)), y = int(std::floor(seen.y));
    if (scene.look.at(x, y).depth > seen.z + 1.1) continue;
    bool frontal = std::abs(std::cos(cell.yaw / 57.2958)) > 0.6;
    int outward = frontal ? (side ? 1 : -1) : (cell.yaw == left ? 1 : -1);
    if (closed) {
      result.white.insert(result.white.end(), {{x, y}, {x + outward, y}});
      continue;
    }
    for (int down = -1; down <= 1; ++down) {
      result.white.insert(result.white.end(), {{x, y + down}, {x + outward, y + down}});
      if (down >= 0) result.iris.push_back({x, y + down});
    }
    result.lid.insert(result.lid.end(), {{x, y - 1}, {x + outward, y - 1}, {x, y}});
  }
  return result;
}

using Draw = std::function<Canvas(const Cell&)>;

Canvas sheet_of(const Draw& draw) {
  Canvas sheet(cell_size * columns, cell_size * rows);
  for (const Cell& cell : cells()) sheet.draw(draw(cell), cell.column * cell_size, cell.row * cell_size);
  return sheet;
}

// Marks that cling to the coat whatever the pose: the same places on trunk, head and legs each time
Canvas marks_on_coat(const Cell& cell, int count, std::uint64_t seed, const Ramp& ramp, int length) {
  Scene scene = scene_of(cell, plain());
  Canvas canvas(cell_size, cell_size);
  Dice dice(seed);
  const Figure& figure = scene.figure;
  for (int mark = 0; mark < count; ++mark) {
    double along = dice.between(-0.1, 1.1), angle = dice.between(0, 6.283);
    bool on_head = dice.chance(0.3);
    Vec centre = on_head ? figure.head : mix(figure.hip, figure.shoulder, along);
    double radius = on_head ? scene.character.build.head : scene.character.build.chest + 0.4;
    Vec place = centre +
                Vec{std::cos(angle) * radius * 1.25, std::sin(angle) * radius * 0.7, on_head ? dice.between(-2, 2) : 0};
    Vec seen = project(place, scene.view);
    int x = int(seen.x), y = int(seen.y), lean = dice.whole(-1, 1);
    for (int step = 0; step < length; ++step) {
      if (scene.look.at(x, y).part != part::skin || scene.look.at(x, y).depth > seen.z + 3) break;
      canvas.put(x, y, ramp[step == 0 ? 3 : 2]);
      ++y;
      if (step % 2) x += lean;
    }
  }
  return canvas;
}

// What lies round and drips from the dead; under mane and tail, over the body
Canvas death_marks(const Cell& cell, bool over_hair) {
  Canvas canvas(cell_size, cell_size);
  if (cell.state == State::well) return canvas;
  Scene scene = scene_of(cell, plain());
  Vec mouth = project(scene.figure.muzzle, scene.view);
  Dice dice(std::uint64_t(cell.row * 100 + over_hair));
  const Ramp& ramp = cell.state == State::bleeding ? palette::blood
                     : cell.state == State::mad    ? palette::frost
                                                   : palette::toxin;
  if (!over_hair && cell.state != State::infected && cell.state != State::mad && cell.progress > 0.5) {
    double size = (cell.progress - 0.5) * 2;
    Vec middle =
        cell.state == State::bleeding ? project(mix(scene.figure.hip, scene.figure.shoulder, 0.6), scene.view) : mouth;
    for (int y = 18; y < 32; ++y)
      for (int x = 0; x < 32; ++x) {
        double dx = (x + 0.5 - middle.x) / (11 * size), dy = (y + 0.5 - 28) / (3.6 * size);
        if (dx * dx + dy * dy < 0.75 + 0.35 * noise(x * 0.5, y * 0.5, 5) && scene.look.at(x, y).part < 0)
          canvas.put(x, y, ramp[dy < -0.3 ? 2 : 1]);
      }
  }
  if (cell.state == State::mad) {  // tears
    for (const Vec& eye : scene.figure.eyes) {
      Vec seen = project(eye, scene.view);
      if (scene.look.at(int(seen.x), int(seen.y)).depth > seen.z + 1.1) continue;
      for (int drop = 2; drop < 2 + int(cell.progress * 4); ++drop)
        canvas.put(int(seen.x), int(seen.y) + drop, ramp[drop % 2 ? 4 : 3]);
    }
    return canvas;
  }
  int drops = int(cell.progress * (over_hair ? 9 : 6));
  for (int drop = 0; drop < drops; ++drop) {
    double spread = cell.state == State::bleeding ? 9 : 2.5;
    Vec from = cell.state == State::bleeding ? project(scene.figure.shoulder, scene.view) : mouth;
    int x = int(from.x + dice.between(-spread, spread)), y = int(from.y + dice.between(-3, 4));
    if (scene.look.at(x, y).part < 0 && over_hair) continue;
    canvas.put(x, y, ramp[dice.whole(2, 3)]);
    if (dice.chance(0.5)) canvas.put(x, y + 1, ramp[2]);
  }
  return canvas;
}

// The coat shows between the strands of mane and tail, or black hair would be a hole in the dark.
Canvas combed(Canvas hair, const Scene& scene, const Look& bare) {
  hair.each([&](int x, int y, Color color) {
    if (color.empty() || bare.at(x, y).part < 0) return color;
    const Look::Pixel& pixel = scene.look.at(x, y);
    const bool inside = !hair.at(x - 1, y).empty() && !hair.at(x + 1, y).empty();
    const bool parted =
        noise(x * 0.9 + y * 0.12, y * 0.22, std::uint64_t(pixel.part)) > 0.56 && scene.look.light(x, y) > 0.2;
    return inside && parted ? with_alpha(color, 0.3) : color;
  });
  return hair;
}

// A layer of styles: one frame a style, and the same with only its outline
void draw_styles(Album& album, const std::string& name, int layer_part,
                 const std::function<void(Character&, int style)>& dress) {
  std::vector<Canvas> fills, outlines;
  for (int style = 0; style < album.row(name).frames; ++style) {
    auto dressed = [&](const Cell& cell) {
      Character character = plain();
      dress(character, style);
      return scene_of(cell, character);
    };
    fills.push_back(sheet_of([&](const Cell& cell) {
      const Scene scene = dressed(cell);
      const Canvas fill = fill_of(scene.look, {layer_part});
      return layer_part == part::mane || layer_part == part::tail ? combed(fill, scene, scene_of(cell, plain()).look)
                                                                  : fill;
    }));
    outlines.push_back(sheet_of([&](const Cell& cell) { return outline_of(dressed(cell).look, {layer_part}); }));
  }
  album.save(name, fills);
  album.save(name + "_outline", outlines);
}

}  // namespace

void draw_player(Album& album) {
  std::vector<Canvas> bodies, outlines;
  for (bool female : {false, true}) {
    bodies.push_back(sheet_of([&](const Cell& cell) {
      return fill_of(scene_of(cell, body_of(cell, female)).look, {part::skin, part::hoof});
    }));
    outlines.push_back(sheet_of([&](const Cell& cell) {
      return outline_of(scene_of(cell, body_of(cell, female)).look, {part::skin, part::hoof});
    }));
  }
  album.save("spr_customplayer_body", bodies);
  album.save("spr_customplayer_body_outline", outlines);

  auto eye_layer = [&](const std::string& name, auto choose, Color color) {
    album.save(name, {sheet_of([&](const Cell& cell) {
                 Canvas canvas(cell_size, cell_size);
                 for (auto [x, y] : choose(eyes_of(cell, scene_of(cell, plain())))) canvas.put(x, y, color);
                 return canvas;
               })});
  };
  eye_layer(
      "spr_customplayer_eye", [](const EyePixels& eyes) { return eyes.white; }, palette::white);
  eye_layer(
      "spr_customplayer_eye_iris", [](const EyePixels& eyes) { return eyes.iris; }, palette::white);
  eye_layer(
      "spr_customplayer_maniac", [](const EyePixels& eyes) { return eyes.lid; }, white_ramp[1]);

  draw_styles(album, "spr_customplayer_hooves", part::hoof, [](Character&, int) {});
  draw_styles(album, "spr_customplayer_mane", part::mane,
              [](Character& character, int style) { character.mane = mane_style(style); });
  draw_styles(album, "spr_customplayer_tail", part::tail,
              [](Character& character, int style) { character.tail = tail_style(style); });
  draw_styles(album, "spr_customplayer_wings", part::wing,
              [](Character& character, int style) { character.wings = Wings(int(Wings::bat) + style); });
  draw_styles(album, "spr_customplayer_horn", part::horn, [](Character& character, int) { character.horn = 4.5; });

  std::vector<Canvas> wounds;
  for (int count : {9, 20, 38})
    wounds.push_back(
        sheet_of([&](const Cell& cell) { return marks_on_coat(cell, count, 77, palette::blood, count > 9 ? 3 : 2); }));
  album.save("spr_customplayer_wounds", wounds);
  album.save("spr_customplayer_personalhell",
             {sheet_of([](const Cell& cell) { return marks_on_coat(cell, 34, 13, palette::fire, 4); })});
  album.save("spr_customplayer_death", {sheet_of([](const Cell& cell) { return death_marks(cell, false); })});
  album.save("spr_customplayer_gore", {sheet_of([](const Cell& cell) { return death_marks(cell, true); })});

  // The flashlight's own light on whoever carries it: warm on what faces forward
  album.save("spr_light_player", {sheet_of([](const Cell& cell) {
               Scene scene = scene_of(cell, plain());
               Vec ahead = turned_y({0, 0, 1}, cell.yaw);
               Canvas canvas(cell_size, cell_size);
               canvas.each([&](int x, int y, Color) {
                 const Look::Pixel& pixel = scene.look.at(x, y);
                 double light = pixel.normal.x * ahead.x + pixel.normal.z * ahead.z * 0.7 - 0.15;
                 return pixel.part < 0 || light <= 0
                            ? clear
                            : rgb(0xffdc9a, std::uint8_t(40 * std::min(3.0, std::ceil(light * 3))));
               });
               return canvas;
             })});
}

}  // namespace figures
