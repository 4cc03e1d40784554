-- One of everything that can be placed, each with settings of its own, comes back from a saved game as it was. New
-- types take part by themselves: they hang in the gallery.
local games = require "saved_games"
start{args = {"-nologo"}, date = "2026-12-24 12:00"}  -- gifts are there at Christmas
wait_until(function() return room() == "rm_menu_main" end, 900)
global.cheat_notarget, global.cheat_godmode = true, true
go "rm_devroom"
frames(3)
global.game_freeze, global.gamemode_arcade = true, true
for place, kind in ipairs{"obj_corpse", "obj_soul", "obj_event_gift", "obj_monster_spawn_claudia", "obj_gib",
                          "obj_arcadeVoid", "ent_forceload_area"} do
  create(kind, 100 + 40 * place, 100)  -- these have no place on its walls
end

-- What a file tells of an entity can be set by the same name. No sound, picture or mask is called "other", a dialogue's
-- last answer fires at once, prefabers find their own middle, and a delay that runs out after the load fires its entity.
local function stays(name)
  return name:find "^e_" and not (name:find "sound" or name:find "sprite" or name:find "mask" or name:find "^e_temp"
                                  or name:find "distance_offset" or name == "e_timer_delay")
end
for kind, things in pairs(json(games.save(1))[2].rm_devroom_entities) do
  local entity = kind:find "_data$" and first(kind:sub(1, -6))
  for name, value in pairs(entity and things[1] or {}) do
    if stays(name) and type(value) == "number" then entity[name] = value + 1 end
    if stays(name) and value == "" then entity[name] = "other" end
  end
end
global.game_freeze = true
local before = json(games.save(1))
games.load(1)
global.game_freeze = true
local after = json(games.save(2))

local function runs_on(path)
  for _, word in ipairs{"[tT]ime", "image", "frame", "rotation", "camera", "cursor_", "controller_", "scriptedSequence_",
                        "gib", "spawn", "Phase", "further.*depth"} do
    if path:find(word) then return true end
  end
end
local by_loading = {["1.achiev_stat_loadOnce"] = true, ["1.observer_storage"] = true}
local compared = 0
local function compare(before, after, path)
  if type(before) == "table" or type(after) == "table" then
    before, after = before or {}, after or {}
    for name, value in pairs(before) do compare(value, after[name], path .. name .. ".") end
    for name, value in pairs(after) do if before[name] == nil then compare(nil, value, path .. name .. ".") end end
  elseif not runs_on(path) and not by_loading[path:sub(1, -2)] then
    compared = compared + 1
    if before ~= after then expect(false, ("%s %s became %s"):format(path, before, after)) end
  end
end
compare(before, after, "")
for _, kinds in pairs(before[2]) do
  for name, count in pairs(kinds) do expect(count ~= 0, "the gallery shows one: " .. name) end
end
expect(compared > 3000, "only " .. compared .. " values compared")
