using System;
using System.Linq;
using System.Numerics;
using System.Text;
using GameEngine;
using Newtonsoft.Json.Linq;
using SkiaSharp;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>What the painter of portraits knows of a material: its picture, its tint, and whether one sees through it.</summary>
internal sealed class PortraitMaterial
{
    private readonly Vector4[] _pixels;
    private readonly int _width;
    private readonly int _height;
    private readonly Vector3 _tint;

    private PortraitMaterial(SKBitmap picture, Vector3 tint, bool isSeeThrough)
    {
        _width = picture.Width;
        _height = picture.Height;
        _pixels = [.. picture.Pixels.Select(static pixel => new Vector4(pixel.Red, pixel.Green, pixel.Blue, pixel.Alpha) / 255)];
        _tint = tint;
        IsSeeThrough = isSeeThrough;
    }

    public bool IsSeeThrough { get; }

    /// <param name="context">Where the material comes from.</param>
    /// <param name="path">The material.</param>
    /// <param name="tint">In place of its own tint, as children choose their skin and hair.</param>
    public static PortraitMaterial Read(ContentContext context, string path, string? tint = null)
    {
        var source = context.Piece(path, nameof(Material)) ?? throw new ContentException($"there is no material \"{path}\"");
        var material = JObject.Parse(Encoding.UTF8.GetString(source));
        var texture = (string?)material["textures"]?["_MainTex"] ?? throw new ContentException($"the material \"{path}\" has no picture");
        var bytes = context.Piece(texture, nameof(Texture)) ?? throw new ContentException($"there is no picture \"{texture}\"");
        using var codec = SKCodec.Create(new SKMemoryStream(bytes[1..]));
        using var picture = SKBitmap.Decode(codec, new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        var colour = (tint ?? (string?)material["colours"]?["_ColorRecolor"]) is { } stated ? (Vector4)Color.FromHex(stated) : Vector4.One;
        var isTransparent = ((string?)material["shader"])?.EndsWith("Alpha", StringComparison.Ordinal) == true;
        return new PortraitMaterial(picture, new Vector3(colour.X, colour.Y, colour.Z), isTransparent);
    }

    /// <summary>The colour at a place of the picture, with how much of it there is.</summary>
    public Vector4 At(Vector2 place)
    {
        var x = Math.Clamp(place.X * _width - 0.5f, 0, _width - 1);
        var y = Math.Clamp((1 - place.Y) * _height - 0.5f, 0, _height - 1);
        var column = (int)x;
        var row = (int)y;
        var upper = Vector4.Lerp(Pixel(column, row), Pixel(column + 1, row), x - column);
        var pixel = Vector4.Lerp(upper, Vector4.Lerp(Pixel(column, row + 1), Pixel(column + 1, row + 1), x - column), y - row);
        // Of solid things the alpha says how far the tint goes.
        var tint = IsSeeThrough ? _tint : Vector3.Lerp(Vector3.One, _tint, pixel.W);
        return new Vector4(new Vector3(pixel.X, pixel.Y, pixel.Z) * tint, IsSeeThrough ? pixel.W : 1);
    }

    private Vector4 Pixel(int column, int row) => _pixels[Math.Min(row, _height - 1) * _width + Math.Min(column, _width - 1)];
}
