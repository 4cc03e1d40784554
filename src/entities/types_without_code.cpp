// A type is part of the game once a source file includes it. These have none of their own.
#include "entities/data/storage_entity.h"
#include "entities/logic/activator_entity.h"
