-- The moments of a map's short story.
local tell = require "story"
tell("keys", function(moment) screenshot(moment .. ".png") end)
