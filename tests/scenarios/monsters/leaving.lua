-- Monsters leave what they carry, and set off their targets, when they go in play; never when the player leaves.
local player = require("hall").open()
global.cheat_godmode = true

local function times_in_log(text)
  local _, times = log():gsub(text, "")
  return times
end

local carrier = create("obj_monster_wandering", player.x - 60, player.y, {drop = "obj_key_brass", direction = 180})
frames(1)
expect(count("obj_key") == 0, "a living monster keeps its key")
create("obj_fireball", carrier.x, carrier.y, {dmg = 100})
frames(2)
expect(count("obj_key") == 1, "a dead one leaves it")

-- What fires itself says so in a box, and a drop of a type that doesn't exist is missed in the log.
create("ent_activator", 100, 100, {e_name = "alarm", e_target = "alarm"})
local function carry(x, y)
  return create("obj_monster_wandering", x, y, {drop = "obj_nonsense", e_target = "alarm", direction = 180})
end
local removed = carry(player.x - 60, player.y)
frames(1)
destroy(removed)
frames(1)
expect(times_in_log("'obj_nonsense' not found") == 1, "the drop is missed")
local alarms = #boxes()
expect(alarms > 0, "the alarm goes off")
expect(first("obj_illusionary_error").original_name == "obj_nonsense", "a sign stands for what doesn't exist")

-- A map can forbid either.
removed = carry(player.x - 60, player.y)
removed.level_end_block = true
frames(1)
destroy(removed)
local item = create("obj_item_bandage", player.x - 60, player.y, {e_target = "alarm", level_end_block = true})
destroy(item)
frames(1)
expect(#boxes() == alarms and times_in_log("'obj_nonsense' not found") == 1, "they go in silence")

for i = 0, 199 do carry(40 + 48 * (i % 20), 90 + 64 * (i // 20)) end
frames(3)
expect(count("obj_monster_wandering") < 150, "most of them sleep")
go("rm_menu_main")
frames(5)
expect(room() == "rm_menu_main", "the player has left")
expect(times_in_log("'obj_nonsense' not found") == 1, "nothing was dropped")
expect(#boxes() == alarms, "nothing was set off")
stop()
