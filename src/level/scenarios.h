#pragma once

class ScriptedSequenceObject;

// What rooms play out by themselves. The room's sequence controller runs it and keeps its phases and clocks.

void scenario_arcade_init(ScriptedSequenceObject& director);  // once, as an arcade level begins
void scenario_arcade(ScriptedSequenceObject& director);       // does nothing outside the arcade
void scenario_final(ScriptedSequenceObject& director);        // the end of the story
void scenario_final_ends();                                   // as its room does; it keeps no picture longer
void scenario_hell(ScriptedSequenceObject& director);         // the personal hell
void scenario_player_voice();                                 // subtitles of what the heroine says in passing
