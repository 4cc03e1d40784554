#include "save/saved_value.h"

#include <gtest/gtest.h>

#include <limits>

#include "runtime/json.h"
#include "runtime/quiet_machine.h"

namespace {

// A file holds only some kinds of values, and every other one must come back as something harmless.
TEST(SavedValue, FitsIntoAFile) {
  begin_in_empty_room();
  constexpr double endless = std::numeric_limits<double>::infinity();
  Value deep = 1;
  for (int i = 0; i < 100; ++i) deep = Value::list({deep});
  Value ring = Value::list({0});
  ring.as_list()->push_back(ring);
  const Operation operation = std::make_shared<std::function<Value(const List&)>>();

  const struct {
    Value value;
    const char* text;
  } cases[] = {
      {"007", "\"007\""},
      {0.1 + 0.2, "0.30000000000000004"},
      {endless, "null"},
      {-endless, "null"},
      {std::numeric_limits<double>::quiet_NaN(), "null"},
      {Value(), "null"},
      {Sprite("spr_key"), "\"spr_key\""},
      {InstanceRef(), "-4"},
      {operation, "-4"},
      {Value::list({1, endless, operation, "\xff"}), "[1,null,-4,\"\xef\xbf\xbd\"]"},
  };
  for (const auto& [value, text] : cases) EXPECT_EQ(json::write(saved_value(value)), text);

  for (const Value& endless_list : {deep, ring}) {
    const std::string text = json::write(saved_value(endless_list));
    EXPECT_TRUE(json::parse(text));
    EXPECT_LT(text.size(), 1000u);
  }
  ring.as_list()->clear();
  program::finish();
}

// What is saved stays as it was at that moment.
TEST(SavedValue, IsACopy) {
  const Value held = Value::list({1});
  const Value saved = saved_value(held);
  held.as_list()->push_back(2);
  EXPECT_EQ(json::write(saved), "[1]");
}

}  // namespace
