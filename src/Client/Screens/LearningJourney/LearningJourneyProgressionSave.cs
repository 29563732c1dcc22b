namespace Client.Screens.LearningJourney;

/// <summary>Remembers how far the child has come on its learning journey. No journey has begun yet.</summary>
public static class LearningJourneyProgressionSave
{
    public static void Initialize()
    {
    }
}
