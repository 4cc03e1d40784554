#pragma once

#include <string>
#include <vector>

// The folder in which players gather what they publish as one item: maps, prefabs, characters and console scripts, with
// their files. It lies in the save directory. What it holds decides under which tags others find the item; players add
// tags of their own as empty files, "dark woods.tag".
class UgcFolder {
 public:
  static constexpr const char *path = "UGC/", *preview = "UGC/promo.jpg";

  void scan();
  bool ugc_exists() const { return map_number + prefab_number + character_number + nscript_number > 0; }

  int map_number = 0, prefab_number = 0, character_number = 0, nscript_number = 0;
  std::vector<std::string> tags;

 private:
  void scan_maps();
  void scan_prefabs();
  void scan_characters();
  void scan_nscripts();
  void generate_tags();
};
