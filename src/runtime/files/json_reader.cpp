#include <algorithm>
#include <cmath>
#include <cstdint>
#include <iterator>
#include <string>
#include <utility>
#include <vector>

#include "runtime/files/json_letters.h"
#include "runtime/json.h"

namespace {

// A map of a thousand screens holds a tenth of this. Empty lists without end would fill the memory.
constexpr std::size_t most_values = 8'000'000;

bool is_digit(char letter) { return letter >= '0' && letter <= '9'; }

// Levels and saves are read between two frames: each letter is looked at once, and values are made in their place.
class JsonReader {
 public:
  explicit JsonReader(std::string_view text) : text_(text) {}

  json::Result read_all() {
    if (text_.starts_with("\xef\xbb\xbf")) at_ = 3;  // some editors begin every file so
    Value root;
    if (read(root) && (next() == 0 || fail("more follows after the end"))) return {std::move(root), ""};
    return {Value(), where() + what_};
  }

 private:
  // The next letter that says something, or 0 at the end.
  char next() {
    while (at_ < text_.size() && (text_[at_] == ' ' || text_[at_] == '\n' || text_[at_] == '\r' || text_[at_] == '\t'))
      ++at_;
    return letter();
  }
  char letter() const { return at_ < text_.size() ? text_[at_] : '\0'; }
  bool take(char wanted) {
    if (next() != wanted) return false;
    ++at_;
    return true;
  }

  // Told of the letter that is wrong.
  bool fail(const char* what) {
    what_ = at_ < text_.size() ? what : "the text ends too soon";
    at_ = std::min(at_ + 1, text_.size());
    return false;
  }
  bool fail_at(std::size_t place, const char* what) {
    at_ = place;
    return fail(what);
  }
  std::string where() const {
    const std::string_view before = text_.substr(0, at_);
    const auto line = 1 + std::count(before.begin(), before.end(), '\n');
    const std::size_t line_start = before.rfind('\n') + 1;
    return "line " + std::to_string(line) + ", column " + std::to_string(before.size() - line_start) + ": ";
  }

  bool read(Value& value) {
    if (++count_ > most_values) return fail("too many values");
    switch (next()) {
      case '{': return read_record(value);
      case '[': return read_list(value);
      case '"': {
        std::string text;
        if (!read(text)) return false;
        value = std::move(text);
        return true;
      }
      case 't': return read_word("true", value, true);
      case 'f': return read_word("false", value, false);
      case 'n': return read_word("null", value, {});
      default: return read_number(value);
    }
  }

  bool read_word(std::string_view word, Value& value, Value meant) {
    for (const char expected : word) {
      if (letter() != expected) return fail("no such word");
      ++at_;
    }
    value = std::move(meant);
    return true;
  }

  // The records of a list mostly have the same members: as long as they do, none can come twice.
  bool read_record(Value& value) {
    const Record* like = std::exchange(before_in_list_, nullptr);
    value = Value::record();
    if (depth_ == json::deepest) return fail("nested too deeply");
    ++at_;
    if (take('}')) return true;
    ++depth_;
    std::vector<Record::Member> members;
    if (like) members.reserve(like->size());
    std::string name;
    do {
      if (next() != '"') return fail("a name in quotes is missing");
      if (!read(name)) return false;
      if (!take(':')) return fail("\":\" is missing");
      if (like && (members.size() >= like->size() || like->begin()[std::ssize(members)].first != name)) like = nullptr;
      if (!like && !members.empty()) value = Value::record(std::exchange(members, {}));
      if (!read(like ? members.emplace_back(name, Value()).second : (*value.as_record())[name])) return false;
    } while (take(','));
    if (like) value = Value::record(std::move(members));
    --depth_;
    return take('}') || fail("\",\" or \"}\" is missing");
  }

  bool read_list(Value& value) {
    value = Value::list();
    List& list = *value.as_list();
    if (depth_ == json::deepest) return fail("nested too deeply");
    ++at_;
    if (take(']')) return true;
    if (is_digit(letter())) list.reserve(numbers_until_the_end());
    ++depth_;
    do {
      before_in_list_ = list.empty() ? nullptr : list.back().as_record();
      if (!read(list.emplace_back())) return false;
      before_in_list_ = nullptr;
    } while (take(','));
    --depth_;
    return take(']') || fail("\",\" or \"]\" is missing");
  }

  // A layer of tiles has thousands.
  std::size_t numbers_until_the_end() const {
    const std::string_view inside = text_.substr(at_, text_.find_first_of("[]", at_) - at_);
    return std::min<std::size_t>(1 + std::ranges::count(inside, ','), most_values - count_ + 1);
  }

  bool read_number(Value& value) {
    const std::size_t start = at_;
    const bool below_zero = letter() == '-';
    if (below_zero) ++at_;
    if (!is_digit(letter())) return fail("no value");
    const std::size_t first_digit = at_;
    std::int64_t whole = 0;
    constexpr std::size_t surely_whole = 18;  // digits
    for (; is_digit(letter()); ++at_)
      if (at_ - first_digit < surely_whole) whole = whole * 10 + (letter() - '0');
    const std::size_t digits = at_ - first_digit;
    if (digits > 1 && text_[first_digit] == '0') return fail_at(first_digit + 1, "a number begins with 0");
    if (letter() != '.' && letter() != 'e' && letter() != 'E' && digits <= surely_whole) {
      value = static_cast<double>(below_zero ? -whole : whole);
      return true;
    }
    if (letter() == '.') {
      ++at_;
      if (!skip_digits()) return false;
    }
    if (letter() == 'e' || letter() == 'E') {
      ++at_;
      if (letter() == '+' || letter() == '-') ++at_;
      if (!skip_digits()) return false;
    }
    double number = 0;
    if (!spells_number(text_.substr(start, at_ - start), number) || !std::isfinite(number))
      return fail_at(at_ - 1, "number overflow");
    value = number;
    return true;
  }
  bool skip_digits() {
    if (!is_digit(letter())) return fail("a digit is missing");
    while (is_digit(letter())) ++at_;
    return true;
  }

  bool read(std::string& text) {
    text.clear();
    ++at_;
    while (true) {
      const std::size_t start = at_;
      while (at_ < text_.size() && json::is_plain(text_[at_])) ++at_;
      text.append(text_, start, at_ - start);
      if (letter() == '"') {
        ++at_;
        return true;
      }
      if (letter() == '\\') {
        ++at_;
        if (!read_escaped(text)) return false;
      } else if (const std::size_t length = json::length_of_character(text_, at_)) {
        text.append(text_, at_, length);
        at_ += length;
      } else {
        return fail("no letter of a text");
      }
    }
  }

  bool read_escaped(std::string& text) {
    constexpr std::string_view names = "\"\\/bfnrt", meant = "\"\\/\b\f\n\r\t";
    if (const std::size_t known = names.find(letter()); known != std::string_view::npos) {
      text += meant[known];
      ++at_;
      return true;
    }
    std::uint32_t code = 0;
    if (!read_code(code)) return false;
    if (code >= 0xdc00 && code < 0xe000) return fail_at(at_ - 1, "half a letter");
    if (code >= 0xd800 && code < 0xdc00) {  // letters beyond the first 65,536 come in two halves
      std::uint32_t second = 0;
      if (letter() != '\\') return fail("half a letter");
      ++at_;
      if (!read_code(second)) return false;
      if (second < 0xdc00 || second >= 0xe000) return fail_at(at_ - 1, "half a letter");
      code = 0x10000 + ((code - 0xd800) << 10) + (second - 0xdc00);
    }
    append_character(text, code);
    return true;
  }

  bool read_code(std::uint32_t& code) {  // u and four digits
    if (letter() != 'u') return fail("no such letter after \"\\\"");
    ++at_;
    for (int i = 0; i < 4; ++i, ++at_) {
      const char digit = letter();
      const int amount = is_digit(digit) ? digit - '0'
                         : digit >= 'a' && digit <= 'f' ? digit - 'a' + 10
                         : digit >= 'A' && digit <= 'F' ? digit - 'A' + 10
                                                        : -1;
      if (amount < 0) return fail("no hexadecimal digit");
      code = code << 4 | static_cast<std::uint32_t>(amount);
    }
    return true;
  }

  static void append_character(std::string& text, std::uint32_t code) {
    const auto tail = [&](int shift) { text += static_cast<char>(0x80 | (code >> shift & 0x3f)); };
    if (code < 0x80) {
      text += static_cast<char>(code);
    } else if (code < 0x800) {
      text += static_cast<char>(0xc0 | code >> 6);
      tail(0);
    } else if (code < 0x10000) {
      text += static_cast<char>(0xe0 | code >> 12);
      tail(6), tail(0);
    } else {
      text += static_cast<char>(0xf0 | code >> 18);
      tail(12), tail(6), tail(0);
    }
  }

  std::string_view text_;
  std::size_t at_ = 0, depth_ = 0, count_ = 0;
  std::string what_;
  const Record* before_in_list_ = nullptr;
};

}  // namespace

json::Result json::parse(std::string_view text) { return JsonReader(text.substr(0, text.find('\0'))).read_all(); }
