#include "kit/album.h"
#include "kit/palette.h"

int main(int argc, char** argv) {
    return kit::make_family(argc, argv, [](kit::Album& album) {
        using namespace kit;
        album.draw("spr_shadow", [](Canvas& canvas, int) { canvas.ellipse(16, 28, 10, 3.5, rgb(0x000000, 110)); });
    });
}
