#pragma once

#include <vector>

#include "runtime/instance.h"

// Who touches whom. Queries know active instances only, derived types included, and answer the newest of
// several hits; templates give the answer its class:
//
//   if (auto* door = collision::at<DoorObject>(*this, x + 8, y)) …
//
// An instance never touches itself.
namespace collision {

enum class Shape { box, precise };

// The own shape, placed at a point.
Instance* at(const Instance& own, double x, double y, const ObjectType& what);
Instance* solid_at(const Instance& own, double x, double y);  // anything marked as solid
bool touches(const Instance& a, const Instance& b);
bool touches_at(const Instance& own, double x, double y, const Instance& other);

Instance* point(double x, double y, const ObjectType& what, Shape shape = Shape::precise,
                const Instance* without = nullptr);
Instance* rectangle(const Box& area, const ObjectType& what, Shape shape = Shape::precise,
                    const Instance* without = nullptr);
Instance* circle(double x, double y, double radius, const ObjectType& what, Shape shape = Shape::precise,
                 const Instance* without = nullptr);
Instance* line(double x1, double y1, double x2, double y2, const ObjectType& what, Shape shape = Shape::precise,
               const Instance* without = nullptr);

// All hits; `hits` is emptied first. Those of a line come by their distance from its start, others newest first.
void all_at(const Instance& own, double x, double y, const ObjectType& what, std::vector<Instance*>& hits);
void all_on_line(double x1, double y1, double x2, double y2, const ObjectType& what, std::vector<Instance*>& hits,
                 Shape shape = Shape::precise);

// The distance between boxes; 0 when they touch or overlap.
double gap(const Instance& a, const Instance& b);
double gap(const Instance& a, double x, double y);
double gap(const Box& a, const Box& b);

template <class T>
T* at(const Instance& own, double x, double y) {
  return static_cast<T*>(at(own, x, y, T::type()));
}
template <class T>
T* point(double x, double y, Shape shape = Shape::precise, const Instance* without = nullptr) {
  return static_cast<T*>(point(x, y, T::type(), shape, without));
}
template <class T>
T* rectangle(const Box& area, Shape shape = Shape::precise, const Instance* without = nullptr) {
  return static_cast<T*>(rectangle(area, T::type(), shape, without));
}
template <class T>
T* circle(double x, double y, double radius, Shape shape = Shape::precise, const Instance* without = nullptr) {
  return static_cast<T*>(circle(x, y, radius, T::type(), shape, without));
}
template <class T>
T* line(double x1, double y1, double x2, double y2, Shape shape = Shape::precise,
        const Instance* without = nullptr) {
  return static_cast<T*>(line(x1, y1, x2, y2, T::type(), shape, without));
}

}  // namespace collision
