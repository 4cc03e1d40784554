#pragma once

// Reads the shapes of what a fight leaves behind, so that the first death costs no more than the next.
void prepare_remains();
