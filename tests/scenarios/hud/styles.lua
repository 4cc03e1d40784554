-- The styles of the HUD in story and arcade, in an old and a wide window, with the keys of a map, one of them used up.
local steel_blue, moss = 0xc08040, 0x40a060

for _, window in ipairs{{name = "4x3", 640, 480}, {name = "16x9", 960, 540}} do
  start{args = {"-nologo"}, display = {window[1], window[2]}}
  wait_until(function() return room() == "rm_menu_main" end, 600)
  for _, mode in ipairs{"story", "arcade"} do
    global.gamemode_arcade = mode == "arcade"
    go("rm_entitytest")
    frames(60)
    global.inventory_melee, global.mod_melee_knife = true, true
    global.inventory_fireball, global.inventory_teleport, global.current_spell = true, true, 1
    global.inventory_sorcery, global.inventory_shaft = 2, 3
    global.inventory_key_brass = true
    global.inventory_key_custom = {steel_blue, moss}
    frames(1)
    global.inventory_key_custom = {moss}
    global.player_sanity, global.player_toxins, global.player_health = 85, 40, 60
    for _, style in ipairs{1, 2, 3, 4, 5, 6, 7} do
      global.config_hud = style
      frames(2)
      screenshot(("%s_%s_%d.png"):format(window.name, mode, style))
    end
  end
end
