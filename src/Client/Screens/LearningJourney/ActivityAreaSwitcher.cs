using System.Collections;
using System.Collections.Generic;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.Learning;

namespace Client.Screens.LearningJourney;

/// <summary>Enters the area of an activity during a learning journey, in which the player does not walk there.</summary>
public static class ActivityAreaSwitcher
{
    public static List<ActivityAreaMapping> AreaMappings { get; } =
    [
        new() { ActivityType = EngineActivityType.Drawing, AreaName = AreaNames.Formal_Garden, RuntimeObject = Formal_GardenAreaData.Global.PlayerSpawn },
        new() { ActivityType = EngineActivityType.Firework, AreaName = AreaNames.Observatory, RuntimeObject = ObservatoryAreaData.FireworkActivity.Player },
        new() { ActivityType = EngineActivityType.RobotTalk, AreaName = AreaNames.RobotStation, RuntimeObject = RobotStationAreaData.RobotTalk.Player },
    ];

    /// <summary>Whether <see cref="SwitchArea"/> enters an area for an activity. Some of the others enter their areas themselves.</summary>
    public static bool HasSwitcher(EngineActivityType activityType) => AreaMappings.Exists(mapping => mapping.ActivityType == activityType);

    /// <summary>A routine that enters the area that <see cref="AreaMappings"/> has for an activity, if any.</summary>
    public static IEnumerator SwitchArea(EngineActivityType activityType)
    {
        if (AreaMappings.Find(mapping => mapping.ActivityType == activityType) is { } place)
            yield return AreaManager.EnterArea(place.AreaName, place.RuntimeObject, TransitionType.None);
    }
}
