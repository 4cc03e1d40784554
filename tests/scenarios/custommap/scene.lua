-- A map tells a short story, with the keys and with a gamepad.
local tell = require "story"
local function no_picture() end
tell("keys", no_picture)
tell("pad", no_picture)
