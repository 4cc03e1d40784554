#pragma once

#include <map>
#include <string>
#include <vector>

#include "plan.h"

// What the cells of a planned room show: floors with their shadows, walls from the front and from above, carpets.
class Surfaces {
 public:
  Surfaces(const Plan& plan, const Manifest& manifest);

  using Cells = std::vector<int>;  // tiles by cell; 0 is none
  Cells floor, walls, patches;
  std::map<std::string, Cells> trails;  // by their tiles: what lies under one shows through
  std::map<std::string, int> tilesets;     // by picture, the number of its first tile
  int next_tile = 1;

  bool is_face(int x, int y) const { return face_row(x, y) != 0; }
  // The lower two thirds of a wall's face stop walkers only, so that what hangs there can be reached, hit and seen.
  bool is_low_face(int x, int y) const { return face_row(x, y) == 1 || face_row(x, y) == 2; }
  bool is_solid(int x, int y) const { return !plan_.is_floor(x, y) && !is_low_face(x, y) && near_floor(x, y); }
  bool is_overgrown(int x, int y) const;       // ground out of reach, where trees grow
  int cells_to_way_above(int x, int y) const;  // no tree shades a house

 private:
  std::size_t at(int x, int y) const { return std::size_t(y * plan_.columns + x); }
  const Space& space(int x, int y) const { return plan_.spaces[std::size_t(plan_.space_at(x, y))]; }
  const Space* nearest_space(int x, int y, int reach, bool wild = false) const;
  const Space* open_ground(int x, int y) const;
  bool between_rooms(int x, int y) const;
  bool near_floor(int x, int y) const;
  int face_row(int x, int y) const { return plan_.inside(x, y) ? faces_[at(x, y)] : 0; }  // 1 to 3 from its foot
  bool is_top(int x, int y) const { return !plan_.is_floor(x, y) && face_row(x, y) == 0; }

  void find_faces();
  void draw_cell(int x, int y);
  void draw_floor(int x, int y);
  void draw_top(int x, int y);
  template <class Belongs>
  void cover(Cells& cells, const std::string& tiles, const Area& area, const Belongs& belongs);
  int tile(const std::string& set, int column, int row);

  const Plan& plan_;
  const Manifest& manifest_;
  std::vector<int> faces_;
};
