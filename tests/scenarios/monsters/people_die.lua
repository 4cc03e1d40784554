-- How people die, and what it counts to have killed one.
require("main_menu").open()
local player, x, y
local function enter(level)
  global.player_health, global.player_toxins, global.player_sanity = 100, 100, 100
  go(level or "rm_hall")
  frames(5)
  global.cheat_notarget = true
  player = first "obj_Player"
  x, y = player.x, player.y
end

-- With keys and mouse: a full stab.
enter()
global.config_controls = 0
global.inventory_melee, global.mod_melee_knife, global.mod_melee_current, global.current_spell = true, true, 0, 0
local function stab(kind)
  local victim = create(kind, x + 16, y, {direction = 180})
  mouse.move(300, 120)  -- to the right
  frames(10)
  victim.on_alert = true
  key.hold "e"; frames(60); key.release "e"
  frames(60)
  return victim
end
stab "obj_abel"
expect(count "obj_abel" == 0 and first "obj_corpse".sprite_index == "spr_AbelDeath", "one stab kills Abel")
local monster = stab "obj_monster_wandering"
expect(count "obj_monster_wandering" == 1 and monster.monster_hp < 2, "and leaves a monster " .. monster.monster_hp)

-- A blow kills who wouldn't survive a second one; a shot needs all.
for _, case in ipairs{
  {"obj_knife_attack", 50, "spr_AbelDeath"}, {"obj_knife_attack", 49}, {"obj_fireball", 99}, {"obj_fireball", 100, "spr_AbelDeath"},
  {"obj_needle_attack", 50, "spr_AbelDeath"}, {"obj_knife_attack", 101, "spr_fleshGore", quad = true},
} do
  enter()
  global.rune_quad = case.quad or false
  local abel = create("obj_abel", x - 60, y, {e_target = "heir", drop = "obj_key_brass"})
  create("ent_counter", x, y, {e_name = "heir", e_counter = 9})
  frames(1)
  local kills, goal, unforgiven = global.stats_kills, global.stats_kills_goal, global.stats_unforgiven_kills
  create(case[1], abel.x, abel.y, {dmg = case[2]})
  frames(20)
  local what, corpse = case[1] .. " of " .. case[2], first "obj_corpse"
  if case[3] then
    expect(corpse and count "obj_abel" == 0, what .. " kills")
    expect(global.stats_unforgiven_kills == unforgiven + 1 and global.stats_kills == kills and global.stats_kills_goal == goal,
      what .. ": the mind counts it, the level doesn't")
    expect(named "heir".e_term_counter == 1 and count "obj_key_brass" == 1, what .. ": the heir knows, the key lies there")
  else
    expect(not corpse and abel.monster_hp == 100 - case[2], what .. " leaves " .. tostring(abel.monster_hp))
  end
end
global.rune_quad = false

-- The arcade pays for it.
enter()
global.gamemode_arcade = true
for _, case in ipairs{{100, 35}, {101, 25}} do
  local person = create("obj_abel", x - 60, y)
  frames(1)
  local score, kills = global.arcade_score, global.stats_kills_total
  create("obj_fireball", person.x, person.y, {dmg = case[1]})
  frames(2)
  near(global.arcade_score - score, case[2], 0.1, "points")
  expect(global.stats_kills_total == kills, "and no kill")
end
global.gamemode_arcade = false

-- A door that shuts over somebody crushes them; what maps write into their health does its work.
enter()
create("obj_abel", x - 60, y, {e_name = "guest"})
frames(2)
create("obj_doorwall", x - 70, y - 10)
frames(2)
expect(count "obj_abel" == 0 and first "obj_corpse".sprite_index == "spr_fleshGore", "the door crushes him")
for value, corpse in pairs{[0] = "spr_AbelDeath", [-5] = "spr_AbelDeath", [-666] = "spr_fleshGore"} do
  for _, one in ipairs(all "obj_corpse") do destroy(one) end
  create("obj_abel", x - 60, y + 60, {e_name = "guest"})
  frames(2)
  local programmer = create("ent_programmer", x, y, {e_prog_target = "guest", e_prog_parm = "monster_hp", e_prog_value = value})
  activate(programmer)
  expect(count "obj_abel" == 0 and first "obj_corpse".sprite_index == corpse, value .. " leaves " .. corpse)
end

-- Materialising in Abel is a paradox, and no kill of the level; in others it counts.
local function materialise_in(kind, aside)
  local person = first(kind) or create(kind, x - 60, y)
  frames(1)
  player.x, player.y = person.x + aside, person.y
  player.xx, player.yy = player.x, player.y
  global.player_teleport = true
  frames(3)
  return count(kind) == 0
end
for _, case in ipairs{{"rm_level_organ", arcade = true}, {"rm_level_organ", paradox = true}} do
  enter(case[1])
  global.gamemode_arcade = case.arcade or false
  local kills, telefrags = global.stats_kills, service "STAT_TELEFRAGS"
  expect(materialise_in("obj_abel", 0), "he is torn apart")
  expect(global.stats_kills == kills and service "STAT_TELEFRAGS" == telefrags + 1, "the service counts it, the level doesn't")
  expect((service "ACHIEVEMENT_PARADOX" == 1) == (case.paradox or false), "the paradox")
end
enter()
expect(not materialise_in("obj_abel_wounded", 11), "beside his middle he lives")
destroy(first "obj_abel_wounded")
local kills = global.stats_kills
expect(materialise_in("obj_NPC", 0) and global.stats_kills == kills + 1, "others count")
