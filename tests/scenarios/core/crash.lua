-- A crash leaves a report, moves a long log aside and ends the program with 69.
local log = "game_crashes.log"
local function crash_with(old_log)
  start{files = {[log] = old_log, ["entities.log"] = "yesterday"}, args = {"-nologo"}}
  wait_until(function() return room() == "rm_menu_main" end, 600)
  frames(3)
  console "crash"
  expect(not running() and stop() == 69, "the program ends with 69")
  return read(log)
end

local report = crash_with(("x"):rep(10241))
expect(read(log .. ".previous") == ("x"):rep(10241), "the old log lies beside the new one")
expect(report:find("RAW CRUSH DATA", 1, true) and report:find("PRETTY CRUSH DATA", 1, true), "both blocks")
expect(report:find("Error message :\r\nERROR! The game was asked to crash.\nSTACKTRACE [obj_dev_gameconsole alarm", 1, true),
       "what went wrong and where")
expect(report:find("\r\nMap name : rm_menu_main\r\n", 1, true), "the room")
expect(report:find("\r\nCommands used : [crash]\r\n", 1, true), "the commands")
expect(report:find("\r\nBuild version : [NATIVE] v1.4.16 (Linux)\r\n```", 1, true), "the version")
expect(boxes()[1]:find("^The game has crashed%.\n") and boxes()[1]:find("STACKTRACE", 1, true), "the player reads it")

report = crash_with(("x"):rep(10240))
expect(report:sub(1, 10240) == ("x"):rep(10240) and not exists(log .. ".previous"), "a short log goes on")
expect(read "entities.log.previous" == "yesterday" and not exists "entities.log", "each run has its own entities.log")

-- In a level the last moment is kept as a map, so that it can be looked at.
require("main_menu").open()
go "rm_level_intro"
frames(30)
console "crash"
local dump = json(read "dump_of_last_game_crash.tmj")
local found = {}
for _, object in ipairs(dump.layers[1].objects) do found[object.type] = true end
expect(found.obj_Player and found.obj_controller and found.obj_cycler_snowTreeA, "everything that was there")
local told = false
for _, property in ipairs(dump.properties) do
  told = told or property.name == "_crash_error_raw" and property.value:find("asked to crash", 1, true)
end
expect(told, "and the reason")

-- Outside the console, too.
require("main_menu").open()
go "rm_hall"
frames(3)
console "crash harder"
frames(2)
expect(not running() and read(log):find("STACKTRACE [ent_calculator step]", 1, true), "the calculator is named")
