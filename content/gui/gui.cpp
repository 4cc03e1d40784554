#include "fonts.h"

int main(int argc, char** argv) {
    return kit::make_family(argc, argv, [](kit::Album& album) {
        draw_fonts(album);
    });
}
