-- Map entities set one another off: when, in what order, how often, and whom they find.
local player = require("hall").open{files = {["config/nocthera_preferences.nconf"] = "[Special Settings]\nTrack Entities=3\n"}}

local function entity(type, fields, distance) return create(type, player.x + (distance or 0), player.y, fields) end

-- Calculators that write their letter behind those of all others.
local function writer(letter, distance)
  return entity("ent_calculator", {
    e_name = letter, e_tag = "journal", e_calc_type = 50, e_input_a = "", e_input_b = letter,
    e_output_target = "!Any", e_output_parm = "e_input_a", e_sort_method = 3, e_sort_position = 99,
    e_sort_tag = "journal"}, distance)
end
for i, letter in ipairs{"a", "b", "c", "d", "e"} do writer(letter, 10 * i) end
local function journal()
  local written = named("a").e_input_a
  for _, calculator in ipairs(all "ent_calculator") do calculator.e_input_a = "" end
  return written
end
local function frames_until_written(limit)
  for frame = 1, limit do
    frames()
    if journal() ~= "" then return frame end
  end
end

-- Delays.
local late = entity("ent_activator", {e_delay = 45, e_target = "a"})
frames()
activate(late)
expect(frames_until_written(200) == 90, "45 units are 90 frames")
activate(late)
frames(60)
activate(late)
expect(frames_until_written(200) == 90, "a second activation starts the delay anew")
expect(not frames_until_written(200), "and only one firing follows")
late.e_delay, late.e_activated = 0, true
expect(frames_until_written(2) == 1, "a request is obeyed in the next step")

-- Once only. Refused activations are tracked, too.
local function tracked(name) return select(2, read("entities.log"):gsub("type=ent_activator id=%d+ x=[%d.-]+ y=[%d.-]+ e_name=" .. name .. "\n", "")) end
local once = entity("ent_activator", {e_name = "once", e_refresh = -1, e_target = "b"})
for _ = 1, 3 do activate(once) end
expect(journal() == "b", "a cooldown below 0 accepts one activation ever")
expect(tracked "once" == 3, "three lines tell of three activations")
expect(#global.tracked_entities == 0, "in the file only")
global.config_track_entities = 2
activate(once)
local record = global.tracked_entities[1]
expect(record[1] == "act" and record[3] == once.x and record[5] == "once", "or on the screen")
expect(tracked "once" == 3, "only")
once.e_refresh = 0
activate(once)
expect(journal() == "b", "until it is set to 0 or more")

-- Circles end.
local before = #boxes()
entity("ent_activator", {e_name = "ping", e_target = "pong"})
activate(entity("ent_activator", {e_name = "pong", e_target = "ping"}))
expect(boxes()[before + 1]:find("Call in frame overflow detected :\nin rm_hall\nent_activator(", 1, true), "two that name each other")
frames(2)
before = #boxes()
for _ = 1, 5 do entity("ent_activator", {e_name = "all", e_target = "all"}) end
activate(named "all")
frames(10)
expect(#boxes() == before + 1, "one box tells of 2000 refusals")
for i = 1, 200 do entity("ent_activator", {e_name = "ring" .. i, e_target = "ring" .. i % 200 + 1}) end
activate(named "ring1")
frames(10)
expect(running(), "also a ring of 200 ends")

-- Whom a target name finds.
local function found(fields)
  local finder = entity("ent_activator", fields)
  activate(finder)
  destroy(finder)
  return journal()
end
local tag = {e_target = "!Any", e_sort_tag = "journal", e_sort_position = 2}
local function sorted(method, more)
  local fields = {e_sort_method = method}
  for name, value in pairs(tag) do fields[name] = value end
  for name, value in pairs(more or {}) do fields[name] = value end
  return found(fields)
end
expect(sorted(3) == "ab", "up to two, the nearest first")
expect(sorted(4) == "ed", "or the furthest")
expect(sorted(1) == "b" and sorted(2) == "d", "the second alone")
expect(sorted(1, {e_sort_position = 9}) == "", "no ninth among five")
expect(#sorted(5) == 2, "any two")
expect(sorted(3, {e_sort_radius = 10}) == "a" and sorted(3, {e_sort_radius = -30}) == "cd", "within a distance, or beyond")
expect(sorted(1, {e_sort_ox = 60}) == "d", "seen from another place")
expect(sorted(3, {e_target = ""}) == "" and found{e_target = "!Any"} == "", "no name, and a name that nobody has")

-- Many targets at once.
local many = entity("ent_multimanager", {e_targ0 = "d", e_targ3 = "b", e_targ10 = "c", e_target = "a"})
activate(many)
expect(journal() == "dbca", "slots in their order, then the target")
local any = entity("ent_randomizer", {e_targ2 = "c", e_target = "a"})
for _ = 1, 2 do activate(any) end
expect(journal() == "ca", "one of the slots, once")

-- Counting.
local function counted(fields)
  fields.e_target = "a"
  local counter = entity("ent_counter", fields)
  for _ = 1, 9 do activate(counter) end
  return #journal()
end
expect(counted{e_counter = 3, e_refresh = 0} == 3, "every third")
expect(counted{e_counter = 3} == 1, "once, unless told otherwise")
expect(counted{e_counter = 3, e_counter_reset = false, e_refresh = 0} == 7, "the third and all that follow")

-- Chance.
local function passed(fields)
  fields.e_target = "a"
  local dice = entity("ent_dice", fields)
  frames()
  for _ = 1, 90 do activate(dice) end
  return #journal()
end
expect(passed{e_dice_percent = 0} == 0 and passed{e_dice_percent = 250} == 90, "never, and always")
near(passed{}, 45, 15, "one side of a die with one more")
near(passed{e_dice_percent = 20}, 18, 12, "20 in a hundred")
