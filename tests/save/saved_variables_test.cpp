#include <gtest/gtest.h>

#include <algorithm>
#include <fstream>
#include <map>
#include <set>
#include <sstream>

#include "runtime/globals.h"
#include "runtime/quiet_machine.h"
#include "save/room_entities.h"
#include "save/room_instances.h"
#include "save/saved_globals.h"

namespace {

// What files hold, by kind: a name that ends in "?" may be missing.
using Keys = std::map<std::string, std::vector<std::string>>;

Keys keys_of_files() {
  std::ifstream file(folder_of_tests() / "test_assets/saved_variables.txt");
  Keys keys;
  for (std::string line, kind, key; std::getline(file, line);) {
    if (line.starts_with('#')) continue;
    std::istringstream words(line);
    words >> kind;
    while (words >> key) keys[kind].push_back(key);
  }
  return keys;
}

// The same, as this build writes them.
Keys keys_of_this_build() {
  Keys keys;
  for (const std::string& name : saved_globals()) keys["globals"].push_back(name == "level_next" ? name + "?" : name);
  for (const auto* kinds : {&instance_kinds(), &entity_kinds()})
    for (const SnapshotKind& kind : *kinds)
      for (const SnapshotKey& key : kind.keys) keys[kind.name].push_back(key.name + (key.may_be_missing ? "?" : ""));
  return keys;
}

// What each kind lacks, and what it has too much.
std::map<std::string, std::string> differences(Keys wanted, Keys written) {
  std::map<std::string, std::string> found;
  for (auto& [kind, keys] : wanted) {
    std::ranges::sort(keys);
    std::ranges::sort(written[kind]);
    std::vector<std::string> lacking, unknown;
    std::ranges::set_difference(keys, written[kind], std::back_inserter(lacking));
    std::ranges::set_difference(written[kind], keys, std::back_inserter(unknown));
    for (const std::string& key : lacking) found[kind] += " lacks " + key;
    for (const std::string& key : unknown) found[kind] += " has " + key;
  }
  return found;
}

class SavedVariables : public testing::Test {
 protected:
  void SetUp() override { begin_in_empty_room(); }
  void TearDown() override { program::finish(); }
};

// Other builds of the game, and files of years ago, know these names. Whoever adds a variable to a type of map entity
// adds it to the list, or declares it as not saved. "lacks x? has x" wants SAVES_MAY_LACK("x").
TEST_F(SavedVariables, AreThoseThatFilesHold) {
  const Keys wanted = keys_of_files(), written = keys_of_this_build();
  for (const auto& [kind, difference] : differences(wanted, written)) ADD_FAILURE() << "tests/save/saved_variables.txt: " << kind << difference;

  const std::set<std::string> of_tests{"ent_newcomer", "test_statue"};
  for (const auto& [kind, keys] : written) {
    if (wanted.contains(kind) || of_tests.contains(kind)) continue;
    std::string line = kind;
    for (const std::string& key : keys) line += " " + key;
    ADD_FAILURE() << "this line is missing in tests/save/saved_variables.txt:\n" << line;
  }
}

TEST_F(SavedVariables, AMissingDeclarationIsNamed) {
  Keys written = keys_of_this_build();
  std::erase(written["ent_counter"], "e_term_counter");
  written["ent_counter"].push_back("e_new");
  EXPECT_EQ(differences(keys_of_files(), written)["ent_counter"], " lacks e_term_counter has e_new");
}

// Otherwise a save would silently hold nothing under the name.
TEST_F(SavedVariables, EachNameBelongsToAVariable) {
  for (const std::string& name : saved_globals()) EXPECT_TRUE(globals::has(name)) << name;
  for (const SnapshotKind& kind : instance_kinds())
    for (const SnapshotKey& key : kind.keys)
      EXPECT_TRUE(create(key.only ? *key.only : *kind.type, 0, 0).has(key.variable)) << kind.name << ": " << key.name;
}

}  // namespace
