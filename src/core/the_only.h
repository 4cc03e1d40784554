#pragma once

// One of a kind that the game controller owns and everybody may ask for: the<LegacyGamepad>(). Null while there is none.
template <class T>
class TheOnly {
 public:
  TheOnly(const TheOnly&) = delete;
  TheOnly& operator=(const TheOnly&) = delete;

 protected:
  TheOnly() { only_ = this; }
  ~TheOnly() {
    if (only_ == this) only_ = nullptr;
  }

 private:
  template <class Kind>
  friend Kind* the();
  static inline TheOnly* only_ = nullptr;
};

template <class Kind>
Kind* the() {
  return static_cast<Kind*>(TheOnly<Kind>::only_);
}
