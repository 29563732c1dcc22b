public sealed partial class Glidex
{
    /// <summary>The coordinate space of a relative move or rotation.</summary>
    public enum Space
    {
        World = 0,
        Self = 1,
    }
}
