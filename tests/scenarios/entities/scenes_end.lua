-- A scene ends when all have arrived: not as they brush against somebody, and no later because of a wall.
local hall = require "hall"

for _, fps in ipairs{30, 240} do
  local player = hall.open{fps = fps, seed = fps}
  global.cheat_notarget = true
  local x, y = player.x, player.y
  local function at() return " at " .. fps .. " frames a second" end
  local function point(name, px, py, next_name)
    return create("ent_waypoint", px, py, {e_name = name, e_next = next_name or ""})
  end
  local function is_at(thing, px, py) return math.abs(thing.x - px) < 1 and math.abs(thing.y - py) < 1 end
  local function play(fields, seconds)
    fields.e_sequence = true
    local scene = create("ent_sequencer", 0, 0, fields)
    activate(scene)
    local lasted = wait_until(function() return not scene.e_progress end, seconds * fps)
    expect(not global.sequence_enabled, "the keys are back" .. at())
    destroy(scene)
    return lasted
  end

  -- Somebody follows the player, wherever he stands as they set out.
  point("over there", x + 150, y)
  for dx = -20, 60, 20 do
    for dy = -20, 20, 20 do
      hall.stand_at(x, y)
      local friend = create("obj_abel", x + dx, y + dy, {current_state = 5})
      frames(2)
      hall.stand_at(x, y)
      play({e_move_player = "over there"}, 5)
      expect(is_at(player, x + 150, y), string.format("the player arrives, who was followed from %d, %d", dx, dy) .. at())
      destroy(friend)
    end
  end

  -- A waypoint that names itself keeps anybody there for as long as the scene lasts, or until it is set off again.
  hall.stand_at(x, y)
  point("there again", x + 50, y, "there again")
  local lasted = play({e_move_player = "there again", e_sequence_dur = 90}, 5)
  expect(lasted >= 3 * fps, "a scene of three seconds lasts three seconds" .. at())
  local scene = create("ent_sequencer", 0, 0, {e_sequence = true, e_move_player = "there again"})
  activate(scene)
  frames(5 * fps)
  expect(scene.e_progress and global.sequence_enabled, "the player waits there" .. at())
  activate(scene)
  expect(not scene.e_progress and not global.sequence_enabled, "until the second time" .. at())
  destroy(scene)

  -- Two of one name go to a corner. One goes on round it and decides when the scene ends.
  hall.stand_at(x - 150, y)
  create("obj_legacy_wall", x + 16, y + 16, {image_xscale = 4, image_yscale = 4})
  point("corner", x, y, "behind it")
  point("behind it", x, y + 120, "the end")
  point("the end", x + 120, y + 120)
  for _, kind in ipairs{"obj_abel", "obj_monster_wandering", "obj_monster_lantern"} do
    local one = create(kind, x + 90, y - 10, {e_name = "guard"})
    local other = create(kind, x + 110, y, {e_name = "guard"})
    frames(2)
    play(kind == "obj_abel" and {e_slave_npc = "guard", e_move_npc = "corner"} or {e_slave_monst = "guard", e_move_monst = "corner"}, 20)
    local last, first_one = one, other
    if other.x > one.x then last, first_one = other, one end
    expect(is_at(last, x + 120, y + 120), kind .. " goes round the corner" .. at())
    expect(math.abs(first_one.x - x) < 30 and math.abs(first_one.y - y) < 30, "the other stays there" .. at())
    destroy(one) destroy(other)
  end

  -- One that can't walk keeps nobody waiting.
  local lost = create("obj_monster_lost", x + 90, y, {e_name = "lost"})
  play({e_slave_monst = "lost", e_move_monst = "corner"}, 1)
  destroy(lost)

  -- A waypoint too near a wall, from each side.
  hall.stand_at(x - 150, y)
  local abel = create("obj_abel", x - 150, y + 60, {e_name = "abel"})
  local near = point("near a wall", 0, 0)
  for _, place in ipairs{{48, 12}, {48, 2}, {48, 82}, {12, 48}, {14, 60}, {82, 48}} do
    near.x, near.y = x + place[1], y + place[2]
    for gait = 0, 2 do
      hall.stand_at(x - 10, y - 40)
      abel.x, abel.y, abel.xx, abel.yy = x - 10, y - 20, x - 10, y - 20
      play({e_move_player = "near a wall", e_move_player_type = gait, e_slave_npc = "abel", e_move_npc = "near a wall", e_move_npc_type = gait}, 15)
      for _, walker in ipairs{player, abel} do
        expect(math.abs(walker.x - near.x) < 30 and math.abs(walker.y - near.y) < 30, walker.type .. " stands by the wall" .. at())
      end
    end
  end

  -- Or in the middle of something solid that has only just come.
  hall.stand_at(x - 10, y - 40)
  near.x, near.y = x - 100, y + 60
  local altar = create("ent_interact", x - 132, y + 28, {e_solid_type = 1, e_mask = ":64:64:"})
  play({e_move_player = "near a wall", e_slave_npc = "abel", e_move_npc = "near a wall"}, 15)
  for _, walker in ipairs{player, abel} do
    expect(math.abs(walker.x - near.x) < 50 and math.abs(walker.y - near.y) < 50, walker.type .. " stands by the altar" .. at())
  end
  destroy(altar)
  destroy(abel)

  -- Who is held up by a door, however thin, waits until it opens.
  hall.stand_at(x - 150, y)
  create("obj_legacy_wall", x - 108, y - 336, {image_yscale = 20})
  create("obj_legacy_wall", x - 108, y + 16, {image_yscale = 20})
  local door = create("ent_door", x - 108, y - 16, {e_name = "late", e_toggle = true, e_mask = ":4:32:", e_sprite = ":4:32:"})
  point("behind the door", x - 102, y)
  local scene = create("ent_sequencer", 0, 0, {e_sequence = true, e_move_player = "behind the door"})
  frames(2)
  activate(scene)
  frames(6 * fps)
  expect(scene.e_progress and player.x < x - 110, "the door is shut" .. at())
  activate(door)
  wait_until(function() return not scene.e_progress end, 10 * fps)
  expect(is_at(player, x - 102, y), "through the open door" .. at())

  -- But not for ever: the player may have shut it.
  activate(door)
  hall.stand_at(x - 150, y)
  frames(fps)
  play({e_move_player = "behind the door"}, 70)
  expect(is_at(player, x - 102, y), "behind the shut door" .. at())

  -- Somebody who waits there for the player to open it doesn't come through it while the player watches something else.
  abel = create("obj_abel", x - 150, y, {e_name = "abel"})
  scene = create("ent_sequencer", 0, 0, {e_slave_npc = "abel", e_move_npc = "behind the door"})
  activate(scene)
  frames(2)
  global.sequence_enabled = true
  frames(40 * fps)
  expect(scene.e_progress and abel.x < x - 110, "abel waits" .. at())
  activate(scene)

  -- But he does where the player is held until he is there, and can't open it.
  activate(scene)
  wait_until(function() return not scene.e_progress end, 40 * fps)
  expect(abel.x > x - 108, "abel is put behind the shut door" .. at())
  global.sequence_enabled = false
  destroy(scene)
  destroy(abel)

  -- Who finds no way is put there in the end.
  for _, wall in ipairs{{0, 0, 6, 1}, {0, 80, 6, 1}, {0, 0, 1, 6}, {80, 0, 1, 6}} do
    create("obj_legacy_wall", x + 40 + wall[1], y - 100 + wall[2], {image_xscale = wall[3], image_yscale = wall[4]})
  end
  point("in a cell", x + 88, y - 52)
  play({e_move_player = "in a cell"}, 45)
  expect(is_at(player, x + 88, y - 52), "in a cell without a door" .. at())
end
