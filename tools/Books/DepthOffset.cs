namespace WrenfoldTools.Books;

/// <summary>The differences in depth between a thing and whatever belongs to it. Those above 0 are nearer to the viewer.</summary>
/// <remarks>Depths are distances in pixels from the upper edge of the picture, so these fractions only order what stands together.</remarks>
internal static class DepthOffset
{
    public const float Behind = -0.5f;

    /// <summary>The offset of a person who stands behind a counter, but in front of what is behind it.</summary>
    public const float AtCounter = -0.3f;

    /// <summary>The offset of what hides a part of a thing, such as the front of its container, or the leaves around its feet.</summary>
    public const float Cover = 0.05f;
    public const float In = 0.4f;
    public const float On = 0.5f;
    public const float Under = 0.6f;

    /// <summary>The offset of the bubble with somebody's thought.</summary>
    public const float Thought = 0.7f;
}
