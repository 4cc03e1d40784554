-- A run on which all monsters and finds were exchanged by chance: no key is lost, and every level can be left.
require "arcade_run"("random", false, true)
