using Client.Learning;

namespace Client.UIs.DebugMenu;

/// <summary>The AI mode that leaves the child standing in the world and plays only what is started by hand.</summary>
/// <remarks>The settings that the automation page edits have no effect.</remarks>
public sealed class GWActivityAllChunks : AutoAIMode
{
    public EngineActivityType targetActivity { get; set; }

    public bool loopOnlyOnce { get; set; } = true;

    /// <summary>Does nothing, because this mode does not step through the curriculum.</summary>
    public void AssignCurrentChunkIndex(int index)
    {
    }

    /// <summary>Does nothing, because this mode does not step through the curriculum.</summary>
    public void AdvanceToNextChunk()
    {
    }

    protected override void WorldAutomate()
    {
    }
}
