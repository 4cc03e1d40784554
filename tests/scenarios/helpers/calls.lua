-- How often a name is set off: local fired = calls "fired", and then fired() answers how often since it was last asked.
-- A counter that never reaches its goal keeps the number.
return function(name)
  local counter = create("ent_counter", 0, 0, {e_name = name, e_counter = 1000000})
  return function()
    local count = counter.e_term_counter
    counter.e_term_counter = 0
    return count
  end
end
