#pragma once

class LevelCapture;

// Keys for those who build levels, and for everybody: the console, help, the language, pictures of the screen.
void answer_developer_keys(LevelCapture& capture);
void hand_over_requested_screenshot();
