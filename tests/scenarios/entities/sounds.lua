-- Sounds of a map play once or until they are switched off, and fire when nothing more is heard.
require("hall").open()

local heard = create("ent_counter", 0, 0, {e_name = "heard", e_counter = 1000})
local function fired() return heard.e_term_counter end
local function sound(fields)
  fields.e_target = "heard"
  return create(fields.type or "ent_sound", 100, 100, fields)
end
local function silent(name) return function() return not playing(name) end end

-- Two quick activations are heard twice and fire once, after the second.
local bell = sound{e_sound = "sound_keyUnlock"}
activate(bell)
frames(10)
activate(bell)
expect(playing "sound_keyUnlock" and not bell.e_activated, "it rings")
local time = wait_until(silent "sound_keyUnlock", 600)
frames(1)
expect(fired() == 1, "and fires once")
frames(60)
expect(fired() == 1, "only once")

-- Without a sound it is a relay; the cooldown holds back its firings.
local relay = sound{e_refresh = 30, e_delay = 15}
activate(relay)
frames(28)
expect(fired() == 1, "after a delay")
frames(3)
expect(fired() == 2, "it fires")
activate(relay)
frames(35)
expect(fired() == 2, "not again so soon")

-- A loop of the map takes the place of the level's music, for good. It fades out over two seconds, and then fires.
global.level_music = true
local music = sound{e_sound = "music_box", e_sound_type = 1, e_sound_loop = true, e_sound_fadedown = 2000}
activate(music)
frames(2)
expect(playing "music_box" and not global.level_music, "its music is the level's")
frames(3000)
expect(playing "music_box" and fired() == 2, "it begins anew")
activate(music)
frames(115)
expect(playing "music_box" and fired() == 2, "it still fades")
frames(10)
expect(not playing "music_box" and fired() == 3 and not global.level_music, "silence; the old music doesn't come back")

-- Switched on again while it fades it begins anew, and nothing is left of the old one.
activate(music)
frames(2)
activate(music)
frames(2)
activate(music)
frames(300)
expect(playing "music_box", "it plays on")
destroy(music)
frames(1)
expect(not playing "music_box", "and ends with its entity")

-- From its place.
local drop = sound{type = "ent_sound_3d", e_sound = "snd_switch", e_activated = true, e_falloff_dist = 50}
frames(1)
expect(playing "snd_switch" and not drop.e_activated, "a map lets one sound at once")
