-- The new core rests behind the console and the help, its picture stays in its place however it was entered, and there
-- is always somebody to lead.
local function brightness_at_the_foot()
  frames(60)
  local sum = 0
  for x = 40, 280 do
    local red, green, blue = pixel(x, 178)
    sum = sum + red + green + blue
  end
  return sum / 240
end
require("main_menu").open()
console "core"
local by_the_console = brightness_at_the_foot()
start{files = {["config/nocthera_preferences.nconf"] = "[Misc]\nNew Core Test=\"1\"\n"}}
wait_until(function() return room() == "rm_newcore_test" end, 600)
near(by_the_console, brightness_at_the_foot(), 3, "the shade at the edge of the picture")
local function character(name)
  for _, one in ipairs(all "obj_character") do if one.name == name then return one end end
end
pad.connect(0, "PS4 Controller")
frames(2)
for _, screen in ipairs{"f3", "f1"} do
  local one = character "seeker"
  local x, y = one.x, one.y
  key.press(screen)
  frames(3)
  for _, name in ipairs{"w", "a", "s", "d", "space"} do
    key.hold(name)
    key.text(name)
    frames(5)
    key.release(name)
  end
  mouse.press "left"
  pad.axis(0, "lx", 1)
  frames(5)
  pad.axis(0, "lx", 0)
  key.press(screen)
  frames(5)
  expect(count "obj_projectile" == 0, screen .. ": a click behind it fires nothing")
  near(one.x, x, 0.01, screen .. ": nobody walks")
  near(one.y, y, 0.01, screen .. ": nobody walks")
  key.hold "d"
  frames(30)
  key.release "d"
  frames(2)
  near(one.x - x, 30, 2, screen .. ": the player still leads the same one")
end

-- Pictures of a level show all of it, without its dark. A corner of it, or a dark one, would be a much smaller file.
for name, file in pairs{f9 = "down", f10 = "noent", f11 = "shot"} do
  key.hold "control"
  key.press(name)
  frames(2)
  key.release "control"
  wait_until(function() return not first "obj_gamecontroller".wrap_progress end, 200)
  expect(#read(room() .. "_" .. file .. ".png") > 60000, "the whole room: " .. file)
end

-- Killed on the stairs.
local victim, stairs = character "seeker", first "obj_trigger"
victim.x, victim.y = stairs.x + 24, stairs.y - 30
key.hold "s"
wait_until(function() return log():find "Leaving cave" end, 90)
key.release "s"
victim.wounds = 1
create("obj_projectile", victim.x, victim.y, {config_file = "projectiles/fireball/projectile.json"})
frames(60)
expect(victim.wounds == 0 and room() == "rm_newcore_test", "who dies on the way stays where they fell")
local function leads()
  local before = {}
  for _, one in ipairs(all "obj_character") do before[#before + 1] = {one, one.x} end
  key.hold "d"
  frames(30)
  key.release "d"
  for _, one in ipairs(before) do
    if one[1].x and one[1].x - one[2] > 15 then return one[1] end
  end
end
local heir = leads()
expect(heir and heir.name ~= "seeker", "the player goes on as another")
heir.x, heir.y = stairs.x + 24, stairs.y - 30
key.hold "s"
wait_until(function() return room() == "rm_changelevel_test" end, 120)
key.release "s"
console "uncore"
frames(30)
console "core"
frames(60)
expect(leads(), "and leads somebody after coming back")
