-- A run in the dark among lanterns, on into the next lap. Whoever is caught tries again.
require "arcade_run"("lanterns", true)
