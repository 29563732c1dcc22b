using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>The pixels and mipmaps of a texture in the form in which they are uploaded. Any thread can create it.</summary>
/// <remarks>
/// They are in native memory, which is freed right after the upload. On the managed heap, all textures that are decoded behind a loading
/// screen would remain until the next full collection.
/// </remarks>
internal sealed unsafe class TextureUpload : IDisposable
{
    private readonly List<Level> _levels = [];
    private uint* _pixels;

    /// <summary>Allocates the memory. The caller fills <see cref="Pixels"/> and then calls <see cref="Finish"/>.</summary>
    public TextureUpload(int width, int height, bool hasMipmaps)
    {
        var level = new Level(width, height, 0);
        _levels.Add(level);
        while (hasMipmaps && (level.Width > 1 || level.Height > 1))
        {
            level = new Level(Math.Max(level.Width / 2, 1), Math.Max(level.Height / 2, 1), level.End);
            _levels.Add(level);
        }

        _pixels = (uint*)NativeMemory.Alloc((nuint)level.End, sizeof(uint));
    }

    ~TextureUpload() => Free();

    /// <summary>The mipmap levels, from full size down to one pixel; only the full size if the texture has no mipmaps.</summary>
    public IReadOnlyList<Level> Levels => _levels;

    /// <summary>The image in full size, row by row from the lowest.</summary>
    public Span<uint> Pixels => PixelsOf(_levels[0]);

    /// <summary>Creates an upload from pixels with straight alpha.</summary>
    public static TextureUpload Of(ReadOnlySpan<uint> pixels, int width, int height, bool isStraight, bool hasMipmaps)
    {
        var upload = new TextureUpload(width, height, hasMipmaps);
        pixels.CopyTo(upload.Pixels);
        upload.Finish(isStraight || IsOpaque(pixels));
        return upload;
    }

    /// <summary>Premultiplies alpha, so that filtering never shows the colour of transparent pixels.</summary>
    public static void Premultiply(ReadOnlySpan<uint> pixels, Span<uint> into)
    {
        for (var i = 0; i < pixels.Length; i++)
            into[i] = Premultiply(pixels[i]);
    }

    /// <summary>Whether no pixel is transparent.</summary>
    public static bool IsOpaque(ReadOnlySpan<uint> pixels) => !pixels.ContainsAnyExceptInRange(0xFF000000, uint.MaxValue);

    /// <summary>Premultiplies the pixels if necessary, and creates the mipmaps.</summary>
    /// <param name="isStraight">Whether the pixels keep straight alpha.</param>
    public void Finish(bool isStraight)
    {
        if (!isStraight)
            Premultiply(Pixels, Pixels);
        for (var i = 1; i < _levels.Count; i++)
            Halve(_levels[i - 1], _levels[i]);
    }

    public Span<uint> PixelsOf(Level level) => new(_pixels + level.Start, level.Width * level.Height);

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Free();
    }

    private void Free()
    {
        NativeMemory.Free(_pixels);
        _pixels = null;
    }

    private static uint Premultiply(uint pixel)
    {
        var alpha = pixel >> 24;
        if (alpha == 255)
            return pixel;
        // Red and blue are multiplied together in 16-bit lanes. Adding 128 and shifting twice divides by 255 with rounding.
        var pair = (pixel & 0xFF00FF) * alpha + 0x800080;
        pair = (pair + (pair >> 8 & 0xFF00FF)) >> 8 & 0xFF00FF;
        var green = (pixel >> 8 & 255) * alpha + 128;
        green = (green + (green >> 8)) >> 8;
        return alpha << 24 | green << 8 | pair;
    }

    /// <summary>Creates a mipmap level from the next larger one.</summary>
    private void Halve(Level larger, Level smaller)
    {
        var source = PixelsOf(larger);
        var pixels = PixelsOf(smaller);
        for (var y = 0; y < smaller.Height; y++)
        {
            var rows = SourceRange(y, smaller.Height, larger.Height);
            for (var x = 0; x < smaller.Width; x++)
                pixels[y * smaller.Width + x] = Mean(source, larger.Width, SourceRange(x, smaller.Width, larger.Width), rows);
        }
    }

    /// <summary>Returns the columns or rows that a pixel of the smaller level covers: two, three if the larger size is odd, or one if it is 1.</summary>
    private static (int From, int To) SourceRange(int index, int size, int largerSize) =>
        (index * largerSize / size, ((index + 1) * largerSize + size - 1) / size);

    private static uint Mean(ReadOnlySpan<uint> pixels, int width, (int From, int To) columns, (int From, int To) rows)
    {
        // Each sum contains two channels in 16 bits each, which is enough for nine pixels.
        var evenSum = 0u;
        var oddSum = 0u;
        for (var y = rows.From; y < rows.To; y++)
        {
            foreach (var pixel in pixels.Slice(y * width + columns.From, columns.To - columns.From))
            {
                evenSum += pixel & 0xFF00FF;
                oddSum += pixel >> 8 & 0xFF00FF;
            }
        }

        var count = (uint)((columns.To - columns.From) * (rows.To - rows.From));
        return Divide(evenSum, count) | Divide(oddSum, count) << 8;
    }

    private static uint Divide(uint pair, uint count) => ((pair >> 16) + count / 2) / count << 16 | ((pair & 0xFFFF) + count / 2) / count;

    /// <summary>A mipmap level.</summary>
    /// <param name="Width">The width in pixels.</param>
    /// <param name="Height">The height in pixels.</param>
    /// <param name="Start">The index of the level's first pixel in the memory of the upload.</param>
    public readonly record struct Level(int Width, int Height, int Start)
    {
        public int End => Start + Width * Height;
    }
}
