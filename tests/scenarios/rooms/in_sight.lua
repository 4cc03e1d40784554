-- Nothing lies hidden behind a piece of furniture, and what is meant for a table doesn't stand before its legs.
local levels = require "levels"
require("main_menu").open{seed = 3}

local function is_small(thing)
  return thing.type:find "^obj_item" or thing.type:find "^obj_key" or thing.type:find "^obj_illusionary" or
         thing.type == "ent_interact" and thing.e_sprite ~= "spr_null" and thing.e_interact_visible or
         thing.type == "ent_switch" or thing.type == "ent_button"
end
local function hides(cover, thing)
  local left, top = cover.x - cover.sprite_xoffset, cover.y - cover.sprite_yoffset
  return cover.depth < thing.depth and thing.x - 5 > left and thing.x + 5 < left + cover.sprite_width and
         thing.y - 10 > top and thing.y + 4 < top + cover.sprite_height
end
local function stands_before(thing, table)
  local high = 24  -- what is made for tables is drawn as much above its place
  return thing.type:find "^obj_illusionary" and thing.sprite_yoffset < high and
         math.abs(thing.x - table.x) < table.sprite_width / 2 - 2 and thing.y >= table.y - 1 and thing.y <= table.y + 4
end

for _, level in ipairs(levels.order) do
  go("rm_level_" .. level)
  frames(5)
  for _, container in ipairs(all "ent_prefaber") do activate(container) end
  frames(5)
  for _, kind in ipairs{"obj_entity", "obj_cycler", "obj_interact", "obj_illusionary", "obj_item", "obj_key"} do
    create("ent_forceload_type", 0, 0, {e_activated = true, e_forceload_type = kind})
  end
  frames(5)
  local furniture = {}
  for _, kind in ipairs{"obj_cycler", "obj_interact"} do
    for _, thing in ipairs(all(kind)) do if thing.visible and thing.sprite_height > 24 then furniture[#furniture + 1] = thing end end
  end
  local wrong = {}
  for _, thing in ipairs(all "instance") do
    for _, piece in ipairs(is_small(thing) and furniture or {}) do
      if hides(piece, thing) or piece.type:find "table" and stands_before(thing, piece) then
        wrong[#wrong + 1] = string.format("%s at %d, %d and %s", thing.type, thing.x, thing.y, piece.type)
      end
    end
  end
  expect(#wrong == 0, level .. ": " .. table.concat(wrong, "; "))
end
