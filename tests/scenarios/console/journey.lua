-- A word leads through the whole campaign and back.
require("main_menu").open()

local function walk(word, ...)
  for _, expected in ipairs{...} do
    local from = room()
    console(word)
    frames(2)
    expect(room() == expected, word .. " leads from " .. from .. " to " .. expected .. ", not " .. room())
  end
end
local function intro_is(variant)
  expect(global.storage01 == variant and global.scenario_consequence[5] == variant, "the intro's variant " .. variant)
end

answer_questions(true)
walk("map next", "rm_level_intro")
intro_is(0)
walk("map next", "rm_level_mansion", "rm_level_industrial", "rm_level_cave", "rm_level_crystal", "rm_level_graveyard",
     "rm_level_factory", "rm_level_cathedral", "rm_level_pandemonium", "rm_level_organ", "rm_level_intro")
intro_is(1)
walk("map next", "rm_level_outro", "rm_credits", "rm_menu_totalstats")
console "map next"
expect(not global.last_console_command_result, "that is the end")

walk("map previous", "rm_credits", "rm_level_outro", "rm_level_intro", "rm_level_organ")
answer_questions(false)
walk("map next", "rm_level_final")
expect(global.storage00 == 1 and global.storage02 == 0, "the bad ending")
walk("map next", "rm_level_outro", "rm_credits")
walk("map previous", "rm_level_final", "rm_level_organ", "rm_level_pandemonium", "rm_level_cathedral", "rm_level_factory",
     "rm_level_graveyard", "rm_level_crystal", "rm_level_cave", "rm_level_industrial", "rm_level_mansion",
     "rm_level_intro", "rm_menu_main", "rm_disclaimer")

-- Thirty kills against ten saved souls are no murder.
for kills, good in pairs{[30] = 1, [31] = 0} do
  global.storage00, global.stats_kills_total, global.stats_soulsave_total = 0, kills, 10
  console "map final b"
  expect(global.storage02 == good, kills .. " kills")
  frames(2)
end

-- Those who test the intro leave it stage by stage.
walk("map intro", "rm_level_intro")
for stage = 0, 2 do
  global.storage06 = stage
  console "skip"
  expect(global.last_console_command_result, "stage " .. stage .. " is skipped")
  frames(5)
end
global.storage06 = 3
walk("skip", "rm_level_mansion")

-- Whoever looks at what can be tried out has a game to come back to.
frames(20)
local autosave = read "save/nocthera_auto.nsave"
for word, there in pairs{devroom = "rm_devroom", entity = "rm_entitytest", monstertest = "rm_monstertest"} do
  walk(word, there)
  frames(20)
  answer_questions(true)
  console "level save"
  answer_questions(false)
  frames(60)
end
expect(autosave and read "save/nocthera_auto.nsave" == autosave, "the autosave is still the mansion's")
