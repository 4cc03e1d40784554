-- A level of the story that becomes a map looks as before: both are seen from far above, in their own light and by day.
local window, view = {640, 480}, {3840, 2880}

local function stand_still(level)
  global.config_gui, global.config_hud, global.config_bloom, global.config_noise = false, -1, 0, 0
  global.cheat_notarget = true
  if level == "outro" then global.gamemode_arcade = true end  -- no film covers the room
  if level == "intro" then frames(400) end                    -- the title has gone
  global.camera_w, global.camera_h = table.unpack(view)
  frames(3)
  for _, hole in ipairs(all "obj_arcadeVoid") do destroy(hole) end
  global.game_freeze = true
end

local function look()
  local rules = first "obj_controller"
  rules.level_fade_alpha, rules.onsave_alpha = 0, 0
  frames(3)
  local seen = {}
  for y = 0, 239.5, 0.5 do
    for x = 0, 319.5, 0.5 do
      local red, green, blue = pixel(x + 0.25, y + 0.25)
      seen[#seen + 1] = red << 16 | green << 8 | blue
    end
  end
  return seen
end
local function night_and_day()
  local night = look()
  global.level_lightmap = 0xffffff
  return {night = night, day = look()}
end

local function differ(a, b)
  local function far(shift) return math.abs((a >> shift & 255) - (b >> shift & 255)) > 24 end
  return a ~= b and (far(0) or far(8) or far(16))
end

local function begin(settings)
  settings.seed, settings.window, settings.display, settings.date = 6, window, window, "2026-07-01 12:00"
  start(settings)
end

for _, level in ipairs{"intro", "mansion", "industrial", "balet", "cave", "crystal", "graveyard", "factory", "cathedral",
                       "pandemonium", "organ", "final", "outro"} do
  begin{args = {"-nologo"}}
  wait_until(function() return room() == "rm_menu_main" end, 900)
  global.config_resolution = 1
  go("rm_level_" .. level)
  frames(5)
  answer_questions(true)
  console "level save"
  local function photographed() return first("obj_gamecontroller").wrap_progress end
  wait_until(photographed, 100)
  wait_until(function() return not photographed() end, 100)
  stand_still(level)
  local original = night_and_day()
  local name, files = "saved_levels/saved_rm_level_" .. level, {}
  for _, file in ipairs{".tmj", "/down.png", "/top.png"} do files[name .. file] = read(name .. file) end

  begin{args = {"-nologo", "-map", name .. ".tmj"}, achievements = {"ACHIEVEMENT_THEEND"}, files = files}
  wait_until(function() return room() == "rm_custommap" end, 900)
  frames(1)
  stand_still(level)
  for light, seen in pairs(night_and_day()) do
    local others = 0
    for i, color in ipairs(original[light]) do if differ(color, seen[i]) then others = others + 1 end end
    local swaying = level == "crystal" and 300 or 150  -- flames, leaves, and crystals that glitter
    expect(others < swaying, level .. " looks like the original by " .. light .. ": " .. others .. " differ")
  end
end
