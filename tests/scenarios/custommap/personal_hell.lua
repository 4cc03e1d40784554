-- A custom map may furnish the personal hell by a script.
local tiled = require "tiled"

local function play(script)
  start{
    args = {"-map", "maps/lost.tmj"}, achievements = {"ACHIEVEMENT_THEEND"},
    files = {
      ["maps/lost/personal_hell.nscript"] = script,
      ["maps/lost.tmj"] = tiled.map{
        width = 40, height = 30, layers = {tiled.things{{"obj_Player", 160, 180}}},
      },
    },
  }
  wait_until(function() return room() == "rm_custommap" end, 600)
  frames(10)
  global.player_sanity = 0
  wait_until(function() return room() == "rm_level_personalHell" end, 300)
  frames(2)
end

play "level sv_cheats\nspawn obj_player 800 1100\nspawn obj_sigil 760 1100"
local player = first "obj_Player"
expect(count "obj_Player" == 1 and player.x == 800 and player.y == 1100, "the script's player wakes up there")
expect(count "obj_sigil" == 1, "beside what else it made")
expect(global.achiev_stat_Cheated == false, "which is no cheating")

play "level sv_cheats\nlog Nobody"
expect(count "obj_Player" == 1 and log():find "Nobody", "a script without a player leaves that to the room")

-- An exit that a script has put there ends nothing, and holds nobody.
player = first "obj_Player"
create("obj_changelevel", player.x, player.y)
frames(5)
expect(not global.arcade_finish, "only the heart lets go")

-- And back into the custom map.
local heart = first "obj_personal_heart"
player.x, player.y, player.xx, player.yy = heart.x + 40, heart.y + 60, heart.x + 40, heart.y + 60
frames(3)
key.press "enter"
wait_until(function() return room() ~= "rm_level_personalHell" end, 300)
frames(3)
expect(room() == "rm_custommap" and #boxes() == 0, "the way back leads into the map")
expect(first("obj_Player").x == 160 and first("obj_Player").y == 180, "to where the player was")
