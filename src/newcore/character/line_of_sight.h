#pragma once

class Instance;

// Whether a look or a shot at that height gets from one to the other. Their own bodies are in nobody's way.
bool nothing_between(Instance& from, Instance& to, double eye_height);
