/*
 * Builds the fast travel page from one button that opens the NPC list and one for each doorway in
 * Destinations. A doorway button hands its trigger to DebugMenuController.EnterArea with no
 * transition. The NPC button only changes the shared _state, so the list appears when
 * DebugMenuItems next draws.
 */
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.EditorWorldData;
using static Client.UIs.DebugMenu.DebugMenuBase;

namespace Client.UIs.DebugMenu;

/// <summary>The debug page for fast travel.</summary>
public static class DebugMenuAreaSelectItems
{
    /// <summary>One doorway in each area that can be travelled to.</summary>
    internal static RuntimeObjectTrigger[] Destinations =>
    [
        BedroomAreaData.Global.DoorwayToWorld,
        FishingHoleAreaData.Global.Entrance,
        WorldAreaData.Global.DoorwayToBedroom,
        KitchenAreaData.Global.DoorToWorld,
        ObservatoryAreaData.Global.DoorwayObservatoryToWorld,
        Observatory_TowerAreaData.Global.MainDoorway,
        Formal_GardenAreaData.Global.DoorwayToWorld,
        MusicRoomAreaData.Global.DoorwayMusicroomToWorld,
        RobotStationAreaData.Global.DorwayToWorld,
    ];

    public static void DrawAreaSelectMenu()
    {
        // Falls back to 0 when there is no area manager or current area, which leaves the NPC
        // button visible but disabled.
        var npcCount = AreaManager.Instance?.Current?.NPCManager.NPCs.Count ?? 0;
        DrawButton($"Go to NPC [{npcCount}]", () => _state = MenuState.NpcSelect, enabled: npcCount > 0);
        foreach (var doorway in Destinations)
            DrawButton(doorway.Area.ToString(), () => DebugMenuController.EnterArea(doorway, TransitionType.None));
    }
}
