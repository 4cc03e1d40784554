// The music of menus, levels, people and endings.
//
//     make_story_music_sounds ASSETS GROUP
#include <map>
#include <stdexcept>

#include "kit/tape.h"
#include "story_music/piece.h"

using namespace sound;

int main(int argc, char** argv) {
  const std::map<std::string_view, const Pieces*> groups{{"menus", &menus},
                                                         {"evening", &evening},
                                                         {"mansion", &mansion},
                                                         {"works", &works},
                                                         {"underground", &underground},
                                                         {"graveyard", &graveyard},
                                                         {"factory", &factory},
                                                         {"hell", &hell},
                                                         {"organ_hall", &organ_hall},
                                                         {"people", &people},
                                                         {"endings", &endings},
                                                         {"credits", &credits}};
  return make_sounds(argc, argv, [&](const Tape& tape) {
    const auto group = groups.find(argc > 2 ? argv[2] : "");
    if (group == groups.end()) throw std::runtime_error("there is no such group of music");
    for (const Piece& piece : *group->second) {
      Score score(piece.name, piece.tempo, piece.beats, piece.end);
      piece.write(score);
      if (piece.end == loops)
        tape.record_music(piece.name, piece.level, score.mixed(piece.hall));
      else
        tape.record(piece.name, piece.level, score.mixed(piece.hall));
    }
  });
}
