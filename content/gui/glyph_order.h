#pragma once
#include <string>
#include <string_view>

// The order of the frames in the three text fonts; the game draws text by the same string.
inline const std::u32string glyph_order =
    U"ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz"
    U"АБВГДЕЖЗИЙКЛМНОПРСТУФХЦЧШЩЪЫЬЭЮЯабвгдежзийклмнопрстуфхцчшщъыьэюя"
    U" 0123456789?!,.:;()<>'%/\\"
    U"=-λ[]éáÉÁó_^öÖşŞı+ÀÛÈÇÔÊÙÎÂàûèçôêùîâЁёЎўІіĄąĆćĘęŁłŃńÓŚśŻżŹźËëЇїҐґÄÜßäüŐőÚúŰűÍíЄєČĎĚŇŘŠŤŮÝŽčďěňřšťůýž#"
    U"`№*@$&|Ññ¡¿\"ҺһӨөӘәҮүҖҗҢң{}~ÆæØøÅå";

// The letters of a text in UTF-8
inline std::u32string decoded(std::string_view text) {
    std::u32string result;
    for (std::size_t i = 0; i < text.size();) {
        unsigned char lead = static_cast<unsigned char>(text[i++]);
        int more = lead < 0x80 ? 0 : lead < 0xe0 ? 1 : lead < 0xf0 ? 2 : 3;
        char32_t letter = more == 0 ? lead : lead & (0x3f >> more);
        while (more-- > 0) letter = letter << 6 | (static_cast<unsigned char>(text[i++]) & 0x3f);
        result += letter;
    }
    return result;
}
