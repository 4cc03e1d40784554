#include "runtime/json.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <nlohmann/json.hpp>
#include <vector>

namespace {

// Values inside values beyond this are nobody's map or save, and would be too deep to be taken apart again.
constexpr std::size_t deepest = 500;
// A map of a thousand screens holds a tenth of this. Empty lists without end would fill the memory.
constexpr std::size_t most_values = 8'000'000;

// Puts values together while the text is read.
class Builder : public nlohmann::json_sax<nlohmann::json> {
 public:
  explicit Builder(std::string_view text) : text_(text) {}

  bool null() override { return add(Value()); }
  bool boolean(bool flag) override { return add(flag); }
  bool number_integer(number_integer_t number) override { return add(static_cast<double>(number)); }
  bool number_unsigned(number_unsigned_t number) override { return add(static_cast<double>(number)); }
  bool number_float(number_float_t number, const string_t&) override { return add(number); }
  bool string(string_t& text) override { return add(std::string(text)); }
  bool binary(binary_t&) override { return false; }

  bool start_object(std::size_t) override {
    Value record = Value::record();
    Record* inside = record.as_record();
    return add(std::move(record)) && open({inside, nullptr});
  }
  bool key(string_t& name) override {
    key_ = name;
    return true;
  }
  bool end_object() override { return close(); }
  bool start_array(std::size_t) override {
    Value list = Value::list();
    List* inside = list.as_list();
    return add(std::move(list)) && open({nullptr, inside});
  }
  bool end_array() override { return close(); }

  bool parse_error(std::size_t position, const std::string&, const nlohmann::json::exception& error) override {
    // The library's reason, without its own numbering and counting.
    std::string what = error.what();
    for (const std::string_view prologue : {"] ", " - "})
      if (const std::size_t end = what.find(prologue); end != std::string::npos) what.erase(0, end + prologue.size());
    const std::string_view before = text_.substr(0, std::min(position, text_.size()));
    const std::size_t line = 1 + static_cast<std::size_t>(std::count(before.begin(), before.end(), '\n'));
    const std::size_t line_start = before.rfind('\n') + 1;
    error_ = "line " + std::to_string(line) + ", column " + std::to_string(before.size() - line_start) + ": " + what;
    return false;
  }

  json::Result take() { return error_.empty() ? json::Result{std::move(root_), ""} : json::Result{Value(), error_}; }

 private:
  struct Open {
    Record* record;
    List* list;
  };

  bool add(Value value) {
    if (++count_ > most_values) return refuse("too many values");
    if (open_.empty()) root_ = std::move(value);
    else if (open_.back().list) open_.back().list->push_back(std::move(value));
    else (*open_.back().record)[key_] = std::move(value);
    return true;
  }
  bool open(Open container) {
    if (open_.size() >= deepest) return refuse("nested too deeply");
    open_.push_back(container);
    return true;
  }
  bool close() {
    open_.pop_back();
    return true;
  }
  bool refuse(const char* why) {
    error_ = why;
    return false;
  }

  std::string_view text_;
  Value root_;
  std::vector<Open> open_;
  std::string key_;
  std::size_t count_ = 0;
  std::string error_;
};

class Writer {
 public:
  explicit Writer(bool pretty) : pretty_(pretty) {}

  void write(const Value& value) {
    switch (value.kind()) {
      case Value::Kind::undefined:
      case Value::Kind::operation: text_ += "null"; break;
      case Value::Kind::flag: text_ += value.truth() ? "true" : "false"; break;
      case Value::Kind::number: write(value.number()); break;
      case Value::Kind::instance: text_ += "-4"; break;
      case Value::Kind::text: write(value.as_text()); break;
      case Value::Kind::asset: write(value.asset().name()); break;
      case Value::Kind::list: {
        const List& list = *value.as_list();
        inside(&list, '[', ']', list, [this](const Value& element) { write(element); });
        break;
      }
      case Value::Kind::record: {
        const Record& record = *value.as_record();
        inside(&record, '{', '}', record, [this](const Record::Member& member) {
          write(member.first);
          text_ += pretty_ ? ": " : ":";
          write(member.second);
        });
        break;
      }
    }
  }

  std::string take() { return std::move(text_); }

 private:
  static bool is_data(const Value&) { return true; }
  static bool is_data(const Record::Member& member) { return !member.second.is(Value::Kind::operation); }

  template <class Elements, class Write>
  void inside(const void* container, char first, char last, const Elements& elements, Write write_one) {
    // What holds itself has no end.
    const bool within_itself = std::find(open_.begin(), open_.end(), container) != open_.end();
    if (within_itself || open_.size() >= deepest) {
      text_ += "null";
      return;
    }
    open_.push_back(container);
    text_ += first;
    bool follows = false;
    for (const auto& element : elements) {
      if (!is_data(element)) continue;
      if (follows) text_ += ',';
      follows = true;
      new_line();
      write_one(element);
    }
    open_.pop_back();
    if (follows) new_line();
    text_ += last;
  }

  void new_line() {
    if (pretty_) text_.append("\n").append(open_.size() * 2, ' ');
  }

  void write(double number) {
    if (!std::isfinite(number)) {
      text_ += "null";
      return;
    }
    char digits[32];
    const bool below_zero = number == 0 && std::signbit(number);
    const bool whole = number == std::trunc(number) && std::abs(number) < 1e15 && !below_zero;
    const auto [end, error] = whole ? std::to_chars(digits, digits + sizeof digits, static_cast<std::int64_t>(number))
                                    : std::to_chars(digits, digits + sizeof digits, number);
    text_.append(digits, end);
    // "-0" alone would be read as a whole number, which knows no such thing.
    if (below_zero) text_ += ".0";
  }

  void write(const std::string& text) {
    text_ += '"';
    for (std::size_t i = 0; i < text.size();) {
      const auto plain = [](unsigned char letter) {
        return letter >= 0x20 && letter < 0x80 && letter != '"' && letter != '\\';
      };
      std::size_t end = i;
      while (end < text.size() && plain(static_cast<unsigned char>(text[end]))) ++end;
      text_.append(text, i, end - i);
      if ((i = end) == text.size()) break;
      const auto letter = static_cast<unsigned char>(text[i]);
      if (letter >= 0x80) {
        const std::size_t length = length_of_character(text, i);
        if (length == 0) text_ += "\xef\xbf\xbd";
        else text_.append(text, i, length);
        i += std::max<std::size_t>(length, 1);
        continue;
      }
      ++i;
      if (letter == '"' || letter == '\\') text_.append(1, '\\').append(1, static_cast<char>(letter));
      else if (letter == '\n') text_ += "\\n";
      else if (letter == '\r') text_ += "\\r";
      else if (letter == '\t') text_ += "\\t";
      else if (letter < 0x20) {
        constexpr char hexadecimal[] = "0123456789abcdef";
        text_.append("\\u00").append(1, hexadecimal[letter >> 4]).append(1, hexadecimal[letter & 15]);
      }
    }
    text_ += '"';
  }

  // Of a character beyond ASCII in UTF-8; 0 where the bytes make none.
  static std::size_t length_of_character(const std::string& text, std::size_t at) {
    const auto byte = [&](std::size_t i) {
      return at + i < text.size() ? static_cast<unsigned char>(text[at + i]) : 0;
    };
    const int first = byte(0);
    const std::size_t length = first >= 0xf0 ? 4 : first >= 0xe0 ? 3 : 2;
    if (first < 0xc2 || first > 0xf4) return 0;
    for (std::size_t i = 1; i < length; ++i)
      if ((byte(i) & 0xc0) != 0x80) return 0;
    const int second = byte(1);
    const bool too_long = (first == 0xe0 && second < 0xa0) || (first == 0xf0 && second < 0x90);
    const bool no_character = (first == 0xed && second >= 0xa0) || (first == 0xf4 && second >= 0x90);
    return too_long || no_character ? 0 : length;
  }

  bool pretty_;
  std::string text_;
  std::vector<const void*> open_;
};

}  // namespace

json::Result json::parse(std::string_view text) {
  text = text.substr(0, text.find('\0'));
  Builder builder(text);
  nlohmann::json::sax_parse(text.begin(), text.end(), &builder);
  return builder.take();
}

std::string json::write(const Value& value, bool pretty) {
  Writer writer(pretty);
  writer.write(value);
  return writer.take();
}
