-- What the game controller does for every room, and what it finds as the program starts.
local preferences = "config/nocthera_preferences.nconf"
start{
  args = {"-nologo"},
  files = {
    [preferences] = "[Special Settings]\nTrack Entities=3\n",
    ["workshop/77/b.tmj"] = "{}", ["workshop/77/a.json"] = "{}", ["workshop/77/!prefab_room.tmj"] = "{}",
  },
}
expect(global.workshop_custommaps == ">/77/a>/77/b", "maps of the workshop, without prefabs")
expect(read "entities.log" == "GAME STARTED\n", "the player asked for a log of entities")
wait_until(function() return room() == "rm_menu_main" end, 600)

-- Each room announces its start once.
local function starts() return select(2, log():gsub("LEVEL_STARTED", "")) end
local before = starts()
frames(10)
expect(starts() == before + 1 and global.observer_storage == 512, "the room has begun")
global.observer_clear_bits = 512 + 4
frames()
expect(global.observer_storage == 0 and global.observer_clear_bits == 0, "seen events are cleared as a frame begins")

-- Dialogue that turns its pages by itself, once a second.
first("obj_gamecontroller").auto_click_enabled = true
global.interaction_dialoguess_delay = 30
local pulses = 0
for frame = 1, 180 do
  frames()
  if global.interaction_dialogues then pulses = pulses + 1 end
end
expect(pulses == 3 or pulses == 4, "pulses in three seconds: " .. pulses)

-- Preferences that can't be written are told of once.
start{files = {[preferences .. "/in the way"] = ""}}
frames(30)
go "rm_menu_main"
frames(10)
expect(#boxes() == 1 and boxes()[1]:find(preferences, 1, true), "the player learns that nothing is kept")
