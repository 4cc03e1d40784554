-- Starts the program, with any settings of start(), and waits in its main menu: require("main_menu").open{seed = 3}
local main_menu = {}

function main_menu.open(settings)
  settings = settings or {}
  settings.args = settings.args or {"-nologo"}
  start(settings)
  wait_until(function() return room() == "rm_menu_main" end, 900)
end

return main_menu
