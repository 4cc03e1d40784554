#pragma once

#include <string>

// When this program was built: "2026-12-24 12:00".
std::string build_date();
