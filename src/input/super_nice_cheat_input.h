#pragma once

#include <algorithm>
#include <functional>
#include <utility>
#include <vector>

// Calls back when a code was entered. Only the code's last value makes it look, and always starts it afresh.
template <class Input>
class SuperNiceCheatInput {
 public:
  SuperNiceCheatInput(std::vector<Input> the_code, std::function<void()> code_callback)
      : the_code_(std::move(the_code)), code_callback_(std::move(code_callback)) {}

  void input(const Input& value) {
    user_input_.push_back(value);
    if (the_code_.empty() || value != the_code_.back()) return;
    const bool entered = user_input_.size() >= the_code_.size() &&
                         std::equal(the_code_.rbegin(), the_code_.rend(), user_input_.rbegin());
    clear_user_input();
    if (entered) code_callback_();
  }

  void clear_user_input() { user_input_.clear(); }

 private:
  std::vector<Input> the_code_, user_input_;
  std::function<void()> code_callback_;
};
