#include "newcore/character/line_of_sight.h"

#include "newcore/character/heights.h"
#include "newcore/character/without_body.h"

bool nothing_between(Instance& from, Instance& to, double eye_height) {
  const WithoutBody from_gives_way(from), to_gives_way(to);
  return !collision_line_solid_z({from.x, from.y, to.x, to.y, &from}, eye_height);
}
