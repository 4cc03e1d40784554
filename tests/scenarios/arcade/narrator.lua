-- Who comes back through the cube of the last level hears the rules of the new lap, and can walk meanwhile.
require("main_menu").open()
local function said()
  for _, page in ipairs(all "ent_dialogue") do
    if page.e_progress and page.e_text_file == "[,]deathrun_message" then return page.e_text_line0 end
  end
  return nil
end
-- The last three came by hell's lift alone, which counts the first lap at once.
for _, lap in ipairs{{0, 0}, {1, 0, 0}, {1, 1, 2}, {1, 2, 3}, {1, 3}, {1, 4, 6}, {1, 10, 15}, {1, 11, 18},
                     {0, 1, 0}, {0, 2, 3}, {0, 4, 6}} do
  local through_the_cube, laps, first_page = table.unpack(lap)
  global.gamemode_arcade, global.gamemode_deathrun = true, laps
  local consequences = global.scenario_consequence
  consequences[8] = through_the_cube
  global.scenario_consequence = consequences
  go "rm_level_intro"
  frames(90)
  expect(said() == first_page, ("lap %d: page %s"):format(laps, tostring(said())))
  expect(global.scenario_consequence[8] == through_the_cube, "nobody but the cube counts its own first use")
  expect(not global.sequence_enabled, "nobody is held up")
end
