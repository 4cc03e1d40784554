#pragma once

#include "core/preferences.h"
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

#define FLAG(Class, asset_name, name)                \
  class Class : public LanguageButtonsObject {       \
    OBJECT(Class, asset_name, LanguageButtonsObject) \
    Class() { lang_cur = language::name; }           \
  };
FLAG(ButtonLanguageRUObject, "obj_button_language_ru", russian)
FLAG(ButtonLanguageFRObject, "obj_button_language_fr", french)
FLAG(ButtonLanguageBYObject, "obj_button_language_by", belarusian)
FLAG(ButtonLanguagePLObject, "obj_button_language_pl", polish)
FLAG(ButtonLanguageUAObject, "obj_button_language_ua", ukrainian)
FLAG(ButtonLanguageDEObject, "obj_button_language_de", german)
FLAG(ButtonLanguageHGObject, "obj_button_language_hg", hungarian)
FLAG(ButtonLanguageCZObject, "obj_button_language_cz", czech)
FLAG(ButtonLanguageESObject, "obj_button_language_es", spanish)
FLAG(ButtonLanguageNOObject, "obj_button_language_no", norwegian)
#undef FLAG

// The flag in the main menu: shows the language and leads to the screen where it is chosen.
class LangbuttonMenuObject : public LanguageButtonsObject {
  OBJECT(LangbuttonMenuObject, "obj_langbutton_menu", LanguageButtonsObject)

  void step() override;

 protected:
  void pressed() override;
  bool is_chosen() const override { return false; }
};
