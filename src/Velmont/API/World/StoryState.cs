namespace Velmont.Wrenfold.Shared.World;

/// <summary>The progress of a story point.</summary>
public enum StoryState
{
    NotStarted = 0,
    Current = 1,
    Finished = 2,
}
