#include "render/blood.h"

void blood_splash(const Instance&, double, double) {}
void blood_blast(const Instance&) {}
