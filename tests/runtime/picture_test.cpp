#include <gtest/gtest.h>

#include <cmath>
#include <cstdlib>

#include "runtime/assets/sprite_store.h"
#include "runtime/machine.h"
#include "runtime/particles.h"
#include "runtime/picture/painter.h"
#include "runtime/picture/pictures.h"
#include "runtime/picture/screen.h"
#include "runtime/room.h"
#include "runtime/shader.h"
#include "runtime/sprites.h"
#include "runtime/surface.h"
#include "runtime/tiles.h"
#include "runtime/window.h"

namespace {

using machine::Screen;

// A screen of 640 by 480, twice the room's view, without a program around it.
void start(Screen screen) {
  machine::Start start;
  start.screen = screen;
  start.silent = true;
  start.virtual_time = true;
  start.save_folder = testing::TempDir() + "picture_test";
  start.window_width = 640;
  start.window_height = 480;
  machine::start(start);
  view::x = view::y = view::angle = 0;
  view::width = 320;
  view::height = 240;
  view::enabled = true;
}

template <class Room, class Gui>
void show(Room room, Gui gui) {
  machine::begin_frame();
  machine::picture::begin_room();
  room();
  machine::picture::end_room();
  machine::picture::begin_gui();
  gui();
  machine::picture::end_gui();
  machine::end_frame();
}
void nothing() {}

Sprite plain(int width, int height, Color color, int alpha = 255) {
  Image image{width, height, {}};
  for (int i = 0; i < width * height; ++i)
    for (int channel : {color::red_of(color), color::green_of(color), color::blue_of(color), alpha})
      image.pixels.push_back(std::uint8_t(channel));
  auto made = std::make_unique<StoredSprite>();
  made->width = width;
  made->height = height;
  made->set_strip(std::move(image));
  return sprite_store::add(std::move(made));
}

Color seen(double x, double y) {
  const auto pixel = machine::picture::pixel(x + 0.5, y + 0.5);
  return color::rgb(pixel.red, pixel.green, pixel.blue);
}

// Rounding may differ by one between two ways to the same colour.
testing::AssertionResult near(Color shown, Color wanted, int tolerance = 1) {
  for (int shift : {0, 8, 16})
    if (std::abs((shown >> shift & 255) - (wanted >> shift & 255)) > tolerance)
      return testing::AssertionFailure() << std::hex << shown << " instead of " << wanted;
  return testing::AssertionSuccess();
}

class Picture : public testing::Test {
 protected:
  void SetUp() override { start(Screen::offscreen); }
  void TearDown() override { machine::stop(); }
};

// A little of everything.
void scene() {
  const Sprite box = plain(16, 16, color::orange), soft = plain(32, 32, color::aqua, 128);
  ParticleSystem sparks = ParticleSystem::make(0);
  ParticleLook look;
  look.shape = ParticleShape::flare;
  look.additive = true;
  look.speed = {1, 2};
  look.direction = {0, 360};
  sparks.emit(200, 100, ParticleType::make(look), 30);
  for (int i = 0; i < 10; ++i) sparks.step();
  Surface surface(100, 80);
  show(
      [&] {
        draw::clear(0x302010);
        draw::sprite(box, 0, 20, 20, {.xscale = 2, .yscale = -1, .angle = 30});
        draw::sprite(soft, 0, 50, 30);
        {
          const Surface::Target target(surface);
          draw::clear(color::black, 0);
          draw::set_color(color::lime);
          draw::circle(50, 40, 30);
          draw::sprite(soft, 0, 10, 10);
        }
        surface.draw(150, 20, {.alpha = 0.5});
        machine::picture::particle_systems([](double, std::uint32_t key) { machine::picture::draw_particles(key); });
        draw::set_blend(draw::Blend::multiply);
        draw::rectangle_gradient(100, 100, 300, 200, color::red, color::white, color::blue, color::white);
        draw::set_blend(draw::Blend::normal);
      },
      [] {
        draw::set_color(color::white);
        draw::line(0, 0, 319, 239, 3);
      });
  draw::set_color(color::white);
}

}  // namespace

TEST(PictureWithout, AScreenCountsTheSameCalls) {
  start(Screen::offscreen);
  scene();
  const draw::Counts drawn = draw::last_frame_counts();
  start(Screen::none);
  scene();
  const draw::Counts counted = draw::last_frame_counts();
  machine::stop();
  EXPECT_GT(drawn.draw_calls, 3);
  EXPECT_EQ(drawn.draw_calls, counted.draw_calls);
  EXPECT_EQ(drawn.sprites, counted.sprites);
  EXPECT_EQ(drawn.triangles, counted.triangles);
}

TEST(PictureInAWindow, IsTheSameAsWithoutOne) {
  if (!std::getenv("DISPLAY") && !std::getenv("WAYLAND_DISPLAY")) GTEST_SKIP() << "there is no display";
  Image shown[2];
  for (int i = 0; i < 2; ++i) {
    start(i ? Screen::window : Screen::offscreen);
    scene();
    const std::string file = testing::TempDir() + "picture_test.png";
    ASSERT_TRUE(machine::picture::save_window(file));
    shown[i] = read_picture(file);
  }
  machine::stop();
  ASSERT_EQ(shown[0].pixels.size(), shown[1].pixels.size());
  // Cards may differ about the pixels on a turned edge.
  int different = 0;
  for (std::size_t i = 0; i < shown[0].pixels.size(); ++i)
    different += std::abs(shown[0].pixels[i] - shown[1].pixels[i]) > 2;
  EXPECT_LT(different, int(shown[0].pixels.size() / 500));
}

TEST_F(Picture, SavedPicturesComeBackWithoutTheirBackground) {
  Surface surface(20, 10);
  {
    const Surface::Target target(surface);
    draw::clear(color::fuchsia);
    draw::set_color(color::lime);
    draw::rectangle(12, 2, 15, 5);
    draw::set_color(color::white);
  }
  ASSERT_TRUE(surface.save("pictures/made.png"));
  const Sprite loaded = sprites::load("pictures/made.png", {.frames = 2, .remove_background = true, .origin_x = 3});
  ASSERT_EQ(sprites::frames(loaded), 2);
  EXPECT_EQ(sprites::width(loaded), 10);
  EXPECT_EQ(sprites::bounding_box(loaded).right, 6);
  const Sprite copy = sprites::copy(loaded);
  sprites::free(loaded);
  sprites::free(loaded);
  EXPECT_FALSE(sprites::exists(loaded));
  show(
      [&] {
        draw::clear(color::blue);
        draw::sprite(copy, 3, 3, 0);  // the second frame
        draw::sprite(loaded, 0, 50, 0);
      },
      nothing);
  EXPECT_EQ(seen(2, 2), color::lime);
  EXPECT_EQ(seen(1, 2), color::blue);
  EXPECT_EQ(seen(50, 0), color::blue);
  EXPECT_FALSE(sprites::load("../../etc/passwd"));
}

TEST_F(Picture, ShapesAndSpritesLieOnTheirPixels) {
  const Sprite box = plain(8, 8, color::lime);
  sprites::set_origin(box, 4, 4);
  show(
      [&] {
        draw::clear(color::black);
        draw::set_color(color::red);
        draw::rectangle(10, 10, 19, 14);          // both corners included
        draw::rectangle(30, 10, 39, 19, true);    // outline
        draw::line(50, 10, 59, 10);
        draw::point(70, 10);
        draw::sprite(box, 0, 100, 100, {.angle = 90});
        draw::sprite(box, 5, 120, 100, {.xscale = -2});
        draw::set_color(color::white);
      },
      nothing);
  struct {
    double x, y;
    Color color;
  } const places[] = {{10, 10, color::red},   {19, 14, color::red},   {20, 14, 0},          {19, 15, 0},
                      {30, 19, color::red},   {39, 10, color::red},   {34, 14, 0},          {40, 10, 0},
                      {50, 10, color::red},   {59, 10, color::red},   {60, 10, 0},          {55, 11, 0},
                      {55, 9, 0},             {70, 10, color::red},   {71, 10, 0},          {96, 96, color::lime},
                      {103, 103, color::lime}, {104, 103, 0},         {95, 100, 0},         {112, 96, color::lime},
                      {127, 103, color::lime}, {128, 100, 0}};
  for (const auto& place : places) EXPECT_EQ(seen(place.x, place.y), place.color) << place.x << ", " << place.y;
}

// Whatever is drawn at an opacity looks the same when it takes the way over a surface.
TEST_F(Picture, OpacitiesSurviveADetour) {
  const Sprite bright = plain(10, 10, 0x40c080), white = plain(10, 10, color::white);
  Surface surface(40, 40);
  const auto through_surface = [&](Sprite sprite, double alpha) {
    const Surface::Target target(surface);
    draw::clear(color::black, 0);
    draw::sprite(sprite, 0, 0, 0, {.alpha = alpha});
  };
  show(
      [&] {
        draw::clear(0x204060);
        draw::sprite(bright, 0, 0, 0, {.alpha = 0.75});
        through_surface(bright, 0.75);
        surface.draw(20, 0);
        draw::set_blend(draw::Blend::multiply);
        through_surface(white, 0.5);
        surface.draw(40, 0);
        draw::sprite(white, 0, 60, 0, {.alpha = 0.25});
        draw::set_blend(draw::Blend::normal);
      },
      nothing);
  EXPECT_TRUE(near(seen(25, 5), seen(5, 5)));
  EXPECT_TRUE(near(seen(45, 5), 0x204060));
  EXPECT_TRUE(near(seen(75, 35), 0x204060));
  EXPECT_TRUE(near(seen(65, 5), 0x204060));
}

TEST_F(Picture, BlendingFollowsItsFormulas) {
  const Color below = 0x6080a0, source = 0x4020c0;
  const Sprite sprite = plain(10, 10, source);
  const auto each = [&](auto formula) {
    Color made = 0;
    for (int shift : {0, 8, 16})
      made |= int(std::clamp(formula((below >> shift & 255) / 255.0, (source >> shift & 255) / 255.0), 0.0, 1.0) * 255 + 0.5)
              << shift;
    return made;
  };
  struct {
    draw::Blend blend;
    Color wanted;
  } const cases[] = {
      {draw::Blend::normal, each([](double b, double s) { return s / 2 + b / 2; })},
      {draw::Blend::add, each([](double b, double s) { return s / 2 + b; })},
      {draw::Blend::subtract, each([](double b, double s) { return b * (1 - s); })},
      {draw::Blend::maximum, each([](double b, double s) { return s / 2 + b * (1 - s); })},
      {draw::Blend::multiply, each([](double b, double s) { return b * s; })},
  };
  show(
      [&] {
        draw::clear(below);
        for (int i = 0; i < 5; ++i) {
          draw::set_blend(cases[i].blend);
          draw::sprite(sprite, 0, i * 20, 0, {.alpha = 0.5});
        }
        draw::set_blend(draw::Factor::destination_color, draw::Factor::one);
        draw::sprite(sprite, 0, 100, 0);
        draw::set_blend(draw::Blend::normal);
        draw::set_fog(color::red);
        draw::sprite(sprite, 0, 120, 0, {.alpha = 0.5});
        draw::clear_fog();
      },
      nothing);
  for (int i = 0; i < 5; ++i) EXPECT_TRUE(near(seen(i * 20 + 5, 5), cases[i].wanted, 2)) << "mode " << i;
  EXPECT_TRUE(near(seen(105, 5), each([](double b, double s) { return b * s + b; }), 2));
  EXPECT_TRUE(near(seen(125, 5), 0x3040d0, 2));
}

TEST_F(Picture, SurfacesKeepTheirUpperSideUp) {
  Surface surface(30.2, 20);
  EXPECT_EQ(surface.width(), 31);
  {
    const Surface::Target target(surface);
    draw::clear(color::blue, 1);
    draw::set_color(color::red);
    draw::rectangle(0, 0, 30, 4);
    Surface inner(5, 5);
    {
      const Surface::Target nested(inner);
      draw::clear(color::lime);
    }
    inner.draw(0, 15);
    draw::set_color(color::white);
  }
  EXPECT_EQ(surface.pixel(3, 2).color, color::red);
  EXPECT_EQ(surface.pixel(20, 18).color, color::blue);
  EXPECT_EQ(surface.pixel(2, 17).color, color::lime);
  const Sprite made = sprites::from_surface(surface, {0, 0, 31, 20});
  EXPECT_EQ(sprite_store::find(made)->strip().at(3, 2)[0], 255);

  machine::picture::lose_surfaces();
  EXPECT_FALSE(surface.exists());
  surface.draw(0, 0);  // nothing
  surface = Surface(10, 10);
  EXPECT_TRUE(surface.exists());
}

TEST_F(Picture, LargeSurfacesAreDrawnScaled) {
  Surface surface(20000, 120);
  EXPECT_EQ(surface.width(), 20000);
  {
    const Surface::Target target(surface);
    draw::set_color(color::lime);
    draw::rectangle(10000, 0, 19999, 119);
    draw::set_color(color::white);
  }
  EXPECT_EQ(surface.pixel(5000, 60).alpha, 0);
  EXPECT_EQ(surface.pixel(15000, 60).color, color::lime);
}

// The GUI layer reaches into the margins of a wide window.
TEST_F(Picture, TheGuiReachesTheWindowsEdges) {
  window::resize(1280, 720);
  const double left = window::gui_left(), right = window::gui_right();
  EXPECT_NEAR(left, -53.33, 0.01);
  const auto fill = [](double x, double y, double width, double height) {
    show(nothing, [&] {
      draw::set_color(color::red);
      draw::rectangle(x, y, x + width - 1, y + height - 1);
      draw::set_color(color::white);
    });
  };
  fill(-80, -16, 480, 272);
  for (double x : {left, right - 1})
    for (double y : {0.0, 239.0}) EXPECT_EQ(seen(x, y), color::red);
  fill(0, 0, 320, 240);
  EXPECT_EQ(seen(0, 0), color::red);
  EXPECT_EQ(seen(319, 239), color::red);
  EXPECT_EQ(seen(-2, 100), color::black);
  EXPECT_EQ(seen(321, 100), color::black);
}

TEST_F(Picture, ATurnedViewShowsTheRoomTurned) {
  view::x = 1000;
  view::y = 2000;
  view::angle = 90;
  show(
      [] {
        draw::set_color(color::red);
        draw::rectangle(1160 + 50, 2120 - 5, 1160 + 59, 2120 + 4);  // right of the middle
        draw::set_color(color::white);
      },
      nothing);
  // Turned counter-clockwise it stands above the middle; the view fills the picture, so a unit's sides differ.
  EXPECT_EQ(seen(160, 120 - 55 * 240 / 240), color::red);
  EXPECT_EQ(seen(160 + 55, 120), color::black);
  const screen::Place pointed = screen::room_place(160.5, 120.5 - 55);  // what the mouse points at there
  EXPECT_NEAR(pointed.x, 1160 + 55, 1);
  EXPECT_NEAR(pointed.y, 2120, 1);
}

TEST_F(Picture, NineSlicesKeepTheirBorders) {
  Image image{9, 9, std::vector<std::uint8_t>(9 * 9 * 4, 255)};
  for (int y = 0; y < 9; ++y)
    for (int x = 0; x < 9; ++x)
      if (x >= 3 && x < 6 && y >= 3 && y < 6) image.at(x, y)[1] = image.at(x, y)[2] = 0;  // a red centre
  auto made = std::make_unique<StoredSprite>();
  made->width = made->height = 9;
  made->set_strip(std::move(image));
  const Sprite frame = sprite_store::add(std::move(made));
  sprites::set_nine_slice(frame, {.left = 3, .top = 3, .right = 3, .bottom = 3});
  show([&] { draw::sprite_stretched(frame, 0, 10, 10, 50, 40); }, nothing);
  EXPECT_EQ(seen(12, 30), color::white);
  EXPECT_EQ(seen(13, 13), color::red);
  EXPECT_EQ(seen(56, 46), color::red);
  EXPECT_EQ(seen(57, 30), color::white);
}

TEST_F(Picture, PicturesWiderThanATextureAreWhole) {
  Image image{3000, 700, std::vector<std::uint8_t>(3000 * 700 * 4)};
  for (int x : {0, 1023, 1024, 2999})
    for (int y = 0; y < 700; ++y) image.at(x, y)[0] = image.at(x, y)[3] = 255;
  auto made = std::make_unique<StoredSprite>();
  made->width = 3000;
  made->height = 700;
  made->set_strip(std::move(image));
  const Sprite wide = sprite_store::add(std::move(made));
  for (const double x : {0, 1023, 1024, 2999}) {
    view::x = x - 100;
    view::y = 500;
    show([&] { draw::sprite(wide, 0, 0, 0); }, nothing);
    EXPECT_EQ(seen(100, 100), color::red) << x;
    EXPECT_EQ(seen(104, 100), color::black) << x;
  }
}

// Keeps nothing but the count of its textures.
struct CountingCard : picture::Device {
  explicit CountingCard(int& textures) : textures(textures) {}
  bool has_pixels() const override { return false; }
  int largest_side() const override { return 4096; }
  picture::Texture make(int, int) override { return static_cast<picture::Texture>(++textures); }
  void free(picture::Texture) override { --textures; }
  void write(picture::Texture, int, int, int, int, const std::uint8_t*) override {}
  void read(picture::Texture, int, int, int, int, std::uint8_t*) override {}
  void copy(picture::Texture, picture::Texture, int, int, int, int) override {}
  void clear(picture::Texture, const float (&)[4]) override {}
  void resize_atlas(int, int) override {}
  void write_atlas(int, int, int, int, int, const std::uint8_t*) override {}
  void draw(const picture::Pass&, const picture::View&, const picture::Vertex*, int) override {}
  void present(picture::Texture, int, int) override {}
  int& textures;
};

TEST(LargePictures, GiveWayBeforeTheCardIsFull) {
  start(Screen::none);
  int textures = 0;
  picture::painter.start(std::make_unique<CountingCard>(textures));
  constexpr int cells = 300, most = 100;  // of four megabytes each
  const Sprite wide = plain(cells * picture::Grid::side, 1, color::lime);
  for (int column = 0; column < cells; ++column) {
    EXPECT_NE(picture::pictures.cell(wide, *sprite_store::find(wide), 0, column, 0), 0u);
    ASSERT_LE(textures, most);
  }
  machine::stop();
}

// Tiles are flipped as map editors store it.
TEST_F(Picture, TilesTurnAsTheMapSays) {
  Image image{2, 2, {255, 0, 0, 255, 0, 255, 0, 255, 0, 0, 255, 255, 255, 255, 255, 255}};  // red lime / blue white
  auto stored = std::make_unique<StoredSprite>();
  stored->width = stored->height = 2;
  stored->set_strip(std::move(image));
  const Sprite sheet = sprite_store::add(std::move(stored));
  const auto picture = LayerPicture::bake([&](LayerPicture::Tiles& tiles) {
    for (int flips = 0; flips < 8; ++flips) tiles.put(sheet, {0, 0, 2, 2}, flips * 10, 11990, flips);
  });
  sprites::free(sheet);
  view::y = 11900;
  show([&] { picture->draw(0, 0); }, nothing);
  const Color upper_left[8] = {color::red,  color::red,  color::blue,  color::lime,
                               color::lime, color::blue, color::white, color::white};
  for (int flips = 0; flips < 8; ++flips) EXPECT_EQ(seen(flips * 10, 90), upper_left[flips]) << flips;
}

TEST(Colors, GoThroughHueSaturationAndValue) {
  EXPECT_EQ(color::hsv(0, 255, 255), color::red);
  EXPECT_EQ(color::hsv(85, 255, 255), color::lime);
  EXPECT_EQ(color::hsv(170, 0, 128), color::gray);
  EXPECT_EQ(color::rgb(300, -5, 127.6), 0x8000ff);
  for (Color one : {0x123456, 0xfedcba, 0x00ff80})
    EXPECT_EQ(color::hsv(color::hue_of(one), color::saturation_of(one), color::value_of(one)), one);
}

TEST(Particles, LiveTheirTimeAndGoWithTheirType) {
  start(Screen::none);
  ParticleLook look;
  look.life_low = look.life_high = 10;
  look.speed = {2, 2};
  look.direction = {90, 90};
  ParticleType first = ParticleType::make(look), second = ParticleType::make(look);
  ParticleSystem system = ParticleSystem::make(5);
  system.emit(0, 0, first, 20);
  system.emit(0, 0, second, 30, color::red);
  for (int i = 0; i < 9; ++i) system.step();
  EXPECT_EQ(system.count(), 50);
  first.destroy();
  EXPECT_EQ(system.count(), 30);
  system.emit(0, 0, first, 5);  // nothing of a destroyed type
  system.step();
  EXPECT_EQ(system.count(), 0);
  machine::stop();
}
