-- The gift makes a party and then gives something, another thing each time.
require("main_menu").open{date = "2026-12-24 20:00"}
local given = {}
for box = 1, 12 do
  go "rm_hall"
  frames(5)
  for _, thing in ipairs(all "obj_event_gift") do destroy(thing) end  -- the level's own
  local player = first "obj_Player"
  local gift = create("obj_event_gift", player.x + 30, player.y)
  global.player_toxins, global.player_maniac_score = 100, 3
  frames(1)
  key.press "enter"
  frames(2)
  expect(gift.gift_open and playing "music_gift" and service "STAT_GIFTS" == box, "opened")
  frames(302)
  expect(global.player_maniac_score >= 0, "no gift makes the kills to come dearer")
  for _, kind in ipairs{"obj_item", "obj_soul", "obj_illusionary_tableCake", "obj_monster_spawn_claudia", "obj_abel_dance"} do
    if count(kind) > 0 then given[kind .. count(kind)] = true end
  end
end
local kinds = 0
for _ in pairs(given) do kinds = kinds + 1 end
expect(kinds >= 3, "gifts differ: " .. kinds)
