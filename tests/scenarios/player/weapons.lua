-- The player's weapons charge, fire, split, bounce and strike.
require("main_menu").open()
local classic = 0
local player, weapons

local function enter()
  go("rm_hall")
  frames(5)
  player, weapons = first("obj_Player"), first("obj_combat_system")
  player.x, player.y, player.xx, player.yy = 300, 400, 300, 400
  mouse.move(300, 120)  -- aim to the right
  frames(10)
end
enter()
global.config_controls = classic
global.inventory_fireball, global.current_spell = true, 1

local function charge(seconds)
  key.hold("e")
  frames(seconds * 60)
  key.release("e")
  frames(1)
end

charge(3)
expect(first("obj_fireball").dmg == 101, "a full fireball")
expect(player.shot_moment == false and global.achiev_stat_Magic, "it was heard and counted")
destroy(first("obj_fireball"))
global.rune_quad = true
charge(3)
expect(first("obj_fireball").dmg == 404, "and with quad damage")
global.rune_quad = false
destroy(first("obj_fireball"))
key.press("e")
frames(2)
expect(first("obj_fireball").dmg < 5, "a tap is a spark")
destroy(first("obj_fireball"))

-- Whoever lets go while infected has no charge afterwards.
key.hold("e")
frames(60)
global.player_infected = true
frames(10)
key.release("e")
frames(10)
global.player_infected = false
frames(60)
expect(not weapons.is_charging and weapons.fireball_damage == 0 and count("obj_fireball") == 0, "nothing charges by itself")

-- Blast makes a ring of eight, splash a pair that comes back from what is in front.
local function burst(modifier)
  global.mod_fireball_current = modifier
  charge(3)
  local ball = first("obj_fireball")
  wait_until(function() return count("obj_fireball") ~= 1 end, 120)
  local parts = {}
  for _, part in ipairs(all("obj_fireball")) do parts[#parts + 1] = part end
  return parts
end
local wall = create("obj_solidwall", 400, 300, {image_yscale = 20})
local ring = burst(2)
expect(#ring == 8, "eight parts, not " .. #ring)
for _, part in ipairs(ring) do near(part.dmg, 67.33, 0.01, "of two thirds each") destroy(part) end
local pair = burst(1)
expect(#pair == 2, "two parts")
for _, part in ipairs(pair) do
  expect(part.dmg == 101 and part.x < 400 and math.abs(part.direction % 360 - 180) < 75, "back from the wall")
  destroy(part)
end
global.mod_fireball_current = 0

-- A blow stays on the player, and another waits for it.
global.inventory_melee, global.mod_melee_knife, global.current_spell = true, true, 0
charge(1)
local knife = first("obj_knife_attack")
near(knife.dmg, 100 / 1.01, 0.01, "a full stab")
key.press("e")
frames(2)
expect(count("obj_knife_attack") == 1 and weapons.melee_charge == 0, "one stab at a time")
frames(10)
expect(count("obj_knife_attack") == 0, "over after a sixth of a second")

-- Needles strike at once, two at a time; what is missing is replaced by what is there.
global.mod_melee_needles = true
key.press("m")
frames(1)
expect(global.mod_melee_current == 1, "the needles are next")
for _ = 1, 3 do key.press("e"); frames(2) end
expect(count("obj_needle_attack") == 2, "two needles")
frames(10)
global.inventory_melee = false
key.hold("e")
frames(2)
expect(global.current_spell == 1 and weapons.is_charging, "the fireball takes the place of the missing blade")
key.press("escape")
frames(1)
expect(not weapons.is_charging, "charging ends with Escape")
key.release("e")
frames(2)
expect(count("obj_fireball") == 0, "and nothing flies")

-- Lightning strikes from box to box, not through walls.
for _, case in ipairs{{gap = 127, hurt = true}, {gap = 128}, {gap = 100, wall = true}} do
  enter()
  local shaft = create("obj_shaft", 300, 400, {spd = 0})
  local monster = create("obj_monster_wandering", 400, 400, {monster_hp = 1000})
  frames(1)
  monster.monster_hp = 1000
  monster.x = monster.x + shaft.bbox_right + case.gap - monster.bbox_left
  if case.wall then create("obj_solidwall", 350, 300, {image_yscale = 20}) end
  destroy(shaft)
  local lost = 1000 - monster.monster_hp
  expect(lost == (case.hurt and 325 or 0), "at " .. case.gap .. " pixels it loses " .. lost)
end

-- Whom it kills is torn apart; it counts as the player's deed.
enter()
local shaft = create("obj_shaft", 300, 400, {spd = 0})
for i = 1, 5 do create("obj_monster_wandering", 340, 380 + 5 * i) end
frames(1)
destroy(shaft)
expect(count("obj_enemy") == 0 and count("obj_corpse") == 5, "five remains")
expect(global.stats_kills == 5 and service("ACHIEVEMENT_BUTCHER") == 1, "and a butcher")

-- The plasma stream lasts as long as its charge, whatever the frame rate.
for _, fps in ipairs{30, 60} do
  require("main_menu").open{fps = fps}
  enter()
  global.config_controls = classic
  global.inventory_plasma, global.current_spell = true, 2
  charge(4)
  local seen = 0
  for _ = 1, 100 do
    for _, bolt in ipairs(all("obj_plasmaball")) do seen = seen + 1; destroy(bolt) end
    frames(1)
  end
  expect(seen == 14, seen .. " bolts at " .. fps .. " frames a second")
end
