#include "runtime/program.h"

#include <cmath>
#include <exception>

#include "runtime/assets/manifest.h"
#include "runtime/clock.h"
#include "runtime/dialog.h"
#include "runtime/globals.h"
#include "runtime/instances.h"
#include "runtime/machine.h"
#include "runtime/numbers.h"
#include "runtime/picture/screen.h"
#include "runtime/room.h"
#include "runtime/surface.h"
#include "runtime/window.h"
#include "runtime/world/collision_events.h"
#include "runtime/world/events.h"
#include "runtime/world/paint.h"
#include "runtime/world/rooms.h"
#include "runtime/world/types.h"

namespace {

struct Run {
  std::vector<std::string> arguments;
  std::function<int(const Error&)> on_error;
  const bool* world_rests = nullptr;
  std::function<bool()> before_end;
  double ending_since = 0;
  int exit_code = 0;
  bool running = false;
  bool ending = false;
};
Run run_now;

// What leaves an event reaches the game's handler once, whoever threw it, and ends the program.
template <class Act>
void guarded(Act&& act) {
  try {
    act();
    return;
  } catch (const Error& error) {
    run_now.exit_code = run_now.on_error ? run_now.on_error(error) : 1;
    if (!run_now.on_error) debug::log(error.what());
  } catch (const std::exception& error) {
    const Error described(error.what(), Running::taken_from_exception());
    run_now.exit_code = run_now.on_error ? run_now.on_error(described) : 1;
    if (!run_now.on_error) debug::log(described.what());
  }
  run_now.running = false;
}

void pass_on_answers() {
  for (const machine::Answer& answer : machine::take_answers()) {
    using Kind = machine::Answer::Kind;
    if (answer.kind == Kind::dialog)
      events::run(Event::dialog, "dialog", &Instance::dialog_event, *answer.record);
    else if (answer.kind == Kind::system)
      events::run(Event::system, "system", &Instance::system_event, *answer.record);
    else
      events::run(Event::service, "service", &Instance::service_event, *answer.record);
  }
}

template <class Act>
void for_all_active(Act&& act) {
  const Roster& roster = world().roster;
  for (std::size_t place = 0; place < roster.size(); ++place)
    if (roster.awake().has(place)) act(*roster.at(place));
}

void count_alarms() {
  events::for_each(Event::alarm, [](Instance& instance) {
    for (std::size_t alarm = 0; alarm < instance.alarms.size(); ++alarm) {
      int& left = instance.alarms[alarm];
      if (left < 0 || --left > 0) continue;
      left = -1;
      const Running running(instance, "alarm");
      instance.alarm(static_cast<int>(alarm));
      if (!instance.active()) return;
    }
  });
}

void move_all() {
  if (run_now.world_rests && *run_now.world_rests) return;
  for_all_active([ticks = clock_time::frame_seconds() * 60](Instance& instance) {
    if (instance.speed != 0) {
      instance.x += offset_x(instance.speed * ticks, instance.direction);
      instance.y += offset_y(instance.speed * ticks, instance.direction);
      if (const double loss = instance.friction * ticks; loss != 0)
        instance.speed = std::abs(instance.speed) <= loss ? 0 : instance.speed - std::copysign(loss, instance.speed);
    }
    if (instance.image_speed != 0) {
      instance.image_index += instance.image_speed * ticks;
      const double frames = sprites::frames(instance.sprite_index);
      if (frames > 0 && (instance.image_index >= frames || instance.image_index < 0))
        instance.image_index -= frames * std::floor(instance.image_index / frames);
    }
  });
}

void tell_those_outside() {
  const Box inside{0, 0, room::width(), room::height()};
  events::for_each(Event::outside_room, [&](Instance& instance) {
    const Box box = instance.box();
    const bool within = box.empty() ? inside.contains(instance.x, instance.y) : box.overlaps(inside);
    if (within) return;
    const Running running(instance, "outside room");
    instance.outside_room();
  });
}

// Whoever saves and leaves at once has saved.
bool has_yet_to_end() {
  constexpr double longest = 3;  // maps may say so for ever
  return run_now.before_end && run_now.before_end() && clock_time::program_seconds() - run_now.ending_since < longest;
}

void enter_next_room(bool first) {
  rooms::enter_requested();
  if (first) events::run(Event::game_start, "game start", &Instance::game_start);
  rooms::start_requested();
}

void run_frame() {
  pass_on_answers();
  for_all_active([](Instance& instance) {
    instance.xprevious = instance.x;
    instance.yprevious = instance.y;
  });
  events::run(Event::begin_step, "begin step", &Instance::begin_step);
  count_alarms();
  events::run(Event::input, "input", &Instance::input);
  events::run(Event::step, "step", &Instance::step);
  move_all();
  tell_those_outside();
  run_collisions();
  events::run(Event::end_step, "end step", &Instance::end_step);
  paint_frame();
}

// Whatever the program before this one in the same process looked at.
void show_usual_view() {
  view::x = view::y = view::angle = 0;
  view::width = 320;
  view::height = 240;
  view::enabled = true;
  window::set_gui_size(view::width, view::height);
  application_surface::resize(view::width, view::height);
}

}  // namespace

namespace program {

const std::vector<std::string>& arguments() { return run_now.arguments; }
void end(int exit_code) {
  if (!run_now.ending) run_now.ending_since = clock_time::program_seconds();
  run_now.exit_code = exit_code;
  run_now.ending = true;
}
void on_error(std::function<int(const Error&)> handler) { run_now.on_error = std::move(handler); }

void begin(const Game& game, const machine::Start& machine, std::vector<std::string> arguments) {
  finish();
  run_now = Run();
  run_now.arguments = std::move(arguments);
  run_now.world_rests = game.world_rests;
  run_now.before_end = game.before_end;
  run_now.running = true;
  complete_object_types();
  globals::reset();
  machine::start(machine);
  show_usual_view();
  guarded([&] {
    if (game.before_first_room) game.before_first_room();
    room::go_to(game.first_room);
    enter_next_room(true);
  });
}

bool frame() {
  if (!run_now.running) return false;
  guarded([] {
    machine::begin_frame();
    run_frame();
    machine::end_frame();
  });
  const bool ends = run_now.ending && !(run_now.running && has_yet_to_end());
  if (run_now.running && !ends && rooms::change_requested()) guarded([] { enter_next_room(false); });
  world().bury_the_gone();
  if (ends) finish();
  return run_now.running;
}

int finish() {
  if (run_now.running) {
    guarded([] {
      rooms::leave_for_good();
      events::run(Event::game_end, "game end", &Instance::game_end);
      world().end_room(true);
    });
    run_now.running = false;
  }
  forget_world();
  rooms::reset();
  machine::stop();
  return run_now.exit_code;
}

int run(const Game& game, int argument_count, char** arguments) {
  machine::Start machine;
  machine.title = game.title;
  try {
    begin(game, machine, {arguments + 1, arguments + argument_count});
  } catch (const std::exception& refusal) {  // the machine's: it has no display, or its graphics driver doesn't draw
    debug::log(refusal.what());
    machine::stop();
    screen::system_box(game.title, refusal.what());
    return 1;
  }
  while (frame()) {
  }
  return finish();
}

}  // namespace program
