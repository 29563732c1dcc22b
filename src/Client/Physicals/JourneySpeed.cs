namespace Client.Physicals;

/// <summary>The speeds at which an actor can walk.</summary>
public enum JourneySpeed
{
    /// <summary>The actor's <see cref="ActorController.DefaultJourneySpeed"/>, or <see cref="Sprint"/> while its speed multiplier is above 1.</summary>
    Default = 0,

    /// <summary>Walking for short distances, and running for long ones.</summary>
    Best = 1,
    Walk = 2,
    Run = 3,
    Sprint = 4,
}
