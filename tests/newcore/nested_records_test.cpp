#include "newcore/nested_records.h"

#include <gtest/gtest.h>

#include "runtime/json.h"

TEST(NestedRecords, reads_along_a_path) {
  const Value file = json::parse(R"({"a":{"b":0,"":{"c":false}},"n":5})").value;
  const struct {
    const char* path;
    Value value;
  } cases[] = {{"a.b", 0}, {"a..c", false}, {"n", 5}, {"a.x", {}}, {"x.b", {}}, {"n.b", {}}, {"", {}}, {"a.b.", {}}};
  for (const auto& [path, value] : cases) {
    const Value read = struct_get_nested(file, path);
    EXPECT_EQ(read.kind(), value.kind()) << path;
    EXPECT_EQ(read, value) << path;
  }
  EXPECT_FALSE(struct_get_nested(Value(5), "a").defined());
}

TEST(NestedRecords, writes_through_what_is_missing_or_no_record) {
  const Value file = json::parse(R"({"a":5,"k":{"old":1}})").value;
  for (const char* path : {"a.b", "k.new", "x.y.z", "single"}) struct_set_nested(file, path, 7);
  EXPECT_EQ(json::write(file), R"({"a":{"b":7},"k":{"old":1,"new":7},"x":{"y":{"z":7}},"single":7})");
  struct_set_nested(Value(5), "a.b", 7);
}

TEST(NestedRecords, lists_a_records_values) {
  const Value list = Value::list({1, 2});
  EXPECT_EQ(struct_to_array(list), list);
  EXPECT_EQ(json::write(struct_to_array(Value::record({{"a", 1}, {"b", "x"}}))), R"([1,"x"])");
  EXPECT_EQ(json::write(struct_to_array(Value::record())), "[]");
}
