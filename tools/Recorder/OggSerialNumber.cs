/*
 * Walks through the pages of an Ogg file in memory and overwrites the serial number and checksum
 * of each, directly in the caller's bytes. The file keeps its length.
 */
using System;
using System.Buffers.Binary;

namespace Recorder;

/// <summary>Gives all Ogg files the same serial number, so that their headers are equal and need to be stored only once.</summary>
internal static class OggSerialNumber
{
    private const int SerialNumber = 1;
    private const int SerialNumberOffset = 14;
    private const int ChecksumOffset = 22;
    private const int SegmentCountOffset = 26;
    private const int PageHeadLength = 27;
    private const uint ChecksumPolynomial = 0x04C11DB7;

    public static void Reset(Span<byte> file)
    {
        while (file.Length > 0)
        {
            // The head ends with the number of segments, and a table with one length byte for each
            // follows. Two segments of 255 and 10 bytes give 27 + 2 + 265 = 294.
            var length = PageHeadLength + file[SegmentCountOffset];
            foreach (var segment in file[PageHeadLength..length])
                length += segment;
            var page = file[..length];
            BinaryPrimitives.WriteInt32LittleEndian(page[SerialNumberOffset..], SerialNumber);
            // The checksum covers the whole page, with its own field as zero, so the new serial
            // number must already be in place.
            BinaryPrimitives.WriteUInt32LittleEndian(page[ChecksumOffset..], 0);
            BinaryPrimitives.WriteUInt32LittleEndian(page[ChecksumOffset..], ChecksumOf(page));
            file = file[length..];
        }
    }

    private static uint ChecksumOf(ReadOnlySpan<byte> page)
    {
        var checksum = 0u;
        foreach (var value in page)
        {
            // The polynomial is applied only when the bit shifted out is 1.
            checksum ^= (uint)value << 24;
            for (var bit = 0; bit < 8; bit++)
                checksum = (checksum << 1) ^ ((checksum >> 31) * ChecksumPolynomial);
        }

        return checksum;
    }
}
