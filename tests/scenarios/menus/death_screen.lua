-- A death ends in an animation and a menu that leads on.
require("main_menu").open{fps = 30}
local function die()
  go "rm_menu_deathScreen"
  return first "obj_death_screen"
end
local function menu_shows(screen)
  return function() return screen.screenTimer >= 55 and not screen.deathAnimationIsPlaying end
end

local screen = die()
near(wait_until(menu_shows(screen), 200), 112, 1, "frames of the animation")
expect(playing "music_deathScreen", "its music plays")

-- Enter during the animation only ends it.
screen = die()
frames(20)
key.press "down"
frames()
expect(screen.deathMenu == 0, "there is nothing to choose yet")
key.press "enter"
frames(2)
expect(menu_shows(screen)() and not playing "snd_menu_error", "the menu comes at once")

-- Without a saved game there is only the way out.
key.press "enter"
frames(2)
expect(room() == "rm_menu_deathScreen" and playing "snd_menu_error", "nothing to load")
key.press "up"
frames()
expect(screen.deathMenu == 1, "up from the first row is the last")
key.press "enter"
frames(2)
expect(room() == "rm_menu_main" and not playing "music_deathScreen", "back to the menu")

-- Every animation runs to its end.
for cinematic = 0, 8 do
  screen = die()
  global.death_cinematic = cinematic
  wait_until(menu_shows(screen), 200)
end
expect(running(), "all of them")
