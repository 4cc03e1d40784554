-- What a map's entities are about when the game is saved goes on after the load.
local games = require "saved_games"
require("main_menu").open()
go "rm_hall"
frames(10)
local x, y = first "obj_Player".x, first "obj_Player".y

create("ent_counter", 0, 0, {e_name = "fired", e_counter = 1000000})
create("ent_waypoint", x + 60, y, {e_name = "first", e_next = "last"})
create("ent_waypoint", x + 60, y + 80, {e_name = "last"})
create("ent_interact", x - 60, y, {e_name = "platform", e_sprite = "spr_Door_Indust", e_solid_type = 1})
activate(create("ent_movement", 0, 0, {e_name = "lift", e_slave = "platform", e_move_target = "first", e_move_spd = 4, e_target = "fired"}))
create("ent_secret", 0, 0)
create("ent_secret", 40, 0, {e_allowplayer = false})
create("ent_log", 0, 0, {e_text1 = "known", e_input_target = "!Global", e_input_parm = "difficulty"})
create("ent_breakable", x, y - 100, {e_name = "pane"})
activate(named "pane")
activate(create("ent_switch", x, y + 100, {e_name = "lever"}))
frames(30)
local goal, before = global.stats_secrets_goal, #boxes()
expect(math.abs(named "platform".x - x) < 4, "under way")
games.save(1)
frames(20)
games.load(1)
frames(2)

local lever = named "lever"
expect(lever.e_term_switch_on and lever.e_sprite_image == 1 and named "pane".e_term_break, "pulled and broken")
expect(global.stats_secrets_goal == goal and not all("ent_secret")[1].e_allowplayer, "as many secrets as before")
expect(#boxes() == before, "a load is no news for a log")
expect(named "lift".e_progress and named "platform".x < x + 20, "the platform is where it was")
wait_until(function() return not named "lift".e_progress end, 200)
expect(math.abs(named "platform".y - y - 80) < 3 and named "fired".e_term_counter == 1, "and arrives")
