-- A plain run of the arcade, played to the figures at its end.
require "arcade_run" "plain"
