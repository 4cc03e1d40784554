#include "input/touch_layout_backup.h"

#include <string>

#include "input/touch_layout.h"
#include "runtime/files.h"

namespace touch_layout_backup {

static const std::string path = std::string(touch_layout_path) + ".temp";

// Where there was no file, the backup is empty.
void make() {
  if (files::exists(path)) return;
  if (files::exists(touch_layout_path))
    files::copy(touch_layout_path, path);
  else
    (void)files::write(path, "");
}

void restore() {
  if (!files::exists(path)) return;
  if (files::size(path) > 0)
    files::rename(path, touch_layout_path);  // a copy would want room on the disk
  else
    files::remove(touch_layout_path);
  drop();
}

void drop() { files::remove(path); }

}  // namespace touch_layout_backup
