-- Somebody leads a character of the new core: with keys, with a pad, and down the stairs into another room and back.
local preferences = "config/nocthera_preferences.nconf"
start{files = {[preferences] = "[Misc]\nNew Core Test=\"1\"\n"}}
wait_until(function() return room() == "rm_newcore_test" end, 600)
frames(30)

local function character(name)
  for _, one in ipairs(all "obj_character") do if one.name == name then return one end end
end
local function seeker() return character "seeker" end
local function moved(act, n)
  local x, y = seeker().x, seeker().y
  act(n)
  return seeker().x - x, seeker().y - y
end
local function keys(...)
  local names = {...}
  return function(n)
    for _, name in ipairs(names) do key.hold(name) end
    frames(n)
    for _, name in ipairs(names) do key.release(name) end
    frames(2)
  end
end

-- Nobody wanders off, and the companion, who keeps close, lets her pass.
for _, one in ipairs(all "obj_character") do one.wandering_distance = 0 end

local walked, ran, sneaked = moved(keys "d", 30), moved(keys("d", "shift"), 30), moved(keys("a", "control"), 30)
near(walked, 30, 1, "walking")
near(ran, 45, 1.5, "running")
near(sneaked, -15, 1, "sneaking")

-- Once round the pond, and back to where it began.
local x, y = seeker().x, seeker().y
for _, way in ipairs{{"d", 98}, {"s", 280}, {"a", 180}, {"w", 280}, {"d", 82}} do keys(way[1])(way[2]) end
near(seeker().x, x, 8, "round the pond")
near(seeker().y, y, 8, "round the pond")

-- A pad leads the same one; the keyboard takes over at once.
pad.connect(0, "PS4 Controller")
frames(2)
expect(log():find "Gamepad created. Description: PS4 Controller; Slot: 0", "the pad is known")
near(moved(function(n) pad.axis(0, "lx", 1) frames(n) pad.axis(0, "lx", 0) frames(2) end, 30), 30, 2, "by stick")
pad.press(0, "stick_l")
frames(2)
near(moved(function(n) pad.axis(0, "lx", -1) frames(n) pad.axis(0, "lx", 0) frames(2) end, 30), -45, 3, "running by stick")
pad.press(0, "stick_r")  -- ties the cursor to the body
pad.axis(0, "ry", -1)
frames(60)
pad.axis(0, "ry", 0)
near(moved(keys "d", 30), 30, 2, "the keyboard goes on at once")
pad.disconnect(0)
frames(2)
expect(log():find "Gamepad removed. Description: PS4 Controller; Slot: 0", "and when it is gone")

-- Through the door and back. Whoever stood about is found as they were left, and there is one player.
local biter = character "biter"
biter.direction, biter.wounds = 200, 77
local biter_x, biter_y = biter.x, biter.y
for visit = 1, 5 do
  local stairs = first "obj_trigger"
  seeker().x, seeker().y = stairs.x + 24, stairs.y - 30
  keys "s"(40)
  wait_until(function() return room() == "rm_changelevel_test" end, 120)
  frames(60)
  expect(count "obj_character" == 1 and seeker(), "alone in the abyss")
  local landmark = first "obj_landmark"
  near(seeker().x, landmark.x, 1, "at the landmark")
  keys "w"(80)
  wait_until(function() return room() == "rm_newcore_test" end, 120)
  frames(60)
  expect(count "obj_character" == 6, "everybody is there, visit " .. visit)
  biter = character "biter"
  near(biter.x, biter_x, 0, "the biter")
  near(biter.y, biter_y, 0, "the biter")
  expect(biter.wounds >= 77 and biter.wounds < 80 and biter.direction == 200, "as it was left")
  local before = seeker().x
  keys "d"(20)
  expect(seeker().x > before + 10, "the player still leads")
end
local _, leavings = log():gsub("Leaving cave%.%.%.", "")
expect(leavings == 5 and log():find "Descending to abyss...", "the log tells of each step")
