-- Every level of the story becomes a map that plays at once: in the story it is saved, and as a map it is won from its
-- start to its results, with nothing to complain of.
local levels = require "levels"
local way = require "way"
local game_room, game_global = room, global

-- Those who know the way think that they are in the level.
local level
local function as_in(name)
  level = name
  way.forget()
  function room() return game_room() == "rm_custommap" and "rm_level_" .. level or game_room() end
  global = setmetatable({}, {__newindex = function(_, name, value) game_global[name] = value end,
    __index = function(_, name) if name == "gamemode_arcade" then return false end return game_global[name] end})
end
local function as_usual() room, global = game_room, game_global end

for _, name in ipairs{"mansion", "balet", "organ"} do
  require("main_menu").open()
  global.gamemode_arcade = false
  go("rm_level_" .. name)
  frames(5)
  console "level save"
  wait_until(function() return not first("obj_gamecontroller").wrap_progress end, 100)
  frames(5)
  local file = "saved_rm_level_" .. name .. ".tmj"
  local map = read("saved_levels/" .. file)
  start{args = {"-nologo", "-map", file}, achievements = {"ACHIEVEMENT_THEEND"}, seed = 5, files = {["maps/" .. file] = map}}
  wait_until(function() return room() == "rm_custommap" end, 900)
  frames(30)
  expect(not global.achiev_stat_Cheated and global.gamemode_arcade, name .. " begins honestly")
  as_in(name)
  levels.play(name, 5)
  as_usual()
  wait_until(function() return room() == "rm_menu_totalstats" end, 600)
  expect(#boxes() == 0, name .. ": " .. table.concat(boxes(), "\n"))
end
