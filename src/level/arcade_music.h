#pragma once

class ScriptedSequenceObject;

// The arcade's music follows the play: whenever a piece has ended, the next one depends on whether there is a fight and
// on the best key that the player holds.
void arcade_music_init(ScriptedSequenceObject& director);  // chooses the level's music, once
void arcade_music(ScriptedSequenceObject& director);       // in every frame
void play_arcade_stems(ScriptedSequenceObject& director, int set);  // from the next piece on; see core/level_music.h
