#pragma once

// The stand-in for the distribution service: it keeps achievements, statistics and workshop items in the save
// directory.
namespace local_service {
void start(bool present);
void stop();
}  // namespace local_service
