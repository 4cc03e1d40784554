-- What the arcade pays floats up where it was earned.
require("main_menu").open()
global.gamemode_arcade = true
go("rm_hall")
frames(60)
local player = first("obj_Player")
local red, green, cyan = 0x0000ff, 0x00ff00, 0xffff00
local function shown()
  local texts = {}
  for _, number in ipairs(all("obj_score_number")) do texts[number.text] = number end
  return texts
end

global.pain_start = true
frames(1)
local pain = shown()["-10"]
expect(pain and pain.col == red, "a wound costs ten points, in red")
frames(98)
expect(not pain.gone and player.y - pain.y > 3.9, "they float up by four pixels")
frames(2)
expect(count("obj_score_number") == 0, "and are gone after fifty units")

create("obj_item_fireball", player.x, player.y, {e_auto_pickup = true})
frames(1)
local award, name = shown()["40"], shown()["Fireball collected"]
expect(award and award.col == green, "what was found is paid in green")
expect(name and name.col == cyan and name.ystart - award.ystart == 8, "above its name")

frames(100)
create("obj_item_bandage_blue", player.x - 6, player.y, {e_auto_pickup = true})
create("obj_item_fireball", player.x, player.y, {e_auto_pickup = true})
create("obj_item_plasma", player.x + 6, player.y, {e_auto_pickup = true})
frames(1)
local lines, named_at = {}, {}
for _, number in ipairs(all("obj_score_number")) do
  local text, y = number.text, number.y
  expect(not named_at[text] or named_at[text] == y, "the first plasma counts twice and is named in one place")
  if text:find "%a" and not named_at[text] then lines[#lines + 1], named_at[text] = y, y end
end
table.sort(lines)
for i = 2, #lines do expect(lines[i] - lines[i - 1] > 15, "what is found at once is named one above the other") end

-- Monsters' health shows in the arcade to whoever wants to see it.
for _, wanted in ipairs{true, false} do
  global.config_healthbars = wanted
  frames(2)
  expect(first("obj_controller").hud_term_monsterhp == wanted, "health bars: " .. tostring(wanted))
end

frames(100)
global.gamemode_arcade, global.arcade_score = false, 0
create("obj_item_fireball", player.x, player.y, {e_auto_pickup = true})
frames(3)
expect(count("obj_score_number") == 1 and global.arcade_score == 0, "the story tells the name alone")

-- A stab that kills is paid twice, in one sum.
global.gamemode_arcade, global.config_controls = true, 0
global.inventory_melee, global.mod_melee_knife, global.current_spell = true, true, 0
frames(100)
player.x, player.y, player.xx, player.yy = 300, 400, 300, 400
create("obj_monster_wandering", player.x + 16, player.y, {monster_hp = 1})
frames(2)
global.arcade_score = 0
key.hold("e")
frames(30)
key.release("e")
wait_until(function() return count("obj_monster_wandering") == 0 end, 20)
local sum = shown()["25+35"]
expect(sum and sum.col == green, "25 for the blow and 35 for the death")
near(global.arcade_score, 60, 0.1, "the score is 60 higher")
