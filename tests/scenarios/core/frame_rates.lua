-- The game is as quick at every frame rate that players can choose. Prints how long each thing takes, or how far it gets.
local hall = require "hall"
local press = require "press"
local rates = {30, 60, 144, 240}

local player, fps
local function play(seconds, each_frame)
  for _ = 1, math.floor(seconds * fps + 0.5) do
    if each_frame then each_frame() end
    frames()
  end
end
local function seconds_until(done) return wait_until(done, 20 * fps) / fps end

-- What is heard of the player's feet in ten seconds on stone.
local function steps()
  local heard, sounding = 0, {}
  local function listen()
    for i = 1, 4 do
      local sounds = playing("snd_step_stone" .. i)
      if sounds and not sounding[i] then heard = heard + 1 end
      sounding[i] = sounds
    end
  end
  for _, way in ipairs{"s", "w", "s", "w", "s", "w", "s", "w", "s", "w"} do
    key.hold(way)
    play(1, listen)
    key.release(way)
  end
  return heard
end

local rows = {
  {"steps in ten seconds of a walk", function()
    create("obj_dev_materials_stone", player.x - 100, player.y - 100, {image_xscale = 10, image_yscale = 10})
    global.config_controls = 2
    return steps()
  end},
  {"a line with three full stops is typed, s", function()
    local box = create("ent_dialogue", 0, 0, {e_text_page0 = "No. Go. Now. Run."})
    activate(box)
    local seconds = seconds_until(function() return box.draw_char == 17 end)
    destroy(box)
    return seconds
  end},
  {"a scene sends the player 60 pixels at a speed of its own, s", function()
    create("ent_waypoint", player.x + 60, player.y, {e_name = "there"})
    local scene = create("ent_sequencer", 0, 0,
                         {e_sequence = true, e_move_player = "there", e_move_player_type = 4, e_move_player_spd = 0.8})
    activate(scene)
    return seconds_until(function() return not scene.e_progress end)
  end},
  {"sneaking past a monster for a second costs", function()
    key.hold "control"
    key.hold "d"
    global.config_controls, global.no_auto_heal_sanity, global.player_sanity = 2, true, 100
    play(1, function() player.scary_crawling = true end)
    key.release "d"
    key.release "control"
    return 100 - global.player_sanity
  end},
  {"a spawn of Claudia jumps in ten seconds", function()
    local spawn = create("obj_monster_spawn_claudia", player.x - 100, player.y - 60, {spd = 0})
    local jumps, frame = 0, 0
    play(10, function()
      if spawn.image_indexx < frame then jumps = jumps + 1 end
      frame = spawn.image_indexx
    end)
    destroy(spawn)
    return jumps
  end},
  {"bolts in a full charge of plasma", function()
    global.config_controls, global.inventory_plasma, global.current_spell = 0, true, 2
    key.hold "e"
    play(2)
    key.release "e"
    local bolts = 0
    play(1.5, function()
      for _, bolt in ipairs(all "obj_plasmaball") do bolts = bolts + 1; destroy(bolt) end
    end)
    return bolts
  end},
  {"what a map sends off flies in a second, pixels", function()
    local thing = create("ent_decor", player.x, player.y, {e_name = "flier"})
    activate(create("ent_movement", 0, 0, {e_slave = "flier", e_move_type = 2, e_move_dir = 0, e_move_spd = 2}))
    local from = thing.x
    play(1)
    return thing.x - from
  end},
  {"doors mistrust who has teleported, s", function()
    global.player_is_suspected_in_teleportation = 30
    return seconds_until(function() return global.player_is_suspected_in_teleportation == 0 end)
  end},
  {"the camera is ten pixels from where the player has been put, s", function()
    local level = first "obj_controller"
    global.config_camera = 1
    hall.stand_at(player.x + 300, player.y)
    return seconds_until(function() return player.x - level.x < 10 end)
  end},
  {"one blow at a friend in chains costs of her mind", function()
    local friend = create("obj_interact_chainGestas", player.x + 12, player.y)
    global.config_controls, global.inventory_melee, global.current_spell = 2, true, 0
    global.no_auto_heal_sanity, global.player_sanity = true, 100
    mouse.move(friend.x - global.camera_x, friend.y - global.camera_y)
    play(0.2)
    mouse.hold "left"
    play(0.2)
    mouse.release "left"
    play(1)
    destroy(friend)
    return 100 - global.player_sanity
  end},
  {"a swipe of a finger moves the cursor, pixels", function()
    global.config_camera = 1
    touch.down(0, 180, 100)
    play(0.1)
    local cursor, way = first "obj_Cursor", 0
    local from = cursor.x - global.camera_x
    play(0.2, function()
      way = way + 60 / (0.2 * fps)
      touch.down(0, 180 + way, 100)
    end)
    local moved = cursor.x - global.camera_x - from
    touch.up(0)
    play(0.1)
    return moved
  end},
  {"flashes of the lift's red lamp in ten seconds", function()
    local lamp = create("ent_light", player.x, player.y,
                        {e_activated = true, e_light_color = 255, e_light_pulse = 0.03, e_light_minAlpha = 0.15})
    local flashes, grew, before = 0, false, 1
    play(10, function()
      if grew and lamp.e_light_alpha < before then flashes = flashes + 1 end
      if lamp.e_light_alpha ~= before then grew = lamp.e_light_alpha > before end
      before = lamp.e_light_alpha
    end)
    destroy(lamp)
    expect(flashes <= 30, "no more than three red flashes a second")
    return flashes
  end},
  {"a lantern turns in a tenth of a second, degrees", function()
    global.difficulty, global.flashlight = 2, true
    local lantern = create("obj_monster_lantern", player.x + 60, player.y, {direction = 0})
    play(0.1)
    local turned = math.abs((lantern.direction + 180) % 360 - 180)
    destroy(lantern)
    return turned
  end},
  {"big lights in a flash of the revival", function()
    global.no_auto_heal_sanity, global.player_sanity = true, 0
    wait_until(function() return room() == "rm_level_personalHell" end, 10 * fps)
    play(0.2)
    local heart = first "obj_personal_heart"
    hall.stand_at(heart.x - 60, heart.y + 50)
    play(3)
    key.press "enter"
    local most = 0
    play(1.5, function() most = math.max(most, count "obj_light_big") end)
    return most
  end},
  {"a key that is held for a second takes from the red of a colour", function()
    go "rm_menu_main"
    frames(5)
    press("enter", "up", "enter", "down", "down", "down", "down", "enter")
    press("enter", "down", "enter", "down", "b")
    local red = global.customplayer_body_color & 255
    key.hold "a"
    play(1)
    key.release "a"
    press("down", "down", "down", "enter", "escape", "escape")
    return red - (global.customplayer_body_color & 255)
  end},
  {"a new game fades in, s", function()
    go "rm_menu_main"
    frames(5)
    press("enter", "enter")
    key.press "enter"
    return seconds_until(function() return room() == "rm_level_intro" end)
  end},
}

rows[#rows + 1] = {"steps in ten seconds of a walk in the new core", function()
  start{fps = fps, files = {["config/nocthera_preferences.nconf"] = "[Misc]\nNew Core Test=\"1\"\n"}}
  wait_until(function() return room() == "rm_newcore_test" end, 10 * fps)
  play(0.5)
  for _, other in ipairs(all "obj_character") do  -- they wander by chance, and are heard as well
    if other.name ~= "seeker" then destroy(other) end
  end
  return steps()
end}

local measured = {}
for _, rate in ipairs(rates) do
  fps = rate
  player = hall.open{fps = rate}
  hall.stand_at(300, 400)
  for i, row in ipairs(rows) do
    measured[i] = measured[i] or {}
    measured[i][rate] = row[2]()
  end
end

print(string.format("%-66s %6d %6d %6d %6d", "", table.unpack(rates)))
for i, row in ipairs(rows) do
  local as_usual, line = measured[i][60], string.format("%-66s", row[1])
  for _, rate in ipairs(rates) do
    line = line .. string.format(" %6.2f", measured[i][rate])
    near(measured[i][rate], as_usual, 0.05 * as_usual, row[1] .. " at " .. rate)
  end
  print(line)
end
