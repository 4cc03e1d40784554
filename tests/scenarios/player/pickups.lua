-- What lies on the floor heals, arms and opens doors.
local player = require("hall").open()
local function take(kind, values)
  values = values or {}
  values.e_auto_pickup = true
  local item = create(kind, player.x, player.y + 8, values)
  frames(1)
  return count(kind) == 0
end

global.player_health = 50
local goal = global.stats_items_goal
expect(take("obj_item_bandage"), "the bandage is taken")
near(global.player_health, 73, 0.6, "and heals")
expect(global.stats_items == 1 and global.stats_items_goal == goal + 1, "it counts")

global.player_health, global.player_toxins, global.player_sanity = 25, 25, 25
take("obj_item_medkit")
near(global.player_health, 45, 0.6, "a medkit cures wounds")
near(global.player_toxins, 35, 0.6, "and poison")
near(global.player_sanity, 25, 0.6, "but no mind")
take("obj_item_plant", {receive_poison = 0})
near(global.player_sanity, 46, 0.6, "a map's plant without poison calms all the same")
global.player_toxins, global.player_sanity = 100, 100

-- Without the use key a thing only shows that it can be taken; with it, it comes.
local bandage = create("obj_item_bandage", player.x + 10, player.y + 8)
frames(10)
expect(count("obj_item_bandage") == 1 and bandage.x == player.x + 10, "it lies there")
global.interaction_down = true
frames(2)
expect(bandage.x < player.x + 10, "it comes")
frames(10)
expect(count("obj_item_bandage") == 0, "and is taken")
global.interaction_down = false

-- From wherever she comes: the picture's middle lies 12 above the thing's place.
local places = {{0, -16}, {11, -11}, {14, 0}, {11, 11}, {0, 16}, {-11, 11}, {-14, 0}, {-11, -11}}
for _, away in ipairs(places) do
  create("obj_item_bandage", player.x - away[1], player.y - away[2] + 12)
  frames(1)
  key.hold("enter")
  frames(20)
  key.release("enter")
  frames(1)
  expect(count("obj_item_bandage") == 0, "taken from " .. away[1] .. ", " .. away[2])
end

-- Also out of a thin door that has shut over it.
local shut = create("obj_doorwall", player.x + 7, player.y - 16, {image_xscale = 0.25})
create("obj_item_bandage", player.x + 13, player.y + 4)
key.hold("enter")
frames(20)
key.release("enter")
expect(count("obj_item_bandage") == 0, "taken out of the door")
destroy(shut)

local ladder = {
  {owned = true, modifier = 0, power = 1}, {owned = true, modifier = 1, power = 1},
  {owned = true, modifier = 2, power = 1}, {owned = true, modifier = 2, power = 1.25},
}
for nth, step in ipairs(ladder) do
  take("obj_item_fireball")
  expect(global.inventory_fireball == step.owned and global.mod_fireball_current == step.modifier and
         global.powerup_fireball == step.power, "fireball " .. nth)
end
expect(global.current_spell == 1, "it is in hand")
take("obj_item_shaft")
expect(global.current_spell == 1 and global.inventory_shaft == 1, "lightning isn't")
take("obj_item_knife"); take("obj_item_wrench")
expect(global.mod_melee_current == 2 and global.mod_melee_knife and global.current_spell == 0, "the last blade is")

expect(take("obj_key_steel"), "a key is taken")
expect(not take("obj_key_steel"), "a second of its kind stays")
global.inventory_key_steel = false
frames(1)
expect(count("obj_key_steel") == 0, "until the first is used")
expect(take("obj_key", {key_color = 255}) and not take("obj_key", {key_color = 255}), "so do keys of one colour")

-- What goes in play sets off its target, also when it has no place here.
local door = create("obj_entity", 0, 0, {e_name = "door"})
goal = global.stats_items_goal
create("obj_item_plant", 300, 300, {e_target = "door", f_difficulty_normal = false})
frames(1)
expect(count("obj_item_plant") == 0 and global.stats_items_goal == goal, "no plant on this difficulty")
expect(door.e_activated, "the door opens")

-- What heals or protects saves even who is dying.
for _, kind in ipairs{"bandage", "medkit", "megahealth", "protection", "personal"} do
  global.player_health = 0
  frames(10)
  expect(take("obj_item_" .. kind), kind .. " revives")
end
