using System;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>The graphics card's copy of a texture.</summary>
internal sealed unsafe class GlTexture(GL gl, GlRetired retired, bool isStraight) : IDisposable
{
    private const TextureTarget Flat = TextureTarget.Texture2D;

    private static uint[] _scratch = [];

    private int _version = -1;
    private int _width;
    private int _height;
    private bool _hasSmaller;
    private (TextureFilter Filter, TextureWrap Wrap)? _settings;

    ~GlTexture() => retired.Texture(Name);

    public uint Name { get; } = gl.GenTexture();

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        retired.Texture(Name);
    }

    public bool IsBehind(Texture texture) => _version != texture.Version || _settings != (texture.Filter, texture.Wrap);

    /// <summary>Brings the copy in line with the texture. The texture is bound to the active unit already.</summary>
    public void Follow(Texture texture)
    {
        if (_version != texture.Version)
            Upload(texture);
        if (_settings != (texture.Filter, texture.Wrap))
            Set(texture.Filter, texture.Wrap);
    }

    /// <summary>Makes room for pixels that the card draws itself.</summary>
    public void Reserve(RenderTexture texture)
    {
        var (inner, type) = texture.Format switch
        {
            RenderTextureFormat.ArgbHalf => (InternalFormat.Rgba16f, PixelType.HalfFloat),
            RenderTextureFormat.Rgb24 => (InternalFormat.Rgb8, PixelType.UnsignedByte),
            _ => (InternalFormat.Rgba8, PixelType.UnsignedByte),
        };
        gl.TexImage2D(Flat, 0, inner, (uint)texture.Width, (uint)texture.Height, 0, PixelFormat.Rgba, type, null);
        Set(texture.Filter, texture.Wrap);
    }

    public void Set(TextureFilter filter, TextureWrap wrap)
    {
        _settings = (filter, wrap);
        var far = (filter, _hasSmaller) switch
        {
            (TextureFilter.Point, _) => TextureMinFilter.Nearest,
            (_, true) => TextureMinFilter.LinearMipmapLinear,
            _ => TextureMinFilter.Linear,
        };
        var near = filter == TextureFilter.Point ? TextureMagFilter.Nearest : TextureMagFilter.Linear;
        var beyond = wrap == TextureWrap.Repeat ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge;
        gl.TexParameter(Flat, TextureParameterName.TextureMinFilter, (int)far);
        gl.TexParameter(Flat, TextureParameterName.TextureMagFilter, (int)near);
        gl.TexParameter(Flat, TextureParameterName.TextureWrapS, (int)beyond);
        gl.TexParameter(Flat, TextureParameterName.TextureWrapT, (int)beyond);
    }

    private void Upload(Texture texture)
    {
        var isNew = _width != texture.Width || _height != texture.Height;
        var (low, high) = texture.ChangesSince(_version);
        _version = texture.Version;
        if (isNew)
            (low, high) = (0, texture.Height);
        if (high <= low)
            return;
        var pixels = texture.ReadPixels().Slice(low * texture.Width, (high - low) * texture.Width);
        if (!isStraight && !texture.HoldsValues)
            pixels = Multiplied(pixels);
        fixed (uint* start = pixels)
        {
            if (isNew)
                gl.TexImage2D(Flat, 0, InternalFormat.Rgba8, (uint)texture.Width, (uint)texture.Height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, start);
            else
                gl.TexSubImage2D(Flat, 0, 0, low, (uint)texture.Width, (uint)(high - low), PixelFormat.Rgba, PixelType.UnsignedByte, start);
        }

        (_width, _height) = (texture.Width, texture.Height);
        _hasSmaller = texture.HasSmallerCopies;
        if (_hasSmaller)
            gl.GenerateMipmap(Flat);
        texture.Uploaded();
        _settings = null;
    }

    /// <summary>Multiplies the alpha in, so that the colour of empty pixels never shows at an edge.</summary>
    private static ReadOnlySpan<uint> Multiplied(ReadOnlySpan<uint> pixels)
    {
        if (_scratch.Length < pixels.Length)
            _scratch = new uint[pixels.Length];
        for (var i = 0; i < pixels.Length; i++)
            _scratch[i] = Multiplied(pixels[i]);
        return _scratch.AsSpan(0, pixels.Length);
    }

    private static uint Multiplied(uint pixel)
    {
        var alpha = pixel >> 24;
        if (alpha == 255)
            return pixel;
        // Red and blue at once, each with room above it; + 128 and >> 8 twice divide by 255.
        var pair = (pixel & 0xFF00FF) * alpha + 0x800080;
        pair = (pair + (pair >> 8 & 0xFF00FF)) >> 8 & 0xFF00FF;
        var green = (pixel >> 8 & 255) * alpha + 128;
        green = (green + (green >> 8)) >> 8;
        return alpha << 24 | green << 8 | pair;
    }
}
