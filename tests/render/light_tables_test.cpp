#include <gtest/gtest.h>

#include "render/light_kinds.h"
#include "render/shadows.h"

// A renamed field or a type that was never built would only be dark.
TEST(LightTables, NameTypesAndFieldsThatExist) {
  for (const auto names : {names_in_light_kinds, names_in_shadows})
    names([](const char* kind, const char* field) {
      const ObjectType* type = ObjectType::named(kind);
      ASSERT_TRUE(type) << kind;
      if (field) {
        EXPECT_TRUE(type->variable(field)) << kind << " " << field;
      }
    });
}
