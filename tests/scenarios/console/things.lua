-- Map makers deal the things of a level anew, exchange them, and change what random runs draw.
local answers = require "answers"
local works, told = answers.works, answers.told
require("main_menu").open()
go "rm_level_mansion"
frames(10)
console "sv_cheats"
local function places(type_name)
  local taken, kinds = {}, {}
  for _, thing in ipairs(all(type_name)) do
    local place = thing.x .. " " .. thing.y
    taken[#taken + 1] = place
    kinds[place] = thing.type
  end
  table.sort(taken)
  return table.concat(taken, ", "), kinds
end

works "show items"  -- all are awake, until the next frame
local before, kinds = places "obj_item"
local items = global.stats_items
expect(works "shuffle obj_item", "shuffled")
local after, other_kinds = places "obj_item"
expect(before == after and #before > 50, "the same places")
local changed = 0
for place, kind in pairs(kinds) do if other_kinds[place] ~= kind then changed = changed + 1 end end
expect(changed > 3, "other things lie there")
frames(5)
expect(global.stats_items == items, "nobody has found one")

expect(works "shuffle obj_enemy_base -keep monster_hp spawnhp", "as the help says")
create("obj_item_plant", 100, 100)
create("obj_key", 120, 100)
expect(not works "shuffle obj_item obj_key -keep nothing_here" and told 'doesn\'t have "nothing_here" property', "missing")
expect(works "shuffle obj_item obj_key -keep nothing_here=zerro" and first "obj_item".nothing_here == 0, "zero stands in")
expect(not works "shuffle obj_item obj_nobody" and told "Shuffle aborted. There is no object", "unknown")

-- What the old ones carried lies there.
local old = create("obj_monster_wandering", 400, 400, {drop = "obj_item_megahealth"})
for _, kind in ipairs{"monster_wandering", "monster_lost", "item_megahealth"} do
  expect(works("replace obj_" .. kind), "one type alone only wakes")
end
local megahealths, wanderers = count "obj_item_megahealth", count "obj_monster_wandering"
local lost = count "obj_monster_lost"
expect(works "replace obj_monster_wandering obj_monster_lost", "replaced")
expect(count "obj_monster_wandering" == 0 and count "obj_monster_lost" == lost + wanderers, "one for one")
expect(count "obj_item_megahealth" == megahealths + 1, "it carried something")
works "replace obj_item_plant"
local plants = count "obj_item_plant"
local keys = count "obj_key"
expect(works "replace obj_item_plant obj_item_plant obj_key" and count "obj_key" == keys + plants, "each thing once")
keys = count "obj_key"
expect(works "replace obj_key obj_item_plant obj_key" and count "obj_key" == keys, "also by themselves, and only once")
expect(not works "destroy instance" and first "obj_Player", "nobody destroys everything at once")

-- The pools of random runs.
expect(works "loottable monsterlistfly get" and told "right now consist of [ obj_monster_howling ,", "shown")
expect(works "loottable itemlist set obj_item_nuke", "set")
expect(#global.itemlist == 1 and global.itemlist_size == 0, "one is left")
expect(works "loot table itemlist delete obj_item_nuke" and told "empty loot table detected", "none is too few")
expect(global.itemlist[1] == "obj_illusionary_error", "there is always something")
expect(works "loottable itemlist reset" and #global.itemlist == #global.vanilla_itemlist, "as usual")
expect(not works "loottable itemlist add obj_nobody" and not works "loottable keys get" and not works "loottable itemlist",
       "refused")
