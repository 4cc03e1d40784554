-- Maps bring things into the world and take them out of it.
local calls = require "calls"
local player = require("hall").open()

local firings = calls "fired"
local function spawner(fields, x, y) return create("ent_spawner", x or 100, y or 100, fields) end

-- An entity and a monster of one name go at once, the target is fired a second later, and the destroyer leaves with it.
local function victims()
  create("ent_node", 0, 0, {e_name = "victim"})
  create("obj_monster_wandering", player.x + 200, player.y, {e_name = "victim"})
end
victims()
local destroyer = create("ent_destroyer", 0, 0, {e_destroy_target = "victim", e_delay = 30, e_target = "fired", e_destroy_self = true, e_sound = "snd_switch"})
activate(destroyer)
expect(not named "victim", "the entity and the monster are gone")
frames(58)
expect(firings() == 0, "not yet a second")
frames(3)
expect(firings() == 1 and count "ent_destroyer" == 0, "a second later")
expect(playing "snd_switch", "who goes is heard to the end")

-- Switched on, it takes what comes.
local gate = create("ent_destroyer", 0, 0, {e_destroy_target = "victim", e_disable = false, e_delay = 5, e_target = "fired"})
activate(gate)
victims()
frames(2)
expect(not named "victim", "what comes later goes, too")
frames(60)
expect(firings() == 0, "a job in every step puts the firing off without end")
activate(gate)
frames(12)
expect(firings() == 1, "until it is switched off")

-- Twelve names; an activation counts twice against circles.
for _, name in ipairs{"a", "b", "c"} do create("ent_node", 0, 0, {e_name = name}) end
local many = create("ent_multidestroyer", 0, 0, {e_destroy_target4 = "a", e_destroy_target10 = "c", e_target = "fired"})
activate(many)
expect(not named "a" and named "b" and not named "c", "two of three")
global.call_in_frame_overflow_ignore = true
for _ = 1, 80 do activate(many) end
expect(firings() == 50, "50 calls fill a frame of 100")
frames(1)

-- All of a type.
local last = create("ent_destroyer", 0, 0, {e_destroy_target = "!Any", e_sort_type = "ent_counter", e_target = "fired"})
activate(last)
expect(count "ent_counter" == 0, "all counters")
firings = calls "fired"

-- A monster that faces the player, drops a key and sets off a relay as it dies.
create("ent_activator", 0, 0, {e_name = "relay", e_target = "fired"})
activate(spawner({e_spawn = "obj_monster_wandering", e_set_dir = "!Player", e_set_drop = "obj_key_brass", e_set_target = "relay", e_set_name = "guard", e_set_tag = "guards"}, player.x + 100.7, player.y))
local guard = named "guard"
expect(guard.x == math.floor(player.x + 100.7) and guard.e_tag == "guards", "on whole pixels")
near(guard.direction, 180, 3, "it faces the player")
local keys = count "obj_key_brass"
create("ent_programmer", 0, 0, {e_activated = true, e_prog_target = "guard", e_prog_parm = "monster_hp", e_prog_value = 0})
frames(5)
expect(count "obj_key_brass" == keys + 1 and firings() == 1, "its key and its last deed")

-- Any variable of the new thing; values keep their kind.
local made = spawner{e_spawn = "ent_storage", e_set_name = "chest", e_set_parameters = true, e_set_parm_01 = "e_number_value07", e_set_value_01 = 5,
                     e_set_parm_20 = "e_string_value20", e_set_value_20 = "007", e_refresh = 60, e_delay = 30, e_target = "fired", e_destroy_self = true}
activate(made)
expect(named "chest".e_number_value07 == 5 and named "chest".e_string_value20 == "007", "filled")
frames(50)
activate(made)
expect(count "ent_storage" == 1 and firings() == 0, "it rests")
frames(12)
expect(firings() == 1 and count "ent_spawner" == 1, "it fires, and leaves")

-- What doesn't exist stands there as such.
activate(spawner{e_spawn = "obj_of_nobody", e_set_name = "error"})
expect(named "error".original_name == "obj_of_nobody", "a red cross")
expect(log():find("ERROR! Object 'obj_of_nobody' not found for 'e_spawn'! In ent_spawner on position x: 100; y: 100", 1, true), "and a word")

-- A secret counts from its creation on.
local goal = global.stats_secrets_goal
local place = spawner{e_spawn = "ent_secret", e_set_name = "secret", e_set_parameters = true, e_set_parm_01 = "e_allowplayerintele", e_set_value_01 = false}
activate(place)
expect(global.stats_secrets_goal == goal + 1, "one more to find")
destroy(named "secret")
expect(global.stats_secrets_goal == goal, "who takes it away takes it back")
activate(place)
global.mod_teleport_current = 0  -- the one that flies
local secret, found = named "secret", global.stats_secrets
global.player_teleport, player.xx = true, player.x + 60
secret.x, secret.y = player.x, player.y
frames(1)
expect(named "secret", "in flight it isn't found")
global.player_teleport = false
frames(2)
expect(not named "secret" and global.stats_secrets == found + 1 and global.stats_secrets_goal == goal + 1, "found, it counts")
expect(service "STAT_SECRETS" == 1 and playing "snd_menu_secret", "and is told of")
activate(place)
named "secret".level_end_block = true
destroy(named "secret")
expect(global.stats_secrets_goal == goal + 2, "a map can take one away that still counts")

-- Damage.
local function hurt(fields)
  global.player_health, global.player_sanity, global.player_toxins = 100, 100, 100
  activate(create("ent_hurt", 0, 0, fields))
  return global.player_health, global.player_sanity, global.player_toxins
end
expect(hurt{} == 90, "ten from the health")
expect(select(2, hurt{e_dmg_type = 1, e_dmg = 30}) == 70 and select(3, hurt{e_dmg_type = 2}) == 90 and hurt{e_dmg_type = 7} == 90, "by type")
expect(hurt{e_dmg = 200, e_dmg_die = false} == 1, "not to death")
global.health_damage_multiplier = 2
expect(hurt{e_dmg_direct = false} == 80, "as the map multiplies it")
global.health_damage_multiplier = 1
expect(hurt{e_dmg = -10} == 110, "below 0 it heals, ")
frames(2)
expect(global.player_health == 100, "up to the full")

-- Everything goes as it is asked for but the game itself.
for _, type in ipairs{"obj_cursor", "obj_pause", "obj_combat_system", "obj_Player", "obj_controller", "obj_gamecontroller", "!Entity"} do
  activate(create("ent_destroyer", 0, 0, {e_destroy_target = "!Any", e_sort_type = type}))
  frames(5)
  expect(running(), "the game goes on without " .. type)
end
expect(count "obj_gamecontroller" == 1 and log():find("asked to destroy the game controller", 1, true), "a typo is told of")
