-- How the console answers a typed line.
local answers = {}

-- Types a line, and says whether it worked.
function answers.works(line)
  console(line)
  return global.last_console_command_result
end

-- Whether a message box since the start says so.
function answers.told(text) return table.concat(boxes(), "\n"):find(text, 1, true) end

return answers
