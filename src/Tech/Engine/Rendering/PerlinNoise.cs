using GameEngine;

/// <summary>Provides a global noise texture to all shaders.</summary>
public sealed class PerlinNoise : ScriptComponent
{
    private const int Size = 512;

    /// <summary>The distance in the noise between neighbouring pixels; a larger one makes the pattern finer.</summary>
    private const float NoisePerPixel = 0.05f;

    /// <summary>The width in pixels of the edges that fade into the opposite ones, so that the texture repeats without seams.</summary>
    private const int FadeWidth = 64;

    /// <summary>The noise texture. It is never destroyed, because shaders may use it longer than the scene that created it.</summary>
    private static Texture? _perlinNoiseTex;

    protected override void SwitchedOn() => Gpu.SetGlobalTexture("_PerlinNoise", _perlinNoiseTex ??= CreateTexture());

    private static Texture CreateTexture()
    {
        var texture = new Texture(Size, Size, "Perlin noise") { Wrap = TextureWrap.Repeat };
        for (var y = 0; y < Size; y++)
        {
            for (var x = 0; x < Size; x++)
            {
                var grey = (int)(SeamlessNoise(y, x) * 255) / 255f;
                texture.SetPixel(x, y, new Color(grey, grey, grey));
            }
        }

        texture.Apply();
        return texture;
    }

    private static float SeamlessNoise(int row, int column)
    {
        var noise = FadeAlongRow(row, column);
        return row < Size - FadeWidth ? noise : float.Lerp(noise, FadeAlongRow(row - Size, column), FadeAt(row));
    }

    private static float FadeAlongRow(int row, int column)
    {
        var noise = Noise.Perlin(NoisePerPixel * row, NoisePerPixel * column);
        return column < Size - FadeWidth ? noise : float.Lerp(noise, Noise.Perlin(NoisePerPixel * row, NoisePerPixel * (column - Size)), FadeAt(column));
    }

    private static float FadeAt(int pixel) => (pixel - (Size - FadeWidth)) / (float)FadeWidth;
}
