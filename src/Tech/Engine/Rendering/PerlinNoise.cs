using GameEngine;

/// <summary>Provides a global noise texture to all shaders.</summary>
public sealed class PerlinNoise : ScriptComponent
{
    private const int Size = 512;
    private const float Step = 0.05f;

    private Texture? _perlinNoiseTex;

    protected override void SwitchedOn() => Gpu.SetGlobalTexture("_PerlinNoise", _perlinNoiseTex ??= MakeTexture());

    protected override void Removed() => _perlinNoiseTex?.Destroy();

    private static Texture MakeTexture()
    {
        var texture = new Texture(Size, Size, "Perlin noise") { Wrap = TextureWrap.Repeat };
        for (var y = 0; y < Size; y++)
        {
            for (var x = 0; x < Size; x++)
            {
                var grey = (int)(Noise.Perlin(Step * y, Step * x) * 255) / 255f;
                texture.SetPixel(x, y, new Color(grey, grey, grey));
            }
        }

        texture.Apply();
        return texture;
    }
}
