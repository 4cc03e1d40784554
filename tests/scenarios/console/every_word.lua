-- Whoever types any word of the console in a level gets what it says, or hears why not.
local commands = require "words"

local not_here = {  -- what ends the program, and what only maps and scripts may send
  quit = true, crash = true, ["crash harder"] = true, ["level enable complex commands"] = true,
  ["run script_internal"] = true, ["run script_personal_hell"] = true,
}
local refused = {  -- in the story, away from the intro, before any map was played, and while a save is under way
  lanterns = true, ["deathrun add"] = true, skip = true, cus = true, load = true,
}

require("main_menu").open()
answer_questions(true)
local function enter_level()
  global.gamemode_arcade = false
  go "rm_level_mansion"
  frames(3)
end
local function settle()
  frames(2)
  local game = first "obj_gamecontroller"
  game.save_all_story_levels = 0  -- one stop of that tour is enough
  wait_until(function() return not game.wrap_progress end, 2000)
  if room() ~= "rm_level_mansion" or not first "obj_Player" then enter_level() end
end
enter_level()
console "enable complex commands"

local count = 0
for _, words in ipairs(commands) do
  for _, word in ipairs(words) do
    count = count + 1
    if not not_here[words[1]] then
      console(word)
      local worked = global.last_console_command_result
      if worked == (refused[words[1]] or false) then expect(false, word) end
      settle()
    end
  end
end
expect(running(), "the game goes on after " .. count .. " words")
