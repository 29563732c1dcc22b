namespace GameEngine;

/// <summary>A texture that cameras draw into. It holds premultiplied alpha, but pixels are read back with straight alpha.</summary>
public sealed class RenderTexture : Texture
{
    public RenderTexture(int width, int height, string name = "") : this(new RenderTextureDescriptor(width, height), name)
    {
    }

    public RenderTexture(in RenderTextureDescriptor descriptor, string name = "") : base(descriptor.Width, descriptor.Height, name) =>
        Descriptor = descriptor;

    /// <summary>Creates a texture with the settings of another one.</summary>
    public RenderTexture(RenderTexture settings) : this(settings.Descriptor, settings.Name)
    {
    }

    public RenderTextureDescriptor Descriptor { get; }

    public int DepthBits => Descriptor.DepthBits;

    public RenderTextureFormat Format => Descriptor.Format;

    /// <summary>Whether the device may draw directly into the window instead, which saves copying this texture to it in every frame.</summary>
    /// <remarks>The device does so while the sizes match and there is no multisampling. Reading the texture then copies it from the window.</remarks>
    public bool MayAliasWindow { get; set; }

    /// <summary>Whether this is a lazy copy of <see cref="CopySource"/>, which is made only when the texture is used.</summary>
    internal bool IsPendingCopy { get; set; }

    /// <summary>The source of the lazy copy; null is the window.</summary>
    internal RenderTexture? CopySource { get; set; }

    /// <summary>Takes a texture from the pool. Its pixels are undefined.</summary>
    public static RenderTexture GetTemporary(
        int width, int height, int depthBits = 0, RenderTextureFormat format = RenderTextureFormat.Argb32, string name = "") =>
        GetTemporary(new RenderTextureDescriptor(width, height, depthBits, format), name);

    /// <inheritdoc cref="GetTemporary(int, int, int, RenderTextureFormat, string)"/>
    public static RenderTexture GetTemporary(in RenderTextureDescriptor descriptor, string name = "") => RenderTexturePool.Take(descriptor, name);

    /// <summary>Returns a texture to the pool. One that did not come from the pool is destroyed.</summary>
    public static void ReleaseTemporary(RenderTexture texture) => RenderTexturePool.Return(texture);

    private protected override uint[] LoadPixels()
    {
        var pixels = new uint[Width * Height];
        if (IsDestroyed)
            return pixels;
        Gpu.ReadStraightAlpha(this, new PixelArea(0, 0, Width, Height), pixels);
        return pixels;
    }
}
