#pragma once

// What the preference `config_hud` chooses. The advanced styles give the health a bar of its own.
namespace hud_style {
enum : int { disabled, classic, classic_advanced, simplified, accurate, abstract, hd, hd_advanced };
}
