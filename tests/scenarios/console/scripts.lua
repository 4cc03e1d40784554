-- Script files run console lines.
local function begin(files)
  require("main_menu").open{files = files}
end
local function logged(text) return select(2, log():gsub("\n" .. text:gsub("%p", "%%%0") .. "\n", "\n\n")) end

begin{["scripts/ignite.nscript"] = "level sv_cheats\r\nlog Hello  World\r\nLOG no\nglobal set from_script 1"}
expect(logged "Hello  World" == 1, "as the program starts, with both blanks")
expect(global.achiev_scripts_usage_warning and global.achiev_stat_Cheated, "the game knows")
expect(#boxes() == 0 and not global.console_complex_commands_enabled, "it serves the map's lines only")

-- A folder in the order of its names. #stop ends one file.
begin{
  ["scripts/ignite.nscript"] = "level sv_cheats",
  ["scripts/scripts_1/a.nscript"] = "log a1\nlog a2",
  ["scripts/scripts_1/b.nscript"] = "log b1\n#stopifcustommap\n#stop \n#stop\nlog b2",
  ["scripts/scripts_1/c.nscript"] = "log c1\n#stopifglobal no_such_global\nlog c2\n#stopifglobal build_version\nlog c3",
  ["scripts/scripts_1/d.txt"] = "log d1",
  ["scripts/scripts_2/intro.nscript"] = "run script bar ?/sub\nrun script plain",
  ["scripts/scripts_2/intro/sub/bar.nscript"] = 'spawn ent_counter 1 2 e_name="?/sprites"',
  ["scripts/scripts_2/intro/plain.nscript"] = "log plain",
  ["scripts/foo.nscript"] = "log foo\n#stopifroom rm_hall\nlog elsewhere",
  ["scripts/Ночь.nscript"] = "log night",
  ["scripts/scripts_3/again.nscript"] = "log round\nscripts_3\nscripts_3",
}
local before = #log()
console "scripts_1"
local order = {}
for word in log():sub(before):gmatch "\n([a-d]%d)" do order[#order + 1] = word end
expect(table.concat(order, " ") == "a1 a2 b1 c1 c2", table.concat(order, " "))
expect(global.last_console_command_result, "a script always succeeds")

go "rm_hall"
frames(10)
console "scripts_2"
expect(first("ent_counter").e_name == "%/scripts/scripts_2/intro/sub/bar/sprites", "files beside the script")
expect(logged "plain" == 1, "a script of the script's folder")

expect(not global.console_complex_commands_enabled, "typed lines aren't served yet")
console "run script foo"
expect(logged "foo" == 0 and #boxes() == 1, "refused")
frames(3)
console "sv_cheats"
frames(3)
console "run script FOO"
expect(logged "foo" == 1 and logged "elsewhere" == 0, "one script by its name")
console "run script Ночь"
expect(logged "night" == 1, "whatever capitals its file has")
console "run script_internal"
expect(not global.last_console_command_result, "that isn't for players")

-- One that runs itself comes to an end.
console "scripts_3"
expect(logged "round" > 1 and logged "round" <= 100, "rounds: " .. logged "round")
expect(log():find("nested too deep", 1, true), "and the log tells why")
console "scripts_1"
expect(global.last_console_command_result, "later ones run")

-- A map sends lines.
global.achiev_stat_Cheated = false
local sender = create("ent_console", 0, 0, {e_command = "global set from_map 5", e_script = "foo"})
activate(sender)
expect(global.from_map == 5 and logged "foo" == 2 and not global.achiev_stat_Cheated, "a line and a script, and no cheat")
sender.e_command, sender.e_script, sender.e_cheater_flag = "Spawn ent_counter 1 1", "", true
activate(sender)
expect(not global.last_console_command_result and count "ent_counter" == 1, "capitals call no command")
sender.e_name, sender.e_command = "loop", "activate loop"
sender.e_activated = true
frames(3)
expect(running(), "an entity that fires itself comes to an end, too")

-- At every level's start.
begin{["scripts/scripts_auto/a.nscript"] = "level sv_cheats\nlog begun"}
expect(logged "begun" == 0, "menus aren't levels")
go "rm_hall"
frames(10)
expect(logged "begun" == 1, "once")
