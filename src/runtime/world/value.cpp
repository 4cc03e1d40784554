#include "runtime/value.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <cstdio>
#include <limits>
#include <unordered_map>

#include "runtime/instance.h"
#include "runtime/numbers.h"

Value Value::list(List elements) { return Value(std::make_shared<List>(std::move(elements))); }
Value Value::record(std::vector<Record::Member> members) {
  return Value(std::make_shared<Record>(std::move(members)));
}

double Value::number() const {
  switch (kind()) {
    case Kind::number: return std::get<double>(content_);
    case Kind::flag: return std::get<bool>(content_) ? 1 : 0;
    case Kind::text: {
      double number = 0;
      spells_number(std::get<std::string>(content_), number);
      return number;
    }
    case Kind::instance: {
      const Instance* instance = std::get<InstanceRef>(content_).instance();
      return instance ? static_cast<double>(instance->id()) : -4;
    }
    default: return 0;
  }
}

int Value::whole() const { return whole_of(number()); }

bool Value::truth() const { return number() > 0.5 || as_text() == "true"; }

std::string Value::text() const {
  switch (kind()) {
    case Kind::undefined: return "";
    case Kind::text: return std::get<std::string>(content_);
    case Kind::asset: return std::get<Asset>(content_).name();
    case Kind::number:
    case Kind::flag:
    case Kind::instance: return text_of(number());
    case Kind::list: {
      std::string text = "[";
      for (const Value& element : *std::get<ListRef>(content_)) text += (text.size() > 1 ? "," : "") + element.text();
      return text + "]";
    }
    case Kind::record: return "record";
    case Kind::operation: return "operation";
  }
  return "";
}

const std::string& Value::as_text() const {
  static const std::string none;
  const auto* text = std::get_if<std::string>(&content_);
  return text ? *text : none;
}

InstanceRef Value::instance() const {
  const auto* instance = std::get_if<InstanceRef>(&content_);
  return instance ? *instance : InstanceRef();
}

Asset Value::asset() const {
  if (const auto* asset = std::get_if<Asset>(&content_)) return *asset;
  if (const auto* text = std::get_if<std::string>(&content_)) return Asset::named(*text);
  return Asset();
}

List* Value::as_list() const {
  const auto* list = std::get_if<ListRef>(&content_);
  return list ? list->get() : nullptr;
}

Record* Value::as_record() const {
  const auto* record = std::get_if<RecordRef>(&content_);
  return record ? record->get() : nullptr;
}

const ListRef& Value::list_ref() const { return std::get<ListRef>(content_); }
const RecordRef& Value::record_ref() const { return std::get<RecordRef>(content_); }
const Operation* Value::operation() const { return std::get_if<Operation>(&content_); }

bool operator==(const Value& a, const Value& b) {
  if (a.is_numeric() && b.is_numeric()) return a.number() == b.number();
  return a.content_ == b.content_;
}

// Records of things hold some dozen members, those of whole games hundreds: only the latter need an index.
struct Record::Index {
  struct Hash : std::hash<std::string_view> {
    using is_transparent = void;
  };
  std::unordered_map<std::string, std::size_t, Hash, std::equal_to<>> positions;
};

const Value* Record::find(std::string_view name) const {
  if (index_) {
    const auto found = index_->positions.find(name);
    return found == index_->positions.end() ? nullptr : &members_[found->second].second;
  }
  for (const Member& member : members_)
    if (member.first == name) return &member.second;
  return nullptr;
}

Value* Record::find(std::string_view name) {
  return const_cast<Value*>(static_cast<const Record*>(this)->find(name));
}

const Value& Record::get(std::string_view name) const {
  static const Value undefined;
  const Value* value = find(name);
  return value ? *value : undefined;
}

const List& Record::list(std::string_view name) const {
  static const List none;
  const List* list = get(name).as_list();
  return list ? *list : none;
}

Value& Record::operator[](std::string_view name) {
  if (Value* value = find(name)) return *value;
  members_.emplace_back(std::string(name), Value());
  constexpr std::size_t members_without_index = 64;
  if (index_) {
    index_->positions.emplace(std::string(name), members_.size() - 1);
  } else if (members_.size() > members_without_index) {
    index_ = std::make_shared<Index>();
    for (std::size_t i = 0; i < members_.size(); ++i) index_->positions.emplace(members_[i].first, i);
  }
  return members_.back().second;
}

bool Record::erase(std::string_view name) {
  const auto found =
      std::find_if(members_.begin(), members_.end(), [&](const Member& member) { return member.first == name; });
  if (found == members_.end()) return false;
  members_.erase(found);
  if (index_) {
    index_->positions.clear();
    for (std::size_t i = 0; i < members_.size(); ++i) index_->positions.emplace(members_[i].first, i);
  }
  return true;
}

std::string_view name_of(Value::Kind kind) {
  switch (kind) {
    case Value::Kind::undefined: return "undefined";
    case Value::Kind::number: return "number";
    case Value::Kind::flag: return "bool";
    case Value::Kind::text: return "string";
    case Value::Kind::list: return "array";
    case Value::Kind::record: return "struct";
    case Value::Kind::instance:
    case Value::Kind::asset: return "ref";
    case Value::Kind::operation: return "method";
  }
  return "undefined";
}

std::string text_of(double number) {
  if (std::isnan(number)) return "nan";
  if (std::isinf(number)) return number < 0 ? "-inf" : "inf";
  const bool whole = number == std::trunc(number);
  char digits[352];
  const int length = std::snprintf(digits, sizeof digits, whole ? "%.0f" : "%.2f", number);
  std::string text(digits, static_cast<std::size_t>(length));
  std::replace(text.begin(), text.end(), ',', '.');
  if (text == "-0") return "0";
  return text;
}

bool spells_number(std::string_view text, double& number) {
  std::string_view digits = text;
  if (!digits.empty() && digits.front() == '+') digits.remove_prefix(1);
  const std::string_view unsigned_part = digits.substr(!digits.empty() && digits.front() == '-' ? 1 : 0);
  if (unsigned_part.empty() || (digits.size() != text.size() && digits.front() == '-')) return false;
  const bool starts_well = (unsigned_part.front() >= '0' && unsigned_part.front() <= '9') ||
                           unsigned_part.front() == '.' || unsigned_part == "inf";
  if (!starts_well) return false;
  double value = 0;
  const auto [end, error] = std::from_chars(digits.data(), digits.data() + digits.size(), value);
  if (end != digits.data() + digits.size()) return false;
  if (error == std::errc::result_out_of_range) {
    // Too large or too small to be kept: the standard form of "further than any number".
    const bool tiny = digits.find("e-") != std::string_view::npos || digits.find("E-") != std::string_view::npos;
    value = tiny ? 0 : std::numeric_limits<double>::infinity();
    if (digits.front() == '-') value = -value;
  } else if (error != std::errc()) {
    return false;
  }
  number = value;
  return true;
}
