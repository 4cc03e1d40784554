-- Asks what is being said.
local talks = {}

-- Whether the line is said, or waits for its turn.
function talks.says(page)
  for _, talk in ipairs(all "ent_dialogue") do
    if talk.e_progress == true and talk.e_text_line0 == page then return true end
  end
  return false
end

return talks
