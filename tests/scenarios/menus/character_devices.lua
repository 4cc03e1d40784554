-- A character is built with a gamepad alone, and with fingers alone.
local function to_main_menu()
  start{args = {"-nologo"}, display = {640, 480}, files = {["characters/Old.nchar"] = "[Custom Character]\nName=\"Old\"\n",
    ["characters/Older.nchar"] = "[Custom Character]\nName=\"Older\"\n"}}
  wait_until(function() return room() == "rm_menu_main" end, 900)
  frames(3)
end

-- The gamepad: a woman with feathered wings in place of her horn, and three colours.
to_main_menu()
pad.connect(0, "PS4 Controller")
frames(2)
local function press(...)
  for _, name in ipairs{...} do
    pad.press(0, name)
    frames(2)
  end
end
press("face1", "up", "face1", "down", "down", "down", "down", "face1")
press("face1", "down", "face1", "right", "down", "face1")
local picker = first "obj_color_picker"
local function moved(axis, held)
  local x, y = picker.position_x, picker.position_y
  pad.axis(0, axis, held)
  frames(30)
  pad.axis(0, axis, 0)
  frames(1)
  return picker.position_x - x, picker.position_y - y
end
local across, down = moved("lx", 1)
expect(across == 30 and down == 0, "the stick moves the mark sixty pixels a second")
moved("ly", -1)
moved("lx", -0.5)
screenshot "by_pad.png"
press "face1"
local coat = global.customplayer_body_color
expect(global.customplayer_gender == 1 and coat ~= 0xbeb9bb, "a woman with a coat of her own")
press("shoulder_l", "down", "shoulder_r", "trigger_l", "right", "right", "down", "down", "down", "face1")
expect(global.customplayer_body_outline_color ~= coat, "pasted, and changed by the numbers")
press("face2", "down", "down", "down", "face1", "right", "face2")
press("down", "face1", "right", "right", "down", "shoulder_r", "face2", "face2")
expect(global.customplayer_horn == 0 and global.customplayer_wings == 2, "wings in place of a horn")
expect(global.customplayer_wings_color == coat, "of the same colour")
press("down", "face1")
expect(playing "snd_menu_export" and exists "characters/Cain.nchar", "saved")
press("down", "face1", "down", "face4")
expect(exists "characters/Old.nchar", "the fourth button asks")
press "face4"
expect(not exists "characters/Old.nchar", "and deletes")

-- Fingers.
to_main_menu()
local places = {ok = {288, 48}, back = {256, 24}, up = {276, 94}, down = {276, 146}, right = {298, 120}, trash = {18, 24}}
local function tap(...)
  for _, name in ipairs{...} do
    touch.down(0, table.unpack(places[name]))
    frames(2)
    touch.up(0)
    frames(2)
  end
end
tap("ok", "up", "ok", "down", "down", "down", "down", "ok")
tap("ok", "down", "ok", "right", "down", "ok")
touch.down(0, table.unpack(places.up))
frames(60)
touch.up(0)
frames(2)
screenshot "by_finger.png"
tap "ok"
expect(global.customplayer_gender == 1 and global.customplayer_body_color ~= 0xbeb9bb, "a woman with a coat of her own")
tap("back", "back", "down", "down", "ok", "trash")
expect(exists "characters/Old.nchar", "one tap on the trash only asks")
tap "trash"
expect(not exists "characters/Old.nchar", "the second deletes")
tap "ok"
expect(global.customplayer_name == "Older", "the next one is loaded")
