#pragma once

#include <string>

#include "custommap/external_asset_sprite.h"
#include "runtime/object_type.h"

// One of the pictures that a dialogue's box is put together from.
class DialoguePicture {
 public:
  DialoguePicture(const Instance& owner, const char* name, double border_left = 0)
      : name(name), border_L(border_left), external_(owner) {}

  // Makes its variables known: "e_portrait", "e_portrait_frames" …
  struct Declared {
    template <class Owner>
    Declared(ObjectType& type, const std::string& prefix, DialoguePicture Owner::*picture) {
      const auto declare = [&](const char* suffix, auto member) {
        VariableDeclaration(type, prefix + suffix, picture, member);
      };
      declare("", &DialoguePicture::name);
      declare("_frames", &DialoguePicture::frames);
      declare("_remback", &DialoguePicture::remback);
      declare("_smooth", &DialoguePicture::smooth);
      declare("_ox", &DialoguePicture::ox);
      declare("_oy", &DialoguePicture::oy);
      declare("_ninesl", &DialoguePicture::ninesl);
      declare("_ninesl_L", &DialoguePicture::ninesl_L);
      declare("_ninesl_R", &DialoguePicture::ninesl_R);
      declare("_ninesl_T", &DialoguePicture::ninesl_T);
      declare("_ninesl_B", &DialoguePicture::ninesl_B);
      declare("_xscale", &DialoguePicture::xscale);
      declare("_yscale", &DialoguePicture::yscale);
      declare("_angle", &DialoguePicture::angle);
      declare("_col", &DialoguePicture::col);
      declare("_alpha", &DialoguePicture::alpha);
      declare("_image", &DialoguePicture::image);
      declare("_anim", &DialoguePicture::anim);
      declare("_border_L", &DialoguePicture::border_L);
      declare("_border_T", &DialoguePicture::border_T);
    }
  };

  void initialize();
  void animate();  // once a frame in which it is drawn
  void draw(const std::string& assets_folder, double x, double y);
  void clear() { external_.clear(); }

 private:
  std::string name;  // of the game or of the map's folder; "" draws nothing
  int frames = 1;
  bool remback = false, smooth = false;  // of a file: without its background, smoothed
  double ox = 0, oy = 0;                 // its origin
  bool ninesl = false;                   // scaled with its borders kept
  double ninesl_L = 8, ninesl_R = 8, ninesl_T = 8, ninesl_B = 8;
  double xscale = 1, yscale = 1, angle = 0;
  int col = 0xffffff;
  double alpha = 1;
  double image = 0, anim = 0.5;  // the frame shown, and frames a unit
  double border_L, border_T = 0;

  ExternalAssetSprite external_;
};
