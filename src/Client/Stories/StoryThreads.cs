namespace Client.Stories;

/// <summary>The stories that run through the world. None has been written yet.</summary>
public static class StoryThreads
{
    public static void Initialize()
    {
    }
}
