namespace Client.Physicals;

/// <summary>The pace of a walk.</summary>
public enum JourneySpeed
{
    /// <summary>Whatever the actor's controller prefers.</summary>
    Default = 0,

    /// <summary>Walks short ways and runs long ones.</summary>
    Best = 1,
    Walk = 2,
    Run = 3,
    Sprint = 4,
}
