#pragma once

// Who plays, and which maps of the workshop they subscribed to.
void read_service_ids();
void list_workshop_maps();
