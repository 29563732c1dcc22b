namespace GameEngine;

/// <summary>The loading states of a sound bank.</summary>
public enum SoundLoadingState
{
    LOADING = 2,
    LOADED = 3,
    ERROR = 4,
}
