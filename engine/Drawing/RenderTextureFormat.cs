namespace GameEngine;

/// <summary>What a render texture keeps of each pixel.</summary>
public enum RenderTextureFormat
{
    /// <summary>Eight bits for each of red, green, blue and alpha.</summary>
    Argb32,

    /// <summary>Without alpha: what is read back is solid.</summary>
    Rgb24,

    /// <summary>Sixteen-bit floating point, for values beyond 0 to 1.</summary>
    ArgbHalf,
}
