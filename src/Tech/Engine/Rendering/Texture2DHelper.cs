/*
 * Fills a new texture by sampling the source once per target pixel, without averaging the pixels
 * between samples.
 */
using GameEngine;

namespace Tech.Engine;

/// <summary>Creates resized copies of textures. Not used at present.</summary>
public static class Texture2DHelper
{
    public static Texture ScaleTexture(Texture source, int targetWidth, int targetHeight)
    {
        var scaled = new Texture(targetWidth, targetHeight, source.Name);
        for (var y = 0; y < targetHeight; y++)
        {
            // Coordinates start at 0 and stay below 1: a width of 4 samples 0, 0.25, 0.5 and 0.75.
            for (var x = 0; x < targetWidth; x++)
                scaled.SetPixel(x, y, source.Sample((float)x / targetWidth, (float)y / targetHeight));
        }

        scaled.Apply();
        return scaled;
    }
}
