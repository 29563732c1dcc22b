using System;
using System.IO;
using GameEngine;
using SkiaSharp;

namespace WrenfoldTools.Content.Packing;

/// <summary>Stores a texture as lossy WebP where the difference cannot be seen; all others keep their image file.</summary>
internal static class TextureCompressor
{
    /// <summary>Fast options for pictures that will be compressed here again.</summary>
    public static readonly SKPngEncoderOptions FastPng = new(SKPngEncoderFilterFlags.Sub, zLibLevel: 1);

    private const int Quality = 90;

    /// <summary>Smaller files are flat shapes, gradients and masks, which gain little and show every error.</summary>
    private const int SmallestLossyFile = 6_000;

    /// <summary>The lowest peak signal-to-noise ratio, in decibels, at which the lossy picture is accepted.</summary>
    /// <remarks>Small pictures with saturated outlines come close to it, because WebP halves the colour resolution, and still look the same.</remarks>
    private const double LowestPsnr = 30;

    /// <summary>Below this share of all pixels, colour without alpha is only the rounding at a picture's edge.</summary>
    private const double SmallestMaskShare = 0.01;

    private const int BytesPerPixel = 4;
    private const int AlphaOffset = 3;

    /// <summary>The position of the format's name in a WebP file, after the general header of RIFF files.</summary>
    private const int RiffFormatOffset = 8;

    public static byte[] Compress(byte[] texture)
    {
        var picture = TextureFile.PictureOf(texture);
        if (picture.Length < SmallestLossyFile || TextureFile.NeedsExactPixels(texture))
            return texture;
        // The content step has already compressed this picture. Doing so again would spoil it, and save next to nothing.
        if (IsWebp(picture))
            return texture;
        using var original = Decode(picture);
        // WebP drops the colour of transparent pixels, which matters where alpha is a tint mask.
        if (UsesAlphaAsMask(original.GetPixelSpan()))
            return texture;

        var compressed = Encode(original);
        using var decoded = Decode(compressed);
        var isGood = compressed.Length < picture.Length && Psnr(original.GetPixelSpan(), decoded.GetPixelSpan()) >= LowestPsnr;
        return isGood ? TextureFile.WithPicture(texture, compressed) : texture;
    }

    private static bool IsWebp(ReadOnlySpan<byte> picture) => picture[RiffFormatOffset..].StartsWith("WEBP"u8);

    private static SKBitmap Decode(ReadOnlySpan<byte> picture)
    {
        using var data = SKData.CreateCopy(picture);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException("A texture contains no picture.");
        return SKBitmap.Decode(codec, new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
    }

    private static byte[] Encode(SKBitmap bitmap)
    {
        using var file = bitmap.Encode(SKEncodedImageFormat.Webp, Quality);
        return file.ToArray();
    }

    private static bool UsesAlphaAsMask(ReadOnlySpan<byte> pixels)
    {
        var colouredCount = 0;
        for (var i = 0; i < pixels.Length; i += BytesPerPixel)
        {
            if (pixels[i + AlphaOffset] == 0 && (pixels[i] | pixels[i + 1] | pixels[i + 2]) != 0)
                colouredCount++;
        }

        return colouredCount * BytesPerPixel > pixels.Length * SmallestMaskShare;
    }

    /// <summary>Compares the colours, each pixel weighted by its alpha. Alpha itself is always stored without loss.</summary>
    private static double Psnr(ReadOnlySpan<byte> original, ReadOnlySpan<byte> decoded)
    {
        long squaredError = 0;
        long weight = 0;
        for (var i = 0; i < original.Length; i += BytesPerPixel)
        {
            int alpha = original[i + AlphaOffset];
            for (var channel = i; channel < i + AlphaOffset; channel++)
            {
                var error = original[channel] - decoded[channel];
                squaredError += error * error * alpha;
                weight += alpha;
            }
        }

        return squaredError == 0 ? double.PositiveInfinity : 10 * Math.Log10((double)byte.MaxValue * byte.MaxValue * weight / squaredError);
    }
}
