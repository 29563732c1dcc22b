using SkiaSharp;

namespace WrenfoldTools.Content;

/// <summary>The way in which pictures are enlarged and reduced.</summary>
internal static class PictureScaling
{
    /// <remarks>To mix the two nearest mipmaps would take twenty times as long, and make no visible difference.</remarks>
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Nearest);
}
