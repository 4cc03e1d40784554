-- Ten presses on the title page show developers their buttons.
require("main_menu").open{display = {1280, 960}}
frames(5)
local buttons = {left = {254, 120}, up = {276, 94}, right = {298, 120}, down = {276, 146}, back = {256, 24}}
local function enter_code()
  for name in ("left up right down left up right down left back"):gmatch("%a+") do
    touch.down(0, table.unpack(buttons[name]))
    frames(1)
    touch.up(0)
    frames(1)
  end
end
enter_code()
local function developer_mode() return read("config/nocthera_preferences.nconf"):match("Developer Mode[^\n]*") end
expect(developer_mode():find("1"), "the preference is on: " .. tostring(developer_mode()))
enter_code()
expect(not developer_mode():find("1"), "once more, and it is off")
