namespace Client;

/// <summary>The ways to play: freely, or along the learning journey.</summary>
public enum GameMode
{
    FreePlay,
    LearningJourney,
}
