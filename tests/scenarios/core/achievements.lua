-- Every achievement that the game itself gives is earned once: here, or in a script of its own (COOK:
-- world/things_to_use, CHARACTER: menus/character_editor, PARADOX: monsters/people_die, FROG: save/props, BUTCHER:
-- player/weapons). The others come from the distribution service, for the statistics in tools/find_unmet.cpp.
local hall = require "hall"

-- In the hall, the player in its middle.
local function hit(monster, weapon, settings)
  local victim = create(monster, 400, 300, {monster_hp = 1})
  frames(1)
  create(weapon, victim.x, victim.y, settings)
  frames(12)
end
local function use(thing, y)
  create(thing, 400, y or 290)
  frames(2)
  key.hold "enter"
  frames(40)  -- what lies there is taken slowly
  key.release "enter"
end
local in_the_hall = {
  SCARFY = function() first("obj_Player").scarf_enabled = true end,
  NEEDLES = function() use("obj_item_needles", 314) end,
  EAGLEEYE = function() hit("obj_monster_wandering", "obj_fireball", {dmg = 101, xstart = 0}) end,
  NIGHTWRENCH = function() hit("obj_monster_nightmarish", "obj_wrench_attack", {dmg = 500}) end,
  REAPER = function()
    local shaft = create("obj_shaft", 300, 400, {spd = 0})
    for i = 1, 10 do create("obj_monster_wandering", 340, 380 + 4 * i) end
    frames(1)
    destroy(shaft)
  end,
  PARTY = function() use "obj_rave" end,
  GIFT = function() use "obj_event_gift" end,
  LANTERNS = function() global.level_lantern = true end,
  THEWALL = function()
    local player = first "obj_Player"
    create("obj_solidwall", player.x + 12, player.y - 40, {image_yscale = 6})
    player.another_brick_in_the_wall = 1795
    key.hold "d"
    frames(30)
    key.release "d"
  end,
}
for name, earn in pairs(in_the_hall) do
  hall.open{date = "2026-12-24 12:00"}
  global.cheat_notarget = true
  hall.stand_at(400, 310)
  frames(2)
  expect(service("ACHIEVEMENT_" .. name) == 0, "nobody has it yet: " .. name)
  earn()
  frames(20)
  expect(service("ACHIEVEMENT_" .. name) == 1, name)
end

-- In the levels of the story
require("main_menu").open()
go "rm_level_mansion"
frames(5)
global.stats_time = 12 * 1800
frames(5)
expect(service "ACHIEVEMENT_CLUELESS" == 1, "twelve minutes in the mansion")
go "rm_level_intro"
frames(1)
for _, window in ipairs(all "obj_window") do window.destroyed = true end
frames(5)
expect(service "ACHIEVEMENT_WINDOWS" == 1, "no window is left")

-- At the end of the story: what she did without. A run among lanterns has no such end.
local without = {"THEEND", "PACIFIST", "NOMANIAC", "MAGIC", "ZADR", "NOSAVE", "NOLOAD", "NODAMAGE", "NOFLASHLIGHT",
                 "NOTELEPORT", "CTRLCLASSIC"}
local function end_with(settings, names)
  require("main_menu").open{files = {["config/nocthera_preferences.nconf"] =
    "[Game Settings]\nControl=" .. (settings.controls or 0) .. "\n"}}
  settings.controls = nil
  for name, value in pairs(settings) do global[name] = value end
  go "rm_menu_totalstats"
  frames(5)
  for _, name in ipairs(names) do expect(service("ACHIEVEMENT_" .. name) == 1, name) end
end
end_with({achiev_stat_ending = true}, without)
end_with({achiev_stat_ending = true, controls = 1}, {"CTRLRPG"})
end_with({achiev_stat_ending = true, achiev_stat_ace_start = true, achiev_stat_Magic = true, mod_melee_wrench = true},
         {"TELEPORTIST", "WRENCH"})
end_with({gamemode_arcade = true, gamemode_lanterns = true}, {"LANTERNINVASION"})
expect(service "ACHIEVEMENT_THEEND" == 0, "which is no end of the story")

-- Where the disk refuses it, the player can still make room.
hall.open{files = {["service.ini/in_the_way"] = ""}}
first("obj_Player").scarf_enabled = true
frames(5)
expect(#boxes() == 1 and boxes()[1]:find "achievement can't be written", "an achievement that would be lost is told of")
