#include <algorithm>
#include <string_view>
#include <vector>

#include "console/console_command.h"
#include "console/leave_room.h"
#include "custommap/prefaber_entity.h"
#include "entities/motion/trigger_object.h"
#include "entities/world/door_entity.h"
#include "level/globals_gamemode.h"
#include "level/globals_scenario.h"
#include "runtime/dialog.h"
#include "runtime/room.h"

// The way home is played in stages. Skipping one brings what the next one needs, sets it off, and clears away what
// belongs to those before it: by name, and by where it stands in the house. The map of the intro keeps to these names
// and places.

namespace {

using Names = std::vector<std::string_view>;
bool among(const Names& names, const EntityObject& entity) {
  return std::ranges::find(names, entity.e_name) != names.end();
}

enum class Fate { stays, is_set_off, goes };

struct Stage {
  Names prefabs;  // in containers that are called after them
  Fate (*fate)(const EntityObject& entity, double x, double y);
};

Fate fate_in_hallway(const EntityObject& entity, double x, double y) {
  static const Names kept = {
      "EntranceDoor", "Stage3GestasPos", "Stage3DismasPos", "PianoClaudiaPos", "MouseTrap6Trigger", "Stage3AutoSave",
      "EldritchDestroyProg", "EldritchDestroy", "EldridgeDestroyProg", "EldridgeDestroy"};
  if (entity.is<TriggerObject>() && y > 1374) return Fate::goes;
  if (entity.e_name == "HallwayStart") return Fate::is_set_off;
  if (among(kept, entity)) return Fate::stays;
  return (x > 199 && y > 1455 && y < 2951) || (y > 1456 && y < 2630) ? Fate::goes : Fate::stays;
}

Fate fate_in_rooms(const EntityObject& entity, double x, double y) {
  static const Names set_off = {"StairsThievesCleaner", "StairsInitCleaner", "Stage3Start"},
                     gone = {"AbelKitchenButton", "EggFrying"};
  static const Names kept = {
      "SofaCam", "Stage3ZozPos", "Stage3GestasPos", "Stage3DismasPos", "PianoClaudia1", "PianoClaudia2", "Stage3Cam",
      "SofaBlanketSound3", "PianoClaudiaPos", "NewspapersButton", "HallwayBoardButton", "MouseTrap5", "MouseTrap2",
      "MouseTrap6Trigger", "Stage3AutoSave", "EntranceDoor", "EldritchDestroyProg", "EldritchDestroy",
      "EldridgeDestroyProg", "EldridgeDestroy", "MouseTrap7Trigger", "SofaCamStage3", "FryingEgg", "Stage3StartCam",
      "Stage4StartCam", "NewYearCam", "Stage3StartFade"};
  const bool autosave = entity.e_name == "Stage3AutoSave";
  if (entity.is<TriggerObject>() && !autosave && x > 568 && y > 913 && y < 1168) return Fate::goes;
  if (among(set_off, entity)) return Fate::is_set_off;
  if (among(gone, entity)) return Fate::goes;
  if (among(kept, entity) || entity.is<DoorEntity>()) return Fate::stays;
  const bool is_behind = (x > 193 && y > 1080) || (x > 572 && x < 696 && y > 917 && y < 1140) ||
                         (x > 704 && x < 860 && y > 984 && y < 1107);
  return is_behind ? Fate::goes : Fate::stays;
}

Fate fate_at_table(const EntityObject& entity, double x, double y) {
  static const Names kept = {
      "PlateSpawn1", "PlateSpawn2", "PlateSpawn3", "PlateSpawn4", "PlateSpawn5", "WineGlassSpawn1", "WineGlassSpawn2",
      "WineGlassSpawn3", "WineGlassSpawn4", "WineGlassSpawn5", "TangerinesSpawn", "SoupSpawn", "WineBottleSpawn",
      "TablePlate1", "TablePlate2", "TablePlate3", "TablePlate4", "TablePlate5", "WineGlass1", "WineGlass2",
      "WineGlass3", "WineGlass4", "WineGlass5", "TableTangerines", "TableSoup", "WineBottle", "TableChairPosZoz",
      "TableChairPosAbel", "TableChairPosDismas", "TableChairPosGestas", "TableChairPosClaudia", "NewYearCam",
      "NewYearScarfyThrow", "FryingEgg", "Stage3StartCam", "Stage4StartCam"};
  if (entity.is<DoorEntity>() || among(kept, entity)) return Fate::stays;
  if (entity.e_name == "Stage4Start") return Fate::is_set_off;
  const bool is_needed =
      (x <= 464 && y >= 512 && y <= 720) || (x <= 48 && y >= 672 && y <= 1075) || (x <= 112 && y >= 862 && y <= 1075);
  return is_needed || y < 569 ? Fate::stays : Fate::goes;
}

const Stage stages[] = {
    {{"hallway"}, fate_in_hallway},
    {{"stage3", "setting_the_table", "interactivities"}, fate_in_rooms},
    {{"stage4"}, fate_at_table},
};

void bring_prefabs(const Names& prefabs) {
  for (PrefaberEntity& container : all<PrefaberEntity>()) {
    for (const std::string_view prefab : prefabs) {
      if (container.e_name != "pf_int_container_" + std::string(prefab)) continue;
      debug::log("Instantiating prefab \"" + std::string(prefab) + "\" (by command)");
      container.entity_activate();
    }
  }
}

bool skip(ConsoleLine&) {
  const bool on_the_way_home =
      room::current() == Room("rm_level_intro") && !global::gamemode_arcade && global::storage01.number() != 1;
  if (!on_the_way_home) return false;
  const auto* stage = std::ranges::find_if(
      stages, [](const Stage& stage) { return global::storage06 == Value(static_cast<double>(&stage - stages)); });
  if (stage == std::end(stages)) return leave_for("rm_level_mansion");
  bring_prefabs(stage->prefabs);
  for (EntityObject& entity : all<EntityObject>()) {
    const Fate fate = stage->fate(entity, entity.x, entity.y);
    if (fate == Fate::goes) entity.destroy();
    if (fate == Fate::is_set_off) entity.entity_activate();
  }
  return true;
}

const ConsoleCommands skip_intro_stage_commands{{
    {.words = {"skip", "скип", "пропуск", "пропустить"}, .run = skip},
}};

}  // namespace
