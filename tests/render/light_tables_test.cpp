#include <gtest/gtest.h>

#include "render/glare.h"
#include "render/lightmap.h"
#include "render/shadows.h"

// A renamed field or a type that was never built would only be dark.
TEST(LightTables, NameTypesAndFieldsThatExist) {
  for (const auto names : {names_in_lightmap, names_in_glare, names_in_shadows})
    names([](const char* kind, const char* field) {
      const ObjectType* type = ObjectType::named(kind);
      ASSERT_TRUE(type) << kind;
      if (field) {
        EXPECT_TRUE(type->variable(field)) << kind << " " << field;
      }
    });
}
