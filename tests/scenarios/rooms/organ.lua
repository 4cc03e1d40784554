-- What Abel says fits what was done, and once he is dead nobody speaks or plays. The talks, the organ's secret and the way
-- home are played with a pad alone.
require("main_menu").open{seed = 3}
pad.connect(0, "PS5 Controller")

-- Walks until something is so.
local function walk(across, down, done)
  pad.axis(0, "lx", across)
  pad.axis(0, "ly", down)
  wait_until(done, 1200)
  pad.axis(0, "lx", 0)
  pad.axis(0, "ly", 0)
end

-- Turns the pages, and gives the answer that stands `row` rows below the first; returns the pages that were said.
local function talk(row)
  local said = {}
  wait_until(function()
    local chooses = false
    for _, box in ipairs(all "ent_dialogue") do
      if box.e_progress == true then said[box.e_text_line0] = true end
      if box.e_progress == true and box.option_pos < row and box.e_text_line0 == 159 then
        local before = box.option_pos
        pad.press(0, "down")
        frames(2)
        chooses = box.option_pos > before  -- once all of the question is seen
      end
    end
    if not chooses then pad.press(0, "face1") end
    frames(5)
    return not global.sequence_enabled
  end, 2000)
  return said
end

local innocent, mad = {}, {player_maniac_state = true, player_maniac_score = 26}
local defended = {stats_kills_total = 5, stats_unforgiven_kills = 3, stats_soulsave_total = 2}
local murderer = {stats_kills_total = 50, stats_unforgiven_kills = 50}
for _, case in ipairs{
  {"whoever killed nobody is consoled", innocent, 0, {323, 349, 372}, {159}, 0},
  {"who only defended herself is judged mildly", defended, 0, {163, 169, 171, 185}, {186}, 1},
  {"a murderer hears what will come back to her", murderer, 2, {181, 163, 167, 173, 179, 186}, {169, 171, 185}, 0},
  {"the mad one who killed nobody is praised", mad, 0, {164, 172, 184}, {163, 183, 186}, -1},
  {"also without a word", mad, 1, {182, 164, 184}, {163, 183, 186}, -1}} do
  local what, deeds, answer, words, others, ending = table.unpack(case)
  for name, none in pairs{player_maniac_state = false, player_maniac_score = 0, stats_kills_total = 0,
                          stats_unforgiven_kills = 0, stats_soulsave_total = 0, storage02 = 0} do
    global[name] = deeds[name] or none
  end
  go "rm_level_organ"
  frames(30)
  walk(0, -1, function() return global.sequence_enabled end)
  local said = talk(answer)
  for _, page in ipairs(words) do expect(said[page], what .. ": " .. page) end
  for _, page in ipairs(others) do expect(not said[page], what .. ", and doesn't hear " .. page) end
  expect(global.storage02 == ending, what .. ": " .. global.storage02)
end

-- Who still presses the button after the last page plays nothing. A step further it strikes one note after the other.
frames(30)
pad.press(0, "face1")
frames(5)
expect(not playing "sound_FX_piano1", "the keys are out of her reach")
walk(0, -1, function() return first "obj_Player".y < 336 end)
for note = 1, 5 do
  pad.press(0, "face1")
  frames(10)
  expect(playing("sound_FX_piano" .. note), "she plays note " .. note)
end
wait_until(function() return first "obj_item_megahealth" end, 60)
expect(global.stats_secrets == 1, "the pipes give up their secret")
walk(1, 0, function() return first "obj_Player".x > 756 end)
walk(0, -1, function() return first "obj_level_end" end)

-- Shot from afar.
go "rm_level_organ"
frames(30)
expect(playing "music_organ_a", "he plays")
global.inventory_plasma, global.current_spell = true, 2
walk(0, -1, function() return first "obj_Player".y < 440 end)
local abel = first "obj_abel"
abel.monster_hp = 1
mouse.move(abel.x - global.camera_x, abel.y - global.camera_y)
mouse.hold "left"
frames(60)
mouse.release "left"
wait_until(function() return not first "obj_abel" end, 300)
wait_until(function() return not global.sequence_enabled end, 400)  -- she has seen the way home
walk(0, -1, function() return first "obj_Player".y < 370 end)
frames(200)
expect(not global.sequence_enabled, "nobody speaks")
for _, part in ipairs{"a", "b", "c"} do expect(not playing("music_organ_" .. part), "nobody plays " .. part) end
expect(global.storage02 == -1, "it ends in blood")
