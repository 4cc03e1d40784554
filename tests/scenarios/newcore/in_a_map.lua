-- Characters of the new core live in players' maps, too: with a floor under them they walk about, and they stay in their map.
local floor = [[{"id":1,"name":"","type":"obj_material","x":0,"y":0,"width":640,"height":480,"rotation":0,"visible":true},
  {"id":2,"name":"","type":"obj_Player","x":300,"y":300,"width":0,"height":0,"point":true,"rotation":0,"visible":true}]]
local visitor = [[,{"id":3,"name":"","type":"obj_character","x":200,"y":200,"width":0,"height":0,"point":true,"rotation":0,
  "visible":true,"properties":[{"name":"config_file","type":"string","value":"maps/village/shy.json"},
  {"name":"wandering_distance","type":"int","value":60},{"name":"wandering_minwait","type":"int","value":30},
  {"name":"wandering_maxwait","type":"int","value":30}]}]]
local function map(objects)
  return [[{"type":"map","version":"1.10","orientation":"orthogonal","renderorder":"right-down","width":40,"height":30,
    "tilewidth":16,"tileheight":16,"infinite":false,"nextlayerid":2,"nextobjectid":9,"tilesets":[],"layers":[{"id":1,
    "name":"things","type":"objectgroup","x":0,"y":0,"opacity":1,"visible":true,"draworder":"index","objects":[]] ..
    objects .. "]}]}"
end

start()
local own = read "characters/coward.json"
start{args = {"-map", "maps/village.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = {
  ["maps/village/shy.json"] = own, ["maps/village/headless.json"] = own:gsub('"xorigin"', '"x"'),
  ["maps/village/empty.tmj"] = map(floor),
  ["maps/village.tmj"] = map(floor .. visitor .. [[,{"id":4,"name":"","type":"ent_changelevel","x":10,"y":10,"width":0,
    "height":0,"point":true,"rotation":0,"visible":true,"properties":[{"name":"e_level_next","type":"string",
    "value":"empty"},{"name":"e_name","type":"string","value":"on"}]}]])}}
wait_until(function() return count "obj_Player" > 0 end, 900)
frames(30)
local one = first "obj_character"
expect(one and count "obj_character" == 1, "it is there")
local x, y, farthest = one.x, one.y, 0
for _ = 1, 20 do
  frames(30)
  farthest = math.max(farthest, math.abs(one.x - x) + math.abs(one.y - y))
end
expect(farthest > 10, "it wanders")
one.x, one.y = x, y  -- or it may sleep, far from the player
frames(30)

-- Behind the pause its shots and drops of blood hang in the air, but whoever is hurt heals on.
create("obj_shadow_manager", 0, 0)
create("obj_decal_manager", 0, 0)
local shot = create("obj_projectile", 320, 250, {config_file = "projectiles/fireball/projectile.json", direction = 180})
local drop = create("obj_blood_splatter", 320, 200, {z = 30})
frames(2)
one.wounds = 50
key.press "escape"
frames(2)
expect(first "obj_pause".game_paused, "a pause")
local shot_x, drop_z = shot.x, drop.z
frames(60)
expect(shot.x == shot_x and drop.z == drop_z, "nothing moves")
expect(one.wounds > 50, "it heals")
key.press "escape"
frames(5)
expect(shot.x < shot_x and drop.z ~= drop_z, "it goes on")
expect(count "obj_shadow_manager" == 1 and count "obj_decal_manager" == 1, "what draws the shadows is awake in its far corner")

-- What its file tells is its own: a map may change it.
expect(one.aggression == -1 and one.fov == 45 and one.is_player == false, "as in its file")
one.e_name, one.wounds = "shy", 100
activate(create("ent_programmer", 0, 0, {e_sort_type = "obj_character", e_prog_target = "shy", e_prog_parm = "armor",
                                         e_prog_value = 99}))
create("obj_projectile", one.x + 40, one.y, {config_file = "projectiles/fireball/projectile.json", direction = 180})
frames(40)
expect(one.armor == 99 and one.wounds == 100 and one.sanity < 100, "its new armour holds")

create("obj_character", 320, 250, {config_file = "characters/coward.json", direction = "inf"})
frames(3)
expect(running(), "a direction may be anything")

-- A file that isn't there, or lacks something, is told of once.
local told = #boxes()
global.config_ignoreerrs = 0
for _ = 1, 3 do
  create("obj_projectile", 320, 250, {config_file = "maps/village/none.json"})
  create("obj_character", 320, 250, {config_file = "maps/village/headless.json"})
  frames(3)
end
expect(#boxes() == told + 2 and boxes()[told + 1]:find("none.json", 1, true) and
       boxes()[told + 2]:find('lacks "sprite.xorigin"', 1, true), "both are")
global.config_ignoreerrs = 1

console "restart"
frames(30)
one = first "obj_character"
expect(count "obj_character" == 1 and math.abs(one.x - x) + math.abs(one.y - y) < 1, "the map begins anew, and they where it has them")

activate(named "on")
wait_until(function() return global.custommap_name:find "empty" end, 600)
frames(60)
expect(room() == "rm_custommap" and count "obj_Player" == 1, "in the next map")
expect(count "obj_character" == 0, "nobody follows from map to map")
