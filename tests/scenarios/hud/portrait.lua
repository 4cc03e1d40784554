-- The face in the corner follows the player's condition; the worst that holds shows.
require("main_menu").open()
go("rm_hall")
frames(60)
local level = first("obj_controller")
local function face() return level.hud_portrait:gsub("spr_HUD_", "") end

expect(face() == "Zoz_default", "calm")
global.player_health = 60
frames(2)
expect(face() == "wounds_low", "scratched")
global.player_sanity = 19
frames(1)
expect(face() == "Zoz_panic", "afraid")
level.hud_image_index, global.hud_player_hurt = 0, true
frames(56)
expect(face() == "Zoz_hurt" and global.hud_player_hurt, "a blow hurts for 28 units")
frames(1)
expect(not global.hud_player_hurt, "and is forgotten")
global.player_sanity, global.hud_player_hurt, global.player_infected = 100, true, true
frames(1)
expect(face() == "Zoz_infection", "the darkness hides every other pain")
global.player_infected, level.hud_image_index, global.player_toxins = false, 0, 0
frames(200)
expect(face() == "Zoz_death" and level.hud_image_index // 1 == 11, "death stays as it is")
