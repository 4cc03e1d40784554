#pragma once

// Puts a walker on another place at once. Nobody has walked that way, and nothing there sends them back it or crushes them.
template <class Walker>
void put_elsewhere(Walker& walker, double x, double y) {
  walker.x = walker.xx = walker.xprevious = x;
  walker.y = walker.yy = walker.yprevious = y;
  if constexpr (requires { walker.find_footing(); }) walker.find_footing();
}
