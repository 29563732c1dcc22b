using System;
using System.IO;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace GameEngine;

/// <summary>A picture for surfaces. Row 0 is the lowest everywhere.</summary>
public class Texture : EngineObject
{
    private uint[] _pixels;

    public Texture(int width, int height, string name = "") : this(width, height, name, hasPixels: true)
    {
    }

    private protected Texture(int width, int height, string name, bool hasPixels) : base(name)
    {
        Width = width;
        Height = height;
        _pixels = hasPixels ? new uint[width * height] : [];
    }

    public int Width { get; private set; }

    public int Height { get; private set; }

    public TextureFilter Filter { get; set; } = TextureFilter.Smooth;

    public TextureWrap Wrap { get; set; } = TextureWrap.Clamp;

    /// <summary>Grows with every <see cref="Apply"/>, so that the graphics card's copy can follow.</summary>
    internal int Version { get; private set; }

    internal ReadOnlySpan<uint> Pixels => _pixels;

    /// <summary>Reads a PNG, JPEG or WebP picture.</summary>
    public static Texture Decode(byte[] bytes, string name = "")
    {
        using var bitmap = SKBitmap.Decode(bytes, new SKImageInfo(0, 0)) ?? throw new InvalidDataException($"\"{name}\" is no picture.");
        return FromBitmap(bitmap, name);
    }

    public Color GetPixel(int x, int y)
    {
        var packed = _pixels[y * Width + x];
        return new Color((packed & 255) / 255f, (packed >> 8 & 255) / 255f, (packed >> 16 & 255) / 255f, (packed >> 24) / 255f);
    }

    public void SetPixel(int x, int y, Color color) => _pixels[y * Width + x] = color.Packed;

    /// <summary>All pixels row by row from the lowest, each as <see cref="Color.Packed"/>; a change shows after <see cref="Apply"/>.</summary>
    public Span<uint> PixelRows => _pixels;

    /// <summary>All pixels, row by row from the lowest.</summary>
    public Color[] GetPixels()
    {
        var colors = new Color[Width * Height];
        for (var i = 0; i < colors.Length; i++)
            colors[i] = GetPixel(i % Width, i / Width);
        return colors;
    }

    public void SetPixels(ReadOnlySpan<Color> colors)
    {
        for (var i = 0; i < colors.Length; i++)
            _pixels[i] = colors[i].Packed;
    }

    /// <summary>The colour between pixels, at a place from (0, 0) lower left to (1, 1).</summary>
    public Color Sample(float u, float v)
    {
        var x = u * Width;
        var y = v * Height;
        var left = (int)MathF.Floor(x);
        var low = (int)MathF.Floor(y);
        var lower = Color.Lerp(Wrapped(left, low), Wrapped(left + 1, low), x - left);
        var upper = Color.Lerp(Wrapped(left, low + 1), Wrapped(left + 1, low + 1), x - left);
        return Color.Lerp(lower, upper, y - low);
    }

    private Color Wrapped(int x, int y) => Wrap == TextureWrap.Repeat
        ? GetPixel((x % Width + Width) % Width, (y % Height + Height) % Height)
        : GetPixel(Math.Clamp(x, 0, Width - 1), Math.Clamp(y, 0, Height - 1));

    /// <summary>Makes the changed pixels visible.</summary>
    public void Apply() => Version++;

    public byte[] EncodePng()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        for (var y = 0; y < Height; y++)
        {
            var row = MemoryMarshal.AsBytes(_pixels.AsSpan((Height - 1 - y) * Width, Width));
            row.CopyTo(bitmap.GetPixelSpan()[(y * bitmap.RowBytes)..]);
        }

        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 90);
        return png.ToArray();
    }

    private static Texture FromBitmap(SKBitmap bitmap, string name)
    {
        using var straight = new SKBitmap(new SKImageInfo(bitmap.Width, bitmap.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        bitmap.CopyTo(straight, SKColorType.Rgba8888);
        var texture = new Texture(bitmap.Width, bitmap.Height, name);
        for (var y = 0; y < texture.Height; y++)
        {
            var row = straight.GetPixelSpan().Slice(y * straight.RowBytes, texture.Width * 4);
            row.CopyTo(MemoryMarshal.AsBytes(texture._pixels.AsSpan((texture.Height - 1 - y) * texture.Width, texture.Width)));
        }

        texture.Apply();
        return texture;
    }
}
