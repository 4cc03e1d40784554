-- Maps of the Tiled editor and the pictures that they name, as texts for the `files` of a scenario.
local tiled = {}

local function quoted(text) return '"' .. text:gsub('[%c"\\]', function(c) return ("\\u%04x"):format(c:byte()) end) .. '"' end

-- A table with elements is a list, one with names a record; an empty one is a list.
function tiled.json(value)
  if type(value) == "string" then return quoted(value) end
  if type(value) ~= "table" then return tostring(value) end
  local parts = {}
  if #value > 0 or next(value) == nil then
    for _, element in ipairs(value) do parts[#parts + 1] = tiled.json(element) end
    return "[" .. table.concat(parts, ",") .. "]"
  end
  for name, member in pairs(value) do parts[#parts + 1] = quoted(name) .. ":" .. tiled.json(member) end
  return "{" .. table.concat(parts, ",") .. "}"
end

local function with_defaults(defaults, values)
  for name, value in pairs(values) do defaults[name] = value end
  return defaults
end

-- Properties as the editor lists them; one that it would write otherwise comes as {type=…, value=…}.
local function list(values)
  local properties = {}
  for name, value in pairs(values or {}) do
    local kind = type(value) == "string" and (value:match "^#%x+$" and "color" or "string")
      or type(value) == "boolean" and "bool" or math.type(value) == "integer" and "int" or "float"
    if type(value) == "table" then kind, value = value.type, value.value end
    properties[#properties + 1] = {name = name, type = kind, value = value}
  end
  return properties
end

-- tiled.map{width=40, height=30, properties={level_lightmap="#ff404040"}, layers={…}, tilesets={…}}
function tiled.map(map)
  map.properties = list(map.properties)
  return tiled.json(with_defaults({type = "map", tiledversion = "1.10.2", version = "1.10", infinite = false, width = 20,
    height = 15, tilewidth = 16, tileheight = 16, layers = {}, tilesets = {}}, map))
end

local function layer(kind, values)
  values.properties = list(values.properties)
  return with_defaults({name = kind, type = kind, visible = true, x = 0, y = 0}, values)
end

function tiled.tiles(data, values) return layer("tilelayer", with_defaults({data = data}, values or {})) end

function tiled.picture(image, values) return layer("imagelayer", with_defaults({image = image}, values or {})) end

-- tiled.things{{"obj_key_brass", 16, 32, properties={e_name="k"}}, …}
function tiled.things(objects, values)
  for index, object in ipairs(objects) do
    object.type, object.x, object.y = table.unpack(object, 1, 3)
    object[1], object[2], object[3] = nil, nil, nil
    object.properties = list(object.properties)
    objects[index] = with_defaults({width = 0, height = 0, rotation = 0, visible = true}, object)
  end
  return layer("objectgroup", with_defaults({objects = objects}, values or {}))
end

local function crc(text)
  local sum = 0xffffffff
  for i = 1, #text do
    sum = sum ~ text:byte(i)
    for _ = 1, 8 do sum = (sum >> 1) ~ (sum & 1) * 0xedb88320 end
  end
  return sum ~ 0xffffffff
end

local function chunk(name, content) return (">s4"):pack(content):sub(1, 4) .. name .. content .. (">I4"):pack(crc(name .. content)) end

-- pixel(x, y) answers red, green, blue and opacity, 0 to 255.
function tiled.png(width, height, pixel)
  local rows = {}
  for y = 0, height - 1 do
    rows[#rows + 1] = "\0"
    for x = 0, width - 1 do
      local red, green, blue, opacity = pixel(x, y)
      rows[#rows + 1] = string.char(red, green, blue, opacity or 255)
    end
  end
  local content = table.concat(rows)
  local low, high = 1, 0
  for i = 1, #content do
    low = (low + content:byte(i)) % 65521
    high = (high + low) % 65521
  end
  local packed = {"\x78\x01"}
  for at = 1, #content, 65535 do
    local block = content:sub(at, at + 65534)
    packed[#packed + 1] = ("<I1I2I2"):pack(at + 65535 > #content and 1 or 0, #block, ~#block & 0xffff) .. block
  end
  packed[#packed + 1] = (">I2I2"):pack(high, low)
  return "\x89PNG\r\n\x1a\n" .. chunk("IHDR", (">I4I4I1I1I1I1I1"):pack(width, height, 8, 6, 0, 0, 0)) ..
    chunk("IDAT", table.concat(packed)) .. chunk("IEND", "")
end

return tiled
