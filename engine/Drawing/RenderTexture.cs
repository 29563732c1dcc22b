namespace GameEngine;

/// <summary>A texture that cameras draw into. While it is drawn into, its colours have their alpha multiplied in; read pixels don't.</summary>
public sealed class RenderTexture : Texture
{
    public RenderTexture(int width, int height, int depthBits = 24, RenderTextureFormat format = RenderTextureFormat.Argb32, string name = "")
        : base(width, height, name)
    {
        DepthBits = depthBits;
        Format = format;
    }

    /// <summary>A new texture with the settings of another one.</summary>
    public RenderTexture(RenderTexture settings)
        : this(settings.Width, settings.Height, settings.DepthBits, settings.Format, settings.Name)
    {
    }

    /// <summary>0: no depth buffer; otherwise there is one, always with a stencil.</summary>
    public int DepthBits { get; }

    public RenderTextureFormat Format { get; }

    /// <summary>Whether this stands for the picture in <see cref="Original"/>, which is copied only if somebody looks at it.</summary>
    internal bool IsStandIn { get; set; }

    /// <summary>Null is the window.</summary>
    internal RenderTexture? Original { get; set; }

    /// <summary>Takes a texture from the pool; its content is whatever the last user left.</summary>
    public static RenderTexture GetTemporary(
        int width, int height, int depthBits = 0, RenderTextureFormat format = RenderTextureFormat.Argb32, string name = "") =>
        RenderTexturePool.Take(width, height, depthBits, format, name);

    /// <summary>Gives a texture back to the pool; one that never came from it is just freed.</summary>
    public static void ReleaseTemporary(RenderTexture texture) => RenderTexturePool.GiveBack(texture);

    private protected override uint[] LoadPixels()
    {
        var pixels = new uint[Width * Height];
        Gpu.ReadStraight(this, new PixelArea(0, 0, Width, Height), pixels);
        return pixels;
    }
}
