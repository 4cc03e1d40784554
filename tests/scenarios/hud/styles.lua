-- The styles of the HUD in story and arcade, in an old and a wide window, with the keys of a map, one of them used up.
local blue, moss = 0xc08040, 0x40a060
local with_portrait, without_portrait = {1, 2, 6, 7}, {3, 4, 5}

local function show(name, styles)
  for _, style in ipairs(styles) do
    global.config_hud = style
    frames(1)
    screenshot(("%s_%d.png"):format(name, style))
  end
end

for _, window in ipairs{{name = "4x3", 640, 480}, {name = "16x9", 854, 480}} do
  require("main_menu").open{display = {window[1], window[2]}}
  for _, mode in ipairs{"story", "arcade"} do
    local arcade = mode == "arcade"
    global.gamemode_arcade = arcade
    go("rm_hall")
    frames(20)
    global.inventory_melee, global.mod_melee_knife = true, true
    global.inventory_fireball, global.inventory_teleport, global.current_spell = true, true, 1
    global.inventory_sorcery, global.inventory_shaft = 2, 3
    global.inventory_key_brass = true
    global.inventory_key_custom = {blue, moss}
    frames(1)
    expect(#first("obj_controller").hud_key_custom == 2, "the keys have their places")
    global.inventory_key_custom = {moss}
    global.gamemode_deathrun, global.gamemode_randomrun = arcade and 3 or 0, arcade
    global.player_sanity, global.player_toxins, global.player_health = 85, 40, 60
    show(window.name .. "_" .. mode, with_portrait)
    if window.name == "4x3" then show(window.name .. "_" .. mode, without_portrait) end
    expect(#first("obj_controller").hud_key_custom == 2, "also the one that a door has taken")
    global.gamemode_deathrun, global.gamemode_randomrun = 0, false
  end
end
