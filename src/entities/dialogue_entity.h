#pragma once

#include "entities/entity_object.h"

// Someone speaks, page after page; on the last one the player may choose an answer.
class DialogueEntity : public EntityObject {
  OBJECT(DialogueEntity, "ent_dialogue", EntityObject)
  VARIABLE_NOT_SAVED(bool, e_progress, false)  // it runs
  VARIABLE_NOT_SAVED(int, option_number, 0)    // answers to choose from
  VARIABLE_NOT_SAVED(int, page, 0)
  VARIABLE_NOT_SAVED(int, page_number, 0)
  VARIABLE_NOT_SAVED(int, draw_char, 0)  // characters of the page that are shown by now
  VARIABLE_NOT_SAVED(ListRef, text_length, std::make_shared<List>())  // characters of each page

  void textbox_flip() {}    // the whole page, then the next
  void option_flip(int) {}  // highlights another answer
};
