#pragma once

// Spawners can make spawners, and prefabs can place themselves. Whoever makes things for a map asks first, so that such a
// chain ends before the memory does. Told once.
bool room_is_full();
