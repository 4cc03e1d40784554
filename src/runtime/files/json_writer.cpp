#include <algorithm>
#include <charconv>
#include <cmath>
#include <vector>

#include "runtime/files/json_letters.h"
#include "runtime/json.h"

namespace {

class JsonWriter {
 public:
  explicit JsonWriter(bool pretty) : pretty_(pretty) {}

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
    if (within_itself || open_.size() >= json::deepest) {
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
      std::size_t end = i;
      while (end < text.size() && json::is_plain(text[end])) ++end;
      text_.append(text, i, end - i);
      if ((i = end) == text.size()) break;
      const auto letter = static_cast<unsigned char>(text[i]);
      if (letter >= 0x80) {
        const std::size_t length = json::length_of_character(text, i);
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

  bool pretty_;
  std::string text_;
  std::vector<const void*> open_;
};

}  // namespace

std::string json::write(const Value& value, bool pretty) {
  JsonWriter writer(pretty);
  writer.write(value);
  return writer.take();
}
