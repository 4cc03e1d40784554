-- Whoever is dead and is carried somewhere, or has an answer before them, gains nothing by it. Healed, they do.
local hall = require "hall"
local player = hall.open()

local function completed() return first("obj_controller").level_completed end
local function counted() return named("over").e_term_counter > 0 end
local function here(type, with) return function() create(type, player.x, player.y, with) end end
local function fired_by(type, with)
  return function()
    create("ent_counter", 0, 0, {e_name = "over", e_counter = 9})
    with.e_target = "over"
    activate(create(type, 0, 0, with))
  end
end

local cases = {
  {"an exit", here "obj_changelevel", completed},
  {"the end of a lap", here "obj_deathrunTrigger", function() return global.gamemode_deathrun > 0 end},
  {"the steam machine", here "obj_steammachinetrigger", completed},
  {"the end of a run", here "obj_arcadeVoid", function() return global.arcade_finish end, arcade = true},
  {"an exit that is set off", function() activate(create("ent_changelevel", 0, 0, {e_level_next = "rm_hall"})) end,
   completed, again = true},
  {"a secret", here "obj_trigger_secret", function() return global.stats_secrets > 0 end},
  {"a secret in a map", here "ent_secret", function() return global.stats_secrets > 0 end},
  {"a thing that is taken by touch", here("obj_item_needles", {e_auto_pickup = true}),
   function() return count "obj_item_needles" == 0 end},
  {"the end of a scene", function()
     create("ent_node", player.x + 30, player.y, {e_name = "there"})
     fired_by("ent_sequencer", {e_sequence = true, e_move_player = "there"})()
   end, counted},
  {"an answer", fired_by("ent_dialogue", {e_text_page0 = "?", e_option_0 = "Yes", e_option_1 = "No"}), counted},
}

-- A lantern's victim is gone after two thirds of a second.
local function try_for(sixtieths, won)
  while sixtieths > 0 do
    key.press "enter"
    frames(3)
    if won() then return true end
    sixtieths = sixtieths - 3 * math.max(1, 2 * global.delta_speed)
  end
end

for death, dies in pairs{wounds = function() global.player_health = 0 end, ["a lantern"] = function() global.lantern_death = true end} do
  for _, case in ipairs(cases) do
    local what, happens, won = table.unpack(case)
    global.gamemode_arcade, global.gamemode_deathrun, global.stats_secrets = case.arcade == true, 0, 0
    player = hall.enter()
    dies()
    happens()
    expect(not try_for(33, won), what .. " is nothing to who has died of " .. death)
    global.player_health, global.lantern_death = 100, false
    if case.again then happens() end
    expect(try_for(90, won), what .. " is something to who lives")
    global.arcade_finish = false
  end
end

-- And whoever has won doesn't die of it: a trap beside the exit comes too late.
player = hall.enter()
here "obj_changelevel"()
frames(2)
activate(create("ent_hurt", 0, 0, {e_dmg = 1000}))
frames(2)
expect(completed() and global.player_health == 100, "nobody arrives dead in the next level")
