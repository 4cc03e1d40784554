#pragma once

// The console's check of the rule of damage. The running game stays as it was.
void test_apply_buffs_and_debuffs_to_damage();
