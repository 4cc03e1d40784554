#pragma once

#include <string>
#include <string_view>

#include "runtime/value.h"

// Tells the player, but only once in a room: a shot's file is read anew each time it is fired.
void report_broken_file(const std::string& fault);
void forget_broken_files();

// Reads a JSON file whose members must be there, and remembers the first that isn't.
class Description {
 public:
  Description(std::string path, Value file) : path_(std::move(path)), file_(std::move(file)) {}

  Value get(std::string_view member) { return get(file_, "", member); }  // by its path, such as "origin.x"
  double number(std::string_view member) { return get(member).number(); }
  // Of a record within the file; its place is told when something is missing.
  Value get(const Value& record, const std::string& place, std::string_view member);
  Value optional(std::string_view member, const Value& otherwise) const;
  void lacks(const std::string& place);

  bool complete() const;  // or else the player is told why not

 private:
  std::string path_, missing_;
  Value file_;
};
