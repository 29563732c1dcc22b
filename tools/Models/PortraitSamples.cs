using System;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>The colours and depths of a portrait's samples.</summary>
/// <remarks>
/// Each thread keeps its buffers for the next picture, which clears only the area that was painted: allocating or clearing all of them would
/// take longer than painting.
/// </remarks>
internal sealed class PortraitSamples
{
    /// <summary>The number of samples in each pixel.</summary>
    public const int PerPixel = 8;

    [ThreadStatic]
    private static PortraitSamples? _ofThread;

    /// <summary>The number of pixels along each side of the picture.</summary>
    private int _size;

    /// <summary>The colours, pixel by pixel. They are zero where nothing has been painted.</summary>
    public Vector4[] Colours { get; private set; } = [];

    /// <summary>The depths of the nearest opaque surfaces. They are <see cref="float.MinValue"/> where there is none.</summary>
    public float[] Depths { get; private set; } = [];

    // The bounds of the painted area. The column Right and the row Bottom belong to it.
    public int Left { get; private set; }

    public int Top { get; private set; }

    public int Right { get; private set; }

    public int Bottom { get; private set; } = -1;

    /// <summary>Returns empty samples for a new picture. They replace those of the thread's previous picture, which become invalid.</summary>
    /// <param name="size">The number of pixels along each side.</param>
    public static PortraitSamples Empty(int size)
    {
        _ofThread ??= new PortraitSamples();
        _ofThread.Clear();
        _ofThread.Resize(size);
        return _ofThread;
    }

    /// <summary>Adds a rectangle to the area that is painted.</summary>
    public void Include(int left, int top, int right, int bottom)
    {
        Left = Math.Min(Left, left);
        Top = Math.Min(Top, top);
        Right = Math.Max(Right, right);
        Bottom = Math.Max(Bottom, bottom);
    }

    private void Clear()
    {
        for (var y = Top; y <= Bottom; y++)
        {
            var first = (y * _size + Left) * PerPixel;
            var count = (Right - Left + 1) * PerPixel;
            Array.Clear(Colours, first, count);
            Array.Fill(Depths, float.MinValue, first, count);
        }
    }

    private void Resize(int size)
    {
        _size = size;
        Left = size;
        Top = size;
        Right = -1;
        Bottom = -1;
        var count = size * size * PerPixel;
        if (Depths.Length >= count)
            return;
        Colours = new Vector4[count];
        Depths = new float[count];
        Array.Fill(Depths, float.MinValue);
    }
}
