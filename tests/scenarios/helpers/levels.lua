-- How each level of the journey is won, with the keys and the mouse alone: its keys by their metal, its levers by their
-- name, and what can't be walked.
local walker = require "walker"
local way = require "way"
local levels = {}

levels.order = {"intro", "mansion", "industrial", "balet", "cave", "crystal", "graveyard", "factory", "cathedral",
                "pandemonium", "organ", "final"}

function levels.talk_until(done)
  wait_until(function()
    key.press "enter"
    frames(5)
    return done()
  end, 1500)
end
local function nobody_speaks() return not global.sequence_enabled end
function levels.sit_through_the_scene()
  if global.sequence_enabled then levels.talk_until(nobody_speaks) end
end

-- In the arcade somebody else waits at the organ: lightning lies on the way to him.
local function fight_at_the_organ()
  for _ = 1, 10 do
    if first "obj_item_shaft" then walker.fetch "obj_item_shaft" end
  end
  walker.to{x = 480, y = 700}
  walker.shoot("obj_monster_nightmarish", "inventory_shaft")
end

local function listen_to_abel()
  if global.gamemode_arcade then return fight_at_the_organ() end
  walker.to({x = 480, y = 420}, "up the aisle")
  key.hold "w"
  wait_until(function() return global.sequence_enabled end, 60)
  key.release "w"
  levels.talk_until(nobody_speaks)
end
local function play_five_notes()
  if global.gamemode_arcade then return end
  for note = 1, 5 do
    key.press(tostring(note))
    frames(10)
  end
end
local function complete_the_collection()
  if global.gamemode_arcade then return end
  walker.use_each{"NewspaperSpawn", "MousetrapSpawn", "NotesSpawn", "PutNewspaper", "PutMousetrap", "PutNotes"}
end
local function sit_down_with_friends() walker.to({x = 888, y = 640}, "to the table in hell") frames(60) end
function levels.is_open(name)
  for _, door in ipairs(all "ent_door") do if door.e_name == name then return door.e_door_open end end
end
-- It takes a while to run, and somebody comes meanwhile.
local function start_the_engine()
  walker.to "EngineLever"
  walker.use()
  for _ = 1, 20 do
    if levels.is_open "Hatch" then return end
    walker.to{x = 1500, y = 150}
    frames(20)
  end
end

local ways = {
  intro = {"obj_item_knife", "steel", "brass", "copper"},  -- in the arcade
  mansion = {"steel", "brass", complete_the_collection, "copper"},
  industrial = {"steel", "brass", "copper", exit = "obj_illusionary_purpleShtoraB"},  -- a curtain hides the theatre
  balet = {},
  cave = {"steel", "brass", "copper"},
  crystal = {"steel", "obj_item_teleport", {x = 825, y = 230}, function() walker.fly(1060, 230) end, "brass", "copper"},
  graveyard = {"steel", "brass", function() walker.fall_into "OpenGrave" end, "copper", start_the_engine},
  factory = {"steel", "brass", "BeltLever", "copper", "Lever"},
  cathedral = {"steel", "brass", "Rope"},
  pandemonium = {"steel", "brass", "copper", sit_down_with_friends},
  organ = {listen_to_abel, play_five_notes},
}

-- Takes the keys of a level, pulls its levers and sits through its scenes.
-- Whoever does it `again` after a load may have some of them behind her.
function levels.gather_keys(name, again)
  levels.sit_through_the_scene()
  for _, step in ipairs(ways[name]) do
    if type(step) == "function" then
      step()
    elseif type(step) == "table" then
      walker.to(step)
    elseif step:find "^obj_" then
      walker.fetch(step, nil, again)
    elseif step:find "^%l" then
      walker.fetch("obj_key_" .. step, nil, again)
    else
      walker.to(step)
      walker.use()
    end
    levels.sit_through_the_scene()
  end
end

-- Does something until it is done or she dies; answers whether she lives.
local function survives(action)
  local run, ends = frames, {rm_menu_deathScreen = true, rm_level_personalHell = true}
  ends[room()] = nil
  function frames(n)
    run(n)
    if ends[room()] then error "she died" end
  end
  local done, why = pcall(action)
  frames = run
  if not done and first "obj_Player" and not ends[room()] then error(why, 0) end
  return done
end

-- Whoever has lost her mind gathers memories in the personal hell, and its heart lets her go.
local function come_back_from_hell()
  local memories = {}  -- all of them are awake in the first frame only
  for i, shard in ipairs(all "obj_item_personal") do memories[i] = {x = shard.x, y = shard.y} end
  frames(20)
  for i = 1, math.min(5, #memories) do
    walker.to(memories[i])
    walker.take()
  end
  walker.to "obj_personal_heart"
  wait_until(function()
    key.press "enter"
    frames(10)
    return room() ~= "rm_level_personalHell"
  end, 100)
end

-- The table of the first evening: she takes all that stands in the gallery and lays it, and fetches Claudia from her piano.
function levels.lay_the_table()
  walker.use_each{"PlatePile", "WineGlassPile", "SoupSpawn", "TangerinesSpawn", "WineBottleSpawn",
                  "TablePlate1", "TablePlate2", "TablePlate3", "TablePlate4", "TablePlate5", "WineGlass5",
                  "TableTangerines", "TableSoup", "WineBottle", "PianoClaudia2"}
end

-- The feast of the first evening, from her chair: she sits down, opens the present and touches the cube. `between` runs
-- after each press.
function levels.open_the_present(between)
  local function her_hands_are_free() return not global.sequence_enabled end
  for _, is_ready in ipairs{her_hands_are_free, her_hands_are_free, function() return named "Cube".e_interact_visible end} do
    wait_until(is_ready, 600)
    key.press "enter"
    frames(30)
    if between then between() end
  end
end

-- Does something in a level. Whoever dies goes on where the game was last saved, or comes back from hell, as players do, and
-- does it `again`; answers how often that was.
function levels.until_it_is_done(name, most_deaths, what)
  for deaths = 0, most_deaths or 0 do
    if survives(function() what(deaths > 0) end) then return deaths end
    wait_until(function()
      if room() == "rm_level_personalHell" then survives(come_back_from_hell) end
      key.press "enter"
      frames(10)
      return room() == "rm_level_" .. name
    end, 500)
    way.forget()
  end
  expect(false, "she dies again and again in " .. name)
end

-- From the first frame of a level to its exit.
function levels.play(name, most_deaths)
  return levels.until_it_is_done(name, most_deaths, function(again)
    levels.gather_keys(name, again)
    local way_out = way.place_of "obj_steammachinetrigger" and "obj_steammachinetrigger" or "obj_changelevel"
    walker.to(ways[name].exit or way_out, "out of " .. name)
    if ways[name].exit then walker.use() end
    wait_until(function() return first "obj_level_end" or room() ~= "rm_level_" .. name end, 300)
  end)
end

-- The last evening, up to the film or the credits.
function levels.spend_the_last_evening()
  local ends_well, was_judged = global.storage02 == 1, global.storage02 == 0
  if was_judged then  -- she stops before the door
    walker.to({x = 488, y = 730}, "towards the door")
    key.hold "w"
    wait_until(function() return global.sequence_enabled end, 120)
    key.release "w"
    levels.talk_until(nobody_speaks)
  end
  walker.to({x = 490, y = 560}, "to the table")
  if ends_well then return levels.talk_until(function() return room() == "rm_credits" end) end
  levels.talk_until(function() return first "obj_monster_exhausted_claudia" and not global.sequence_enabled end)
  expect(global.inventory_melee and named "Candle1", "she has the knife, and five candles burn")
  expect(named("FeastDoor").e_sprite_image == 0, "the door has fallen shut behind her")
  frames(1800)
  local friends = {"claudia", "dismas", "gestas"}
  for _, name in ipairs(friends) do
    local friend, candle = first("obj_monster_exhausted_" .. name), named "Candle5"
    expect(math.abs(friend.x - candle.x) < 160 and math.abs(friend.y - candle.y) < 80, name .. " stays near the candles")
  end
  for _, name in ipairs(friends) do walker.kill("obj_monster_exhausted_" .. name) end
  wait_until(function() return room() == "rm_level_outro" end, 1000)
end

return levels
