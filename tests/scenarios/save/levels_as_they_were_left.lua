-- What two levels tell with darkness, and a friend with a scarf, outlives a load.
local games = require "saved_games"
require("main_menu").open()
global.cheat_notarget, global.cheat_godmode = true, true

local function fires_out()
  local out = {}
  for _, torch in ipairs(all "obj_interact_torchMetal") do
    if torch.destroyed and torch.image_index >= 6 then out[#out + 1] = torch.x .. " " .. torch.y end
  end
  table.sort(out)
  return table.concat(out, ", "), #out
end
local function enter(level)
  go(level)
  frames(10)
  create("ent_forceload_type", 0, 0, {e_activated = true, e_forceload_type = "obj_interact_torchMetal"})
  frames(3)
end
local function stays_dark(number, what)
  local before, count = fires_out()
  expect(count == number, ("%s: %d fires are out, not %d"):format(what, number, count))
  games.save(1)
  for load = 1, 2 do
    games.load(1)
    frames(5)
    expect(fires_out() == before, what .. ": the same fires are out after load " .. load .. ": " .. fires_out())
    games.save(1)
  end
end

-- In the cave she lights dead fires by hand, and may put them out again.
enter "rm_level_cave"
local _, dead = fires_out()
expect(dead >= 10, "the fires of the cave are dead")
local function strike(torch, weapon)
  create(weapon, torch.x, torch.y + 24, {direction = 90})
  frames(20)
end
local torches = all "obj_interact_torchMetal"
local lit = 0
for _, torch in ipairs(torches) do
  if lit < 3 and torch.destroyed then
    strike(torch, "obj_fireball")
    lit = lit + 1
  end
end
stays_dark(dead - 3, "the cave")

-- In the cathedral a lamp goes out at each stroke of the bell.
enter "rm_level_cathedral"
for _, lamp in ipairs{"Lamp1", "Lamp3"} do activate(named(lamp)) end
frames(10)
stays_dark(2, "the cathedral")

-- Claudia's scarf goes along, into saved games and to the next level, but not into the next game.
go "rm_level_intro"
frames(10)
first("obj_Player").scarf_enabled = true
games.save(1)
first("obj_Player").scarf_enabled = false
games.load(1)
expect(first("obj_Player").scarf_enabled, "she still wears it after a load")
go "rm_level_mansion"
frames(10)
expect(first("obj_Player").scarf_enabled, "and in the next level")
