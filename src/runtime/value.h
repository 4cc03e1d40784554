#pragma once

#include <cstddef>
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <variant>
#include <vector>

#include "runtime/asset.h"
#include "runtime/reference.h"

class Value;
class Record;

using List = std::vector<Value>;
using ListRef = std::shared_ptr<List>;
using RecordRef = std::shared_ptr<Record>;
// Something to be called that a variable can hold.
using Operation = std::shared_ptr<std::function<Value(const List& arguments)>>;

// What a variable holds when its kind is known only at run time: in maps, saves, scripts and the console.
//
// A flag stays a flag and a number stays a number, but rules treat 1 and true alike. Reading a value as
// another kind never fails: a text that spells a number reads as that number, any other as 0.
// Lists and records are shared: a copy of the value is the same list.
class Value {
 public:
  // In the order of the alternatives below.
  enum class Kind : std::uint8_t { undefined, number, flag, text, list, record, instance, asset, operation };

  Value() = default;
  Value(double number) : content_(number) {}
  Value(int number) : content_(static_cast<double>(number)) {}
  Value(unsigned number) : content_(static_cast<double>(number)) {}
  Value(std::int64_t number) : content_(static_cast<double>(number)) {}
  Value(std::size_t number) : content_(static_cast<double>(number)) {}
  Value(bool flag) : content_(flag) {}
  Value(const char* text) : content_(std::string(text)) {}
  Value(std::string_view text) : content_(std::string(text)) {}
  Value(std::string text) : content_(std::move(text)) {}
  Value(ListRef list) : content_(std::move(list)) {}
  Value(RecordRef record) : content_(std::move(record)) {}
  Value(InstanceRef instance) : content_(instance) {}
  Value(const Instance* instance) : content_(InstanceRef(instance)) {}
  Value(Asset asset) : content_(asset) {}
  template <AssetKind kind>
  Value(AssetHandle<kind> asset) : content_(Asset(asset)) {}
  Value(Operation operation) : content_(std::move(operation)) {}

  static Value list(List elements = {});
  static Value record(std::vector<std::pair<std::string, Value>> members = {});  // each name once

  Kind kind() const { return static_cast<Kind>(content_.index()); }
  bool is(Kind kind) const { return this->kind() == kind; }
  bool defined() const { return !is(Kind::undefined); }
  bool is_text() const { return is(Kind::text); }
  bool is_numeric() const { return is(Kind::number) || is(Kind::flag); }

  double number() const;                // 0 where there is none; -4 for an instance that is gone
  int whole() const;                    // the same, cut toward zero and held within the range
  bool truth() const;                   // above 0.5, or the text "true"
  std::string text() const;             // "" for undefined; whole numbers without decimals, others with two
  const std::string& as_text() const;   // the text itself, "" for any other kind
  InstanceRef instance() const;         // none for any other kind
  Asset asset() const;                  // also the one that a text names
  List* as_list() const;                // null for any other kind
  Record* as_record() const;            // null for any other kind
  const ListRef& list_ref() const;      // precondition: a list
  const RecordRef& record_ref() const;  // precondition: a record
  const Operation* operation() const;   // null for any other kind

  // Numbers and flags by their amount, texts letter by letter, lists and records by identity.
  friend bool operator==(const Value& a, const Value& b);

 private:
  std::variant<std::monostate, double, bool, std::string, ListRef, RecordRef, InstanceRef, Asset, Operation>
      content_;
};

// Named values in the order in which they were first written.
class Record {
 public:
  using Member = std::pair<std::string, Value>;
  Record() = default;
  explicit Record(std::vector<Member> members) : members_(std::move(members)) {}

  Value* find(std::string_view name);
  const Value* find(std::string_view name) const;
  bool has(std::string_view name) const { return find(name) != nullptr; }
  const Value& get(std::string_view name) const;  // undefined when there is no such member
  const List& list(std::string_view name) const;  // empty when there is none of that name
  Value& operator[](std::string_view name);       // made when it is missing
  bool erase(std::string_view name);
  void reserve(std::size_t members) { members_.reserve(members); }

  // From now on writes by path (variables.h) are ignored.
  void lock() { locked_ = true; }
  bool locked() const { return locked_; }

  std::size_t size() const { return members_.size(); }
  bool empty() const { return members_.empty(); }
  auto begin() const { return members_.begin(); }
  auto end() const { return members_.end(); }
  auto begin() { return members_.begin(); }
  auto end() { return members_.end(); }

 private:
  struct Index;
  std::vector<Member> members_;
  std::shared_ptr<Index> index_;  // only for large records
  bool locked_ = false;
};

std::string_view name_of(Value::Kind kind);  // "number", "string" … as maps and the console tell it

// The one way in which numbers become text: whole values without decimals, others with two, always ".".
std::string text_of(double number);

// The number that the whole text spells (sign, digits, fraction, exponent, "inf"); false when it spells none.
bool spells_number(std::string_view text, double& number);
