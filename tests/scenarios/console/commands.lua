-- Commands with arguments, as a developer types them.
require("main_menu").open()
go "rm_hall"
frames(20)
local told = require("answers").told
local function works(line)
  console(line)
  local result = global.last_console_command_result
  for _ = 1, 4 do if global.game_freeze then frames() end end  -- until the boxes have closed
  return result
end

-- They serve nobody before they are switched on.
expect(not works "spawn obj_item_plant 100 100" and told '"complex commands" are not enabled!', "refused with a warning")
expect(not works "level sv_cheats" and told "You can't use this command manually", "that is for maps")
expect(works "SV_cheats" and global.game_disable_achievements and not global.achiev_stat_Cheated, "switched on")
expect(told 'Enabling "complex commands"', "the player is warned")
expect(works "sv_cheats" and told "Refreshing cache", "again")
expect(table.concat(global.game_events_log, " "):find "com_com_init_manual com_com_refresh_mamual", "for the crash report")

-- Spawning.
console "spawn obj_item_plant 100 100"
local plant = first "obj_item_plant"
expect(plant and plant.x == 100 and plant.y == 100, "a plant stands where it was asked for")
expect(global.achiev_stat_Cheated and global.observer_storage & 256 == 256, "the game is marked")
expect(works 'sp ent_counter ~ ~40 e_name="A\\ b=c" image_blend=#0000ff myvar=true', "with properties")
local counter, player = first "ent_counter", first "obj_Player"
expect(counter.x == player.x and counter.y == player.y + 40, "from the player")
expect(counter.e_name == "a b=c" and counter.image_blend == 16711680 and counter.myvar == 1, "they are set")
expect(works "spawn obj_controller" and count "obj_controller" == 1, "a second controller leaves")
for line, fault in pairs{
  ["spawn obj_item_plant direction=90"] = "type convertion of the x or y",
  ["spawn obj_no_such 1 1"] = 'There is no object with name "obj_no_such"',
  ["spawn obj_item_plant ^ ^ oops"] = "Equal sign (=) missing",
  ["spawn obj_item_plant ^ ^ =1"] = "Equal sign (=) missing",
  ["spawn obj_item_plant ^ ^ spd=1x"] = "Setting of variable failed",
  ["spawn obj_item_plant ^ ^ image_blend=#xyz"] = "Color convertion error",
} do
  expect(not works(line) and told(fault), line)
end
frames(5)
expect(works "spawn" and told "sp obj_shaft" == nil and told "spawn obj_shaft 500 800", "a bare word shows its help")

-- Globals.
expect(works "global set level_lightmap #0000ff" and global.level_lightmap == 16711680, "a colour")
global.arcade_score = 12
expect(not works "global set arcade_score 12x" and global.arcade_score == 12, "no number")
expect(works 'g set My_Own "two\\ words"' and global.my_own == "two words", "a new one")
expect(works "g get my_own" and told 'global "my_own" have value "two words". typeof is "string"', "shows it")
expect(works "g get nothing_here" and told 'There is no global with name "nothing_here"!', "a missing one")

-- Moving, firing, removing.
player = first "obj_Player"
local x, y = player.x, player.y
expect(works "teleport ~ ~30", "teleport")
near(player.x, x, 0.1, "straight down")
near(player.y, y + 30, 0.1, "by 30")
expect(works "tp" and player.x == first "obj_Cursor".x, "onto the cursor")
expect(not works "tp 10 ten" and told "Something goes wrong in type convertion .Make sure", "no number")
expect(works "tp help" and told "{0}" == nil and told "teleport yourself", "help")

create("ent_counter", 0, 0, {e_name = "Door1", e_counter = 100})
local door = named "Door1"
expect(not works "activate door1" and door.e_term_counter == 0, "names keep their capitals")
expect(works "activate door1 true" and door.e_term_counter == 1, "unless asked otherwise")
expect(not works "activate door1 perhaps" and told "Wrong value in", "perhaps")

frames(3)
expect(not first "obj_item_plant", "the only plant sleeps out of sight")
key.press "f3"
frames()
key.text "destroy obj_item_plant"
frames()
key.press "enter"
frames(2)
expect(count "obj_item_plant" == 1, "it wakes with the world")
frames()
expect(plant.x == nil and not first "obj_item_plant", "and is gone")

-- Pictures for map makers.
for line, file in pairs{["sprite save spr_gibs"] = "saved_sprite_spr_gibs.png", ["character save"] = "saved_character.png"} do
  expect(works(line) and exists(file), "a picture is saved: " .. file)
  write(file, "painted on")
  expect(works(line) and read(file) == "painted on", "whoever has painted on it is asked before it is written over")
end
expect(not works "sprite save spr_no_such" and told "Can't save sprite", "or not")
write("saved_sprite_spr_key.png/in the way", "")
expect(not works "sprite save spr_key", "a picture that can't be written is no success")
