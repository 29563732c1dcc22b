using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;

namespace WrenfoldTools.Sound;

/// <summary>Reads the length of an Ogg file that <see cref="VorbisEncoder"/> has made, and reads and replaces its comments, such as its title.</summary>
/// <remarks>The comments are in the second page, before the settings of the decoder. The samples begin on the third one.</remarks>
internal static class OggFile
{
    /// <summary>Where a page tells the number of samples up to its end.</summary>
    private const int PositionOffset = 6;

    private const int ChecksumOffset = 22;
    private const int SegmentCountOffset = 26;
    private const int PageHeadLength = 27;

    /// <summary>The length of a segment that the next one continues.</summary>
    private const byte FullSegment = 255;

    private static readonly uint[] ChecksumTable = [.. Enumerable.Range(0, 256).Select(static value => ChecksumOf((uint)value << 24))];

    /// <summary>The start of the comments: the type of their packet, and the name of the format.</summary>
    private static ReadOnlySpan<byte> Mark => "\u0003vorbis"u8;

    /// <summary>The length in samples.</summary>
    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public static int CountFrames(ReadOnlySpan<byte> ogg)
    {
        var frames = 0L;
        for (var rest = ogg; rest.Length > 0; rest = rest[PageLength(rest)..])
            frames = BinaryPrimitives.ReadInt64LittleEndian(rest[PositionOffset..]);
        return (int)frames;
    }

    /// <returns>The values by their names.</returns>
    /// <exception cref="InvalidDataException">The file is damaged, or another program has made it.</exception>
    public static Dictionary<string, string> ReadComments(ReadOnlySpan<byte> ogg)
    {
        var comments = new Dictionary<string, string>();
        var place = Find(ogg);
        var rest = ogg[place.Comments..place.Settings];
        SkipEncoder(ref rest);
        for (var count = ReadNumber(ref rest); count > 0; count--)
        {
            if (Encoding.UTF8.GetString(ReadBytes(ref rest)).Split('=', 2) is [var name, var value])
                comments[name] = value;
        }

        return comments;
    }

    /// <summary>Returns the file with other comments. Those without a value are left out.</summary>
    /// <exception cref="InvalidDataException">The file is damaged, or another program has made it.</exception>
    public static byte[] ReplaceComments(ReadOnlySpan<byte> ogg, params (string Name, string Value)[] comments)
    {
        var place = Find(ogg);
        var encoder = ogg[place.Comments..place.Settings];
        var rest = encoder;
        SkipEncoder(ref rest);
        encoder = encoder[..^rest.Length];
        var texts = comments.Where(static comment => comment.Value.Length > 0).Select(static comment => $"{comment.Name}={comment.Value}").ToArray();
        byte[] packet = [.. encoder, .. BytesOf(texts.Length), .. texts.SelectMany(static text => BytesOf(text)), 1];
        var settings = ogg[place.Settings..place.End];
        byte[] segments = [.. SegmentsOf(packet.Length), .. SegmentsOf(settings.Length)];
        byte[] page = [.. ogg[place.Page..(place.Page + SegmentCountOffset)], (byte)segments.Length, .. segments, .. packet, .. settings];
        SetChecksum(page);
        return [.. ogg[..place.Page], .. page, .. ogg[place.End..]];
    }

    /// <summary>Finds the second page, its two packets and its end.</summary>
    private static (int Page, int Comments, int Settings, int End) Find(ReadOnlySpan<byte> ogg)
    {
        var page = PageLength(ogg);
        var end = page + PageLength(ogg[page..]);
        var segments = ogg.Slice(page + PageHeadLength, ogg[page + SegmentCountOffset]);
        var last = segments.IndexOfAnyExcept(FullSegment);
        var comments = page + PageHeadLength + segments.Length;
        if (last < 0 || last == segments.Length - 1 || !ogg[comments..].StartsWith(Mark))
            throw new InvalidDataException();
        return (page, comments, comments + last * FullSegment + segments[last], end);
    }

    private static int PageLength(ReadOnlySpan<byte> page)
    {
        if (page.Length < PageHeadLength || !page.StartsWith("OggS"u8) || page.Length < PageHeadLength + page[SegmentCountOffset])
            throw new InvalidDataException();
        var length = PageHeadLength + page[SegmentCountOffset];
        foreach (var segment in page[PageHeadLength..length])
            length += segment;
        return length <= page.Length ? length : throw new InvalidDataException();
    }

    /// <summary>Skips the mark, and the name of the encoder that follows it.</summary>
    private static void SkipEncoder(ref ReadOnlySpan<byte> comments)
    {
        comments = comments[Mark.Length..];
        _ = ReadBytes(ref comments);
    }

    private static int ReadNumber(ref ReadOnlySpan<byte> packet)
    {
        if (packet.Length < sizeof(int))
            throw new InvalidDataException();
        var number = BinaryPrimitives.ReadInt32LittleEndian(packet);
        packet = packet[sizeof(int)..];
        return number;
    }

    private static ReadOnlySpan<byte> ReadBytes(ref ReadOnlySpan<byte> packet)
    {
        var length = ReadNumber(ref packet);
        if (length < 0 || length > packet.Length)
            throw new InvalidDataException();
        var bytes = packet[..length];
        packet = packet[length..];
        return bytes;
    }

    private static byte[] BytesOf(int number)
    {
        var bytes = new byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, number);
        return bytes;
    }

    private static byte[] BytesOf(string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        return [.. BytesOf(bytes.Length), .. bytes];
    }

    private static IEnumerable<byte> SegmentsOf(int length) =>
        [.. Enumerable.Repeat(FullSegment, length / FullSegment), (byte)(length % FullSegment)];

    private static void SetChecksum(byte[] page)
    {
        page.AsSpan(ChecksumOffset, sizeof(uint)).Clear();
        var checksum = 0u;
        foreach (var value in page)
            checksum = (checksum << 8) ^ ChecksumTable[(checksum >> 24) ^ value];
        BinaryPrimitives.WriteUInt32LittleEndian(page.AsSpan(ChecksumOffset), checksum);
    }

    private static uint ChecksumOf(uint value)
    {
        const uint Polynomial = 0x04C11DB7;
        for (var bit = 0; bit < 8; bit++)
            value = (value << 1) ^ ((value >> 31) * Polynomial);
        return value;
    }
}
