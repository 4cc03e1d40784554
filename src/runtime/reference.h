#pragma once

#include <cstdint>

class Instance;

// Remembers an instance and knows when it is gone, also after a room change. It never meets a new
// instance in the place of the old one. An instance that is switched off can still be reached.
class InstanceRef {
 public:
  constexpr InstanceRef() = default;
  InstanceRef(const Instance* instance);
  InstanceRef(const Instance& instance) : InstanceRef(&instance) {}

  Instance* instance() const;  // null when it is gone
  explicit operator bool() const { return instance() != nullptr; }

  friend constexpr bool operator==(InstanceRef, InstanceRef) = default;

 private:
  std::uint32_t place_ = 0;
  std::uint32_t generation_ = 0;
};

// The same for instances of a known class.
template <class T>
class Ref : public InstanceRef {
 public:
  constexpr Ref() = default;
  Ref(T* instance) : InstanceRef(instance) {}
  Ref(T& instance) : InstanceRef(&instance) {}

  T* get() const;  // null also when it has turned into something else; defined in instance.h
  T* operator->() const { return get(); }
  T& operator*() const { return *get(); }
  operator T*() const { return get(); }
};
