using System;
using System.Diagnostics;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>The GPU copy of a texture.</summary>
internal sealed unsafe class GlTexture(GL gl, GlRetired retired, bool isStraight, bool blendsMipmaps) : IDisposable
{
    private const TextureTarget Target = TextureTarget.Texture2D;

    /// <summary>The number of pixels that are uploaded at once, which takes a few tenths of a millisecond on a software renderer.</summary>
    private const int PixelsPerStep = 1 << 16;

    /// <summary>
    /// The mipmap bias without trilinear filtering. It prefers the larger mipmap: the smaller one would be magnified by up to 40 % and look blurred.
    /// </summary>
    private const float NearestMipmapBias = -0.25f;

    private static uint[] _scratch = [];

    private int _version = -1;
    private int _width;
    private int _height;
    private bool _hasMipmaps;
    private TextureUpload? _upload;
    private int _uploadLevel;
    private int _uploadRow;
    private (TextureFilter Filter, TextureWrap Wrap)? _settings;

    ~GlTexture() => retired.Texture(Name);

    /// <summary>Whether a draw call has ever used the texture. Textures are uploaded ahead, and some are never needed.</summary>
    public bool WasDrawn { get; set; }

    /// <summary>The stopwatch timestamp of the copy's creation.</summary>
    public long CreatedAt { get; } = Stopwatch.GetTimestamp();

    public uint Name { get; } = gl.GenTexture();

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        EndUpload();
        retired.Texture(Name);
    }

    /// <summary>Whether the texture has changes that have not been uploaded.</summary>
    public bool IsOutdated(Texture texture) => _version != texture.Version || _upload != null || _settings != (texture.Filter, texture.Wrap);

    /// <summary>Uploads the texture's changes. The copy must be bound to the active unit.</summary>
    /// <param name="texture">The texture whose copy this is.</param>
    /// <param name="until">The stopwatch timestamp at which to stop; the next call continues.</param>
    public void Update(Texture texture, long until = long.MaxValue)
    {
        var start = Stopwatch.GetTimestamp();
        if (_version != texture.Version)
            UploadChanges(texture);
        if (_upload != null)
            ContinueUpload(until);
        if (_upload == null && _settings != (texture.Filter, texture.Wrap))
            SetSampling(texture.Filter, texture.Wrap);
        FrameStats.AddUploadTime(Stopwatch.GetElapsedTime(start));
    }

    /// <summary>Allocates the storage of a render texture.</summary>
    public void Allocate(RenderTexture texture)
    {
        // A texture without alpha has the window's order, BGRA, so that a software renderer can draw into both with the same machine code.
        var (inner, channels) = texture.Format == RenderTextureFormat.Argb32
            ? (InternalFormat.Rgba8, PixelFormat.Rgba)
            : (InternalFormat.Rgb8, PixelFormat.Bgra);
        gl.TexImage2D(Target, 0, inner, (uint)texture.Width, (uint)texture.Height, 0, channels, PixelType.UnsignedByte, null);
        SetSampling(texture.Filter, texture.Wrap);
    }

    private void SetSampling(TextureFilter filter, TextureWrap wrap)
    {
        _settings = (filter, wrap);
        var minFilter = (filter, _hasMipmaps) switch
        {
            (TextureFilter.Point, _) => TextureMinFilter.Nearest,
            (_, true) => blendsMipmaps ? TextureMinFilter.LinearMipmapLinear : TextureMinFilter.LinearMipmapNearest,
            _ => TextureMinFilter.Linear,
        };
        var magFilter = filter == TextureFilter.Point ? TextureMagFilter.Nearest : TextureMagFilter.Linear;
        var wrapMode = wrap == TextureWrap.Repeat ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge;
        gl.TexParameter(Target, TextureParameterName.TextureMinFilter, (int)minFilter);
        gl.TexParameter(Target, TextureParameterName.TextureMagFilter, (int)magFilter);
        gl.TexParameter(Target, TextureParameterName.TextureLodBias, minFilter == TextureMinFilter.LinearMipmapNearest ? NearestMipmapBias : 0);
        gl.TexParameter(Target, TextureParameterName.TextureWrapS, (int)wrapMode);
        gl.TexParameter(Target, TextureParameterName.TextureWrapT, (int)wrapMode);
    }

    private void UploadChanges(Texture texture)
    {
        var (firstRow, endRow) = texture.ChangesSince(_version);
        _version = texture.Version;
        if (_width != texture.Width || _height != texture.Height || _upload != null)
            BeginUpload(texture);
        else if (endRow > firstRow)
            UploadRows(texture, firstRow, endRow);
    }

    private void UploadRows(Texture texture, int firstRow, int endRow)
    {
        var pixels = texture.ReadPixels().Slice(firstRow * texture.Width, (endRow - firstRow) * texture.Width);
        if (!isStraight && !texture.HasDataInAlpha)
        {
            if (_scratch.Length < pixels.Length)
                _scratch = new uint[pixels.Length];
            TextureUpload.Premultiply(pixels, _scratch);
            pixels = _scratch.AsSpan(0, pixels.Length);
        }

        fixed (uint* start = pixels)
            gl.TexSubImage2D(Target, 0, 0, firstRow, (uint)texture.Width, (uint)(endRow - firstRow), PixelFormat.Rgba, PixelType.UnsignedByte, start);
        if (_hasMipmaps)
            gl.GenerateMipmap(Target);
        texture.MarkUploaded();
    }

    private void BeginUpload(Texture texture)
    {
        EndUpload();
        _upload = texture.TakeUpload(isStraight);
        _uploadLevel = 0;
        _uploadRow = 0;
        _width = texture.Width;
        _height = texture.Height;
        _hasMipmaps = _upload.Levels.Count > 1;
        // The filter is set first, so that the driver allocates all mipmap levels at once.
        SetSampling(texture.Filter, texture.Wrap);
        texture.MarkUploaded();
    }

    /// <summary>Uploads rows until a stopwatch timestamp.</summary>
    private void ContinueUpload(long until)
    {
        while (_upload != null && Stopwatch.GetTimestamp() < until)
        {
            var level = _upload.Levels[_uploadLevel];
            if (_uploadRow == 0)
            {
                gl.TexImage2D(
                    Target, _uploadLevel, InternalFormat.Rgba8, (uint)level.Width, (uint)level.Height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
            }

            var rows = Math.Min(Math.Max(PixelsPerStep / level.Width, 1), level.Height - _uploadRow);
            fixed (uint* start = _upload.PixelsOf(level)[(_uploadRow * level.Width)..])
                gl.TexSubImage2D(Target, _uploadLevel, 0, _uploadRow, (uint)level.Width, (uint)rows, PixelFormat.Rgba, PixelType.UnsignedByte, start);
            _uploadRow += rows;
            if (_uploadRow < level.Height)
                continue;
            _uploadRow = 0;
            if (++_uploadLevel == _upload.Levels.Count)
                EndUpload();
        }
    }

    private void EndUpload()
    {
        _upload?.Dispose();
        _upload = null;
    }
}
