-- Somebody presses anything anywhere: keys, mouse, pad and fingers, in every room and in both cores, with console and
-- help, deaths and loads between. Nothing breaks, nothing complains, and whoever calms down can play on.
--
-- FRAMES=200000 SEED=3 build/playtest tests/scenarios/core/restless_hands.lua is a long evening of it.
local wanted, seed = tonumber(os.getenv "FRAMES" or 8000), tonumber(os.getenv "SEED" or 1)
math.randomseed(seed)
local function one_of(list) return list[math.random(#list)] end

local rooms = {"rm_menu_main", "rm_langmenu", "rm_disclaimer", "rm_menu_logo", "rm_menu_deathScreen", "rm_credits",
  "rm_menu_totalstats", "rm_menu_rip", "rm_menu_workshop", "rm_devroom", "rm_entitytest", "rm_monstertest",
  "rm_newcore_test", "rm_level_intro", "rm_level_mansion", "rm_level_industrial", "rm_level_balet", "rm_level_cave",
  "rm_level_crystal", "rm_level_graveyard", "rm_level_factory", "rm_level_cathedral", "rm_level_pandemonium",
  "rm_level_organ", "rm_level_final", "rm_level_outro", "rm_level_personalHell"}
local keys = {"w", "a", "s", "d", "w", "a", "s", "d", "up", "down", "left", "right", "enter", "enter", "space", "escape",
  "tab", "backspace", "shift", "control", "e", "f", "m", "r", "t", "1", "2", "3", "4", "f1", "f3", "f7", "delete", "b"}
local buttons = {"face1", "face2", "face3", "face4", "shoulder_l", "shoulder_r", "trigger_l", "trigger_r", "select",
  "start", "stick_l", "stick_r", "up", "down", "left", "right"}
local mouse_buttons = {"left", "right", "middle", "wheel_up", "wheel_down"}
local lines = {"god", "noclip", "give all", "test kit 3", "kill all", "save", "load", "quad", "vision", "nuke", "kill",
  "core", "uncore", "map next", "restart", "zoom reset", "skip", "what is this"}

local held = {}  -- what lets go of whatever is held, by its name
local function hold(name, press, release)
  if held[name] then return end
  press()
  held[name] = release
end
local function let_go()
  for _, release in pairs(held) do release() end
  held = {}
end

local hands = {
  function() key.press(one_of(keys)) end,
  function() key.press(one_of(keys)) end,
  function() local k = one_of(keys); hold(k, function() key.hold(k) end, function() key.release(k) end) end,
  function() mouse.move(math.random(0, 320), math.random(0, 240)); mouse.press(one_of(mouse_buttons)) end,
  function() local b = one_of{"left", "right"}; hold("mouse " .. b, function() mouse.hold(b) end, function() mouse.release(b) end) end,
  function() pad.press(0, one_of(buttons)) end,
  function()
    local axis = one_of{"lx", "ly", "rx", "ry"}
    hold(axis, function() pad.axis(0, axis, math.random() * 2 - 1) end, function() pad.axis(0, axis, 0) end)
  end,
  function()
    local finger = math.random(0, 3)
    hold("finger " .. finger, function() touch.down(finger, math.random(-60, 380), math.random(0, 240)) end,
      function() touch.up(finger) end)
  end,
  function() key.text(one_of{"Eve", "wasd 1", "`", "ё"}) end,
  let_go,
}
local blows = {
  function() global.player_health = 0 end,
  function() global.player_sanity = 0 end,
  function() global.player_toxins = 0 end,
  function() console(one_of(lines)) end,
  function() console(one_of(lines)) end,
  function() console(one_of(lines)) end,
}

local function begin()
  held = {}
  require("main_menu").open{seed = seed}
  pad.connect(0, "Xbox Controller")
end

-- Back in the main menu from wherever they are, and from there into a level in which they walk.
local function calm_down()
  let_go()
  frames(5)
  global.config_newcore_test, global.config_controls = false, 2  -- the options were theirs, too
  go "rm_menu_main"
  if not pcall(wait_until, function() return room() == "rm_menu_main" end, 60) then return false end
  global.player_health, global.player_sanity, global.player_toxins = 100, 100, 100
  go "rm_entitytest"
  frames(90)
  local player = first "obj_Player"
  if not player then return false end
  local x, y = player.x, player.y
  for _, way in ipairs{"a", "d", "w", "s"} do
    key.hold(way)
    frames(20)
    key.release(way)
    if math.abs(player.x - x) + math.abs(player.y - y) > 4 then return true end
  end
  return false
end

begin()
local played, told, place = 0, 0, ""
while played < wanted do
  place = one_of(rooms)
  go(place)
  local last = {}
  for _ = 1, 40 do
    local act = math.random(60) == 1 and one_of(blows) or one_of(hands)
    act()
    local n = math.random(1, 12)
    frames(n)
    played = played + n
    if not running() then break end
  end
  local where = place .. " after " .. played .. " frames"
  expect(not exists "game_crashes.log", "no crash: " .. where)  -- though they may have chosen to leave
  if not running() then begin() end
  for i = told + 1, #boxes() do
    if boxes()[i]:find "ERROR" or boxes()[i]:find "WARNING" then expect(false, where .. " says: " .. boxes()[i]) end
  end
  told = #boxes()
  if math.random(5) == 1 then expect(calm_down(), "they can play on: " .. where) end
end
