public sealed partial class Glidex
{
    /// <summary>The ways in which a tween repeats.</summary>
    public enum LoopType
    {
        none = 0,

        /// <summary>Jumps back to the start each time.</summary>
        loop = 1,

        /// <summary>Plays alternately forwards and backwards.</summary>
        pingPong = 2,
    }
}
