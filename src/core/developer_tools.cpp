#include "core/developer_tools.h"

void export_requested_levels() {}
void answer_developer_keys() {}
void hand_over_requested_screenshot() {}
