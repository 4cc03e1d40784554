#pragma once

// A key or button that is held for something. A tap within one frame begins and ends it; one that is let go and pressed
// again within a frame ends it first, and then holds on.
class HeldInput {
 public:
  template <class Begin, class End>
  void follow(bool pressed, bool held, bool released, Begin begin, End end) {
    const bool let_go = is_held_ && (released || !held);
    if (let_go) end();
    if (pressed) begin();
    if (!let_go && pressed && released) end();
    is_held_ = pressed ? let_go || !released : is_held_ && !let_go;
  }
  void forget() { is_held_ = false; }  // nothing happens as it is let go

 private:
  bool is_held_ = false;
};
