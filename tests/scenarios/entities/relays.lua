-- Relays wait, rest, and don't run in circles for ever.
start{args = {"-nologo"}, files = {["config/nocthera_preferences.nconf"] = "[Special Settings]\nTrack Entities=3\n"}}
wait_until(function() return room() == "rm_menu_main" end, 600)
frames(10)

local function entity(type, fields) return create(type, 20, 20, fields) end
-- A calculator that counts how often it was set off would do; here a storage's flag turns with every call.
local function fired(frames_left)
  local target = named "light"
  local before = target.e_activated
  for frame = 1, frames_left do
    frames()
    if target.e_activated ~= before then return frame end
  end
end

entity("obj_entity", {e_name = "light"})
local late = entity("ent_activator", {e_delay = 45, e_target = "light"})
frames()
activate(late)
expect(fired(200) == 90, "one and a half seconds later")
activate(late)
frames(60)
activate(late)
expect(fired(200) == 90, "a second activation starts the delay anew")
expect(not fired(200), "and drops the first")
