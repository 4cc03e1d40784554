-- What the blow or the shot of each kind takes from a player who doesn't run, and when.
require("main_menu").open()

local player

-- Answers the meters lost at once in the first hit, and the frames since the attack began.
local function first_hit(monster, patience)
  local began, frame = nil, 0
  while frame < patience do
    local sanity, health = global.player_sanity, global.player_health
    frames(1)
    frame = frame + 1
    if not began and monster.monsterAtack then began = frame end
    if health - global.player_health > 1 or sanity - global.player_sanity > 1 then
      return sanity - global.player_sanity, health - global.player_health, frame - (began or 0)
    end
  end
  return 0, 0, frame
end

local function face(kind, distance)
  go("rm_hall")
  frames(3)
  player = first("obj_Player")
  global.player_sanity, global.player_health = 100, 100
  local monster = create("obj_monster_" .. kind, player.x - distance, player.y, {direction = 0})
  monster.on_alert = true
  return monster
end

for _, case in ipairs{
  {"wandering", sanity = 13, health = 6, after = 50},
  {"horror", sanity = 15, health = 0, after = 50},
  {"impendent", sanity = 26, health = 13, after = 50},
  {"wraith", sanity = 17, health = 26, after = 50},
  {"nightmare", sanity = 23, health = 17, after = 30},
  {"nightmarish", sanity = 23, health = 17, after = 30},
} do
  local sanity, health, after = first_hit(face(case[1], 20), 120)
  near(sanity, case.sanity, 0.3, case[1] .. ": sanity")
  near(health, case.health, 0.1, case[1] .. ": health")
  near(after, case.after, 1, case[1] .. ": frames until it strikes")
end
expect(player.frostbite_level == 0, "only the cold freezes")

local monster = face("wandering", 20)
first_hit(monster, 120)
local _, health, after = first_hit(monster, 120)
expect(health == 6 and after > 75 and after < 85, "it strikes again after " .. after)

-- Ice wounds and freezes; spit infects.
monster = face("flyingwraith", 70)
local sanity, wounds = first_hit(monster, 200)
near(sanity, 6, 0.1, "an ice pike's fright")
near(wounds, 16, 0.1, "and its wound")
expect(player.frostbite_level == 1, "it freezes")
face("howling", 70)
wait_until(function() return global.player_infected end, 200)

-- Nobody strikes at a dead player, in a scene, or through a wall.
for _, case in ipairs{{"in a scene", function() global.sequence_enabled = true end},
                      {"at the dead", function() global.player_toxins = 0 end},
                      {"through a wall", function() create("obj_legacy_wall", player.x - 34, player.y - 32, {image_xscale = 0.25, image_yscale = 4}) end}} do
  monster = face("horror", 50)
  case[2]()
  frames(60)
  expect(not monster.monsterAtack, "no blow " .. case[1])
  global.sequence_enabled, global.player_toxins = false, 100
end
