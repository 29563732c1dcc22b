using System;

namespace GameEngine;

/// <summary>How textures lie in a pack: one byte of settings, then the PNG, JPEG or WebP file as it is.</summary>
public static class TextureFile
{
    private const byte Repeats = 1;
    private const byte IsSharp = 2;
    private const byte HasNoSmallerCopies = 4;

    /// <param name="picture">The image file.</param>
    /// <param name="wrap">How the texture goes on beyond its edges.</param>
    /// <param name="filter">How it looks between its pixels.</param>
    /// <param name="hasSmallerCopies">Whether it is also shown far away or much smaller.</param>
    public static byte[] Write(
        ReadOnlySpan<byte> picture, TextureWrap wrap = TextureWrap.Clamp, TextureFilter filter = TextureFilter.Smooth, bool hasSmallerCopies = true)
    {
        var settings = (wrap == TextureWrap.Repeat ? Repeats : 0)
            | (filter == TextureFilter.Point ? IsSharp : 0)
            | (hasSmallerCopies ? 0 : HasNoSmallerCopies);
        return [(byte)settings, .. picture];
    }

    /// <summary>The image file within a packed texture.</summary>
    public static ReadOnlySpan<byte> PictureOf(byte[] texture) => texture.AsSpan(1);

    /// <summary>A packed texture with the same settings and another image file.</summary>
    public static byte[] WithPicture(byte[] texture, ReadOnlySpan<byte> picture) => [texture[0], .. picture];

    /// <summary>Whether single pixels are looked up or shown, as in a palette, so that lossy compression would be wrong.</summary>
    public static bool NeedsExactPixels(byte[] texture) => (texture[0] & (IsSharp | HasNoSmallerCopies)) != 0;

    internal static Texture Read(string path, byte[] bytes)
    {
        var settings = bytes[0];
        // The pixels can be had again from the pack, so that no second copy need stay in memory.
        var texture = Texture.FromSource(
            bytes[1..], () => ContentPack.Source<Texture>(path)?[1..], PackPath.NameOf(path), hasSmallerCopies: (settings & HasNoSmallerCopies) == 0);
        texture.Wrap = (settings & Repeats) != 0 ? TextureWrap.Repeat : TextureWrap.Clamp;
        texture.Filter = (settings & IsSharp) != 0 ? TextureFilter.Point : TextureFilter.Smooth;
        return texture;
    }
}
