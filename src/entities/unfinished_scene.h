#pragma once

class EntityObject;

// A scene of several parts holds the player until the last one gives their keys back. These do so where that can't come
// any more, unless something else still leads on.

void end_unfinished_scene(const EntityObject& last);
void tell_of_missing_part(const EntityObject& last);  // it sets off a name that nobody has
