#include "console/console_command.h"

#include <gtest/gtest.h>

namespace {

TEST(ConsoleCommandTest, EachWordCallsOneCommand) {
  for (const std::string_view word : contested_words()) ADD_FAILURE() << "two commands have the word " << word;
  const ConsoleCommand* god = command_called("god");
  ASSERT_TRUE(god);
  const ConsoleCommands second{{{.words = {"god", "only the test's"}, .run = [](ConsoleLine&) { return false; }}}};
  EXPECT_EQ(command_called("god"), god) << "the game starts, and the first one keeps its word";
  EXPECT_TRUE(command_called("only the test's"));
  EXPECT_EQ(contested_words().back(), "god");
}

}  // namespace
