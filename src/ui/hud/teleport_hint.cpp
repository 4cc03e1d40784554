#include "core/device_in_hand.h"
#include "core/edged_text.h"
#include "core/preferences.h"
#include "input/legacy_gamepad.h"
#include "level/globals_level.h"
#include "level/level_hud.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "player/teleball_object.h"
#include "render/mobile_hint.h"
#include "runtime/draw.h"
#include "save/globals_save.h"
#include "text/messages.h"
#include "ui/control_keys.h"

namespace {

void draw_teleport_button(double x, double y) {
  switch (device_in_hand()) {
    case Device::keyboard_and_mouse: return draw_key(control_keys().teleport, x, y, true);
    case Device::fingers: return draw_mobile_hint_static("spr_touch_button_teleport", x, y);
    case Device::gamepad:
      const bool xbox = the<LegacyGamepad>()->is_xbox_forced();
      return draw::sprite(xbox ? Sprite("spr_hint_gamepad_shift_xbox") : "spr_hint_gamepad_shift", 1, x, y);
  }
}

}  // namespace

void draw_teleport_hint() {
  const PlayerObject* player = first<PlayerObject>();
  if (!global::config_hints || !player || !player_alive() || global::gui_save || global::sequence_enabled) return;
  text::notice::Id message;
  if (global::player_teleport)
    message = text::notice::abort_flight;
  else if (exists<TeleballObject>() && global::mod_teleport_current == teleport_mode::fly)
    message = text::notice::fly;
  else if (exists<TeleballObject>() && global::mod_teleport_current == teleport_mode::void_ball)
    message = text::notice::blink;
  else
    return;

  const double y = player->y + (global::player_teleport ? 32 : -32), button_x = player->x - 24;
  const draw::Keep keep;
  draw::pane(player->x - 240, y - 14, player->x + 240, y + 14, color::black, 0.075);
  draw_teleport_button(button_x, y);
  draw::set_color(color::red);
  draw::set_align(draw::Horizontal::center, draw::Vertical::middle);
  draw_edged_text(player->x + 24, y, text::extra_misc[global::config_language][message]);
}
