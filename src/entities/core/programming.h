#pragma once

#include <string>

#include "entities/entity_object.h"

// Entities change the world by writing variables. Targets are what a target name selects, "!Player", or "!Global".

// Writes with the entity's way of finding and its array indices. "!Activate" sets the targets off, "direction" turns
// them towards somebody, and hit points that fall to 0 kill.
// The texts are copies, since an entity may write its own fields.
void entity_target_programmation(EntityObject& entity, std::string target, std::string path, Value value);

// Reads into the entity's e_temp_output and e_temp_who_grabbed. With nothing to read both stay as they are.
void entity_target_grab(EntityObject& entity, const std::string& target, const std::string& path);

// The same with the second way of finding and these indices.
void entity_target_grab_second(EntityObject& entity, const std::string& target, const std::string& path, int index1,
                               int index2);

// Gives the entities that a prefab has placed names of their own: "{unique_id}" in any of their texts becomes its
// number.
void entity_target_make_unique(EntityObject& entity, const std::string& name);

// Writes a result to where e_output_target and e_output_parm say; to nowhere when either is "".
void write_output(EntityObject& entity, const Value& result);
