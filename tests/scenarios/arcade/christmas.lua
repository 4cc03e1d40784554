-- At Christmas every new level brings a gift and six snowmen; the story's own evening stays undisturbed.
for _, case in ipairs{{"2026-12-20", 0}, {"2026-12-21", 6}, {"2027-01-11", 6}, {"2027-01-12", 0}} do
  local date, snowmen = table.unpack(case)
  require("main_menu").open{date = date .. " 20:00"}
  go "rm_hall"
  local gifts = 0
  for _ = 1, 5 do
    frames(1)
    gifts = math.max(gifts, count "obj_event_gift")  -- far away it soon sleeps
  end
  expect(count "obj_monster_snowman" == snowmen, "snowmen on " .. date)
  expect(gifts == (snowmen > 0 and 1 or 0), "gifts on " .. date)
  if snowmen > 0 then
    go "rm_level_final"
    frames(5)
    expect(count "obj_monster_snowman" == 0, "nobody disturbs the last evening")
    global.gamemode_arcade = true
    go "rm_level_final"
    frames(5)
    expect(count "obj_monster_snowman" == 6, "but in the arcade")
  end
end

-- A snowman comes while nobody looks, strikes whoever stands beside it, loses its head and bursts.
require("main_menu").open{date = "2026-12-24 20:00"}
local function enter()
  go "rm_hall"
  frames(5)
  for _, kind in ipairs{"obj_monster_snowman", "obj_event_gift"} do
    for _, thing in ipairs(all(kind)) do destroy(thing) end
  end
  global.player_health, global.player_sanity = 100, 100
  return first "obj_Player"
end
local player = enter()
local snowman = create("obj_monster_snowman", player.x - 100, player.y, {on_alert = true})
frames(30)
expect(snowman.x == player.x - 100, "it stands while it is seen")
snowman.x = player.x - 300
frames(10)
near(snowman.x, player.x - 280, 1, "and comes while it isn't")
snowman.x = player.x - 22
frames(64)
near(global.player_health, 67, 1, "its blow takes 33")
create("obj_fireball", snowman.x, snowman.y, {dmg = 40, direction = 180})
frames(2)
expect(snowman.ded and count "obj_illusionary_snowmanHead" == 1, "off with its head")
screenshot("snowman.png")
create("obj_fireball", snowman.x, snowman.y, {dmg = 1, direction = 180})
frames(1)
expect(count "obj_monster_snowman" == 0 and count "obj_snowmangib" == 6, "it bursts")
expect(not first "obj_corpse".soul_existence, "it had no soul")

-- The spawn swallows what lies about, and gives it back as it was.
player = enter()
local spawn = create("obj_monster_spawn_claudia", player.x - 100, player.y - 60, {spd = 0})
spawn.spd = 0
local items = global.stats_items_goal
for _, name in ipairs{"a", "b", "c"} do create("obj_item_medkit", spawn.x, spawn.y, {e_name = name, e_target = "x", type = "x"}) end
frames(2)
expect(count "obj_item" == 0 and #spawn.swallowed_objects == 3, "swallowed")
create("obj_fireball", spawn.x, spawn.y)
frames(2)
expect(count "obj_item" == 3 and named "b".e_target == "x" and global.stats_items_goal == items + 3, "given back")

-- Monsters that it touches are torn apart; of a phantom nothing is left.
player = enter()
create("obj_monster_wandering", player.x - 100, player.y - 60)
create("obj_monster_phantom", player.x - 200, player.y - 60)
for _, x in ipairs{100, 200} do create("obj_monster_spawn_claudia", player.x - x, player.y - 60) end
frames(1)
expect(count "obj_enemy" == 0 and count "obj_corpse" == 1, "one of them leaves remains")

-- Not even a gift stops a phantom.
player = enter()
create("obj_event_gift", player.x - 60, player.y)
create("obj_monster_phantom", player.x - 110, player.y)
frames(120)
near(global.player_sanity, 77, 1, "it has reached the player")

-- Nor does one hold up a scene.
player = enter()
create("obj_event_gift", player.x - 100, player.y)
create("obj_abel", player.x - 160, player.y, {e_name = "guest"})
create("ent_waypoint", player.x - 40, player.y, {e_name = "beyond"})
activate(create("ent_sequencer", 0, 0, {e_sequence = true, e_slave_npc = "guest", e_move_npc = "beyond"}))
expect(wait_until(function() return not global.sequence_enabled end, 2000) < 200, "the guest has come")

-- A party.
player = enter()
create("obj_event_gift", player.x + 30, player.y)
frames(1)
key.press "enter"
frames(52)
screenshot("party.png")

-- It ends without her, too, and lets the level's music go on.
player.x, player.xx = player.x - 400, player.x - 400
frames(300)
player.x, player.xx = player.x + 400, player.x + 400
frames(3)
expect(count "obj_event_gift" == 0, "nobody has to wait for it")
