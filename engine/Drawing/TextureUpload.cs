using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The pixels and mipmaps of a texture, ready for upload. Any thread can create it.</summary>
internal sealed class TextureUpload
{
    private TextureUpload(IReadOnlyList<Level> levels) => Levels = levels;

    /// <summary>The mipmap levels, from full size down to one pixel.</summary>
    public IReadOnlyList<Level> Levels { get; }

    /// <param name="pixels">The image; the array is used directly if it needs no conversion.</param>
    /// <param name="width">The width of the picture.</param>
    /// <param name="height">The height of the picture.</param>
    /// <param name="isStraight">Whether the pixels keep straight alpha.</param>
    /// <param name="hasMipmaps">Whether mipmaps are generated.</param>
    public static TextureUpload Of(uint[] pixels, int width, int height, bool isStraight, bool hasMipmaps)
    {
        var level = new Level(width, height, isStraight || IsOpaque(pixels) ? pixels : Multiply(pixels, new uint[pixels.Length]));
        var levels = new List<Level> { level };
        while (hasMipmaps && (level.Width > 1 || level.Height > 1))
            levels.Add(level = Halve(level));
        return new TextureUpload(levels);
    }

    /// <summary>Premultiplies alpha, so that filtering never shows the colour of transparent pixels.</summary>
    public static uint[] Multiply(ReadOnlySpan<uint> pixels, uint[] into)
    {
        for (var i = 0; i < pixels.Length; i++)
            into[i] = Multiply(pixels[i]);
        return into;
    }

    public static bool IsOpaque(ReadOnlySpan<uint> pixels) => !pixels.ContainsAnyExceptInRange(0xFF000000, uint.MaxValue);

    private static uint Multiply(uint pixel)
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

    private static Level Halve(Level larger)
    {
        var width = Math.Max(larger.Width / 2, 1);
        var height = Math.Max(larger.Height / 2, 1);
        var pixels = new uint[width * height];
        for (var y = 0; y < height; y++)
        {
            var rows = SharesOf(y, height, larger.Height);
            for (var x = 0; x < width; x++)
                pixels[y * width + x] = Mean(larger, SharesOf(x, width, larger.Width), rows);
        }

        return new Level(width, height, pixels);
    }

    /// <summary>The source pixels of one mipmap pixel: two, or three if the source size is odd.</summary>
    private static (int From, int To) SharesOf(int place, int size, int largerSize) =>
        (place * largerSize / size, ((place + 1) * largerSize + size - 1) / size);

    private static uint Mean(Level picture, (int From, int To) columns, (int From, int To) rows)
    {
        // Each sum holds two channels in 16-bit lanes, enough for nine pixels.
        uint even = 0, odd = 0;
        for (var y = rows.From; y < rows.To; y++)
        {
            foreach (var pixel in picture.Pixels.AsSpan(y * picture.Width + columns.From, columns.To - columns.From))
            {
                even += pixel & 0xFF00FF;
                odd += pixel >> 8 & 0xFF00FF;
            }
        }

        var count = (uint)((columns.To - columns.From) * (rows.To - rows.From));
        return Divide(even, count) | Divide(odd, count) << 8;
    }

    private static uint Divide(uint pair, uint count) => ((pair >> 16) + count / 2) / count << 16 | ((pair & 0xFFFF) + count / 2) / count;

    public sealed record Level(int Width, int Height, uint[] Pixels);
}
