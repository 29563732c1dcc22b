/*
 * Plays an animated picture through Skia and writes animated WebP files by hand. For playback,
 * PictureAt turns a time into a frame index and Read decodes that frame into one shared bitmap,
 * which carries over from call to call because frames build on each other. Reading forwards is
 * therefore cheap, while going back decodes again from the start. Write is independent of that
 * state: it encodes each picture as a still WebP, lifts out its pixel chunks and wraps them in
 * animation chunks.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Runtime.InteropServices;
using System.Text;
using SkiaSharp;

namespace GameEngine;

/// <summary>A silent video: an animated WebP or GIF file.</summary>
public sealed class Film : IDisposable
{
    // Flags of the WebP format.
    private const byte HasFramesAndAlpha = 0x12;
    private const byte ReplacesTheLast = 0x02;

    private readonly SKCodec _codec;
    private readonly SKCodecFrameInfo[] _frames;
    private readonly SKBitmap _picture;
    /// <summary>
    /// The index of the frame that _picture holds, or -1 before the first decoding and after a step
    /// back.
    /// </summary>
    private int _shown = -1;

    /// <exception cref="InvalidDataException">The bytes are no film.</exception>
    public Film(byte[] bytes)
    {
        _codec = SKCodec.Create(new SKMemoryStream(bytes)) ?? throw new InvalidDataException("This is no animated WebP or GIF file.");
        _frames = _codec.FrameInfo;
        if (_frames.Length == 0)
        {
            // The caller gets no object to dispose when the constructor throws, so the codec is
            // released here.
            _codec.Dispose();
            throw new InvalidDataException("This is a picture that does not move.");
        }

        _picture = new SKBitmap(new SKImageInfo(_codec.Info.Width, _codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        foreach (var frame in _frames)
            Length += frame.Duration / 1000.0;
    }

    public int Width => _picture.Width;

    public int Height => _picture.Height;

    /// <summary>Seconds.</summary>
    public double Length { get; }

    /// <summary>Encodes frames of equal size as a film.</summary>
    public static byte[] Write(IEnumerable<Texture> pictures, float picturesPerSecond)
    {
        using var frames = new MemoryStream();
        var width = 0;
        var height = 0;
        foreach (var picture in pictures)
        {
            width = picture.Width;
            height = picture.Height;
            using var bitmap = SKBitmap.Decode(picture.EncodePng());
            using var still = bitmap.Encode(SKEncodedImageFormat.Webp, 85);
            // A frame starts with its offset, its size minus one and its duration in milliseconds;
            // 30 pictures per second give 33.
            AddChunk(frames, "ANMF", [
                .. Three(0), .. Three(0), .. Three(width - 1), .. Three(height - 1), .. Three((int)MathF.Round(1000 / picturesPerSecond)),
                ReplacesTheLast, .. PictureIn(still.ToArray())]);
        }

        // The header needs the picture size, known only after the loop, so the frames wait in
        // their own stream.
        using var body = new MemoryStream();
        body.Write("WEBP"u8);
        AddChunk(body, "VP8X", [HasFramesAndAlpha, 0, 0, 0, .. Three(width - 1), .. Three(height - 1)]);
        AddChunk(body, "ANIM", new byte[6]);
        frames.WriteTo(body);
        using var file = new MemoryStream();
        AddChunk(file, "RIFF", body.ToArray());
        return file.ToArray();
    }

    /// <summary>The index of the frame that is shown at a time.</summary>
    public int PictureAt(double seconds)
    {
        var at = 0;
        // The step adds the duration of the frame just entered. With frames of 100 ms, 0.1 seconds
        // gives index 1; times past the end give the last frame.
        for (var end = _frames[0].Duration / 1000.0; at < _frames.Length - 1 && seconds >= end; end += _frames[at].Duration / 1000.0)
            at++;
        return at;
    }

    /// <summary>Decodes a frame, starting with the bottom row. Each frame builds on the previous ones.</summary>
    public void Read(int picture, Span<uint> pixels)
    {
        if (picture < _shown)
            _shown = -1;
        while (_shown < picture)
        {
            _shown++;
            // -1 marks a frame that needs no other; otherwise the bitmap already holds the
            // preceding frame.
            var options = new SKCodecOptions(_shown, _frames[_shown].RequiredFrame < 0 ? -1 : _shown - 1);
            _codec.GetPixels(_picture.Info, _picture.GetPixels(), options);
        }

        var rows = MemoryMarshal.Cast<byte, uint>(_picture.GetPixelSpan());
        for (var y = 0; y < Height; y++)
            rows.Slice(y * Width, Width).CopyTo(pixels[((Height - 1 - y) * Width)..]);
    }

    public void Dispose()
    {
        _picture.Dispose();
        _codec.Dispose();
    }

    /// <summary>
    /// The low 24 bits, lowest byte first: 1000 becomes E8 03 00.
    /// </summary>
    private static byte[] Three(int number) => [(byte)number, (byte)(number >> 8), (byte)(number >> 16)];

    private static void AddChunk(Stream file, string name, byte[] content)
    {
        file.Write(Encoding.ASCII.GetBytes(name));
        file.Write(BitConverter.GetBytes(content.Length));
        file.Write(content);
        // Chunks start at even offsets; the padding byte is not counted in the length.
        if (content.Length % 2 != 0)
            file.WriteByte(0);
    }

    /// <summary>The chunks of a still image that hold its pixel data.</summary>
    private static byte[] PictureIn(byte[] still)
    {
        using var found = new MemoryStream();
        // The first 12 bytes are the RIFF header and the WEBP mark.
        for (var at = 12; at + 8 <= still.Length;)
        {
            var length = 8 + BitConverter.ToInt32(still, at + 4);
            length += length % 2;
            if (still[at..(at + 4)] is [(byte)'V', (byte)'P', (byte)'8', not (byte)'X'] or [(byte)'A', (byte)'L', (byte)'P', (byte)'H'])
                found.Write(still, at, length);
            at += length;
        }

        return found.ToArray();
    }
}
