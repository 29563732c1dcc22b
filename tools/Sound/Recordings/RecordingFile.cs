/*
 * Packs many recordings into one byte array and reads them back. Write stores each distinct header
 * once, and each recording refers to its header by index, so the headers come first in the file.
 * Read has to take the fields in exactly the order in which Write puts them. Both use lengths and
 * counts in the 7-bit encoding, which takes one byte for values below 128.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Reads and writes a file of recordings: their headers, each only once, and then the recordings in the order of their texts.</summary>
public static class RecordingFile
{
    public static byte[] Write(IEnumerable<Recording> recordings)
    {
        // Ordinal order does not depend on the culture of the machine, so distinct texts give the
        // same file whatever order they arrive in.
        var sorted = recordings.OrderBy(static recording => recording.Text, StringComparer.Ordinal).ToArray();
        // Arrays compare by reference, so equal headers are recognised by their digests. Three
        // recordings with the headers A, B and A leave two headers, with the indices 0 and 1.
        var headers = sorted.Select(static recording => recording.Headers.ToArray()).DistinctBy(Digest).OrderBy(Digest, StringComparer.Ordinal).ToArray();
        var indices = headers.Select(Digest).Index().ToDictionary(static header => header.Item, static header => header.Index);
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        writer.Write7BitEncodedInt(headers.Length);
        foreach (var header in headers)
            WriteBytes(writer, header);
        writer.Write7BitEncodedInt(sorted.Length);
        foreach (var recording in sorted)
        {
            writer.Write(recording.Text);
            writer.Write(recording.Source);
            writer.Write(recording.Heard);
            writer.Write7BitEncodedInt(recording.Frames);
            writer.Write7BitEncodedInt(indices[Digest(recording.Headers.ToArray())]);
            WriteBytes(writer, recording.Audio.Span);
        }

        return stream.ToArray();
    }

    /// <param name="bytes">The bytes of the file, which the recordings keep.</param>
    /// <param name="file">The name of the file, for an error message.</param>
    /// <exception cref="ContentException">The file is damaged.</exception>
    public static IReadOnlyList<Recording> Read(byte[] bytes, string file)
    {
        using var stream = new MemoryStream(bytes);
        using var reader = new BinaryReader(stream, Encoding.UTF8);
        try
        {
            // The count is checked before the array is allocated, so a damaged number cannot ask
            // for a huge one.
            var headers = new ReadOnlyMemory<byte>[CheckCount(reader.Read7BitEncodedInt(), bytes)];
            for (var i = 0; i < headers.Length; i++)
                headers[i] = ReadBytes(reader, bytes);
            var recordings = new Recording[CheckCount(reader.Read7BitEncodedInt(), bytes)];
            for (var i = 0; i < recordings.Length; i++)
            {
                // C# evaluates arguments from left to right, which makes their order here the
                // order of reading. A header index out of range throws, and is reported as damage
                // below.
                recordings[i] = new Recording(
                    reader.ReadString(),
                    reader.ReadString(),
                    reader.ReadString(),
                    reader.Read7BitEncodedInt(),
                    headers[reader.Read7BitEncodedInt()],
                    ReadBytes(reader, bytes));
            }

            return recordings;
        }
        catch (Exception exception) when (exception is IOException or FormatException or IndexOutOfRangeException or ArgumentException)
        {
            // A file that ends too early, a malformed number, a wrong index and a slice beyond the
            // end all arrive here as one error that names the file.
            throw new ContentException("the recordings are damaged: take the file from an earlier version, or delete it and run ./tool record", file);
        }
    }

    private static string Digest(byte[] header) => Digests.Of(header);

    /// <summary>
    /// Every header and recording takes at least one byte, so a valid count cannot exceed the
    /// length of the file.
    /// </summary>
    private static int CheckCount(int count, byte[] bytes) => count >= 0 && count <= bytes.Length ? count : throw new FormatException();

    private static void WriteBytes(BinaryWriter writer, ReadOnlySpan<byte> bytes)
    {
        writer.Write7BitEncodedInt(bytes.Length);
        writer.Write(bytes);
    }

    /// <summary>
    /// Returns a view of the array instead of a copy, so the array must not change while recordings
    /// use it. The reader does not advance by itself: with 5 bytes at position 10, the slice covers
    /// 10 to 14 and the position is set to 15. A negative or too large length makes AsMemory throw
    /// before the position moves.
    /// </summary>
    private static ReadOnlyMemory<byte> ReadBytes(BinaryReader reader, byte[] bytes)
    {
        var length = reader.Read7BitEncodedInt();
        var slice = bytes.AsMemory((int)reader.BaseStream.Position, length);
        reader.BaseStream.Position += length;
        return slice;
    }
}
