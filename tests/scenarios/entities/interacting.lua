-- Things that players use, shoot at and break.
start{args = {"-nologo"}}
wait_until(function() return room() == "rm_menu_main" end, 600)
go "rm_entitytest"
frames(10)
local player = first "obj_Player"

-- Counters that never reach their goal tell how often they were set off.
local counters = {}
local function calls(name)
  counters[name] = counters[name] or create("ent_counter", 0, 0, {e_name = name, e_counter = 1000000})
  local count = counters[name].e_term_counter
  counters[name].e_term_counter = 0
  return count
end
for _, name in ipairs{"fired", "on", "off"} do calls(name) end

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
    local frame, fired = math.floor(thing.e_sprite_image), calls "fired"
    if frame ~= shown or fired > 0 then seen = seen .. frame .. ("*"):rep(fired) end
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
  calls "fired"
end
