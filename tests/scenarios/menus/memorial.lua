-- After the story some days remember somebody; all others lead straight to the main menu.
local function enter(date)
  require("main_menu").open{date = date}
  go "rm_menu_rip"
  frames(1)
end
local function until_the_menu() return wait_until(function() return room() == "rm_menu_main" end, 800) end

enter "2026-03-02 12:00"
near(until_the_menu(), 100, 3, "frames of nothing on an ordinary day")

-- Black, the veil lifts, the picture stays, the veil falls, black.
enter "2026-09-17 12:00"
key.press "enter"
frames(200)
expect(first("obj_rip").photo == 0 and room() == "rm_menu_rip", "a key doesn't cut the beginning short")
screenshot("remembered.png")
near(until_the_menu(), 399, 6, "frames until the end")
enter "2026-03-22 12:00"
frames(200)
key.press "space"
frames(60)
key.press "space"
near(until_the_menu(), 1, 1, "whoever has seen it goes on")
