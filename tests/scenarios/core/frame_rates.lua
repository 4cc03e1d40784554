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

local rows = {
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
