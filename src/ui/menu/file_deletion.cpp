#include "ui/menu/file_deletion.h"

#include <algorithm>

#include "runtime/dialog.h"
#include "runtime/files.h"
#include "ui/menu/notice.h"

FileDeletion::Outcome FileDeletion::press(const std::string& file, const Texts& texts) {
  constexpr double still_readable = 0.2;
  const bool confirmed = file == asked_for_ && alpha_ > still_readable, exists = files::exists(file);
  asked_for_.clear();
  alpha_ = 1;
  if (exists && !confirmed) {
    asked_for_ = file;
    notice_ = "Press again to confirm deletion...";
    return Outcome::asked;
  }
  const bool deleted = exists && files::remove(file);
  notice_ = deleted ? texts.deleted : exists ? texts.refused : texts.missing;
  debug::log(notice_);
  return deleted ? Outcome::deleted : Outcome::failed;
}

void FileDeletion::fade(double step) { alpha_ = std::max(0.0, alpha_ - fading_ * step); }

void FileDeletion::forget() {
  asked_for_.clear();
  alpha_ = 0;
}

void FileDeletion::draw(double x, double y, Color color) const {
  if (alpha_ > 0) draw_notice(x, y, notice_, color, alpha_);
}
