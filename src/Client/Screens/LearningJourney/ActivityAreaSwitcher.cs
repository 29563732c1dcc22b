using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.Learning;
using Tech.Flow;

namespace Client.Screens.LearningJourney;

/// <summary>Takes the child to where an activity is at home, for a journey, on which it does not walk there.</summary>
public static class ActivityAreaSwitcher
{
    /// <returns>Null for an activity that is played anywhere.</returns>
    public static Transient? SwitchArea(EngineActivityType activityType) => activityType switch
    {
        EngineActivityType.Drawing => AreaManager.EnterArea(AreaNames.Formal_Garden, Formal_GardenAreaData.Global.PlayerSpawn, TransitionType.None),
        EngineActivityType.Firework => AreaManager.EnterArea(AreaNames.Observatory, ObservatoryAreaData.FireworkActivity.Player, TransitionType.None),
        EngineActivityType.RobotTalk => AreaManager.EnterArea(AreaNames.RobotStation, RobotStationAreaData.RobotTalk.Player, TransitionType.None),
        _ => null,
    };

    /// <returns>Null if the child is there already.</returns>
    public static Transient? EnterWorld() => AreaManager.CurrentAreaIs(AreaNames.World)
        ? null
        : AreaManager.EnterArea(AreaNames.World, WorldAreaData.Global.DoorwayToBedroom.ExitPoint, TransitionType.None);
}
