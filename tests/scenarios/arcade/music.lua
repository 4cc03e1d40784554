-- The arcade's music follows the fight and the keys.
require("main_menu").open()
global.gamemode_arcade = true

local names = {"intro", "quiet", "quiet, steel", "quiet, brass", "quiet, copper",
               "fight", "fight, steel", "fight, brass", "fight, copper", "end"}
local function heard()
  local all = {}
  for i, stem in ipairs(first("obj_scriptedSequence").arcade_track) do
    if playing(stem) then all[#all + 1] = names[i] end
  end
  return table.concat(all, " and ")
end
local function next_piece(meanwhile)
  local now = global.level_music_current
  wait_until(function()
    if meanwhile then meanwhile() end
    return global.level_music_current ~= now
  end, 1500)
  return heard()
end
local function enter()
  go "rm_hall"
  frames(3)
  expect(heard() == "", "silence where the level wants it")
  global.level_music = true
  frames(2)
  expect(heard() == "intro", "the intro comes first, not " .. heard())
  return first "obj_Player"
end

local player = enter()
expect(next_piece() == "quiet", "nobody is here")
global.inventory_key_steel = true
local monster = create("obj_monster_wandering", player.x - 300, player.y, {wandering = false})
expect(next_piece() == "quiet, steel", "a monster that stands still makes no fight")
global.inventory_key_copper = true
local function hunt() monster.on_alert, monster.x = true, player.x - 100 end
hunt()
frames(10)
expect(heard() == "quiet, steel", "a piece is played to its end")
expect(next_piece(hunt) == "fight, copper", "the monster hunts; the copper key counts most: " .. heard())
destroy(monster)
expect(next_piece() == "quiet, copper", "peace again")

-- Pain doesn't wait, nor does it cut a fight short.
global.inventory_key_copper, global.inventory_key_brass = false, true
global.pain_start = true
frames(3)
expect(heard() == "fight, brass", "a wound is heard at once")
local piece = global.level_music_current
frames(30)
global.pain_start = true
frames(3)
expect(global.level_music_current == piece, "the next one changes nothing")

-- Sorcery holds the music; it goes on where it was.
global.sorcery_progress = true
frames(1400)
expect(global.level_music_current == piece, "no new piece while the sorcery lasts")
global.sorcery_progress = false

-- Lanterns bring their own music, and only near ones make it a fight.
player = enter()
create("obj_monster_lantern", player.x - 400, player.y)
local director = first "obj_scriptedSequence"
local scene = director.scene
scene[3] = 1
director.scene = scene
frames(2)
expect(director.arcade_track[1] == "music_arcL_intro" and global.level_lightmap == 0, "the level went dark")
expect(next_piece() == "quiet", "the lantern is far away")

-- No level has a tune of its own that a lever or a load could start beside it.
for _, level in ipairs(require("levels").order) do
  go("rm_level_" .. level)
  frames(1)
  for _, source in ipairs(all "ent_sound_3d") do
    expect(not (source.e_sound_loop and source.e_sound:find "^music_"), source.e_sound .. " in " .. level)
  end
end
