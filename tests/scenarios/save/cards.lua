-- What a saved game shows of itself before it is loaded.
local preview = "\x89PNG\x0d\x0a\x1a\x0a\x00\x00\x00\x0dIHDR\x00\x00\x00\x10\x00\x00\x00\x04\x08\x02\x00\x00\x00\x08\xd6(\xbb\x00\x00\x00\x1aIDAT\x08\xd7c<\xa1\xa1\xc1\x80\x0d$0,\xc0*\xce\xc4@\x22\xa0\xbd\x06\x00\x82s\x02 \xb7I\xaa\xe4\x00\x00\x00\x00IEND\xaeB`\x82"
local games = require "saved_games"
local press = require "press"
require("main_menu").open{files = {["maps/!hidden_forest.tmj"] = "{}", ["maps/!hidden_forest/preview.png"] = preview}}
-- One save, and others that differ from it.
go "rm_hall"
frames(10)
local text = games.save(10)
local function write_save(number, changes)
  local changed = text
  for name, value in pairs(changes) do
    local found
    changed, found = changed:gsub('"' .. name .. '":[^,}]*', '"' .. name .. '":' .. value)
    expect(found == 1, name .. " is in the save")
  end
  write(games.file(number), changed)
end
write_save(1, {
  room = '"rm_level_cave"', player_health = 40, player_sanity = 70, player_toxins = 15, stats_time = 3725,
  stats_kills = 12, stats_items = 7, stats_secrets = 2, inventory_key_brass = "true", inventory_fireball = "true",
  mod_melee_knife = "true", achiev_stat_Cheated = "true",
})
write_save(2, {
  room = '"rm_level_factory"', gamemode_arcade = "true", gamemode_deathrun = 3, rune_quad = "true",
  rune_protection = "true", rune_vision = "true", gamemode_randomrun = "true", game_disable_achievements = "true",
  difficulty = 4,
})
local on_map = {
  room = '"rm_custommap"', gamemode_custommap = "true", gamemode_arcade = "true",
  custommap_name = '"maps/!hidden_forest.tmj"',
}
write_save(3, on_map)
on_map.level_lantern = "true"
write_save(4, on_map)
write(games.file(5), (text:gsub('"stats_time":[^,]*,', "")))
write(games.file(6), "noise")
write(games.file(7), "{}")

go "rm_menu_main"
frames(10)
press("enter", "down", "enter", "down")
local cards = {"campaign", "arcade", "map", "map_with_lanterns", "broken", "noise", "none"}
local colors = {}
for _, name in ipairs(cards) do
  frames(2)
  screenshot(name .. ".png")
  colors[name] = {pixel(200, 60)}
  press "down"
end
expect(colors.map[1] > 150 and colors.map[3] < 100, "the left half of the map's own picture")
expect(colors.map_with_lanterns[1] < 100 and colors.map_with_lanterns[3] > 150, "the right half for lanterns")

-- The menu in which the game is saved has the same cards.
go "rm_hall"
frames(10)
local player = first "obj_Player"
create("obj_sigil", player.x, player.y)
frames(3)
press("enter")
for _, language in ipairs{0, 2} do
  global.config_language = language
  frames()
  screenshot("save_menu_" .. language .. ".png")
end
