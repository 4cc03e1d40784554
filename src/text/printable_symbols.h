#pragma once

#include <string_view>

namespace text {

// Every character that the game's fonts can draw, in the order of their pictures.
inline constexpr std::string_view PRINTABLE_SYMBOLS =
    "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz"
    "АБВГДЕЖЗИЙКЛМНОПРСТУФХЦЧШЩЪЫЬЭЮЯабвгдежзийклмнопрстуфхцчшщъыьэюя"
    " "
    "0123456789?!,.:;()<>'%/"
    "\\"
    "=-λ[]éáÉÁó_^öÖşŞı+"
    "ÀÛÈÇÔÊÙÎÂàûèçôêùîâЁёЎўІіĄąĆćĘęŁłŃńÓŚśŻżŹźËëЇїҐґÄÜßäüŐőÚúŰűÍíЄєČĎĚŇŘŠŤŮÝŽčďěňřšťůýž#"
    "`"
    "№*"
    "@"
    "$&|Ññ¡¿"
    "\""
    "ҺһӨөӘәҮүҖҗҢң{}~ÆæØøÅå";

}  // namespace text
