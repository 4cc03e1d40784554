-- Who types "map entity" walks past twelve examples, and each does what its label says.
local hall = require "hall"

require("main_menu").open()
console "map entity"
frames(20)
expect(room() == "rm_entitytest", "there")
local player = first "obj_Player"
local west = player.x

-- The view comes after, and with it what is awake.
local function stand_at(x, y)
  hall.stand_at(x, y)
  frames(60)
end
local function step_on_carpet(x)
  stand_at(x, 210)
  hall.stand_at(x, 170)
  frames(5)
end
local function use(kind, x)
  stand_at(x, 210)
  local thing = first(kind)
  hall.stand_at(thing.x, thing.y + 16)
  frames(5)
  key.press "enter"
  frames(5)
  return thing
end

step_on_carpet(130)
expect(playing "sound_FX_bell", "a trigger rings the bell")
local fire = use("ent_interact", 240)
expect(fire.e_sprite_image > 0, "a fire is lit")
local door = use("ent_door", 352)
wait_until(function() return door.e_door_open end, 60)
wait_until(function() return not door.e_door_open end, 200)
step_on_carpet(466)
local talk = named "Talk"
expect(talk.e_progress, "somebody speaks")
wait_until(function()
  key.press "enter"
  frames(5)
  return not talk.e_progress
end, 300)
use("ent_switch", 688)
expect(not named "Lamp".e_activated, "a lever puts out the lamp beside it")
use("ent_button", 800)
expect(count "obj_item_plant" == 1, "a button brings a plant")
stand_at(1020, 210)
local gnome = named "Gnome"
local x = gnome.x
frames(20)
expect(gnome.x ~= x, "a gnome walks to and fro")
stand_at(1136, 210)
local portal = first "ent_portal"
hall.stand_at(portal.x, portal.y)
wait_until(function() return player.x == west end, 60)
stand_at(1216, 210)
for _, item in ipairs(all "obj_item_knife") do hall.stand_at(item.x, item.y) end
key.hold "enter"
frames(40)
key.release "enter"
local planks = first "ent_breakable"
hall.stand_at(planks.x, planks.y + 24)
mouse.move(planks.x - global.camera_x, planks.y - global.camera_y)
mouse.hold "left"
frames(80)
mouse.release "left"
frames(20)
expect(planks.e_term_break, "planks break")
step_on_carpet(1362)
wait_until(function() return player.x > 1390 and not global.sequence_enabled end, 400)
expect(#boxes() == 1, "nobody complains")  -- of what was asked at first
