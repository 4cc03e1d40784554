#pragma once

// Puts the declared object types into their family tree. Once, before the first instance.
void complete_object_types();
