using System;
using System.IO;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace GameEngine;

/// <summary>A 2D image. Row 0 is the bottom row, and pixels have straight alpha.</summary>
public class Texture : EngineObject
{
    /// <summary>Textures with at most this many pixels keep them for a while after loading, because sliced panels read them when first drawn.</summary>
    private const int MaxKeptPixels = 1 << 16;

    /// <summary>The greatest width and height that <see cref="Decode"/> accepts, because a small file from the web can describe a huge picture.</summary>
    private const int MaxDecodedSide = 4096;

    private readonly WeakReference<uint[]> _decoded = new(null!);
    private Func<byte[]?>? _source;
    private uint[]? _pixels;
    private TextureUpload? _preparedUpload;
    private int _cleanVersion;
    private int _changedFrom;
    private int _changedTo;
    private bool _isForLitSurfaces;
    private bool _isOpaque;
    private int _opaqueVersion = -1;

    /// <summary>Creates a texture of transparent black.</summary>
    public Texture(int width, int height, string name = "") : base(name)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(width);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(height);
        Width = width;
        Height = height;
    }

    public int Width { get; }

    public int Height { get; }

    public TextureFilter Filter { get; set; } = TextureFilter.Smooth;

    public TextureWrap Wrap { get; set; } = TextureWrap.Clamp;

    public bool HasMipmaps { get; set; }

    /// <summary>All pixels, row by row from the lowest, each as <see cref="Color.Packed"/>. Changes become visible with <see cref="Apply()"/>.</summary>
    public Span<uint> PixelRows => WritablePixels();

    /// <summary>Whether the texture is a colour palette. Each triangle then uses only one column of it, so that it can be sampled per vertex.</summary>
    public bool IsPalette { get; set; }

    /// <summary>Whether the alpha channel holds data instead of opacity, so that it is never premultiplied.</summary>
    internal bool HasDataInAlpha { get; init; }

    /// <summary>Whether no pixel is transparent. Always false for a render texture, whose pixels are unknown.</summary>
    internal bool IsOpaque
    {
        get
        {
            if (_opaqueVersion != Version)
                _isOpaque = this is not RenderTexture && TextureUpload.IsOpaque(ReadPixels());
            _opaqueVersion = Version;
            return _isOpaque;
        }
    }

    /// <summary>Whether the pixels are the same with straight and with premultiplied alpha, so that all shaders can share one GPU copy.</summary>
    /// <remarks>Opaque pixels that the program writes do not count, because they may become transparent later.</remarks>
    internal bool SharesGpuCopy => HasDataInAlpha || (_source != null && IsOpaque);

    /// <summary>Whether the texture is uploaded before it is first drawn.</summary>
    /// <remarks>Such a copy has premultiplied alpha. Lit surfaces need straight alpha, so they can use it only if both are the same.</remarks>
    internal bool IsUploadedAhead => !_isForLitSurfaces || SharesGpuCopy;

    /// <summary>Incremented by <see cref="Apply()"/>, so that the GPU copy is updated.</summary>
    internal int Version { get; private set; }

    /// <summary>Reads a PNG, JPEG or WebP picture.</summary>
    /// <exception cref="InvalidDataException">The bytes are no picture, or one that is larger than <see cref="MaxDecodedSide"/>.</exception>
    public static Texture Decode(byte[] bytes, string name = "")
    {
        var (width, height) = Measure(bytes, name);
        if (Math.Max(width, height) > MaxDecodedSide)
            throw new InvalidDataException($"\"{name}\" has {width} x {height} pixels, which is too much.");
        var texture = new Texture(width, height, name) { HasMipmaps = true, _pixels = DecodePixels(bytes, width, height) };
        texture.Apply();
        return texture;
    }

    /// <summary>Creates a texture that can be decoded again from its source, so that its pixels need not be kept.</summary>
    internal static Texture FromSource(byte[] bytes, Func<byte[]?> source, string name, bool hasMipmaps)
    {
        var (width, height) = Measure(bytes, name);
        var texture = new Texture(width, height, name) { HasMipmaps = hasMipmaps, _source = source };
        // Without a graphics device the pixels may never be needed.
        if (DrawingModule.HasGraphicsDevice)
        {
            // This runs on the loading thread, to spare the main thread.
            var upload = new TextureUpload(width, height, hasMipmaps);
            DecodePixels(bytes, width, height, upload.Pixels);
            texture._isOpaque = TextureUpload.IsOpaque(upload.Pixels);
            // Apply, which follows, begins the next version.
            texture._opaqueVersion = texture.Version + 1;
            if (upload.Pixels.Length <= MaxKeptPixels)
                texture._decoded.SetTarget(upload.Pixels.ToArray());
            upload.Finish(isStraight: texture._isOpaque);
            texture._preparedUpload = upload;
        }

        texture.Apply();
        return texture;
    }

    public Color GetPixel(int x, int y) => Color.FromPacked(ReadPixels()[y * Width + x]);

    public void SetPixel(int x, int y, Color color) => WritablePixels()[y * Width + x] = color.Packed;

    /// <summary>All pixels, row by row from the lowest.</summary>
    public Color[] GetPixels()
    {
        var pixels = ReadPixels();
        var colors = new Color[pixels.Length];
        for (var i = 0; i < colors.Length; i++)
            colors[i] = Color.FromPacked(pixels[i]);
        return colors;
    }

    public void SetPixels(ReadOnlySpan<Color> colors)
    {
        var pixels = WritablePixels();
        for (var i = 0; i < colors.Length; i++)
            pixels[i] = colors[i].Packed;
    }

    /// <summary>Samples the texture bilinearly, from (0, 0) at the lower left to (1, 1). Texel (x, y) lies at (x / Width, y / Height).</summary>
    public Color Sample(float u, float v)
    {
        var x = u * Width;
        var y = v * Height;
        var left = (int)MathF.Floor(x);
        var low = (int)MathF.Floor(y);
        var lower = Color.Lerp(PixelAt(left, low), PixelAt(left + 1, low), x - left);
        var upper = Color.Lerp(PixelAt(left, low + 1), PixelAt(left + 1, low + 1), x - left);
        return Color.Lerp(lower, upper, y - low);
    }

    /// <summary>Makes the changed pixels visible.</summary>
    public void Apply() => Apply(0, Height);

    /// <summary>Makes the changed pixels of some rows visible.</summary>
    public void Apply(int firstRow, int rows)
    {
        if (_changedTo == 0)
        {
            _changedFrom = firstRow;
            _changedTo = firstRow + rows;
        }
        else
        {
            _changedFrom = Math.Min(_changedFrom, firstRow);
            _changedTo = Math.Max(_changedTo, firstRow + rows);
        }

        Version++;
        DrawingModule.QueueUpload(this);
    }

    public byte[] EncodePng()
    {
        var pixels = ReadPixels();
        using var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        for (var y = 0; y < Height; y++)
        {
            var row = MemoryMarshal.AsBytes(pixels.Slice((Height - 1 - y) * Width, Width));
            row.CopyTo(bitmap.GetPixelSpan()[(y * bitmap.RowBytes)..]);
        }

        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 90);
        return png.ToArray();
    }

    /// <summary>Must be called for the textures of lit materials, which need straight alpha. Any thread may call it.</summary>
    internal void MarkUsedByLitSurface() => _isForLitSurfaces = true;

    /// <summary>Returns the pixels for reading, which may have to be decoded.</summary>
    internal ReadOnlySpan<uint> ReadPixels() => _pixels ?? LoadPixels();

    /// <summary>Returns the pixels and mipmaps in the form in which they are uploaded. The caller must dispose of them.</summary>
    internal TextureUpload TakeUpload(bool isStraight)
    {
        if (isStraight || _preparedUpload == null)
            return TextureUpload.Of(ReadPixels(), Width, Height, isStraight || HasDataInAlpha, HasMipmaps);
        var prepared = _preparedUpload;
        _preparedUpload = null;
        return prepared;
    }

    /// <summary>Returns the rows that have changed since a version of the texture.</summary>
    internal (int From, int To) ChangesSince(int version) => version == _cleanVersion ? (_changedFrom, _changedTo) : (0, Height);

    /// <summary>Must be called when all changes have been passed to the device.</summary>
    internal void MarkUploaded()
    {
        _cleanVersion = Version;
        _changedFrom = 0;
        _changedTo = 0;
    }

    /// <summary>Frees the pixels that were decoded for an upload.</summary>
    internal void DropUpload()
    {
        _preparedUpload?.Dispose();
        _preparedUpload = null;
    }

    private protected virtual uint[] LoadPixels()
    {
        if (_source == null)
        {
            _pixels = new uint[Width * Height];
            return _pixels;
        }

        if (_decoded.TryGetTarget(out var pixels))
            return pixels;
        // The source is gone once its host has ended; the texture is then empty.
        pixels = _source() is { } bytes ? DecodePixels(bytes, Width, Height) : new uint[Width * Height];
        _decoded.SetTarget(pixels);
        return pixels;
    }

    private protected override void DestroyNow()
    {
        _pixels = null;
        _source = null;
        DropUpload();
        DrawingModule.QueueRelease(this);
    }

    /// <summary>Returns the pixels for writing. From then on the texture is independent of its source.</summary>
    private uint[] WritablePixels()
    {
        _pixels ??= LoadPixels();
        _source = null;
        DropUpload();
        return _pixels;
    }

    private Color PixelAt(int x, int y) => Wrap == TextureWrap.Repeat
        ? GetPixel((x % Width + Width) % Width, (y % Height + Height) % Height)
        : GetPixel(Math.Clamp(x, 0, Width - 1), Math.Clamp(y, 0, Height - 1));

    /// <summary>Reads the size of an encoded image.</summary>
    private static (int Width, int Height) Measure(byte[] bytes, string name)
    {
        using var stream = new SKMemoryStream(bytes);
        using var codec = SKCodec.Create(stream) ?? throw new InvalidDataException($"\"{name}\" is not a picture.");
        return (codec.Info.Width, codec.Info.Height);
    }

    private static uint[] DecodePixels(byte[] bytes, int width, int height)
    {
        var pixels = new uint[width * height];
        DecodePixels(bytes, width, height, pixels);
        return pixels;
    }

    private static unsafe void DecodePixels(byte[] bytes, int width, int height, Span<uint> pixels)
    {
        using var stream = new SKMemoryStream(bytes);
        using var codec = SKCodec.Create(stream);
        // A truncated file still yields the rows that it contains.
        pixels.Clear();
        fixed (uint* start = pixels)
            codec.GetPixels(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul), (nint)start);
        FlipRows(pixels, width, height);
    }

    private static void FlipRows(Span<uint> pixels, int width, int height)
    {
        var row = new uint[width];
        for (int low = 0, high = height - 1; low < high; low++, high--)
        {
            var lower = pixels.Slice(low * width, width);
            var upper = pixels.Slice(high * width, width);
            lower.CopyTo(row);
            upper.CopyTo(lower);
            row.CopyTo(upper);
        }
    }
}
