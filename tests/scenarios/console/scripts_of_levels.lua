-- Scripts bring prefabs into every level, and change what one random run draws.
local tiled = require "tiled"
local answers = require "answers"
local works, told = answers.works, answers.told
local function prefab(name)
  return tiled.map{width = 10, height = 5, layers = {tiled.things{{"ent_counter", 8, 16, properties = {e_name = name .. "{unique_id}"}}}}}
end
start{args = {"-nologo"}, files = {
  ["scripts/scripts_auto/guests.nscript"] = table.concat({
    "level enable complex commands",
    "generate empty save file",
    "inject !prefab_guest",
    "inject !prefab_guest ?/more/ true ~ ~",
    "inject !prefab_guest ?/ false AUTO AUTO",
    "inject !prefab_guest ?/ false AUTO 7",
    "inject !prefab_floor ?/ false 0 0 false true",
    "#stopifnotglobal wants_knives",
    "loottable itemlist set obj_item_knife",
  }, "\n"),
  ["scripts/scripts_auto/guests/!prefab_guest.tmj"] = prefab "guest",
  ["scripts/scripts_auto/guests/more/!prefab_guest.tmj"] = prefab "one of more ",
  ["scripts/scripts_auto/guests/!prefab_floor.tmj"] = tiled.map{layers = {tiled.tiles{1}}, tilesets = {
    {firstgid = 1, image = "floor.png", imagewidth = 16, imageheight = 16, tilewidth = 16, tileheight = 16}}},
  ["scripts/scripts_auto/guests/floor.png"] = tiled.png(16, 16, function() return 90, 90, 90 end),
  ["!prefab_mine.tmj"] = prefab "mine",
  ["!prefab_broken.tmj"] = "{",
  ["mine.tmj"] = prefab "nameless",
}}
wait_until(function() return room() == "rm_menu_main" end, 600)
local function guests()
  local places = {}
  for _, guest in ipairs(all "ent_counter") do
    places[#places + 1] = ("%s at %d, %d"):format(guest.e_name, guest.x, guest.y)
  end
  return table.concat(places, "; ")
end

local width = 10 * 16
for visit, level in ipairs{"rm_hall", "rm_level_cave"} do
  go(level)
  frames(2)
  local player, there = first "obj_Player", guests()
  expect(there:find("guest{unique_id} at 8, 16", 1, true), "beside the script: " .. there)
  expect(there:find(("one of more 00000000%d at %d, %d"):format(visit, player.x + 8, player.y + 16), 1, true), "on the player")
  expect(there:find(("guest{unique_id} at %d, 23"):format(8 - 2 * visit * width), 1, true), "left of the room")
end
expect(#boxes() == 0, "the floor's tiles lie there, too")
expect(not exists "save/nocthera_progress1.nsave", "no script replaces a saved game")

-- Typed lines mean the save directory.
console "sv_cheats"
expect(works "generate empty save file" and exists "save/nocthera_progress1.nsave", "the player may")
write("save/nocthera_progress1.nsave", "many evenings")
expect(works "generate empty save file" and read "save/nocthera_progress1.nsave" == "many evenings", "but is asked first")
expect(works "inject !prefab_mine" and guests():find "mine", "typed")
expect(not works "inject !prefab_mine ?/ perhaps" and told 'Wrong value in "make_unique"', "neither yes nor no")
expect(not works "inject !prefab_mine ?/ false auto" and told "type convertion of the x or y", "typed lines are small")
expect(not works "inject mine" and told "it should have", "any map is no prefab")
global.config_ignoreerrs = false
expect(not works "inject !prefab_broken" and told "Reading of the prefab is failed!", "a broken one")
expect(not told "POSSIBLE content", "told once")
expect(not works "inject !prefab_nobody", "none")

-- One random run draws from the script's pool, the next from the usual one.
global.gamemode_arcade, global.gamemode_randomrun, global.wants_knives = true, true, true
local function knives()
  go "rm_level_cave"
  frames(10)
  console "show items"
  return count "obj_item_knife", count "obj_item"
end
local knife_count, item_count = knives()
expect(knife_count > 5 and knife_count >= item_count - 3, knife_count .. " knives of " .. item_count)
global.wants_knives = false
knife_count, item_count = knives()
expect(knife_count < item_count / 2, "as usual: " .. knife_count .. " of " .. item_count)
