-- A map places one of everything, and gives each thing settings of its own. Saved and loaded, every variable is as it was.
-- New types and new variables take part by themselves.
local tiled = require "tiled"

local function any(words, name)
  for _, word in ipairs(words) do if name:find(word) then return true end end
end

-- Types that no map can play with, and why.
local left_out = {
  "button", "menu", "console", "screen", "logo", "disclaimer", "workshop", "totalstats", "obj_rip", "color_picker",  -- screens
  "controller", "manager", "pause", "level_end", "scriptedSequence", "combat_system", "cache_", "obj_null",  -- steer a level
  "Player$", "Cursor$",  -- there is one already
  "explosion", "ball", "rojectile", "attack", "thunder", "shaft$", "Slime", "Pike$", "Hook", "firework", "red_star", "splash",
  "gib$", "scorch", "explo_piece", "score_number", "obj_gas", "Spawn$", "SpawnL", "snowmanHead",  -- last a moment
  "^obj_entity$", "^obj_enemy_base$",  -- are no things, but what these have in common
}
-- Settings that would end the scene, by their type or alone.
local never_set = {"^f_", "%.e_activated$", "%.e_pref_mode$", "devilbox.used", "sequencer.e_term_move", "%.mark$", "%.persistent$"}

-- Variables that begin anew, and why.
local begin_anew = {
  "%.f_",  -- whoever is there was let in
  "e_temp_", "call_in_frame", "next_activation_time", "trigger.e_term_collied", "%.level_end_block", "secret.got_by_player",
  "dialogue.page", "dialogue.option_", "dialogue.draw_char",  -- this frame's, or worked out from the others
  "wait_timer", "stop_timer", "on_alert", "monsterAtack", "chase_time", "forget_player", "slime", "spd", "%.wpt",  -- hunters lose her
  "image_l?indexx", "%.sprite$", "eye", "visionAlpha", "thunder_index", "soul_term",  -- how it moves
  "snowman%.",  -- comes back whole
  "abel_dance%.", "rave%.",  -- a party is over
  "window.e_refresh",  -- breaks but once
  "lost.index", "lightCustom", "shadow_frame", "christmastree", "rotating", "gear.image", "propeller.*image",  -- run on
}

local kinds, settings = {}, {}
require("main_menu").open()
for line in read("manifest/objects.tsv"):gmatch "[^\n]+" do
  local kind = line:match "^(%a%a%a_[%w_]+)\t"
  if kind and not any(left_out, kind) then kinds[#kinds + 1] = kind end
end
expect(#kinds > 400, "nearly all types: " .. #kinds)

local function open_map()
  local things = {
    {"obj_Player", 40, 40}, {"ent_forceload_area", 0, 0, width = 2080, height = 2080, properties = {e_activated = true}}}
  for i, kind in ipairs(kinds) do
    local properties = {mark = kind}
    for name, value in pairs(settings[kind] or {}) do properties[name] = value end
    things[#things + 1] = {kind, 100 + i % 24 * 80, 100 + i // 24 * 80, properties = properties}
  end
  start{args = {"-map", "maps/all.tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, date = "2026-12-24 12:00",
        files = {["maps/all.tmj"] = tiled.map{width = 130, height = 130, layers = {tiled.things(things)}}}}
  wait_until(function() return room() == "rm_custommap" end, 600)
  global.game_freeze = true
end
local built_in = {"visible", "solid", "image_angle", "image_alpha", "image_blend", "friction", "z", "height"}
local function everything()
  local found = {}
  for _, thing in ipairs(all "instance") do
    if thing.mark then
      local values = {}
      for _, name in ipairs(variables(thing)) do values[name] = thing[name] end
      for _, name in ipairs(built_in) do values[name] = thing[name] end
      found[thing.mark] = values
    end
  end
  return found
end

-- First as they begin, then each otherwise.
open_map()
for kind, values in pairs(everything()) do
  settings[kind] = {}
  for name, value in pairs(values) do
    if any(never_set, kind .. "." .. name) then value = nil end
    if type(value) == "boolean" then settings[kind][name] = not value end
    if type(value) == "number" and value - value == 0 then settings[kind][name] = value + 1 end
    if value == "" then settings[kind][name] = "other" end
  end
end
open_map()

-- What is there as the file is written. A frame passes as it is loaded.
local before
global.game_save_slot, global.game_save_block = 9, true
wait_until(function()
  if global.game_save_block then before = everything() end
  return not global.game_save_block
end, 100)
console "load"
wait_until(function() return global.game_loading_progress end, 10)
wait_until(function() return not global.game_loading_progress end, 10)
local after = everything()

local function same(a, b)
  if type(a) == "number" and type(b) == "number" then return math.abs(a - b) < 0.8 end
  if type(a) ~= "table" or type(b) ~= "table" then return a == b end
  for i = 1, math.max(#a, #b) do if not same(a[i], b[i]) then return false end end
  return true
end
local compared = 0
for kind, values in pairs(before) do
  expect(after[kind], kind .. " is gone")
  for name, value in pairs(after[kind] and values or {}) do
    if not any(begin_anew, kind .. "." .. name) then
      compared = compared + 1
      local now = after[kind][name]
      if not same(value, now) then expect(false, ("%s.%s was %s and is %s"):format(kind, name, value, now)) end
    end
  end
end
expect(compared > 5000, "variables compared: " .. compared)
