using System;
using System.Numerics;
using SkiaSharp;

namespace WrenfoldTools.Models;

/// <summary>Converts colours with channels from 0 to 1 to pixels with 8 bits for each channel.</summary>
internal static class PixelColour
{
    public static SKColor Of(Vector4 colour) => new(ToByte(colour.X), ToByte(colour.Y), ToByte(colour.Z), ToByte(colour.W));

    private static byte ToByte(float channel) => (byte)MathF.Round(Math.Clamp(channel, 0, 1) * 255);
}
