#pragma once

// Frees what the custom map brought along.
void custommap_clear();
