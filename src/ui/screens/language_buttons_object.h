#pragma once

#include "ui/screen_button_object.h"

// A flag that stands for a language. English is the one without a type of its own.
class LanguageButtonsObject : public ScreenButtonObject {
  OBJECT(LanguageButtonsObject, "obj_language_buttons", Instance)
  VARIABLE(int, lang_cur, 0)

  LanguageButtonsObject() { image_speed = 0; }

  void draw_gui() override;

 protected:
  void pressed() override;
  virtual bool is_chosen() const;  // its mark shows also while the pointer is elsewhere
};

#define FLAG(Class, asset_name, language)                \
  class Class : public LanguageButtonsObject {            \
    OBJECT(Class, asset_name, LanguageButtonsObject)       \
    Class() { lang_cur = language; }                        \
  };
FLAG(ButtonLanguageRUObject, "obj_button_language_ru", 1)
FLAG(ButtonLanguageFRObject, "obj_button_language_fr", 2)
FLAG(ButtonLanguageBYObject, "obj_button_language_by", 3)
FLAG(ButtonLanguagePLObject, "obj_button_language_pl", 4)
FLAG(ButtonLanguageUAObject, "obj_button_language_ua", 5)
FLAG(ButtonLanguageDEObject, "obj_button_language_de", 6)
FLAG(ButtonLanguageHGObject, "obj_button_language_hg", 7)
FLAG(ButtonLanguageCZObject, "obj_button_language_cz", 8)
FLAG(ButtonLanguageESObject, "obj_button_language_es", 9)
FLAG(ButtonLanguageNOObject, "obj_button_language_no", 10)
#undef FLAG

// The flag in the main menu: shows the language and leads to the screen where it is chosen.
class LangbuttonMenuObject : public LanguageButtonsObject {
  OBJECT(LangbuttonMenuObject, "obj_langbutton_menu", LanguageButtonsObject)

  void step() override;

 protected:
  void pressed() override;
  bool is_chosen() const override { return false; }
};
