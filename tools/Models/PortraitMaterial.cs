using System;
using System.Linq;
using System.Numerics;
using System.Text;
using GameEngine;
using Newtonsoft.Json.Linq;
using SkiaSharp;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>The properties of a material that portraits show: its texture, its tint and its transparency.</summary>
internal sealed class PortraitMaterial
{
    private readonly Vector4[] _pixels;
    private readonly int _width;
    private readonly int _height;
    private readonly Vector3 _tint;

    private PortraitMaterial(SKBitmap picture, Vector3 tint, bool isTransparent)
    {
        _width = picture.Width;
        _height = picture.Height;
        _pixels = [.. picture.Pixels.Select(static pixel => new Vector4(pixel.Red, pixel.Green, pixel.Blue, pixel.Alpha) / 255)];
        _tint = tint;
        IsTransparent = isTransparent;
    }

    private PortraitMaterial(PortraitMaterial other)
    {
        _width = other._width;
        _height = other._height;
        _pixels = other._pixels;
        _tint = other._tint;
        IsTransparent = other.IsTransparent;
    }

    public bool IsTransparent { get; }

    /// <summary>How much the colours are mixed with white, from 0 to 1.</summary>
    private float Paleness { get; init; }

    /// <param name="path">The path of the material in the pack.</param>
    /// <param name="tint">The colour that replaces the material's own tint, such as that of a child's skin; null to keep it.</param>
    public static PortraitMaterial Read(ContentContext context, string path, string? tint = null)
    {
        var source = context.Asset(path, nameof(Material)) ?? throw new ContentException($"there is no material \"{path}\"");
        var material = JObject.Parse(Encoding.UTF8.GetString(source));
        var texture = (string?)material["textures"]?["_MainTex"] ?? throw new ContentException($"the material \"{path}\" has no picture");
        var bytes = context.Asset(texture, nameof(Texture)) ?? throw new ContentException($"there is no picture \"{texture}\"");
        using var picture = Decode(bytes);
        var colour = (tint ?? (string?)material["colours"]?["_ColorRecolor"]) is { } stated ? (Vector4)Color.FromHex(stated) : Vector4.One;
        var isTransparent = ((string?)material["shader"])?.EndsWith("Alpha", StringComparison.Ordinal) == true;
        return new PortraitMaterial(picture, colour.AsVector3(), isTransparent);
    }

    /// <summary>The material of a palette that need not be in the pack.</summary>
    /// <param name="opacity">1 for a solid material, less for glass.</param>
    public static PortraitMaterial Of(Palette palette, float opacity = 1)
    {
        using var picture = Decode(palette.Texture());
        var material = new PortraitMaterial(picture, Vector3.One, isTransparent: opacity < 1);
        if (material.IsTransparent)
        {
            for (var i = 0; i < material._pixels.Length; i++)
                material._pixels[i].W = opacity;
        }

        return material;
    }

    /// <summary>The same material in pale colours, which draws the eye to everything else.</summary>
    public PortraitMaterial Paled() => new(this) { Paleness = 0.62f };

    /// <summary>The tinted colour and the alpha at texture coordinates, with bilinear filtering.</summary>
    public Vector4 At(Vector2 uv)
    {
        var x = Math.Clamp(uv.X * _width - 0.5f, 0, _width - 1);
        var y = Math.Clamp((1 - uv.Y) * _height - 0.5f, 0, _height - 1);
        var column = (int)x;
        var row = (int)y;
        var upper = Vector4.Lerp(Pixel(column, row), Pixel(column + 1, row), x - column);
        var lower = Vector4.Lerp(Pixel(column, row + 1), Pixel(column + 1, row + 1), x - column);
        var pixel = Vector4.Lerp(upper, lower, y - row);
        // The alpha channel of an opaque texture is the strength of the tint.
        var colour = pixel.AsVector3() * (IsTransparent ? _tint : Vector3.Lerp(Vector3.One, _tint, pixel.W));
        return new Vector4(Vector3.Lerp(colour, Vector3.One, Paleness), IsTransparent ? pixel.W : 1);
    }

    /// <param name="texture">A texture of the pack.</param>
    private static SKBitmap Decode(byte[] texture)
    {
        using var codec = SKCodec.Create(new SKMemoryStream(texture[1..]));
        return SKBitmap.Decode(codec, new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
    }

    private Vector4 Pixel(int column, int row) => _pixels[Math.Min(row, _height - 1) * _width + Math.Min(column, _width - 1)];
}
