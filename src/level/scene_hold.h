#pragma once

// Holds the player for a moment, as a scripted scene does. Whoever does so isn't saved, so saves leave the hold out:
// nobody would let the player go after loading one.
class SceneHold {
 public:
  SceneHold() = default;
  SceneHold(const SceneHold&) = delete;
  SceneHold& operator=(const SceneHold&) = delete;
  ~SceneHold() { give_back(); }

  void take();
  void give_back();  // call it in clean_up(), too, lest the next room's scene ends

  static bool taken_by_somebody();

 private:
  bool taken_ = false;
};
