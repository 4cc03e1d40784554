-- What only some monsters do.
require("main_menu").open()

local function enter()
  go("rm_hall")
  frames(3)
  global.player_health, global.player_sanity = 100, 100
  return first("obj_Player")
end

-- The nightmarish's hook hurts once and brings its prey.
local player = enter()
local monster = create("obj_monster_nightmarish", player.x - 150, player.y, {direction = 180})
global.cheat_notarget = true
frames(110)
global.cheat_notarget = false
monster.on_alert = true
monster.nightmarishPhase, monster.nightmarishPhaseTimer = 1, 0
wait_until(function()
  monster.nightmarishPhaseTimer = 0
  return first("obj_NightmarishHook")
end, 60)
local least_sanity = 100
wait_until(function()
  least_sanity = math.min(least_sanity, global.player_sanity)
  return count("obj_NightmarishHook") == 0
end, 120)
near(global.player_health, 95, 0.5, "the hook takes 5 health")
near(least_sanity, 99, 0.5, "and 1 sanity")
expect(player.x - monster.x < 32, "the player is at its side: " .. player.x - monster.x)

-- It weighs on the mind to kill those who only cry, the more the more laps were run.
player = enter()
global.gamemode_deathrun = 2
local weeping = create("obj_monster_exhausted", player.x - 60, player.y, {direction = 180})
frames(1)
expect(weeping.monster_hp == 140, "two laps give it 40 more health")
global.player_sanity = 90
create("obj_fireball", weeping.x, weeping.y, {dmg = 140})
frames(1)
near(global.player_sanity, 55, 0.1, "a kill costs 15 and 10 a lap")
global.gamemode_deathrun = 0

-- The lost send their phantoms in rooms of any size.
player = enter()
create("obj_monster_lost", player.x - 60, player.y)
wait_until(function() return first("obj_monster_phantom") end, 120)
local phantom = first("obj_monster_phantom")
local distance = math.sqrt((phantom.x - player.x) ^ 2 + (phantom.y - player.y) ^ 2)
expect(distance > 149 and distance < 301, "the phantom comes from afar: " .. distance)
frames(300)
expect(count("obj_monster_phantom") == 1, "there is only one for each")

-- A shot turns the nightmarish's spike back once and flies on.
player = enter()
global.cheat_notarget = true
local spike = create("obj_NightmarishPike", player.x, player.y - 100, {direction = 0})
local shot = create("obj_fireball", player.x + 60, player.y - 100, {direction = 180})
frames(20)
expect(spike.direction == 180 and spike.times_bounced == 1, "turned back, with bounces left: " .. spike.times_bounced)
expect(count("obj_fireball") == 1 and shot.direction == 180, "the shot goes its way")

-- What the nightmare pair does from afar is known by name.
local nightmare = create("obj_monster_nightmare", player.x - 200, player.y, {slimeTimer = 20, slimeStarted = true})
expect(nightmare.slimeTimer == 20 and nightmare.slimeStarted and not nightmare.slimeAtack, "its attack from afar")
