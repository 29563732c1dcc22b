public sealed partial class Glidex
{
    /// <summary>The stages of a tween's life. A tween that repeats returns from completing to waiting.</summary>
    private enum Phase
    {
        /// <summary>Waits for the delay before a run.</summary>
        Waiting,

        Running,

        /// <summary>Has reached the end of a run, and is handled after all tweens have been stepped.</summary>
        Completing,

        Ended,
    }
}
