namespace Velmont.Wrenfold.Shared.World;

/// <summary>How far a story point has come.</summary>
public enum StoryState
{
    NotStarted = 0,
    Current = 1,
    Finished = 2,
}
