-- During sorcery the souls of the dead show; the use key saves one, and only once.
local player = require("hall").open()
global.player_sanity, global.player_maniac_score = 50, 4
local corpse = create("obj_corpse", player.x + 20, player.y, {sprite_index = "spr_MonsterDeath"})

key.press("enter")
frames(2)
expect(global.stats_soulsave_total == 0, "without sorcery there is nothing to save")

global.sorcery_progress = true
first("obj_controller").sorcerySeconds = 0
frames(1)
local before = global.player_sanity
key.press("enter")
frames(1)
near(global.player_sanity, before + 6, 0.5, "a saved soul comforts")
near(global.player_maniac_score, 1.3, 0.01, "and calms")
expect(global.stats_soulsave_total == 1 and service("STAT_SOUL_SAVE") == 1, "it counts")
key.press("enter")
frames(1)
expect(global.stats_soulsave_total == 1, "it can't be saved twice")
wait_until(function() return not corpse.soul_existence end, 160)
