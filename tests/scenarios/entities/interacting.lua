-- Things that players use, shoot at and break.
local calls = require "calls"
local player = require("hall").open()

local fired, on, off = calls "fired", calls "on", calls "off"

-- The rules of interact entities, with four frames: what three activations show, the frames as they come, "*" where the
-- target is fired.
local rules = {
  [0] = {"1233*01233*0", "", "1233*01233*0"},
  {"123*", "0123*", "0123*"},
  {"123*", "", ""},
  {"0*123*", "0*123*", "0*123*"},
  {"0*1233*", "", ""},
  {"4*3210*43210*", "", "43210*4321"},
  {"43210*", "3210*", "3210*"},
  {"43210*", "", ""},
  {"43*210*", "3*210*", "3*210*"},
  {"43*210*", "", ""},
  {"1233*", "210*", "1233*"},
  {"1233*", "210", "1233*"},
  {"123", "210*", "123"},
  {"1", "2", "3*"},
  {"1", "2", "3*"},
  {"3", "2", "1"},
  {"3", "2", "1"},
  {"", "", ""},
}
local blocking = {[2] = true, [4] = true, [7] = true, [9] = true, [14] = true, [16] = true}
local function thing(fields)
  fields.e_sprite, fields.e_sprite_frames, fields.e_target = "spr_Door_Indust", 4, "fired"
  return create("ent_interact", 100, 100, fields)
end
local function watched(thing, steps)
  local seen, shown = "", math.floor(thing.e_sprite_image)
  for _ = 1, steps do
    frames()
    local frame, firings = math.floor(thing.e_sprite_image), fired()
    if frame ~= shown or firings > 0 then seen = seen .. frame .. ("*"):rep(firings) end
    shown = frame
  end
  return seen
end
for rule = 0, 17 do
  local one = thing{e_interact_type = rule}
  frames()
  for use, wanted in ipairs(rules[rule]) do
    activate(one)
    local seen = watched(one, 32)
    expect(seen == wanted, ("rule %d, activation %d: %s instead of %s"):format(rule, use, seen, wanted))
  end
  if rule >= 13 and rule <= 16 then activate(one) frames() end
  expect(one.e_block == (blocking[rule] or false), "rule " .. rule .. " blocks or doesn't")
  destroy(one)
  fired()
end
local quick = thing{e_interact_type = 4, e_sprite_anim = 2}
activate(quick)
frames(10)
expect(quick.e_block and quick.e_sprite_image == 3, "a quick one stays at its last frame, too")
destroy(quick)
fired()

-- The player uses it, shoots at it, or neither.
local function press()
  key.press "enter"
  frames(2)
end
-- Lets something fly at the thing, and tells whether it has ended there. A blow is struck on the spot.
local function hit(thing, weapon)
  local blow = weapon:find "attack"
  local shot = create(weapon, thing.x, thing.y - (blow and 0 or 40), {direction = 270, spd = blow and 0 or 6})
  frames(blow and 2 or 20)
  local ended = count(weapon) == 0 and not blow
  for _, left in ipairs(all(weapon)) do
    ended = ended or left.collied
    destroy(left)
  end
  frames(1)
  return ended
end
local function beside(type, fields)
  fields.e_target = "fired"
  return create(type, player.x + 12, player.y, fields)
end

-- Three pulls: on, off, on, and its target each time.
local lever = beside("ent_switch", {e_target_on = "on", e_target_off = "off"})
frames(2)
for pull = 1, 3 do
  press()
  expect(lever.e_sprite_image == pull % 2 and on() == pull % 2 and off() == (pull + 1) % 2 and fired() == 1, "pull " .. pull)
end
expect(playing "snd_switch", "it clicks")
expect(not hit(lever, "obj_fireball") and lever.e_sprite_image == 1, "a shot flies by")
lever.e_shooter = true
expect(hit(lever, "obj_fireball") and lever.e_sprite_image == 0, "unless the switch minds shots")
expect(not hit(lever, "obj_teleball") and not hit(lever, "obj_Slime") and lever.e_sprite_image == 0, "of the player's weapons only")
lever.e_allowtele, lever.e_allowmonsters = true, true
expect(hit(lever, "obj_teleball") and hit(lever, "obj_Slime") and lever.e_sprite_image == 0, "or of all")
lever.e_collision = false
for image = 1, 0, -1 do expect(not hit(lever, "obj_fireball") and lever.e_sprite_image == image, "once by each that flies through") end
fired() on() off()
lever.e_delay, lever.e_refresh = 15, -1
press()
expect(on() == 1 and fired() == 0, "only the common target waits")
frames(30)
press()
expect(fired() == 1 and off() == 0, "and a negative cooldown locks it")
destroy(lever)

-- A blow that isn't stopped sets off one thing at most.
local struck = {beside("ent_switch", {e_shooter = true, e_collied_only_ranged = true}), beside("ent_switch", {e_shooter = true, e_collied_only_ranged = true})}
frames(2)
expect(not hit(struck[1], "obj_knife_attack") and fired() == 1, "one of two")
for _, thing in ipairs(struck) do destroy(thing) end

-- A button is down for a second.
local button = beside("ent_button", {})
frames(2)
press()
press()
expect(button.e_sprite_image == 1 and fired() == 1, "down")
frames(60)
expect(button.e_sprite_image == 0, "up")
button.e_shooter, button.e_allowtele, button.e_refresh = true, true, 0
expect(hit(button, "obj_fireball") and fired() == 1, "by a shot")
expect(not hit(button, "obj_fireball") and hit(button, "obj_teleball") and fired() == 0, "while it is down shots fly by, teleballs end")
frames(120)
expect(button.e_sprite_image == 1, "down for good")
destroy(button)

-- Things that break.
local function broken_by(type, weapon, fields)
  fields.e_target = "fired"
  local thing = create(type, player.x + 100, player.y, fields)
  frames(2)
  local ended, firings = hit(thing, weapon), fired()
  frames(30)
  expect(thing.e_sprite_image >= 5 == (firings == 1), "it shows")
  expect(not hit(thing, weapon) and fired() == 0, "once")
  expect(count "obj_cyclerwall" == 1, "its wall stays")
  destroy(thing)
  return firings == 1, ended
end
local function check(type, weapon, fields, breaks, ends)
  local broken, ended = broken_by(type, weapon, fields)
  expect(broken == breaks and ended == ends, type .. " hit by " .. weapon .. ": " .. tostring(broken) .. ", " .. tostring(ended))
end
check("ent_breakable", "obj_fireball", {}, true, true)
check("ent_breakable", "obj_part_explo_piece", {e_allowplayer = false}, true, true)
check("ent_breakable", "obj_teleball", {}, false, false)
check("ent_window", "obj_Slime", {}, true, true)
check("ent_window", "obj_knife_attack", {}, true, true)
check("ent_window", "obj_gib", {}, true, false)
check("ent_window", "obj_teleball", {}, true, false)
create("ent_window", player.x + 100, player.y, {e_sprite = ""})
frames(2)
expect(count "obj_cyclerwall" == 0, "a window without a picture has no wall")

-- The press that comes just as a scene takes the keys uses nothing more: it would end the scene.
create("ent_node", player.x + 100, player.y, {e_name = "there"})
for pause = 10, 14 do
  local bell = create("ent_interact", player.x + 12, player.y, {e_sprite = "spr_Door_Indust", e_sprite_frames = 4, e_interact_type = 1, e_target = "scene"})
  local scene = create("ent_sequencer", 0, 0, {e_name = "scene", e_sequence = true, e_move_cam = "there", e_move_cam_spd = 0.5})
  frames(2)
  key.press "enter"
  frames(pause)
  key.press "enter"
  frames(60)
  expect(scene.e_progress, "a scene goes on after a second press " .. pause .. " frames later")
  destroy(bell) destroy(scene)
end

-- A press that begins a scene is answered by everything else in reach all the same.
create("ent_button", player.x + 12, player.y, {e_target = "scene"})
local lever = create("ent_interact", player.x + 12, player.y, {e_sprite = "spr_Door_Indust", e_sprite_frames = 4, e_interact_type = 1})
create("ent_sequencer", 0, 0, {e_name = "scene", e_sequence = true, e_move_cam = "there"})
frames(2)
key.press "enter"
frames(2)
expect(global.sequence_enabled and lever.e_sprite_image > 0, "a lever moves with the button that begins a scene")
