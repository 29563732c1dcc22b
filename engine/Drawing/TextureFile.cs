using System;

namespace GameEngine;

/// <summary>Reads and writes textures in pack format: one byte of flags, followed by a PNG, JPEG or WebP file.</summary>
public static class TextureFile
{
    private const byte Repeats = 1;
    private const byte HasNoMipmaps = 4;
    private const byte IsPalette = 8;

    /// <summary>Packs a model's colour palette, which lit shaders sample per vertex instead of per pixel.</summary>
    public static byte[] WritePalette(ReadOnlySpan<byte> picture) => [HasNoMipmaps | IsPalette, .. picture];

    /// <summary>Packs an image file with its wrap mode.</summary>
    public static byte[] Write(ReadOnlySpan<byte> picture, TextureWrap wrap = TextureWrap.Clamp) =>
        [wrap == TextureWrap.Repeat ? Repeats : (byte)0, .. picture];

    /// <summary>Returns the image file in a packed texture.</summary>
    public static ReadOnlySpan<byte> PictureOf(byte[] texture) => texture.AsSpan(1);

    /// <summary>Replaces the image file in a packed texture.</summary>
    public static byte[] WithPicture(byte[] texture, ReadOnlySpan<byte> picture) => [texture[0], .. picture];

    /// <summary>Whether a packed texture is a palette, whose colours must not be changed by lossy compression.</summary>
    public static bool NeedsExactPixels(byte[] texture) => (texture[0] & IsPalette) != 0;

    internal static Texture Read(string path, byte[] bytes)
    {
        var settings = bytes[0];
        // The pixels can be read from the pack again, so no copy has to stay in memory.
        var texture = Texture.FromSource(
            bytes[1..], () => ContentPack.Source<Texture>(path)?[1..], PackPath.NameOf(path), hasMipmaps: (settings & HasNoMipmaps) == 0);
        texture.IsPalette = (settings & IsPalette) != 0;
        texture.Wrap = (settings & Repeats) != 0 ? TextureWrap.Repeat : TextureWrap.Clamp;
        return texture;
    }
}
