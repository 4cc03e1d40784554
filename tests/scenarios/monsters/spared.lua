-- Nothing hurts the player in a scene, in flight, behind the save menu, just back from the personal hell, and once an
-- exit was taken.
local hall = require "hall"
local player = hall.open()

-- Each puts its harm where the player stands.
local hazards = {
  gas = function() create("obj_gas", player.x, player.y) end,
  darkness = function() create("obj_mass", player.x, player.y, {image_xscale = 1, image_yscale = 1}) end,
  phantom = function() create("obj_monster_phantom", player.x, player.y) end,
  horror = function() create("obj_monster_horror", player.x + 60, player.y) end,
  wandering = function() create("obj_monster_wandering", player.x + 26, player.y, {on_alert = true}) end,
  snowman = function() create("obj_monster_snowman", player.x + 20, player.y) end,
  lantern = function() create("obj_monster_lantern", player.x - 30, player.y, {direction = 0}) end,
}
local moments = {
  {"on an ordinary day", function() end},
  {"in a scene", function() global.sequence_enabled = true end},
  {"behind the save menu", function() global.gui_save = true end},
  {"just back from the personal hell", function() global.personal_god = true end},
  {"after the exit", function() first("obj_controller").level_completed = true end},
}
for _, moment in ipairs(moments) do
  for name, harm in pairs(hazards) do
    player = hall.enter()
    global.player_health, global.player_toxins, global.player_sanity = 100, 100, 100
    harm()
    for _ = 1, 20 do
      if first "obj_controller" then moment[2]() end  -- the level may have led on
      frames(4)
    end
    local lost = 300 - global.player_health - global.player_toxins - global.player_sanity
    expect((lost > 0 or global.lantern_death) == (moment[1] == "on an ordinary day"), name .. " " .. moment[1] .. ": " .. lost)
  end
end
