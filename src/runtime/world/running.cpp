#include <exception>

#include "runtime/error.h"
#include "runtime/instance.h"
#include "runtime/world/world.h"

namespace {
Running* innermost = nullptr;
// The handlers that an exception of a library has left on its way out.
std::vector<std::string> left_by_exception;
}  // namespace

Running::Running(const Instance& instance, const char* event)
    : type_(&instance.object_type()), event_(event), outer_(innermost) {
  innermost = this;
}

Running::~Running() {
  innermost = outer_;
  if (std::uncaught_exceptions() > 0) left_by_exception.push_back(type_->name() + " " + event_);
}

std::vector<std::string> Running::stack() {
  std::vector<std::string> stack;
  for (const Running* running = innermost; running; running = running->outer_)
    stack.push_back(running->type_->name() + " " + running->event_);
  return stack;
}

std::vector<std::string> Running::taken_from_exception() { return std::exchange(left_by_exception, {}); }

Error::Error(const std::string& text) : Error(text, Running::stack()) {}
Error::Error(const std::string& text, std::vector<std::string> stack)
    : std::runtime_error(text), stack_(std::move(stack)) {}
