-- Whatever stands in a room stands still while the player looks at the pause menu, also in the middle of something. New
-- props take part by themselves.
local hall = require "hall"
local player = hall.open{date = "2026-12-24 12:00"}  -- gifts are there at Christmas
local families = {"obj_cycler", "obj_illusionary", "obj_interact", "obj_item", "obj_window", "obj_gear", "obj_piston",
  "obj_propeller", "obj_conveyor", "obj_portalOut", "obj_event_gift"}
local things = {}
for name in read "manifest/objects.tsv":gmatch "\n([%w_]+)" do
  for _, family in ipairs(families) do
    if name:find("^" .. family) then
      local place = #things
      things[#things + 1] = create(name, player.x - 230 + place % 24 * 20, player.y + 60 + place // 24 * 14)
      break
    end
  end
end
expect(#things > 200, "many things: " .. #things)
frames(3)
for _, thing in ipairs(things) do
  for _, begins in ipairs{"used", "gift_open", "destroyed", "blown"} do
    if thing[begins] == false then thing[begins] = true end
  end
  if thing.type == "obj_illusionary_snowmanHead" then thing.speed = 8 end
  if thing.type == "obj_illusionary_devilbox" then thing.timer = 30 end  -- then it ends the lap
end
global.gamemode_arcade = true
frames(8)

local clocks = {"x", "y", "image_index", "image_indexx", "image_angle", "shadow_frame", "timer", "lt", "gas_timer",
  "useTimer", "gift_timer_delete", "suffering_timer", "wait_timer"}
local function state()
  local states = {}
  for i, thing in ipairs(things) do
    states[i] = {}
    for _, clock in ipairs(clocks) do states[i][clock] = thing.x and thing[clock] end
  end
  return states
end
local function changes(before)
  local changed, names = 0, {}
  for i, now in ipairs(state()) do
    for clock, value in pairs(now) do
      if value ~= before[i][clock] then
        changed = changed + 1
        names[#names + 1] = things[i].type .. "." .. clock
      end
    end
  end
  return changed, table.concat(names, " ")
end

key.press "escape"
frames(2)
expect(first "obj_pause".game_paused, "a pause")
local before = state()
frames(60)
local changed, names = changes(before)
expect(changed == 0, "these don't wait: " .. names)
key.press "escape"
frames(30)
expect(changes(before) > 30, "they go on")

-- Nor does a fire run on from barrel to barrel until it reaches the player, and no monster takes breath.
global.gamemode_arcade = false
player = hall.enter()
local barrels = {}
for i = 1, 4 do barrels[i] = create("obj_interact_explosives", player.x + 60 * i - 20, player.y) end
local hunter = create("obj_monster_nightmare", player.x - 100, player.y)
frames(5)
create("obj_explosion", barrels[4].x + 10, player.y)
key.press "escape"
frames(2)
local breath = hunter.slimeTimer
frames(90)
expect(global.player_health == 100 and not barrels[4].blown, "the fire waits")
expect(hunter.slimeTimer == breath, "so does the hunter")
key.press "escape"
frames(90)
expect(barrels[4].blown and hunter.slimeTimer > breath, "they go on, too")
