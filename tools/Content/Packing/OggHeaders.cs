using System;
using System.Buffers.Binary;

namespace WrenfoldTools.Content.Packing;

/// <summary>Finds the end of the header pages in an Ogg file.</summary>
internal static class OggHeaders
{
    private const int GranulePositionOffset = 6;
    private const int SegmentCountOffset = 26;
    private const int PageHeadLength = 27;

    public static bool IsOgg(ReadOnlySpan<byte> file) => file.StartsWith("OggS"u8);

    /// <summary>The length in bytes of all leading pages that contain no samples.</summary>
    public static int LengthIn(ReadOnlySpan<byte> file)
    {
        var rest = file;
        while (rest.Length > PageHeadLength && IsOgg(rest) && BinaryPrimitives.ReadInt64LittleEndian(rest[GranulePositionOffset..]) == 0)
        {
            var segmentLengths = rest.Slice(PageHeadLength, rest[SegmentCountOffset]);
            var pageLength = PageHeadLength + segmentLengths.Length;
            foreach (var length in segmentLengths)
                pageLength += length;
            rest = rest[pageLength..];
        }

        return file.Length - rest.Length;
    }
}
