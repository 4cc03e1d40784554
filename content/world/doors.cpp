// Doors, gates and windows. A door has four frames, shut to open; one can pass from the third. Its origin
// is its middle, where the game hangs the padlock and measures the player's reach. The doorway itself is
// clear: the room's floor shows through, so floor tiles run on under every door.
#include "kit/dice.h"
#include "workshop.h"

namespace world {

using namespace kit;

namespace {

enum class Style { planks, panels, glazed, bars, plate, bone };
enum class Opening { swings, rises, parts };  // parts: both halves slide into the wall

// Table rows fill these fields by position, so a new field belongs at the end, with a default.
// Width and height take in the frame: a 32 by 40 door has a leaf of 26 by 36.
struct Door {
  const char* sprite;
  int width, height;
  bool two_leaves;
  Style style;
  Opening opening;
  Ramp leaf, frame;
  Ramp fitting = palette::brass;  // handle, stripe or lamp
  bool arched = false, festive = false;
};

// Paints one leaf flat and shut, at full size. The opening movement comes later, when paint_door()
// squeezes or crops this picture, so nothing here depends on the frame number.
Canvas leaf_picture(const Door& door, int width, int height, bool handle_right) {
  Canvas leaf(width, height);
  const Ramp& ramp = door.leaf;
  // Dark along the top and left, light along the bottom and right, so the panel looks sunk into
  // the leaf. The light edges start one pixel in to leave the dark corners whole.
  auto panel = [&](int x, int y, int wide, int high) {
    leaf.rect(x, y, wide, high, ramp[2]);
    leaf.rect(x, y, wide, 1, ramp[0]);
    leaf.rect(x, y, 1, high, ramp[0]);
    leaf.rect(x + 1, y + high - 1, wide - 1, 1, ramp[3]);
    leaf.rect(x + wide - 1, y + 1, 1, high - 1, ramp[3]);
  };
  switch (door.style) {
    case Style::planks:
      // Each plank is five wide, with a light left edge and a dark right one. In a leaf 26 wide
      // the last plank starts at 25 and runs over the edge, which counts on the canvas clipping
      // it.
      for (int x = 0; x < width; x += 5) {
        leaf.rect(x, 0, 5, height, ramp[2]);
        leaf.rect(x, 0, 1, height, ramp[3]);
        leaf.rect(x + 4, 0, 1, height, ramp[0]);
      }
      for (int y : {5, height - 8})
        leaf.rect(0, y, width, 3, palette::iron[2]), leaf.rect(0, y, width, 1, palette::iron[3]),
            leaf.rect(0, y + 3, width, 1, ramp[0]);
      break;
    case Style::panels:
    case Style::glazed: {
      leaf.fill(ramp[2]);
      // Margins are three pixels. In a leaf 26 by 36 the upper panel takes rows 3 to 16 and the
      // lower one rows 20 to 32, leaving a three-row rail between them.
      int wide = width - 6, half = height / 2;
      panel(3, 3, wide, half - 4);
      panel(3, half + 2, wide, height - half - 5);
      if (door.style == Style::glazed) {
        // The glass lies one pixel inside the upper panel, so the sunken edge stays visible. The
        // glint comes before the glazing bars, which must cross over it.
        leaf.rect(4, 4, wide - 2, half - 6, palette::frost[1]);
        leaf.line(5, half - 4, 4 + wide / 2, 4, palette::frost[3]);
        if (wide > 9) leaf.rect(3 + wide / 2, 4, 1, half - 6, ramp[1]);
        leaf.rect(4, 3 + half / 2, wide - 2, 1, ramp[1]);
      }
      break;
    }
    case Style::bars:
      // Bars are two pixels wide with two unpainted pixels between them. Those gaps must stay
      // empty: hang() skips empty pixels, and that is what lets the room show through a gate.
      for (int x = 1; x < width; x += 4) {
        leaf.rect(x, 2, 1, height - 2, ramp[3]);
        leaf.rect(x + 1, 2, 1, height - 2, ramp[1]);
        leaf.put(x, 0, ramp[4]), leaf.put(x, 1, ramp[3]);
      }
      for (int y : {5, height / 2, height - 5}) leaf.rect(0, y, width, 2, ramp[2]), leaf.rect(0, y, width, 1, ramp[3]);
      break;
    case Style::plate:
      leaf.fill(ramp[2]);
      leaf.rect(0, 0, width, 2, ramp[3]);
      // A dark row over a light one makes a groove. At height 36 the grooves start at rows 6, 15
      // and 24, and the coloured band painted next, rows 15 to 20, hides the middle one.
      for (int y = 6; y < height - 3; y += 9)
        leaf.rect(2, y, width - 4, 1, ramp[0]), leaf.rect(2, y + 1, width - 4, 1, ramp[3]);
      leaf.rect(0, height / 2 - 3, width, 6, door.fitting[2]);
      leaf.rect(0, height / 2 - 3, width, 1, door.fitting[3]);
      // Slanted stripes, four wide and repeating every eight. Starting at -3 lets the first one
      // enter from beyond the left edge, so the pattern has no blank corner there.
      for (int x = -3; x < width; x += 8)
        leaf.polygon({{double(x), height / 2 + 3.0},
                      {x + 4.0, height / 2 + 3.0},
                      {x + 8.0, height / 2 - 2.0},
                      {x + 4.0, height / 2 - 2.0}},
                     door.fitting[0]);
      for (int y : {3, height - 4}) leaf.put(2, y, ramp[4]), leaf.put(width - 3, y, ramp[4]);
      break;
    case Style::bone:
      // The mottling takes only the pixel's position and constants, so it keeps still although the
      // leaf is painted anew for each frame.
      leaf.each([&](int x, int y, Color) { return palette::flesh[kit::noise(x / 3.0, y / 5.0, 8) > 0.5 ? 2 : 1]; });
      for (int x = 2; x < width; x += 5) {
        leaf.rect(x, 1, 2, height - 3, palette::bone[3]);
        leaf.rect(x + 1, 1, 1, height - 3, palette::bone[1]);
        leaf.put(x, 0, palette::bone[4]);
      }
      // Centred on the leaf. With Opening::parts the picture is painted across both halves, so the
      // cut between them runs through this ellipse.
      leaf.ellipse(width / 2.0, height / 2.0, 3.5, 3.5, palette::bone[4]);
      leaf.ellipse(width / 2.0, height / 2.0, 1.5, 2.5, palette::blood[2]);
      break;
  }
  // Bars, plate and bone have no handle. Elsewhere it sits one pixel clear of the edge, because
  // the last column is darkened just below.
  if (door.style != Style::bars && door.style != Style::plate && door.style != Style::bone) {
    int x = handle_right ? width - 3 : 1;
    leaf.rect(x, height / 2, 2, 3, door.fitting[3]);
    leaf.put(x, height / 2, door.fitting[4]);
  }
  leaf.rect(width - 1, 0, 1, height, door.style == Style::bars ? ramp[1] : ramp[0]);
  if (door.festive) {  // a wreath
    double cx = width / 2.0, cy = height * 0.3;
    // Sixteen steps of 0.3927 make one full turn. Steps 0, 4, 8 and 12 are red, the others
    // alternate two greens, and a darker ring one pixel further in gives the wreath its thickness.
    for (int step = 0; step < 16; ++step) {
      double angle = step * 0.3927;
      leaf.put(int(cx + 4 * std::cos(angle)), int(cy + 4 * std::sin(angle)),
               step % 4 == 0 ? palette::blood[3] : palette::leaf[2 + step % 2]);
      leaf.put(int(cx + 3 * std::cos(angle)), int(cy + 3 * std::sin(angle)), palette::leaf[1]);
    }
    leaf.rect(int(cx) - 1, int(cy) + 4, 3, 2, palette::blood[3]);
  }
  return leaf;
}

// The leaf as it swings away from the viewer: narrower, its free edge rising, darker.
void hang(Canvas& canvas, const Canvas& leaf, int left, int top, int width, bool hinge_left, double open) {
  // The turn stops at 1.45 radians, short of a right angle, so the leaf never vanishes edge-on. A
  // leaf 26 wide shows 26, 23, 15 and 3 columns over the four frames; the floor of 2 protects
  // narrower ones.
  int seen = std::max(2, int(std::lround(width * std::cos(open * 1.45))));
  for (int column = 0; column < seen; ++column) {
    int from = column * leaf.width() / seen;
    // The hinge column stays put: the left one at left, the right one at left + width - 1.
    // Narrowing therefore moves only the free edge.
    int x = hinge_left ? left + column : left + width - seen + column;
    // Zero at the hinge and close to one at the free edge, whichever side the hinge is on. It
    // scales the rise, so the hinge column does not lift.
    double away = hinge_left ? double(column) / seen : 1 - double(column + 1) / seen;
    int rise = int(std::lround(away * std::sin(open * 1.45) * 6));
    for (int y = 0; y < leaf.height(); ++y) {
      Color color = leaf.at(from, y);
      if (!color.empty()) canvas.put(x, top + y - rise, mix(color, palette::ink, open * 0.45));
    }
  }
}

// Must be painted after the leaves, since a swinging leaf rises into the lintel's rows and has to
// disappear behind it. The posts are 3 wide and the lintel 4 high; paint_door() subtracts the same
// 6 and 4, so change them together.
void door_frame(Canvas& canvas, const Door& door) {
  int width = door.width, height = door.height;
  const Ramp& ramp = door.frame;
  for (int x : {0, width - 3}) {
    canvas.rect(x, 3, 3, height - 3, ramp[2]);
    canvas.rect(x, 3, 1, height - 3, ramp[3]);
    canvas.rect(x + 2, 3, 1, height - 3, ramp[1]);
    canvas.rect(x, height - 4, 3, 4, ramp[1]);
  }
  canvas.rect(0, 0, width, 4, ramp[2]);
  canvas.rect(0, 0, width, 1, ramp[4]);
  canvas.rect(0, 3, width, 1, ramp[0]);
  if (door.arched) {
    for (int x = 3; x < width - 3; ++x) {
      // Runs from about -1 to 1 across the opening; the half pixel keeps both sides alike. At
      // width 32 the infill hangs 6 rows at the posts and 0 in the middle. The max() keeps
      // rounding from giving sqrt() a negative number.
      double across = (x - width / 2.0 + 0.5) / (width / 2.0 - 3);
      int drop = int(std::lround((1 - std::sqrt(std::max(0.0, 1 - across * across))) * 8));
      canvas.rect(x, 4, 1, drop, ramp[x % 5 == 0 ? 1 : 2]);
      canvas.put(x, 3 + drop, ramp[0]);
    }
    canvas.rect(width / 2 - 2, 0, 4, 5, ramp[3]);
  }
  if (door.style == Style::plate) {
    canvas.rect(width / 2 - 3, 0, 6, 3, palette::ink);
    canvas.rect(width / 2 - 2, 1, 4, 1, door.fitting[4]);
  }
  if (door.festive)
    for (int x = 1; x < width - 1; ++x) {
      // Swags 12 pixels long: the row is 3 at x = 12 and 5 at x = 6. A light hangs below at each
      // fourth pixel, its colour cycling through three ramps.
      int sag = 3 + int(std::lround(2 * std::abs(std::sin(x * 3.14159 / 12))));
      canvas.put(x, sag, palette::leaf[2]);
      if (x % 4 == 0)
        canvas.put(x, sag + 1, (x / 4 % 3 == 0 ? palette::fire : x / 4 % 3 == 1 ? palette::frost : palette::blood)[3]);
    }
}

void paint_door(Canvas& canvas, const Door& door, int frame) {
  int inner = door.width - 6, high = door.height - 4;
  double open = frame / 3.0;
  // Halving is in whole pixels, so a two-leaved door needs an even inner width or a clear column
  // is left beside the right post. Width 48 gives 42, two leaves of 21.
  int leaf_width = door.two_leaves ? inner / 2 : inner;
  // The left leaf has its handle on the right and the right leaf on the left, so the two meet in
  // the middle.
  Canvas left = leaf_picture(door, leaf_width, high, true);
  Canvas right = door.two_leaves ? leaf_picture(door, leaf_width, high, false).mirrored().mirrored() : Canvas();
  switch (door.opening) {
    case Opening::swings:
      hang(canvas, left, 3, 4, leaf_width, true, open);
      if (door.two_leaves) hang(canvas, right, 3 + leaf_width, 4, leaf_width, false, open);
      break;
    case Opening::rises: {
      // A leaf 36 high shows 36, 25, 14 and 4 rows. The part kept is its bottom, drawn right under
      // the lintel, so the leaf seems to slide up behind it with its lower edge leading.
      int shown = int(std::lround(high * (1 - open * 0.9)));
      canvas.draw(left.part(0, high - shown, leaf_width, shown), 3, 4);
      if (door.two_leaves) canvas.draw(right.part(0, high - shown, leaf_width, shown), 3 + leaf_width, 4);
      canvas.rect(3, 3 + shown, inner, 1, palette::ink);
      break;
    }
    case Opening::parts: {
      // Halves of 21 show 21, 15, 9 and 3 columns. Each keeps the columns next to the middle seam
      // and sits against its post, so the outer part seems to go into the wall. The ink lines
      // darken the two meeting edges.
      int half = inner / 2, shown = std::max(2, int(std::lround(half * (1 - open * 0.85))));
      Canvas whole = leaf_picture(door, inner, high, true);
      canvas.draw(whole.part(half - shown, 0, shown, high), 3, 4);
      canvas.draw(whole.part(half, 0, shown, high), 3 + inner - shown, 4);
      canvas.rect(2 + shown, 4, 1, high, palette::ink);
      canvas.rect(3 + inner - shown, 4, 1, high, palette::ink);
      break;
    }
  }
  door_frame(canvas, door);
}

// The finished sprite is two pixels larger each way than the table says: 32 by 40 becomes 34 by
// 42. The callback holds the door by reference, so the table must outlive its use.
void make_door(Workshop& workshop, const Door& door) {
  // One pixel all round for the outline
  workshop.draw(door.sprite, 4, door.width + 2, door.height + 2, [&](Canvas& canvas, int frame) {
    // Painted apart, at the door's own size, because hang() can lift a column to row -1. Painted
    // straight onto the larger canvas, that row would land in the margin kept for the outline.
    Canvas picture(door.width, door.height);
    paint_door(picture, door, frame);
    canvas.draw(picture, 1, 1);
    canvas.outline(palette::ink);
  });
}

// A door in a wall that runs up and down: shut, one sees its edge; it swings toward the viewer's right.
void make_side_door(Workshop& workshop, const std::string& sprite, const Ramp& ramp) {
  workshop.build(
      sprite, 4,
      [&](Solid& solid, int frame) {
        Solid leaf;
        leaf.box(-2, 0, 0, 4, 24, 30, ramp);
        leaf.paint(1, 3, 4, 1, 18, 10, Stuff(ramp, -1));
        leaf.paint(1, 3, 17, 1, 18, 10, Stuff(ramp, -1));
        leaf.box(2, 20, 14, 1, 2, 2, palette::brass);
        // The leaf is 24 long from its own y = 0. Set at -28 it starts at the inner face of one
        // post and, when shut, ends at -4, where the other begins. The turn is 0, 29, 58 and 87
        // over the frames.
        solid.add(leaf, 0, -28, 0, frame * 29);
        solid.box(-3, -32, 0, 6, 4, 34, Stuff(ramp, -1));
        solid.box(-3, -4, 0, 6, 4, 34, Stuff(ramp, -1));
      },
      24);
}

// Width and height are those of the whole sprite, frame and sill included; unlike doors, windows
// get no outline margin.
struct Pane {
  int width, height;
  Ramp frame;
  int across, down;  // panes
  bool curtains;
};

// Whole, then six stages of breaking; moonlight in the glass.
void paint_window(Canvas& canvas, const Pane& pane, const std::string& name, int frame, int frames) {
  int width = pane.width, height = pane.height;
  canvas.rect(1, 1, width - 2, height - 2, pane.frame[2]);
  canvas.rect(1, 1, width - 2, 1, pane.frame[4]);
  canvas.rect(1, 1, 1, height - 2, pane.frame[3]);
  // Dark ground under the glass. Broken glass is simply not painted, so this is what shows through
  // the hole and in the one-pixel gap around the panes.
  canvas.rect(3, 3, width - 6, height - 7, palette::ink);
  // Goes from 0 for whole glass to 1 in the last frame, in steps of 0.2 when there are six frames.
  // There must be at least two frames, or this divides by zero.
  double broken = double(frame) / (frames - 1);
  Dice dice(name);
  int glass_wide = width - 8, glass_high = height - 9;
  double hit_x = 4 + glass_wide * 0.55, hit_y = 4 + glass_high * 0.45;
  for (int y = 0; y < glass_high; ++y)
    for (int x = 0; x < glass_wide; ++x) {
      int px = x + 4, py = y + 4;
      // Distance from the point of impact, measured in glass widths and heights, so the hole takes
      // the proportions of the window.
      double far = std::hypot((px - hit_x) / glass_wide, (py - hit_y) / glass_high);
      double angle = std::atan2(py - hit_y, px - hit_x),
             teeth = 0.12 * std::sin(angle * 7) + 0.06 * std::sin(angle * 13);
      // The hole's radius grows to 0.62, give or take up to 0.18 for the jagged edge. The teeth
      // reach full size halfway through, so the first hole is small and fairly smooth. Corners
      // lying further out keep their shards.
      if (frame > 0 && far < broken * 0.62 + teeth * std::min(1.0, broken * 2)) continue;
      bool gleam = (x + y) % 14 < 3 || (x + y) % 14 == 5;
      Color color = mix(palette::frost[1], palette::frost[2], 1 - double(y) / glass_high);
      // Ten cracks run out from the impact, where the sine crosses zero, bending as the distance
      // grows. The limit is 0.29 at the centre and about 0.12 halfway out, so they thin outwards;
      // the added 0.1 avoids a division by zero.
      bool crack = frame > 0 && std::abs(std::sin(angle * 5 + far * 4)) < 0.09 + 0.02 / (far + 0.1);
      canvas.put(px, py, crack ? palette::frost[4] : gleam ? palette::frost[3] : color);
    }
  // Bars go over the glass, so they survive the breaking. Multiplying before dividing keeps them
  // even: 64 wide with four panes puts them at 17, 32 and 46. One pane gives no bar.
  for (int i = 1; i < pane.across; ++i) canvas.rect(3 + (width - 6) * i / pane.across, 3, 1, height - 7, pane.frame[1]);
  for (int i = 1; i < pane.down; ++i) canvas.rect(3, 3 + (height - 7) * i / pane.down, width - 6, 1, pane.frame[1]);
  canvas.rect(0, height - 4, width, 3, pane.frame[2]);
  canvas.rect(0, height - 4, width, 1, pane.frame[4]);
  canvas.rect(0, height - 1, width, 1, pane.frame[0]);
  if (pane.curtains)
    for (int side = 0; side < 2; ++side)
      for (int y = 2; y < height - 4; ++y) {
        // Drawn in by two pixels over the middle third, as if tied back. At height 30 that is rows
        // 11 to 19.
        int wide = 5 - (y > height / 3 && y < height * 2 / 3 ? 2 : 0);
        for (int x = 0; x < wide; ++x) canvas.put(side ? width - 3 - x : 2 + x, y, palette::cloth[x % 2 ? 3 : 2]);
      }
  // The dice start afresh from the sprite's name each frame, so a splinter keeps its column and
  // starting row and only falls, four rows a frame, until it rests on the sill.
  if (frame > 0 && frame < frames - 1)  // splinters on their way down
    for (int splinter = 0; splinter < 12; ++splinter)
      canvas.put(dice.whole(3, width - 4), std::min(height - 2, dice.whole(4, height / 2) + frame * 4),
                 palette::frost[4]);
}

// The sprite's name also feeds the dice, so renaming a window scatters its splinters differently.
void make_window(Workshop& workshop, const std::string& sprite, int frames, const Pane& pane) {
  workshop.draw(sprite, frames, pane.width, pane.height,
                [&](Canvas& canvas, int frame) { paint_window(canvas, pane, sprite, frame, frames); });
}

}  // namespace

void make_doors(Workshop& workshop) {
  using namespace palette;
  constexpr auto swings = Opening::swings;
  const Ramp oak = ramp_of(rgb(0x4e3326)), red = ramp_of(rgb(0x7a2a2a)), green = ramp_of(rgb(0x3c5540)),
             blue = ramp_of(rgb(0x3c4e6c));
  const Ramp white = ramp_of(rgb(0x8f8a84)), yellow = ramp_of(rgb(0x927a34));
  // After the two ramps come fitting, arched and festive, which may be left off from the end. An
  // arched door must therefore name its fitting even when it is plain brass.
  const Door doors[] = {
      {"spr_Door_Wood1", 32, 40, false, Style::planks, swings, wood, earth},
      {"spr_Door_Wood2", 32, 40, false, Style::panels, swings, wood, wood},
      {"spr_Door_Wood3", 32, 40, false, Style::planks, swings, earth, stone},
      {"spr_Door_Double1", 48, 42, true, Style::panels, swings, wood, oak},
      {"spr_Door_Double2", 48, 42, true, Style::panels, swings, green, wood},
      {"spr_Door_Double3", 48, 42, true, Style::panels, swings, blue, stone},
      {"spr_RedDoor_Double3", 48, 42, true, Style::panels, swings, red, wood},
      {"spr_Door_Double4", 48, 42, true, Style::glazed, swings, wood, wood},
      {"spr_Door_Gate1", 48, 44, true, Style::bars, swings, iron, stone},
      {"spr_YellowDoor_Gate2", 48, 44, true, Style::bars, swings, brass, stone},
      {"spr_Gate_secondwing", 48, 44, true, Style::bars, Opening::rises, iron, wood},
      {"spr_Door_gateSmall", 32, 34, false, Style::bars, swings, iron, iron},
      {"spr_Door_Nightmare", 48, 44, true, Style::bone, Opening::parts, bone, flesh, blood},
      {"spr_Door_Indust", 32, 40, false, Style::plate, Opening::rises, iron, stone, ramp_of(rgb(0x8a8f96))},
      {"spr_Door_Indust_blue", 32, 40, false, Style::plate, Opening::rises, iron, stone, frost},
      {"spr_Door_Indust_yellow", 32, 40, false, Style::plate, Opening::rises, iron, stone, yellow},
      {"spr_Door_Indust_red", 32, 40, false, Style::plate, Opening::rises, iron, stone, blood},
      {"spr_Door_Indust_hell", 32, 40, false, Style::plate, Opening::rises, flesh, bone, fire},
      {"spr_Door_Indust_steel", 32, 40, false, Style::plate, Opening::rises, iron, iron, snow},
      {"spr_Door_Indust_brass", 32, 40, false, Style::plate, Opening::rises, iron, brass, brass},
      {"spr_Door_Indust_copper", 32, 40, false, Style::plate, Opening::rises, iron, copper, copper},
      {"spr_Door_NY1", 32, 40, false, Style::panels, swings, red, white, brass, false, true},
      {"spr_Door_NY2", 48, 42, true, Style::glazed, swings, green, white, brass, false, true},
      {"spr_Door_SW1", 32, 40, false, Style::panels, swings, oak, stone, brass, true},
      {"spr_Door_SW2", 48, 42, true, Style::panels, swings, oak, stone, brass, true},
      {"spr_Door_SW3", 32, 40, false, Style::glazed, swings, oak, stone, brass, true},
      {"spr_door_mansionDiningRm", 48, 42, true, Style::glazed, swings, white, wood},
      {"spr_door_mansionNew", 32, 40, false, Style::panels, swings, white, wood},
      {"spr_door_mansionNewB", 32, 40, false, Style::panels, swings, oak, wood},
      {"spr_door_mansionSFloor", 32, 40, false, Style::panels, swings, green, oak},
      {"spr_Door_Castle", 48, 46, true, Style::planks, swings, wood, stone, iron, true},
  };
  for (const Door& door : doors) make_door(workshop, door);
  make_side_door(workshop, "spr_Door_NY1side", red);

  // White: the game tints it with the key's colour
  workshop.draw("spr_doorLocker", 1, 13, 15, [](Canvas& canvas, int) {
    // The shackle comes first, so that the body, starting at row 6, covers its lower ends. One
    // pixel or more is left free all round for the outline.
    canvas.frame(3, 1, 7, 7, rgb(0xd8d8d8));
    canvas.frame(4, 2, 5, 6, rgb(0x8c8c8c));
    canvas.box(2, 6, 9, 8, 2, {{rgb(0x484848), rgb(0x808080), rgb(0xc0c0c0), rgb(0xececec), rgb(0xffffff)}});
    canvas.rect(6, 9, 1, 3, rgb(0x202020));
    canvas.outline(ink);
  });

  make_window(workshop, "spr_window", 6, {24, 30, wood, 2, 2, false});
  make_window(workshop, "spr_window_bedroom", 6, {32, 30, white, 2, 2, true});
  make_window(workshop, "spr_window_mansionWood", 6, {32, 34, wood, 3, 3, false});
  // Eight frames instead of six, so the hole in this larger window grows by a seventh each time
  // rather than a fifth.
  make_window(workshop, "spr_interact_mansionWindowBig", 8, {64, 46, oak, 4, 3, false});
}

}  // namespace world
