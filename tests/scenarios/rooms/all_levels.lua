-- Every level can be entered and left: the player stands on its floor, and a way out leads on.
require("main_menu").open()
local levels = {
  {"intro", "rm_level_mansion"}, {"mansion", "rm_level_industrial"}, {"industrial", "rm_level_cave"},
  {"cave", "rm_level_crystal"}, {"crystal", "rm_level_graveyard"}, {"graveyard", "rm_level_factory"},
  {"factory", "rm_level_cathedral"}, {"cathedral", "rm_level_pandemonium"}, {"pandemonium", "rm_level_organ"},
  {"organ", "rm_level_final"}, {"final", "rm_level_outro"}, {"outro", "rm_credits"}, {"balet", "rm_level_cave"},
}
-- Here the test of a level's completion gathers everything.
local gathering = {
  mansion = {398, 1195}, industrial = {95, 113}, cave = {195, 185}, crystal = {1530, 120}, graveyard = {1570, 175},
  factory = {1324, 740}, cathedral = {207, 165}, pandemonium = {1775, 852},
}
for _, level in ipairs(levels) do
  local name = "rm_level_" .. level[1]
  go(name)
  frames(1)
  local plays_itself_out = name == "rm_level_final" or name == "rm_level_outro"
  expect(plays_itself_out or count "obj_changelevel" + count "obj_steammachinetrigger" >= 1, "a way out of " .. name)
  frames(20)
  local player = first("obj_Player")
  expect(room() == name and player and player.player_in_zone and not player.player_stuck, "the player stands in " .. name)
  expect(global.level_next == level[2], name .. " leads to " .. level[2])
  if gathering[level[1]] then
    player.x, player.y = table.unpack(gathering[level[1]])
    player.xx, player.yy = player.x, player.y
    frames(3)
    expect(player.player_in_zone and not player.player_stuck, "one can stand where all is gathered")
  end
end
for _, name in ipairs{"rm_monstertest", "rm_devroom", "rm_level_personalHell"} do
  go(name)
  frames(20)
  expect(room() == name, "one can visit " .. name)
end
expect(#boxes() == 0, "nothing is wrong with any: " .. table.concat(boxes(), "\n"))
