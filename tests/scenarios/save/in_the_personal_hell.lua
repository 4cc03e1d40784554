-- Whoever saves in the personal hell finds its darkness again, and a heart that remembers what it was given.
local games = require "saved_games"
require("hall").open()
global.personal_times = 5

local function darkness()
  local places = {}
  for i, mass in ipairs(all "obj_mass") do places[i] = ("%d %d %.3f"):format(mass.x, mass.y, mass.image_xscale) end
  table.sort(places)
  return table.concat(places, ", ")
end

local before
games.lose_the_mind_and_come_back(function()
  local heart = first "obj_personal_heart"
  for _ = 1, 3 do create("obj_personal_ball", heart.x, heart.y) end
  frames(10)
  destroy(first "obj_mass")
  first "obj_mass".image_xscale = 2
  expect(count "obj_mass" == 5 and heart.heart_health == 30, "the light has burnt one of six")
  local shards = json(games.save(1))[2].rm_level_personalHell_instances.item_num
  before = darkness()
  games.load(1)
  heart = first "obj_personal_heart"
  expect(count "obj_mass" == 5 and shards > 5, "five are still there")
  expect(darkness():match "%d+ %d+" == before:match "%d+ %d+", "where they were")
  expect(heart.heart_health == 30 and heart.sprite_index == "spr_personal_heart_75", "the heart remembers")
  expect(count "obj_personal_heart" == 1 and count "obj_combat_system" == 0, "it is the only one, and nobody fights")
  expect(json(games.save(2))[2].rm_level_personalHell_instances.item_num == shards, "and so are all shards")
  local player = first "obj_Player"
  player.x, player.y, player.xx, player.yy = heart.x - 60, heart.y + 50, heart.x - 60, heart.y + 50
  frames(3)
end)
expect(room() == "rm_hall" and global.player_sanity > 1, "and leads back")
