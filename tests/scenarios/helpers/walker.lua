-- A player who finds their way with the keys W, A, S and D, and stabs whoever hunts them.
local way = require "way"
local walker = {}

local function player() return first("obj_Player") end
local function let_go() for _, k in ipairs{"w", "a", "s", "d"} do key.release(k) end end

-- Whoever stands beyond a rail is left alone after a while.
local out_of_reach, chased = {}, 0
local function is_out_of_reach(monster)
  for _, one in ipairs(out_of_reach) do if one == monster then return true end end
end

-- The nearest monster that is after the player.
local function hunter()
  local p, found, nearest = player(), nil, 60
  for _, monster in ipairs(all("obj_enemy")) do
    local distance = math.sqrt((monster.x - p.x) ^ 2 + (monster.y - p.y) ^ 2)
    local harmless = monster.type:find("exhausted")
    if monster.on_alert and not harmless and distance < nearest and not is_out_of_reach(monster) then found, nearest = monster, distance end
  end
  return found, nearest
end

local function go_towards(x, y, off)
  let_go()
  local p = player()
  if x - p.x > off then key.hold("d") elseif x - p.x < -off then key.hold("a") end
  if y - p.y > off then key.hold("s") elseif y - p.y < -off then key.hold("w") end
end

-- Whether a lantern is too near to go on to a place, or to stay. Then she puts out her light, and gives way. Only who has
-- to dares to pass behind its back.
local function gives_way(x, y)
  local p, bearable = player(), x and 20 or 0
  if not first "obj_monster_lantern" then return false end
  local distance = x and math.max(1, math.sqrt((x - p.x) ^ 2 + (y - p.y) ^ 2))
  local ahead = x and way.danger(p.x + (x - p.x) / distance * 24, p.y + (y - p.y) / distance * 24) or 0
  if math.max(way.danger(p.x, p.y), ahead) <= bearable then return false end
  if global.flashlight then key.press "f" end
  local refuge = way.refuge(p.x, p.y)
  if refuge then go_towards(refuge.x, refuge.y, 3) end
  return true
end

-- How many sixtieths of a second frames(1) takes.
local function a_moment() return math.max(1, 2 * global.delta_speed) end

local function wait(n)
  while n > 0 do
    if player() and not gives_way() then let_go() end
    frames(1)
    n = n - a_moment()
  end
  let_go()
end

local function is_at(x, y, tolerance)
  local p = player()
  return p and math.abs(p.x - x) < tolerance and math.abs(p.y - y) < tolerance
end

local patience = 90  -- sixtieths of a second; a save in passing holds everybody up

-- Walks straight to a place, and fights whoever comes near. Gives up when nothing moves any more, and says whether it was
-- a fight that led away from the line.
local function go_straight(x, y)
  local still, fought, waited, idle, stride = 0, false, 0, 0, 0
  while player() and not is_at(x, y, 4) and still < patience and waited < 600 do
    local p = player()
    local monster, distance = hunter()
    -- A stab is the stronger the longer it was held back. Whatever stopped it, a door or a menu, wants the button anew.
    local hands = first "obj_combat_system"  -- nobody fights in the personal hell
    local charge = hands and hands.melee_charge or 0
    idle = charge == 0 and idle + 1 or 0
    local strikes = monster and distance < 32 and charge > 60
    if strikes or idle > 20 or not global.inventory_melee then
      mouse.release "left"
      idle = 0
    else
      mouse.hold "left"
    end
    if gives_way(x, y) then
      fought, still, waited = true, 0, waited + 1
    elseif monster and global.inventory_melee then
      mouse.move(monster.x - global.camera_x, monster.y - global.camera_y)
      if distance > 28 then go_towards(monster.x, monster.y, 3) else let_go() end
      fought, still = true, 0
      chased = distance > 28 and chased + a_moment() or 0
      if chased > 1200 then out_of_reach[#out_of_reach + 1], chased = monster, 0 end
    elseif fought then
      break
    else
      go_towards(x, y, still > 10 and math.max(0.5, stride / 2) or 3)  -- whoever is stuck at a corner goes round it closely
    end
    local from_x, from_y = p.x, p.y
    frames(1)
    p = player()
    local moved = p and math.max(math.abs(p.x - from_x), math.abs(p.y - from_y)) or 0
    if moved > 0 then stride = moved end
    still = p and not fought and moved < 0.1 and still + a_moment() or 0
  end
  let_go()
  return fought
end

local function expect_there(there, what)
  local p = player()
  expect(there or not p, what .. " (" .. room() .. (p and (", at " .. math.floor(p.x) .. ", " .. math.floor(p.y)) or "") ..
                ", health " .. math.floor(global.player_health) .. ", sanity " .. math.floor(global.player_sanity) .. ")")
end

-- Walks straight to a place.
function walker.walk(x, y, what)
  repeat local fought = go_straight(x, y) until not fought
  expect_there(is_at(x, y, 12), what)
end

-- Whoever is spoken to turns the pages first: the same key does nothing else until the talk is over.
local function hear_out()
  for _, talk in ipairs(all "ent_dialogue") do
    for _ = 1, 40 do
      if not talk.e_progress or not talk.e_diag_skip then break end
      key.press "enter"
      frames(2)
    end
  end
end

function walker.use() hear_out() key.press("enter") wait(45) end
function walker.take() hear_out() key.hold("enter") frames(40) key.release("enter") end

-- The way to a place, through the doors that lie on it; false if there is none.
local function find_to(place)
  local here, tries, last_x, last_y = room(), 0, 0, 0
  for _ = 1, 200 do
    if first "obj_level_end" or room() ~= here then return true end
    local corners = way.find(place.x, place.y, 40)
    if not corners then return false end
    local stopped
    for _, corner in ipairs(corners) do
      stopped = go_straight(corner.x, corner.y) or not is_at(corner.x, corner.y, 6)
      if stopped then break end
    end
    if not stopped or not player() then
      local there = corners[#corners]
      return is_at(there.x, there.y, 12)
    end
    walker.use()
    local p = player()
    tries = p and is_at(last_x, last_y, 8) and not first "obj_monster_lantern" and tries + 1 or 0
    if tries > 8 then return false end  -- that door stays shut
    if p then last_x, last_y = p.x, p.y end
  end
end

-- Whoever is hurt or afraid takes what helps and lies near.
local function help_oneself()
  for _, item in ipairs(all "obj_item") do
    local p = player()
    if not p then return end
    local heals = item.type:find "medkit" or item.type:find "bandage" or item.type:find "megahealth"
    local soothes = item.type == "obj_item_personal" or item.type == "obj_item_plant"
    local needed = heals and global.player_health < 80 or soothes and global.player_sanity < 70 or
                   item.type == "obj_item_knife" and global.gamemode_arcade  -- each makes the blade sharper
    if needed and (item.x - p.x) ^ 2 + (item.y - p.y) ^ 2 < 240 ^ 2 and find_to(item) then
      go_straight(item.x, item.y - 4)
      walker.take()
    end
  end
end

-- Finds the way to the nearest thing of a type or name, or to a place {x=…, y=…}, and opens the doors that lie on it.
function walker.to(goal, what, perhaps)
  what = what or "to " .. (type(goal) == "table" and goal.x .. ", " .. goal.y or goal)
  out_of_reach = {}
  local place = type(goal) == "table" and goal or way.place_of(goal)
  mouse.release "left"  -- a button held since before a scene does nothing after it
  frames(1)
  if not place then return expect(false, what .. ": there is no such place in " .. room()) end
  help_oneself()
  local there = find_to(place)
  if not perhaps then expect_there(there, what) end
end

-- Goes to a thing and takes it, `perhaps` in vain. A fight may have moved it.
function walker.fetch(goal, what, perhaps)
  local place = way.place_of(goal)
  walker.to(goal, what, perhaps)
  for try = 1, 8 do
    local thing = first(goal)
    place = thing or place
    if place then go_straight(place.x, place.y - 4) end
    walker.take()
    if not thing or not player() or first(goal) ~= thing then return end
    if try % 2 == 0 and first "obj_monster_lantern" then  -- it guards the place until she is out of sight
      place = {x = place.x, y = place.y}
      walker.to("obj_sigil", nil, true)
      wait(600)
      walker.to(place, nil, true)
    end
  end
end

-- Walks up to somebody who doesn't fight back, and stabs until they are dead.
function walker.kill(who)
  for _ = 1, 12 do
    local victim = first(who)
    if not victim then return end
    go_straight(victim.x, victim.y + 22)
    mouse.move(victim.x - global.camera_x, victim.y - global.camera_y)
    mouse.hold "left"
    frames(80)
    mouse.release "left"
    frames(20)
  end
  expect(not first(who), who .. " dies")
end

-- Shoots at somebody from as far as one sees, and gives way. `ammunition` is the global that counts it.
function walker.shoot(whom, ammunition)
  for _ = 1, 600 do
    local enemy, p = first(whom), player()
    if not enemy or not p or global[ammunition] <= 0 then break end
    while global.current_spell ~= 3 do
      mouse.press "wheel_down"
      frames(2)
    end
    local distance = math.sqrt((enemy.x - p.x) ^ 2 + (enemy.y - p.y) ^ 2)
    mouse.move(enemy.x - global.camera_x, enemy.y - global.camera_y)
    if distance < 110 then go_towards(p.x, p.y + 60, 3) elseif distance > 150 then go_towards(enemy.x, enemy.y, 3) else let_go() end
    frames(10)
    if distance < 170 then mouse.press "left" end
  end
  let_go()
  expect(not first(whom), whom .. " is shot")
end

-- Throws the teleball towards a place, and flies to it once it is there.
function walker.fly(x, y)
  local p = player()
  mouse.move(x - global.camera_x, y - global.camera_y)
  frames(2)
  mouse.press "right"
  frames(2)
  local ball
  wait_until(function()
    ball = first "obj_teleball"
    return not ball or (ball.x - p.x) ^ 2 + (ball.y - p.y) ^ 2 > (x - p.x) ^ 2 + (y - p.y) ^ 2
  end, 200)
  expect(ball, "the teleball flies to " .. x .. ", " .. y)
  mouse.press "right"
  frames(2)
  wait_until(function() return not global.player_teleport end, 400)
end

-- Steps from the left onto something that takes one elsewhere, perhaps in a scene.
function walker.fall_into(goal)
  local place = way.place_of(goal)
  local function is_elsewhere()
    return math.abs(player().y - place.y) + math.abs(player().x - place.x) > 100 and not global.sequence_enabled
  end
  walker.to({x = place.x - 48, y = place.y}, "to the brink of " .. goal)
  key.hold "d"
  wait_until(is_elsewhere, 900)
  key.release "d"
end

-- Goes to things of a map in turn and uses them from below. What lies side by side answers at once.
function walker.use_each(names)
  for _, name in ipairs(names) do
    local there = way.place_of(name)
    if there then
      walker.to({x = there.x, y = there.y + 14}, "to " .. name)
      key.press "enter"
      frames(30)
    end
  end
end

return walker
