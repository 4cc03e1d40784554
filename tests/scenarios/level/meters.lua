-- The meters recover slowly, kills feed the maniac, and runes run out. All of it counts thirtieths of a second.
require("main_menu").open()

-- Enters the hall; the next frame is the first that the rules see.
local function enter()
  go("rm_hall")
  frames(1)
end

for _, case in ipairs{{difficulty = 2, frames = 51}, {difficulty = 1, frames = 26}} do
  global.difficulty = case.difficulty
  global.player_toxins = 50
  enter()
  frames(case.frames - 1)
  expect(global.player_toxins == 50, "toxins still at 50 on difficulty " .. case.difficulty)
  frames(1)
  expect(global.player_toxins == 51, "a point of toxins is back on difficulty " .. case.difficulty)
end

for _, case in ipairs{{16.2, false}, {16.25, true}, {15, true}, {13, false}, {15, false}} do
  global.player_maniac_score = case[1]
  frames(1)
  expect(global.player_maniac_state == case[2], "maniac at a score of " .. case[1] .. ": " .. tostring(case[2]))
end
global.player_maniac_score = 0

-- A kill costs a sane player and pleases a maniac, and never kills.
for _, case in ipairs{{score = 0, cost = 1, from = 50, to = 37}, {score = 14, cost = 1.25, from = 50, to = 51.25},
                      {score = 0, cost = 9, from = 50, to = 1}} do
  global.player_maniac_score, global.sanity_damage, global.player_sanity = case.score, case.cost, case.from
  frames(1)
  near(global.player_sanity, case.to, 1, "sanity after a kill at a maniac score of " .. case.score)
end
global.player_maniac_score, global.player_sanity = 0, 100

enter()
global.rune_quad = true
local second = 60
frames(10 * second)
global.sequence_enabled = true
frames(10 * second)
expect(first("obj_controller").quadSeconds == 10, "no time passes for a rune during a scripted scene")
global.sequence_enabled = false
frames(33 * second - 1)
expect(not playing("snd_item_quad_end"), "no warning before second 43")
frames(1)
expect(playing("snd_item_quad_end"), "the warning comes at second 43")
frames(3 * second - 1)
expect(global.rune_quad, "the rune still works")
frames(1)
expect(not global.rune_quad, "it ends at second 46")
