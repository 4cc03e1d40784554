#pragma once

// Self-tests of how the game compares, cuts and reads texts.
void test_levenshtein_distance();
void test_ngram_simmilarity();
void test_string_split_ext_with_escaped_symbols();
void test_parse_user_input_string();
