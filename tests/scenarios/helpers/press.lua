-- Presses keys one after the other, each for a frame: press("down", "enter").
return function(...)
  for _, name in ipairs{...} do
    key.press(name)
    frames(2)
  end
end
