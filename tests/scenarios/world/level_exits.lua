-- Every way out of a level counts, scores and leads on, each in its own way.
require("main_menu").open()

local function enter(settings)
  for name, value in pairs(settings or {}) do global[name] = value end
  go("rm_hall")
  frames(5)
  return first("obj_Player")
end
local function leave_by(exit)
  local player = first("obj_Player")
  create(exit.type, player.x, player.y, exit.with)
  frames(exit.frames or 2)
end

-- In the campaign an exit names the next level and counts once; the score is the arcade's.
enter()
leave_by{type = "obj_changelevel", with = {next_level = "rm_level_organ"}}
expect(first("obj_controller").level_completed, "the level is finished")
expect(global.level_next == "rm_level_organ" and count("obj_changelevel") == 0, "the exit led on and is gone")
expect(service("STAT_LEVELS") == 1 and global.arcade_score == 0, "one level more, no score")

enter()
global.level_next = "rm_level_cave"
leave_by{type = "obj_changelevel", with = {next_level = "rm_level_nowhere"}}
expect(global.level_next == "rm_level_cave", "an exit to nowhere leads where the level led anyway")
expect(log():find("rm_level_nowhere", 1, true), "and its maker is told")
leave_by{type = "obj_changelevel"}
expect(global.level_next == "rm_level_cave", "so does one that names nothing")

-- The steam machine stays and counts once.
local levels = service("STAT_LEVELS")
enter()
leave_by{type = "obj_steammachinetrigger", frames = 5}
expect(global.level_next == "rm_level_factory" and service("STAT_LEVELS") == levels + 1, "to the factory, counted once")
expect(count("obj_steammachinetrigger") == 1, "the machine stays")

-- Cheaters get their score but no statistics.
enter{gamemode_arcade = true, arcade_score = 0}
global.achiev_stat_Cheated = true
leave_by{type = "obj_deathrunTrigger"}
expect(service("STAT_LEVELS") == levels + 1, "no level counts after cheats")
near(global.arcade_score, 1000, 1, "the score of a level")
expect(global.gamemode_deathrun == 1, "a lap")
global.achiev_stat_Cheated, global.arcade_score = false, 0
enter()
global.level_lantern = true
leave_by{type = "obj_changelevel"}
expect(global.arcade_score == 2000, "lantern levels are worth twice as much")

-- A cube that leads nowhere tells its maker once, not in each frame.
local finder = enter()
create("obj_illusionary_devilbox", finder.x, finder.y, {next_level = "rm_level_lost"})
frames(2)
key.press "enter"
wait_until(function() return first "obj_level_end" end, 120)
expect(select(2, log():gsub("rm_level_lost", "")) == 1, "one warning for a cube")

-- In a custom map an exit is a hole that ends the run, in its middle.
global.gamemode_custommap, global.gamemode_deathrun, global.arcade_score = true, 3, 0
local player = enter()
create("obj_changelevel", player.x + 60, player.y, {image_xscale = 3, image_yscale = 2})
frames(1)
local hole = first("obj_arcadeVoid")
expect(hole and hole.x == player.x + 60 + 24 and hole.y == player.y + 16 and hole.image_xscale == 1,
       "the zone turned into a hole at its centre")
destroy(hole)
leave_by{type = "obj_steammachinetrigger"}
expect(global.arcade_finish and playing("sound_FX_arcadeVoidOut"), "so did the steam machine, and it took the player")
expect(service("STAT_DEATHRUN") == 3, "the best run so far")
local custom_levels = service("STAT_CUSTOMLEV")
leave_by{type = "obj_arcadeVoid"}
near(global.arcade_score, 1000, 1, "a second hole does nothing any more")
expect(service("STAT_CUSTOMLEV") == 1 and global.sequence_enabled, "the finish runs and has counted the map")

-- Three seconds of static under a fading flash, then the figures of the run.
local waited = wait_until(function() return room() == "rm_menu_totalstats" end, 300)
near(waited, 181, 6, "frames until the figures")
expect(log():find("LEVEL_FINISHED", 1, true), "the level counts as finished")
expect(not global.arcade_finish and not global.sequence_enabled, "nothing of the finish remains")

-- An exit that a map brings up under the player's feet is no hole yet, and ends the run all the same.
for _, exit in ipairs{"obj_changelevel", "obj_steammachinetrigger"} do
  player = enter{arcade_finish = false}
  create("ent_spawner", player.x, player.y, {e_name = "maker", e_spawn = exit})
  activate(create("ent_activator", 0, 0, {e_target = "maker", e_delay = 1}))
  frames(4)
  expect(global.arcade_finish and not first("obj_controller").level_completed, exit .. " comes up and leads out")
end

-- The hole has no place in the campaign.
global.gamemode_arcade, global.gamemode_custommap = false, false
enter()
create("obj_arcadeVoid", 100, 100)
frames(2)
expect(count("obj_arcadeVoid") == 0, "no hole in the campaign")
