using Client.Areas;
using Client.EditorWorldData;
using Client.Learning;

namespace Client.Screens.LearningJourney;

/// <summary>The area in which an activity is played, and the player's position there.</summary>
public sealed class ActivityAreaMapping
{
    public required EngineActivityType ActivityType { get; init; }

    public required AreaNames AreaName { get; init; }

    /// <summary>The object at which the player is placed.</summary>
    public required RuntimeObject RuntimeObject { get; init; }
}
