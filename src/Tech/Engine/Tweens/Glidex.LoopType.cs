public sealed partial class Glidex
{
    public enum LoopType
    {
        none = 0,

        /// <summary>Jumps back to the start each time.</summary>
        loop = 1,

        /// <summary>Goes back and forth.</summary>
        pingPong = 2,
    }
}
