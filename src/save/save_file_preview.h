#pragma once

// The card that shows what a saved game holds.
class SaveFilePreview {
 public:
  void clear() {}
};
