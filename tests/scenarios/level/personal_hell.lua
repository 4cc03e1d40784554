-- Whoever loses their mind wakes in the personal hell. Its heart takes the shards that lie about there, and leads back to
-- the moment of the death.
require("main_menu").open()
global.cheat_auto_pickup = true

local function stand_at(x, y)
  local player = first "obj_Player"
  player.x, player.y, player.xx, player.yy = x, y, x, y
  frames(3)
end
-- Where the shards lie: they are all awake in the first frame only.
local function lose_the_mind()
  global.player_sanity = 0
  wait_until(function() return room() == "rm_level_personalHell" end, 300)
  frames(1)
  local shards = {}
  for i, shard in ipairs(all "obj_item_personal") do shards[i] = {shard.x, shard.y} end
  frames(4)
  return shards
end
local function memories() return first("obj_scriptedSequence").scenario_timer[5] end
local function gather(shards, first_one, last_one)
  for i = first_one, last_one do
    stand_at(table.unpack(shards[i]))
    wait_until(function() return memories() == i - first_one + 1 end, 60)
  end
end
local function go_to_the_heart()
  local heart = first "obj_personal_heart"
  stand_at(heart.x - 60, heart.y + 50)
  return heart
end

go "rm_hall"
frames(10)
stand_at(first("obj_Player").x + 40, first("obj_Player").y)
local place = {first("obj_Player").x, first("obj_Player").y}

-- The first visit.
local shards = lose_the_mind()
expect(#shards == 12, "twelve shards lie about")
expect(count "obj_mass" == 0, "there is no darkness yet")
expect(first("obj_Player").e_sprite == "!Zoz", "everybody is oneself here")
expect(count "obj_combat_system" == 0 and global.player_allowcombat == 0 and global.gui_hud == 0, "nobody fights")
expect(playing "music_personalHell", "it has its own music")

gather(shards, 1, 3)
local heart = go_to_the_heart()
wait_until(function() return heart.heart_health == 30 end, 400)
expect(heart.sprite_index == "spr_personal_heart_75", "the heart heals, one memory after another")
gather(shards, 4, 7)
go_to_the_heart()
key.press "enter"
frames(2)
expect(global.sequence_enabled and memories() == 0 and not playing "music_personalHell", "the heart lets go")
wait_until(function() return heart.heart_health == 70 end, 100)
wait_until(function() return room() ~= "rm_level_personalHell" end, 200)

-- Back where it happened, with what the heart has gathered.
expect(room() == "rm_hall", "back in the level")
frames(3)
near(first("obj_Player").x, place[1], 1, "where the mind was lost")
near(first("obj_Player").y, place[2], 1, "where the mind was lost")
expect(global.personal_god == true, "nothing hurts for a moment")
expect(count "obj_combat_system" == 1 and global.player_allowcombat == true, "the weapons are back")
expect(global.gui_hud == true, "and the meters")
near(json(require("saved_games").save(1))[1].player_sanity, 71, 2, "a save in this moment holds the whole mind")
frames(80)
near(global.player_sanity, 71, 2, "seven shards are seventy points of sanity")
expect(global.personal_return == false and service "STAT_PERSONAL_REVIVE" == 1, "the mind is whole")
expect(not exists "personal.hell", "the way back is used up")
expect(not log():find("LEVEL_ABANDONED", 1, true), "the level went on all the time")
frames(180)
expect(global.personal_god == false, "it hurts again")

-- Whoever leaves before that is on the way back no more: the next game is like any other.
global.personal_return, global.personal_god, global.personal_points = true, true, 70
go "rm_menu_main"
frames(2)
expect(not global.personal_return and not global.personal_god, "the way back ends with the level")

-- Without memories there is no way back.
local function ask_the_heart()
  go_to_the_heart()
  key.press "enter"
  wait_until(function() return room() ~= "rm_level_personalHell" end, 300)
  expect(room() == "rm_menu_deathScreen", "a lost memory is a death")
end
go "rm_level_personalHell"
frames(5)
ask_the_heart()
expect(boxes()[1] == "What?! I can't see your memories! You will regret this!", "and the heart is angry")

go "rm_hall"
frames(5)
lose_the_mind()
write("personal.hell", "of nobody")
ask_the_heart()
expect(global.personal_god == false and global.personal_return == false, "nobody came back")

-- Whoever comes again meets the darkness. It takes the rest of the mind, and there is no hell below.
go "rm_hall"
frames(5)
lose_the_mind()
expect(global.personal_times == 3 and count "obj_mass" == 3, "the darkness remembers the visits")
local mass = first "obj_mass"
stand_at(mass.x, mass.y)
wait_until(function() return room() == "rm_menu_deathScreen" end, 400)
expect(service "STAT_PERSONAL_DEATHS" == 1, "a death in the hell is one")
