namespace Client.EntrySequence;

/// <summary>How far the program has come.</summary>
public enum ApplicationState
{
    Loading,

    /// <summary>The way into the edition: welcome screen, intro.</summary>
    Entering,
    Running,
}
