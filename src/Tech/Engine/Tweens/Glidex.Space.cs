public sealed partial class Glidex
{
    /// <summary>Whose axes a relative move or turn follows.</summary>
    public enum Space
    {
        World = 0,
        Self = 1,
    }
}
