using System;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Text;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Models;

/// <summary>The properties of a material that portraits show: its texture, its tint and its transparency.</summary>
internal sealed class PortraitMaterial
{
    /// <summary>The paleness of the parts of a person that are not the subject of the picture.</summary>
    private const float BackgroundPaleness = 0.62f;

    private readonly PortraitTexture _texture;
    private readonly Vector3 _tint;

    private PortraitMaterial(PortraitTexture texture, Vector3 tint, bool isTransparent)
    {
        _texture = texture;
        _tint = tint;
        IsTransparent = isTransparent;
    }

    public bool IsTransparent { get; }

    /// <summary>The share of white that is mixed into the colours, from 0 to 1.</summary>
    private float Paleness { get; init; }

    /// <param name="path">The path of the material in the pack.</param>
    /// <param name="tint">The colour that replaces the material's own tint, such as that of a child's skin; null to keep it.</param>
    public static PortraitMaterial Read(ContentContext context, string path, string? tint = null)
    {
        var source = context.Asset(path, nameof(Material)) ?? throw new ContentException($"there is no material \"{path}\"");
        var material = JObject.Parse(Encoding.UTF8.GetString(source));
        var texture = (string?)material["textures"]?["_MainTex"] ?? throw new ContentException($"the material \"{path}\" has no picture");
        var bytes = context.Asset(texture, nameof(Texture)) ?? throw new ContentException($"there is no picture \"{texture}\"");
        var colour = (tint ?? (string?)material["colours"]?["_ColorRecolor"]) is { } stated ? (Vector4)Color.FromHex(stated) : Vector4.One;
        var isTransparent = ((string?)material["shader"])?.EndsWith("Alpha", StringComparison.Ordinal) == true;
        return new PortraitMaterial(PortraitTexture.Of(bytes), colour.AsVector3(), isTransparent);
    }

    /// <summary>The material of a palette that need not be in the pack.</summary>
    /// <param name="opacity">1 for a solid material, less for glass.</param>
    public static PortraitMaterial Of(Palette palette, float opacity = 1)
    {
        var texture = PortraitTexture.Of(palette.Texture());
        var isTransparent = opacity < 1;
        return new PortraitMaterial(isTransparent ? texture.WithAlpha(opacity) : texture, Vector3.One, isTransparent);
    }

    /// <summary>A copy of the material in pale colours, which draws the eye to everything else.</summary>
    public PortraitMaterial Paled() => new(_texture, _tint, IsTransparent) { Paleness = BackgroundPaleness };

    /// <summary>The tinted colour and the alpha at texture coordinates, with bilinear filtering.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Vector4 At(Vector2 uv)
    {
        var pixel = _texture.At(uv);
        // The alpha channel of an opaque texture is the strength of the tint.
        var colour = pixel.AsVector3() * (IsTransparent ? _tint : Vector3.Lerp(Vector3.One, _tint, pixel.W));
        return new Vector4(Vector3.Lerp(colour, Vector3.One, Paleness), IsTransparent ? pixel.W : 1);
    }
}
