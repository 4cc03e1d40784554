-- A group of things is put away while the player is far, in a file or in the prefaber itself.
local press = require "press"
require("main_menu").open{files = {["prefab/!prefab_full.tmj/a folder in the way"] = ""}}
go "rm_hall"
frames(10)
local player = first "obj_Player"
local home = {x = player.x, y = player.y}
local function stand(distance)
  player.x = home.x + distance
  frames(3)
end

-- Nobody has found the key or killed the monster: their targets stay quiet.
local alarm = create("ent_counter", 0, 0, {e_name = "alarm", e_counter = 9})
local x, y = player.x - 100, player.y - 40
local group = {
  {"obj_key", {e_name = "a", e_target = "alarm"}}, {"ent_activator", {e_name = "b", e_delay = 2.5}},
  {"ent_door", {e_name = "c"}}, {"obj_monster_exhausted", {e_name = "d", e_target = "alarm", drop = "obj_item_medkit"}},
  {"ent_counter", {e_name = "e", e_counter = 9}}}
for i, thing in ipairs(group) do create(thing[1], x + 30.5 * i, y + 64, thing[2]) end
local function standing()
  local names = ""
  for _, name in ipairs{"a", "b", "c", "d", "e"} do
    for _, thing in ipairs(all "instance") do if thing.e_name == name then names = names .. name end end
  end
  return names
end
frames(1)
named("d").monster_hp = 30
activate(named "e")
local prefaber = create("ent_prefaber", x, y, {e_name = "prefaber", image_xscale = 5, image_yscale = 2, e_pref_mode = 2,
  e_pref_saved_types = "!Entity;!Enemy;obj_pickable;ent_door;!Noone", e_pref_destroy_saved = true,
  e_pref_mode_switching_on_distance = 200, e_pref_activate_on_mode_switching = true})
frames(3)
expect(standing() == "abcde", "nothing happens as long as the player is near: " .. standing())
for visit = 1, 10 do
  stand(400)
  if standing() ~= "" or count "obj_item_medkit" ~= 0 then expect(false, "visit " .. visit .. " leaves " .. standing()) end
  stand(0)
  if standing() ~= "abcde" then expect(false, "visit " .. visit .. " finds " .. standing()) end
end
near(named("b").x, math.floor(x + 61), 0, "they stand where they stood")
expect(named("b").e_delay == 2.5 and named("e").e_term_counter == 1, "and are as they were")
expect(named("d").monster_hp == 30, "the monster is as badly hurt as before")
expect(alarm.e_term_counter == 0, "nobody has taken it for dead")

-- A game may begin far from a group, which nobody has put away yet.
stand(400)
create("ent_prefaber", home.x, home.y, {e_pref_mode = 2, e_pref_mode_switching_on_distance = 200, e_pref_activate_on_mode_switching = true,
  e_pref_destroy_saved = true, e_name = "later"})
frames(3)
stand(0)
expect(not log():find("contains an empty string", 1, true), "that is no mistake")
destroy(named "later")

-- What is put away goes along with a saved game.
stand(400)
global.game_freeze, global.game_save_slot, global.game_save_block = true, 0, true
wait_until(function() return not global.game_save_block end, 100)
press("escape", "down", "enter", "down")
key.press "enter"
wait_until(function() return global.game_loading_progress end, 5)
frames(10)
expect(standing() == "", "still away")
player = first "obj_Player"
stand(0)
frames(100)  -- what the camera hasn't reached yet sleeps
expect(standing() == "abcde" and named("d").monster_hp == 30, "and back as they were")

-- Into a file. Nothing goes that isn't kept.
prefaber = named "prefaber"
prefaber.e_pref_mode_switching_on_distance, prefaber.e_pref_activate_on_mode_switching = 0, false
local function save_into(name)
  prefaber.e_pref_file, prefaber.e_pref_mode = name, 1
  activate(prefaber)
end
save_into "camp"
expect(boxes()[#boxes()]:find("should have \"!prefab\"", 1, true) and standing() == "abcde", "a wrong name saves nothing")
save_into "!prefab_full"
expect(boxes()[#boxes()]:find("Can't save in to file", 1, true) and standing() == "abcde", "nor does a full disk")
frames(5)
local drawn = [[{"tiledversion": "1.10.2", "layers": []}]]
write("prefab/!prefab_camp.tmj", drawn)
save_into "!prefab_camp"
expect(standing() == "" and read "prefab/!prefab_camp.tmj" ~= drawn, "a good one does")
prefaber.e_pref_mode = 0
activate(prefaber)
expect(standing() == "abcde", "and gives it back")
destroy(named "c")
save_into "!prefab_camp"
prefaber.e_pref_mode = 0
activate(prefaber)
expect(standing() == "abde", "a file that was written anew is read anew")
local drawn_again = drawn .. "\n"
write("prefab/!prefab_camp.tmj", drawn_again)
save_into "!prefab_camp"
expect(read "prefab/!prefab_camp.tmj.backup" == drawn, "what stood there before, drawn by its maker, isn't lost")
expect(read "prefab/!prefab_camp.tmj.backup2" == drawn_again, "nor is what they have drawn since")
