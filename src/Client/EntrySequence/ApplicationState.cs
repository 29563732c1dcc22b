namespace Client.EntrySequence;

/// <summary>The stages of the program's start-up.</summary>
public enum ApplicationState
{
    Loading,

    /// <summary>The edition's entry flow is running: the welcome screen or the intro.</summary>
    Entering,
    Running,
}
