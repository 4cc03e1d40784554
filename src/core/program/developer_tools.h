#pragma once

// Keys and exports for those who build levels.
void export_requested_levels();
void answer_developer_keys();
void hand_over_requested_screenshot();
