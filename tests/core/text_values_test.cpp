#include "core/text_values.h"

#include <gtest/gtest.h>

#include "core/lower_case.h"
#include "core/text_self_tests.h"
#include "runtime/dialog.h"
#include "runtime/test_world.h"

namespace {

class TextValuesTest : public TestWorld {};

TEST_F(TextValuesTest, the_games_own_tests_pass) {
  test_levenshtein_distance();
  test_ngram_simmilarity();
  test_string_split_ext_with_escaped_symbols();
  test_parse_user_input_string();
  const std::string& log = debug::text();
  EXPECT_NE(log.find("passed : "), std::string::npos);
  for (std::size_t at = log.find("FAILED : "); at != std::string::npos; at = log.find("FAILED : ", at + 1))
    ADD_FAILURE() << log.substr(at, log.find("\n\n", at) - at);
}

TEST_F(TextValuesTest, capitals_of_all_languages) {
  EXPECT_EQ(lower_case("AZÀŞŸŽЁЯҐҺӨӘ×ß1"), "azàşÿžёяґһөә×ß1");
}

TEST_F(TextValuesTest, an_element_by_its_reference) {
  Record record;
  record["keys"] = Value::list({"copper", "brass", "steel"});
  record["none"] = Value::list();
  const struct {
    const char* reference;
    const char* expected;  // "" for undefined
    bool warned;
  } cases[] = {{"keys[0]", "copper", false}, {"keys[1.9]", "brass", false}, {"keys[3]", "steel", true},
               {"keys[-1]", "copper", true},  {"keys[inf]", "steel", true},  {"keys[x]", "", false},
               {"keys", "", false},           {"none[0]", "", false},        {"doors[0]", "", false}};
  for (const auto& one : cases) {
    const std::size_t before = debug::text().size();
    EXPECT_EQ(array_get_from_string(record, one.reference).text(), one.expected) << one.reference;
    EXPECT_EQ(debug::text().find("Clamped", before) != std::string::npos, one.warned) << one.reference;
  }
}

}  // namespace
