#include <gtest/gtest.h>

#include "core/array_tools.h"
#include "core/clipboard.h"
#include "level/editor_markers.h"
#include "runtime/test_world.h"
#include "world/walls/walls.h"
#include "world/ways/trigger_secret_object.h"

namespace {

class SmallTools : public TestWorld {};

TEST_F(SmallTools, lists_hold_a_value_once) {
  List keys = {"brass", 3, "brass"};
  EXPECT_EQ(array_find(keys, "brass"), 0);
  EXPECT_EQ(array_find(keys, 4), -1);
  EXPECT_EQ(array_push_unique(keys, 3).size(), 3u);
  EXPECT_EQ(array_push_unique(keys, 4).size(), 4u);
  EXPECT_EQ(array_remove_value(keys, "brass"), (List{3, "brass", 4}));
  EXPECT_EQ(array_remove_value(keys, "steel").size(), 3u);
}

TEST_F(SmallTools, an_empty_text_leaves_the_clipboard_alone) {
  attempt_clipboard_set_text("layout");
  attempt_clipboard_set_text("");
  EXPECT_EQ(attempt_clipboard_get_text(), "layout");
}

TEST_F(SmallTools, only_level_makers_see_walls_and_triggers) {
  const Instance* const markers[] = {&create<LegacyWallObject>(0, 0), &create<TriggerSecretObject>(0, 0)};
  const Instance& other = create<SolidwallObject>(0, 0);
  for (const bool visible : {false, true}) {
    debug_set_visibility(visible);
    for (const Instance* marker : markers) EXPECT_EQ(marker->visible, visible);
    EXPECT_TRUE(other.visible);
  }
}

}  // namespace
