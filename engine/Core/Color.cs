/*
 * Holds a colour as four floats and converts it to and from hex text, 32-bit integers and Vector4.
 * The float channels are stored as given, so arithmetic may leave the range from 0 to 1; only
 * packing clamps them. Blending and multiplication go through the implicit Vector4 conversions,
 * while hex output goes through the packed form and so has its rounding.
 */
using System;
using System.Globalization;
using System.Numerics;

namespace GameEngine;

/// <summary>An RGBA colour with channels from 0 to 1 and straight alpha.</summary>
public struct Color(float r, float g, float b, float a = 1) : IEquatable<Color>
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    public float R = r;
    public float G = g;
    public float B = b;
    public float A = a;

    /// <summary>The colour in 32 bits, with red in the lowest byte, as vertices and textures store it.</summary>
    public readonly uint Packed => Byte(R) | Byte(G) << 8 | Byte(B) << 16 | Byte(A) << 24;

    /// <summary>Reads "#RGB", "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Color FromHex(string text) =>
        TryParseHex(text, out var color) ? color : throw new FormatException($"\"{text}\" is no colour.");

    /// <summary>
    /// On failure the result is White, not the default transparent black.
    /// </summary>
    public static bool TryParseHex(ReadOnlySpan<char> text, out Color color)
    {
        color = White;
        if (text.Length is not (4 or 7 or 9) || text[0] != '#')
            return false;
        // The length check leaves at most eight digits, so the value cannot overflow; this style
        // rejects signs, spaces and a 0x prefix.
        if (!uint.TryParse(text[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return false;
        // Each digit of "#RGB" stands for two equal ones.
        if (text.Length == 4)
            bits = (bits >> 8 & 15) * 0x11000000 | (bits >> 4 & 15) * 0x110000 | (bits & 15) * 0x1100 | 255;
        else if (text.Length == 7)
            bits = bits << 8 | 255;
        // Red is now in the highest byte, the reverse of Packed. "#F80" has become 0xFF8800FF,
        // which gives (1, 0.533, 0, 1).
        color = new Color((bits >> 24) / 255f, (bits >> 16 & 255) / 255f, (bits >> 8 & 255) / 255f, (bits & 255) / 255f);
        return true;
    }

    public static Color Lerp(Color from, Color to, float fraction) => Vector4.Lerp(from, to, Math.Clamp(fraction, 0, 1));

    public readonly Color WithAlpha(float alpha) => new(R, G, B, alpha);

    /// <summary>Converts a <see cref="Packed"/> value back into a colour.</summary>
    public static Color FromPacked(uint packed) =>
        new((packed & 255) / 255f, (packed >> 8 & 255) / 255f, (packed >> 16 & 255) / 255f, (packed >> 24) / 255f);

    public readonly string ToHex()
    {
        var packed = Packed;
        return $"#{packed & 255:X2}{packed >> 8 & 255:X2}{packed >> 16 & 255:X2}{packed >> 24:X2}";
    }

    public static implicit operator Vector4(Color color) => new(color.R, color.G, color.B, color.A);

    public static implicit operator Color(Vector4 color) => new(color.X, color.Y, color.Z, color.W);

    /// <summary>
    /// The casts select Vector4's operator; without them this one would call itself endlessly.
    /// </summary>
    public static Color operator *(Color a, Color b) => (Vector4)a * (Vector4)b;

    /// <summary>
    /// Scales alpha along with the other channels.
    /// </summary>
    public static Color operator *(Color color, float factor) => (Vector4)color * factor;

    public static bool operator ==(Color a, Color b) => a.Equals(b);

    public static bool operator !=(Color a, Color b) => !a.Equals(b);

    /// <summary>
    /// Compares exactly, so 0.5 differs from its packed round trip, 128 / 255.
    /// </summary>
    public readonly bool Equals(Color other) => R == other.R && G == other.G && B == other.B && A == other.A;

    public override readonly bool Equals(object? other) => other is Color color && Equals(color);

    public override readonly int GetHashCode() => HashCode.Combine(R, G, B, A);

    public override readonly string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"RGBA({R:F3}, {G:F3}, {B:F3}, {A:F3})");

    /// <summary>
    /// Clamping keeps the channel within its eight bits of Packed. Adding 0.5 before truncation
    /// rounds to nearest: 0.5 gives 128.
    /// </summary>
    private static uint Byte(float channel) => (uint)(Math.Clamp(channel, 0, 1) * 255 + 0.5f);
}
