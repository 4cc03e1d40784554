-- What weapons, spells and explosions do to the things of a room.
local hall = require "hall"
local player = hall.open{seed = 3}

local function fresh()
  player = hall.enter()
  player.x, player.y = 200, 420
  frames(2)
end
local function shoot(kind, thing, from_x, from_y)
  create(kind, thing.x + from_x, thing.y + from_y, {direction = math.deg(math.atan(from_y, -from_x))})
  frames(30)
end
local function stab(thing)
  player.x, player.y, player.direction = thing.x, thing.y, 0
  local blow = create("obj_knife_attack", thing.x, thing.y, {owner = player})
  wait_until(function() return not first("obj_knife_attack") end, 30)
end

-- Barrels
fresh()
local barrels = {}
for i = 1, 3 do barrels[i] = create("obj_interact_explosives", 500 + 16 * i, 300) end
create("obj_monster_horror", 460, 300)
create("obj_monster_horror", 612, 300)
local kills = global.stats_kills
frames(2)
shoot("obj_fireball", barrels[1], -28, -6)
frames(60)
expect(barrels[1].blown and barrels[2].blown and barrels[3].blown, "one barrel sets off the next")
expect(count("obj_monster_horror") == 0, "whoever stands near them is torn apart")
expect(global.stats_kills == kills + 1, "but the player answers only for those by the barrel that was shot")
expect(barrels[1].image_index >= 1, "and they burn")

-- Slime and spit
fresh()
local barrel, pipe, wood, pillar = create("obj_interact_explosives", 500, 300), create("obj_interact_indust1", 560, 300),
  create("obj_interact_wood", 620, 300), create("obj_interact_pillar", 680, 300)
for _, thing in ipairs{barrel, pipe, wood, pillar} do shoot("obj_Slime", thing, 0, 40) end
expect(count("obj_Slime") == 0, "slime ends at them")
expect(not barrel.blown and not pipe.destroyed and wood.image_index == 0 and pillar.image_index == 0, "and harms none")
shoot("obj_fireball", pipe, 0, 40)
expect(pipe.destroyed and count("obj_gas") == 1, "a pipe that is shot leaks gas")
shoot("obj_fireball", pillar, 0, 40)
expect(pillar.image_index == 1, "a pillar cracks")
shoot("obj_shaft", pillar, 0, 40)
expect(pillar.image_index == 5 and count("obj_shaft") == 0, "lightning breaks it at once")

-- The barricade
fresh()
wood = create("obj_interact_wood", 620, 300)
player.x, player.y, player.xx, player.yy = 620, 330, 620, 330
key.hold("w") frames(90) key.release("w")
expect(player.y > 300, "a barricade blocks the way")
local ball = create("obj_teleball", 620, 350, {direction = 90})
frames(20)
expect(ball.direction == 270, "teleballs bounce off it")
for i = 1, 5 do shoot("obj_fireball", wood, 0, 40) end
expect(wood.image_index == 5, "it takes five hits")
key.hold("w") frames(90) key.release("w")
expect(player.y < 270, "and then one walks through")

-- The steam wall
fresh()
local steam = create("obj_interact_steamWall", 500, 300)
frames(3)
expect(count("obj_cyclerwall_solid") >= 1, "the steam wall blocks sight, too")
local walls = count("obj_cyclerwall_solid")
shoot("obj_fireball", steam, 0, 60)
expect(count("obj_interact_steamWall") == 1, "shots do it no harm")
shoot("obj_shaft", steam, 0, 60)
expect(count("obj_interact_steamWall") == 0 and count("obj_cyclerwall_solid") == walls - 1, "lightning clears it away")

-- Figures
fresh()
local thief = create("obj_interact_chainGestas", 500, 300)
frames(2)
global.player_sanity = 100
stab(thief)
near(global.player_sanity, 50, 10, "a knife's blow over a chained thief costs half of all sanity")
global.player_sanity = 30
stab(thief)
expect(global.player_sanity >= 1 and global.player_sanity < 3, "but never the last of it")

local corpse = create("obj_interact_chainCorpse1", 600, 300, {suffering_sound = 9, suffering_timer = 0})  -- no such voice
frames(2)
stab(corpse)
expect(playing("snd_violence_hit1") or playing("snd_violence_hit2") or playing("snd_violence_hit3"), "the chained bleed")
local hanged = create("obj_interact_hangedClaudia", 700, 300)
frames(2)
shoot("obj_fireball", {x = hanged.x + 10, y = hanged.y}, 0, 40)
expect(count("obj_fireball") == 1, "a shot beside the hanged one flies on")
destroy(first("obj_fireball"))
shoot("obj_fireball", {x = hanged.x - 23, y = hanged.y - 15}, 0, 40)
expect(count("obj_fireball") == 0, "one at the body ends there")
