-- A map of wires: three levers open a door, a button wakes a guard, panes break, a portal leads on, a platform travels,
-- and a secret waits behind it all.
local tiled = require "tiled"

local function floor()
  local data = {}
  for i = 1, 20 * 15 do data[i] = 1 end
  return tiled.tiles(data)
end
local function stone(x, y)
  local grey = (x * 7 + y * 13) % 5 * 2 + ((x == 0 or y == 0) and 50 or 70)
  return grey, grey, grey + 6
end
local function lever(x) return {"ent_switch", x, 40, properties = {e_target = "levers"}} end

start{
  args = {"maps/wires.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
  files = {
    ["maps/stone.png"] = tiled.png(16, 16, stone),
    ["maps/wires.tmj"] = tiled.map{
      properties = {level_lightmap = "#ffffffff"},
      tilesets = {{firstgid = 1, name = "stone", image = "stone.png", imagewidth = 16, imageheight = 16, tilewidth = 16, tileheight = 16, tilecount = 1, columns = 1}},
      layers = {
        floor(),
        tiled.things{
          {"ent_programmer", 8, 232, properties = {e_name = "back", e_prog_target = "!Player", e_prog_parm = "x", e_prog_value = 60}},
          {"obj_Player", 160, 120},
          lever(40), lever(72), lever(104),
          {"ent_counter", 8, 8, properties = {e_name = "levers", e_counter = 3, e_target = "gate"}},
          {"ent_door", 160, 40, properties = {e_name = "gate", e_toggle = true, e_target = "heard"}},
          {"ent_button", 216, 40, properties = {e_target = "nest"}},
          {"ent_spawner", 264, 72, properties = {e_name = "nest", e_spawn = "obj_monster_exhausted", e_set_dir = "!Player", e_set_name = "guard", e_set_target = "heard", e_target = "heard"}},
          {"ent_window", 40, 104, properties = {e_target = "heard"}},
          {"ent_breakable", 40, 152, properties = {e_target = "heard"}},
          {"ent_interact", 104, 168, properties = {e_name = "crank", e_sprite = "spr_ent_switch", e_sprite_frames = 2, e_sprite_anim = 0.1, e_interact_type = 10, e_target = "lift"}},
          {"ent_movement", 24, 8, properties = {e_name = "lift", e_slave = "platform", e_move_target = "way 1", e_move_spd = 2, e_target = "heard"}},
          {"ent_interact", 120, 208, properties = {e_name = "platform", e_sprite = ":40:12:", e_sprite_color = "#ff806040", e_sprite_ox = 20, e_sprite_oy = 6, e_mask = ""}},
          {"ent_waypoint", 160, 208, properties = {e_name = "way 1", e_next = "way 2"}},
          {"ent_waypoint", 200, 208, properties = {e_name = "way 2", e_next = "way 3"}},
          {"ent_waypoint", 200, 176, properties = {e_name = "way 3"}},
          {"ent_portal", 264, 208, properties = {e_jump_target = "far side", e_target = "heard"}},
          {"ent_node", 280, 136, properties = {e_name = "far side"}},
          {"ent_secret", 288, 16, width = 24, height = 24},
          {"ent_counter", 40, 8, properties = {e_name = "heard", e_counter = 100}},
        },
      },
    },
  },
}
wait_until(function() return room() == "rm_custommap" end, 600)
frames(10)
local player, heard, secrets = first "obj_Player", named "heard", global.stats_secrets
local function go_to(x, y) player.x, player.y, player.xx, player.yy = x, y, x, y end
local function use(thing)
  go_to(thing.x, thing.y + 16)
  frames(2)
  key.press "enter"
  frames(2)
end
local function news(what)
  expect(heard.e_term_counter == 1, what .. " (" .. heard.e_term_counter .. ")")
  heard.e_term_counter = 0
end

expect(global.stats_secrets_goal == 1, "a secret to find")
local gate = named "gate"
for number, switch in ipairs(all "ent_switch") do
  expect(not gate.e_activated, "the door waits for all levers")
  use(switch)
end
wait_until(function() return gate.e_door_open end, 100)
news "the third lever opens the door"

use(first "ent_button")
news "the button wakes a guard"
destroy(named "guard")
heard.e_term_counter = 0
for _, pane in ipairs{first "ent_window", first "ent_breakable"} do
  create("obj_fireball", pane.x + 50, pane.y, {direction = 180})
  frames(40)
  news("a shot breaks " .. pane.type)
end


use(named "crank")
frames(60)
screenshot "wires.png"
wait_until(function() return not named "lift".e_progress end, 200)
news "the platform arrives"
expect(math.abs(named "platform".x - 200) < 2 and math.abs(named "platform".y - 176) < 2, "at the last point")

go_to(264, 200)
frames(2)
news "through the portal"
expect(player.y < 150, "to the far side")
go_to(300, 28)
frames(2)
expect(global.stats_secrets == secrets + 1 and not first "ent_secret", "and the secret is found")

-- What stands before the player in the file acts before them.
key.hold "a"
frames(5)
named "back".e_activated = true
frames(2)
expect(player.x < 60, "who walks is put elsewhere, too")
key.release "a"
expect(#boxes() == 0, "nothing is missing: " .. table.concat(boxes(), "\n"))
