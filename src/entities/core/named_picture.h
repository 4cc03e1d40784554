#pragma once

#include <string>

#include "entities/assets/external_asset_sprite.h"
#include "runtime/object_type.h"

// A picture of the game or of the map's folder, as a group of variables tells it: "e_sprite", "e_sprite_frames" … It is
// a part of the entity that shows it.
class NamedPicture {
 public:
  explicit NamedPicture(const Instance& owner, const char* name = "") : name(name), external_(owner) {}

  // Makes the variables known, with what comes before their names.
  struct Declared {
    template <class Owner>
    Declared(ObjectType& type, const std::string& prefix, NamedPicture Owner::*picture) {
      declare_still(type, prefix, picture);
      declare(type, prefix + "_anim", picture, &NamedPicture::anim);
    }
  };

  void initialize();  // in every frame, before it is looked up

  bool is_shown() const { return !name.empty(); }
  double last_frame() const { return frames - 1.0; }
  void animate();  // the next frame; after the last comes the first
  void draw(const std::string& assets_folder, double frame, double x, double y, const draw::Look& look);
  Sprite index() const { return external_.index(); }  // as it was drawn last

  std::string name;  // "" shows nothing
  int frames = 1;
  bool remback = false, smooth = false;  // of a file: without its background, smoothed
  double ox = 0, oy = 0;                 // its origin
  double image = 0, anim = 0.5;          // the frame shown, and frames a unit

 protected:
  template <class Owner, class Picture>
  static void declare_still(ObjectType& type, const std::string& prefix, Picture Owner::*picture) {
    declare(type, prefix, picture, &NamedPicture::name);
    declare(type, prefix + "_frames", picture, &NamedPicture::frames);
    declare(type, prefix + "_remback", picture, &NamedPicture::remback);
    declare(type, prefix + "_smooth", picture, &NamedPicture::smooth);
    declare(type, prefix + "_ox", picture, &NamedPicture::ox);
    declare(type, prefix + "_oy", picture, &NamedPicture::oy);
    declare(type, prefix + "_image", picture, &NamedPicture::image);
  }
  template <class Owner, class Picture, class Part, class T>
  static void declare(ObjectType& type, const std::string& name, Picture Owner::*picture, T Part::*member) {
    VariableDeclaration(type, name, picture, static_cast<T Picture::*>(member));
  }

  ExternalAssetSprite external_;

 private:
  bool is_ready_ = false;  // a file is read with what initialize() says of it, and so not before
};
