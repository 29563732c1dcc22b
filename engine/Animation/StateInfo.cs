namespace GameEngine;

/// <summary>A snapshot of a state that an animator is playing.</summary>
public readonly struct StateInfo
{
    private readonly AnimatorState? _state;

    internal StateInfo(AnimatorState state, float length, bool loops, double normalizedTime)
    {
        _state = state;
        Length = length;
        Loops = loops;
        NormalizedTime = (float)normalizedTime;
    }

    /// <summary>Whether there is a state. A next state, for example, exists only during a fade.</summary>
    public bool Exists => _state != null;

    /// <summary>A hash of the state's path that is stable between runs; 0 without a state.</summary>
    public int Id => _state?.Id ?? 0;

    public bool Loops { get; }

    /// <summary>The state's length in seconds.</summary>
    public float Length { get; }

    /// <summary>The time as a fraction of <see cref="Length"/>. It keeps growing after the end of the state.</summary>
    public float NormalizedTime { get; }

    /// <summary>Whether this is the state with a name or path ("Layer.State").</summary>
    public bool Is(string nameOrPath) => _state != null && (_state.Name == nameOrPath || _state.Path == nameOrPath);
}
