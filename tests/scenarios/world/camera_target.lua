-- What the camera looks at during a sequence: someone it follows, or else the way to a waypoint.
require("hall").open()
local director, level = first("obj_scriptedSequence"), first("obj_controller")
frames(1)
near(director.x, level.x, 2, "without a sequence it sits on the camera")

global.sequence_enabled = true
frames(1)
local x, y = director.x, director.y
director.wpt, director.xx, director.yy = create("ent_activator", x + 100, y), x + 100, y
frames(1)
expect(director.x == x + 4 and director.spd == 4, "240 pixels a second")
frames(23)
expect(director.x == x + 96 and director.spd == 4, "still on its way")
frames(1)
expect(director.x == x + 96 and director.xx == x + 96 and director.spd == 0, "a step short of the goal it has arrived")

-- A longer step would pass the goal.
director.xx, director.cam_spd = x + 99, 20
frames(1)
expect(director.x == x + 99, "it stands on the goal")
frames(1)
expect(director.spd == 0, "and has arrived")

director.xx = x
director.customFollow = first("obj_Player")
frames(1)
expect(director.x == first("obj_Player").x, "whom it follows comes before any way")
create("obj_scriptedSequence", 0, 0)
expect(count("obj_scriptedSequence") == 1 and director.cam_spd == 20, "a second one leaves without a trace")
