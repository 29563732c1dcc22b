using System;
using System.Diagnostics;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>The GPU copy of a texture.</summary>
internal sealed unsafe class GlTexture(GL gl, GlRetired retired, bool isStraight, bool blendsMipmaps) : IDisposable
{
    private const TextureTarget Flat = TextureTarget.Texture2D;

    /// <summary>The size of one upload step, which takes a few tenths of a millisecond on a software renderer.</summary>
    private const int PixelsAtOnce = 1 << 16;

    /// <summary>Prefers the larger mipmap; without it the nearest one is magnified by up to 40 % and looks blurred.</summary>
    private const float NearestMipmapBias = -0.25f;

    private static uint[] _scratch = [];

    private int _version = -1;
    private int _width;
    private int _height;
    private bool _hasMipmaps;
    private TextureUpload? _coming;
    private int _level;
    private int _row;
    private (TextureFilter Filter, TextureWrap Wrap)? _settings;

    ~GlTexture() => retired.Texture(Name);

    /// <summary>Whether a draw call has ever used it. Textures are uploaded ahead, and some are never needed.</summary>
    public bool WasDrawn { get; set; }

    /// <summary>The stopwatch timestamp of its creation.</summary>
    public long CreatedAt { get; } = Stopwatch.GetTimestamp();

    public uint Name { get; } = gl.GenTexture();

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        EndUpload();
        retired.Texture(Name);
    }

    public bool IsBehind(Texture texture) => _version != texture.Version || _coming != null || _settings != (texture.Filter, texture.Wrap);

    /// <summary>Uploads the texture's changes. The copy must be bound to the active unit.</summary>
    /// <param name="texture">The texture whose copy this is.</param>
    /// <param name="until">The stopwatch timestamp at which to stop; the next call continues.</param>
    public void Follow(Texture texture, long until = long.MaxValue)
    {
        var start = Stopwatch.GetTimestamp();
        if (_version != texture.Version)
            Change(texture);
        if (_coming != null)
            Continue(until);
        if (_coming == null && _settings != (texture.Filter, texture.Wrap))
            Set(texture.Filter, texture.Wrap);
        FrameStats.Uploaded(Stopwatch.GetElapsedTime(start));
    }

    /// <summary>Allocates the storage of a render texture.</summary>
    public void Reserve(RenderTexture texture)
    {
        var (inner, type) = texture.Format switch
        {
            RenderTextureFormat.ArgbHalf => (InternalFormat.Rgba16f, PixelType.HalfFloat),
            RenderTextureFormat.Rgb24 or RenderTextureFormat.Rgb565 => (InternalFormat.Rgb8, PixelType.UnsignedByte),
            _ => (InternalFormat.Rgba8, PixelType.UnsignedByte),
        };
        gl.TexImage2D(Flat, 0, inner, (uint)texture.Width, (uint)texture.Height, 0, PixelFormat.Rgba, type, null);
        Set(texture.Filter, texture.Wrap);
    }

    public void Set(TextureFilter filter, TextureWrap wrap)
    {
        _settings = (filter, wrap);
        var far = (filter, _hasMipmaps) switch
        {
            (TextureFilter.Point, _) => TextureMinFilter.Nearest,
            (_, true) => blendsMipmaps ? TextureMinFilter.LinearMipmapLinear : TextureMinFilter.LinearMipmapNearest,
            _ => TextureMinFilter.Linear,
        };
        var near = filter == TextureFilter.Point ? TextureMagFilter.Nearest : TextureMagFilter.Linear;
        var beyond = wrap == TextureWrap.Repeat ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge;
        gl.TexParameter(Flat, TextureParameterName.TextureMinFilter, (int)far);
        gl.TexParameter(Flat, TextureParameterName.TextureMagFilter, (int)near);
        gl.TexParameter(Flat, TextureParameterName.TextureLodBias, far == TextureMinFilter.LinearMipmapNearest ? NearestMipmapBias : 0);
        gl.TexParameter(Flat, TextureParameterName.TextureWrapS, (int)beyond);
        gl.TexParameter(Flat, TextureParameterName.TextureWrapT, (int)beyond);
    }

    private void Change(Texture texture)
    {
        var (low, high) = texture.ChangesSince(_version);
        _version = texture.Version;
        if (_width != texture.Width || _height != texture.Height || _coming != null)
            Begin(texture);
        else if (high > low)
            Change(texture, low, high);
    }

    private void Change(Texture texture, int low, int high)
    {
        var pixels = texture.ReadPixels().Slice(low * texture.Width, (high - low) * texture.Width);
        if (!isStraight && !texture.HoldsValues)
        {
            if (_scratch.Length < pixels.Length)
                _scratch = new uint[pixels.Length];
            TextureUpload.Multiply(pixels, _scratch);
            pixels = _scratch.AsSpan(0, pixels.Length);
        }

        fixed (uint* start = pixels)
            gl.TexSubImage2D(Flat, 0, 0, low, (uint)texture.Width, (uint)(high - low), PixelFormat.Rgba, PixelType.UnsignedByte, start);
        if (_hasMipmaps)
            gl.GenerateMipmap(Flat);
        texture.Uploaded();
    }

    private void Begin(Texture texture)
    {
        EndUpload();
        _coming = texture.ForCard(isStraight);
        _level = 0;
        _row = 0;
        _width = texture.Width;
        _height = texture.Height;
        _hasMipmaps = _coming.Levels.Count > 1;
        // The filter is set first, so that the driver allocates all mipmap levels at once.
        Set(texture.Filter, texture.Wrap);
        texture.Uploaded();
    }

    /// <summary>Uploads rows until the time is up.</summary>
    private void Continue(long until)
    {
        while (_coming != null && Stopwatch.GetTimestamp() < until)
        {
            var level = _coming.Levels[_level];
            if (_row == 0)
                gl.TexImage2D(Flat, _level, InternalFormat.Rgba8, (uint)level.Width, (uint)level.Height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
            var rows = Math.Min(Math.Max(PixelsAtOnce / level.Width, 1), level.Height - _row);
            fixed (uint* start = _coming.PixelsOf(level)[(_row * level.Width)..])
                gl.TexSubImage2D(Flat, _level, 0, _row, (uint)level.Width, (uint)rows, PixelFormat.Rgba, PixelType.UnsignedByte, start);
            _row += rows;
            if (_row < level.Height)
                continue;
            _row = 0;
            if (++_level == _coming.Levels.Count)
                EndUpload();
        }
    }

    private void EndUpload()
    {
        _coming?.Dispose();
        _coming = null;
    }
}
