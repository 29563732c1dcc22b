namespace Client;

/// <summary>How the child plays: as it likes, or along its learning journey.</summary>
public enum GameMode
{
    FreePlay,
    LearningJourney,
}
