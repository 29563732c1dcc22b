using System;
using System.Numerics;
using System.Runtime.CompilerServices;
using GameEngine;
using SkiaSharp;

namespace WrenfoldTools.Models;

/// <summary>The decoded picture of a material in a portrait.</summary>
internal sealed class PortraitTexture
{
    /// <summary>The decoded textures, by their encoded bytes. Hundreds of portraits show the same clothes and faces.</summary>
    private static readonly ConditionalWeakTable<byte[], PortraitTexture> Decoded = [];

    private readonly Vector4[] _pixels;
    private readonly int _width;
    private readonly int _height;

    private PortraitTexture(Vector4[] pixels, int width, int height)
    {
        _pixels = pixels;
        _width = width;
        _height = height;
    }

    /// <param name="texture">A texture in the format of the pack. The same array always gives the same object.</param>
    public static PortraitTexture Of(byte[] texture) => Decoded.GetValue(texture, Decode);

    /// <summary>A copy with the same alpha everywhere.</summary>
    public PortraitTexture WithAlpha(float alpha) => new(Array.ConvertAll(_pixels, pixel => pixel with { W = alpha }), _width, _height);

    /// <summary>The colour and alpha at texture coordinates, with bilinear filtering.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector4 At(Vector2 uv)
    {
        var x = Math.Clamp(uv.X * _width - 0.5f, 0, _width - 1);
        var y = Math.Clamp((1 - uv.Y) * _height - 0.5f, 0, _height - 1);
        var column = (int)x;
        var row = (int)y;
        var nextColumn = Math.Min(column + 1, _width - 1);
        var upperRow = _pixels.AsSpan(row * _width, _width);
        var lowerRow = _pixels.AsSpan(Math.Min(row + 1, _height - 1) * _width, _width);
        var upper = Vector4.Lerp(upperRow[column], upperRow[nextColumn], x - column);
        var lower = Vector4.Lerp(lowerRow[column], lowerRow[nextColumn], x - column);
        return Vector4.Lerp(upper, lower, y - row);
    }

    private static PortraitTexture Decode(byte[] texture)
    {
        using var codec = SKCodec.Create(new SKMemoryStream(TextureFile.PictureOf(texture).ToArray()));
        using var picture = SKBitmap.Decode(codec, new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        var pixels = Array.ConvertAll(picture.Pixels, static pixel => new Vector4(pixel.Red, pixel.Green, pixel.Blue, pixel.Alpha) / 255);
        return new PortraitTexture(pixels, picture.Width, picture.Height);
    }
}
