-- The first who had done her nothing: she says what their death has cost her, and then what gives some of it back.
local hall = require "hall"
local player = hall.open()

local had_done_nothing, gives_some_back = 123, 124
local says = require("talks").says
local function kill_somebody_weeping()
  local weeping = create("obj_monster_exhausted", player.x - 60, player.y, {monster_hp = 1})
  create("obj_fireball", weeping.x, weeping.y, {dmg = 50})
  frames(4)
end
local function pick_up_a_plant()
  create("obj_item_plant", player.x, player.y, {e_auto_pickup = true})
  frames(30)
end
local function hear_out() wait_until(function() return not (says(had_done_nothing) or says(gives_some_back)) end, 900) end

pick_up_a_plant()
expect(not says(gives_some_back), "nothing was taken yet")
kill_somebody_weeping()
expect(says(had_done_nothing), "it had done her nothing")
hear_out()
kill_somebody_weeping()
expect(not says(had_done_nothing), "she knows it now")
pick_up_a_plant()
expect(says(gives_some_back), "a plant gives some of it back")
hear_out()
pick_up_a_plant()
expect(not says(gives_some_back), "and that, too, she says once")

-- A soul that is torn apart costs nearly all of it.
local tore_a_soul_apart = 134
for _, corpse in ipairs(all "obj_corpse") do destroy(corpse) end
global.player_sanity = 100
local corpse = create("obj_corpse", player.x - 60, player.y, {sprite_index = "spr_MonsterDeath"})
global.sorcery_progress, first("obj_controller").sorcerySeconds = true, 0
frames(2)
create("obj_fireball", corpse.x, corpse.y, {dmg = 50})
frames(4)
expect(global.stats_soulkill_total == 1 and says(tore_a_soul_apart), "she says what has taken her mind")

global.learn_mercy, global.gamemode_arcade = false, true
kill_somebody_weeping()
expect(not says(had_done_nothing), "nobody talks in the arcade")
