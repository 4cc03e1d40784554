-- The whole story, as a new player has it: from the first screen home through the wood, saved and loaded on the way, through
-- all levels to the last evening and the credits. All of it with the keys that a player has, and the mouse to fight.
local levels = require "levels"
local walker = require "walker"
local function reach(name, frames) wait_until(function() return room() == name end, frames) end
local function press(...)
  for _, name in ipairs{...} do
    key.press(name)
    frames(5)
  end
end
local function without_complaints()
  for _, complaint in ipairs{"ERROR", "can't be", "Can't be", "not found"} do
    expect(not log():find(complaint, 1, true), "nothing in the log says \"" .. complaint .. "\"")
  end
  expect(#boxes() == 0, "no message box")
end

-- What each level took, for whoever judges them.
local diary, pages = {}, {}
local run = frames
local function write_diary()
  local page = diary[room()]
  if not page then
    page = {name = room(), frames = 0, damage = 0, deaths = 0, health = global.player_health}
    diary[page.name], pages[#pages + 1] = page, page
  end
  local health = global.player_health
  local dead = health <= 0 or global.player_sanity <= 0 or global.player_toxins <= 0
  if dead and not page.dead then page.deaths = page.deaths + 1 end
  page.damage = page.damage + math.max(0, page.health - health)
  page.frames, page.health, page.mind, page.dead = page.frames + 1, health, global.player_sanity, dead
  page.kills, page.secrets = global.stats_kills, global.stats_secrets
end
-- Whoever gets the keys back sees herself, and who comes near.
local held
local function look_for_herself()
  local player, is_free = first "obj_Player", not global.sequence_enabled
  if player and held == room() and is_free then
    local x, y = player.x - global.camera_x, player.y - global.camera_y
    if x < 0 or x > 320 or y < 0 or y > 240 then
      expect(false, string.format("a scene in %s leaves her alone at %.0f, %.0f, out of the picture", held, player.x, player.y))
    end
  end
  held = not is_free and room()
end
function frames(n)
  for _ = 1, n or 1 do
    run(1)
    if running() and room():find "^rm_level" then
      write_diary()
      look_for_herself()
    end
  end
end

-- Wherever they are, the paper map knows the place.
local function look_at_map(where)
  frames(5)
  press "tab"
  local zones = 0
  for _, zone in ipairs(all "obj_map_pointer_zone") do if zone.collied then zones = zones + 1 end end
  expect(playing "snd_item_map_open" and zones == 1, "the map shows " .. where)
  press "tab"
end

start{seed = 3}
reach("rm_langmenu", 900)
press "enter"
reach("rm_disclaimer", 10)
frames(60)
press "enter"
reach("rm_menu_logo", 200)
press "escape"
reach("rm_menu_main", 10)
frames(30)
press("enter", "enter", "enter")  -- title, New Game, Easy
reach("rm_level_intro", 60)
wait_until(function() return not global.sequence_enabled end, 300)  -- the title stands over the first snow
frames(60)

press "f"
walker.fetch("obj_item_knife", "to the shed and its knife")
expect(global.inventory_melee, "the knife is the player's")
walker.fetch("obj_item_map", "to the map beside it")
look_at_map "the shed"
walker.fetch("obj_key_steel", "to the gate's key")
expect(global.inventory_key_steel, "the first key is the player's")
walker.to({x = 440, y = 1690}, "through the gate, to the sigil in the garden")
look_at_map "the garden"
press("enter", "enter")
wait_until(function() return exists "save/nocthera_progress1.nsave" and not global.game_save_block end, 200)

-- That was enough for one evening. The next one begins where it ended.
press("escape", "up", "enter")
reach("rm_menu_main", 200)
without_complaints()
expect(stop() == 0, "the game ends in good order")
start{args = {"-nologo"}, seed = 3, keep = true}
reach("rm_menu_main", 900)
frames(30)
press("enter", "down", "enter", "down", "enter")  -- Load Game; the autosave stands above the first slot
reach("rm_level_intro", 200)
frames(60)
expect(global.inventory_melee, "the knife was saved")
near(first("obj_Player").y, 1690, 8, "the player stands where the game was saved")
walker.fetch("obj_key_brass", "to the key of the stairs")
expect(global.storage06 == 1, "the ground floor is the second stage")
expect(global.inventory_key_brass, "the brass key is the player's")
look_at_map "the house"
walker.fetch("obj_key_copper", "to the key of the gallery")
expect(global.storage06 == 2, "the upper floor is the third stage")
expect(global.inventory_key_copper, "the copper key is the player's")
look_at_map "the upper floor"

-- She lays the table, opens a present, and is alone in a dark house.
walker.to({x = 488, y = 640}, "into the gallery")
levels.lay_the_table()
wait_until(function() return global.storage06 == 3 end, 60)
walker.to({x = 494, y = 400}, "to her place")
levels.open_the_present()
expect(first "obj_Player".scarf_enabled, "she wears Claudia's scarf")
expect(global.sequence_enabled, "the cube takes the keys away")
wait_until(function()
  press "enter"
  return not global.sequence_enabled
end, 400)
expect(not named "Candle1" and not first "obj_cycler_claudiaSeat", "the candles are out, and the chairs are empty")
walker.to({x = 360, y = 1410}, "back through the house")
walker.fetch("obj_key", "to the key of the porch")
walker.to("obj_changelevel", "out by the porch")
key.hold("w")
wait_until(function() return first("obj_level_end") ~= nil or room() ~= "rm_level_intro" end, 600)
expect(global.level_next == "rm_level_mansion", "the way leads on to the mansion")
key.release "w"

for i = 2, #levels.order do
  local name = "rm_level_" .. levels.order[i]
  expect(global.level_next == name, "the way leads on to " .. name .. ", not to " .. global.level_next)
  wait_until(function()
    if first "obj_level_end" then press "enter" end
    return room() == name
  end, 2000)
  frames(60)
  expect(first "obj_Player" and global.inventory_melee, "the player stands in " .. name .. ", with the knife")
  if name ~= "rm_level_final" then levels.play(levels.order[i], 3) end
end
levels.spend_the_last_evening()
levels.talk_until(function() return room() == "rm_credits" end)
without_complaints()

print "level                 seconds  kills  secrets  damage  deaths  mind left"
for _, page in ipairs(pages) do
  print(string.format("%-21s %7.0f %6d %8d %7.0f %7d %10.0f", page.name, page.frames / 60, page.kills, page.secrets,
                      page.damage, page.deaths, page.mind))
end
