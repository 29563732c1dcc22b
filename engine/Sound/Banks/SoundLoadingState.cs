namespace GameEngine;

/// <summary>How far a bank has come.</summary>
public enum SoundLoadingState
{
    LOADING = 2,
    LOADED = 3,
    ERROR = 4,
}
