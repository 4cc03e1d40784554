#pragma once
#include "kit/album.h"

#include <string_view>

void draw_fonts(kit::Album& album);

enum class Face { nocthera, mini };

// A line of text as a picture, as the game would draw it; for words that are part of a picture.
kit::Canvas lettering(std::string_view text, kit::Color color, Face face = Face::nocthera);
