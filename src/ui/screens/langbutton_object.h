#pragma once

#include "core/screens.h"

// The language screen: its button, and the choice among the flags.
class LangbuttonObject : public Instance {
  OBJECT(LangbuttonObject, "obj_langbutton", Instance)

  void select();  // confirms the language
  void scroll_vertically();  // up and down are the same move
  void scroll_horizontally(int direction);
  void answer(Press press);

  void created() override;
  void input() override;
  void draw() override;
};
