using Client.Areas;
using Client.EditorWorldData;
using Client.Learning;

namespace Client.Screens.LearningJourney;

/// <summary>Where in the world an activity is played.</summary>
public sealed class ActivityAreaMapping
{
    public required EngineActivityType ActivityType { get; init; }

    public required AreaNames AreaName { get; init; }

    /// <summary>Where the player is placed.</summary>
    public required RuntimeObject RuntimeObject { get; init; }
}
