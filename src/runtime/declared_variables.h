#pragma once

#include "runtime/instance.h"

// The variables of an instance, for whoever has looked up their declarations and goes through thousands of things.
namespace variables {

Value read(const Instance& instance, const DeclaredVariable& variable);
void write(Instance& instance, const DeclaredVariable& variable, const Value& value);

const Record& undeclared(const Instance& instance);  // those given to this instance alone

}  // namespace variables
