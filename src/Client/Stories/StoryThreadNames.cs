namespace Client.Stories;

/// <summary>The names by which story points find their thread.</summary>
public enum StoryThreadNames
{
    StartActivityZindleTest,
    DefaultThreads,
}
