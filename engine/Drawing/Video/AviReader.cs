using System;
using System.Buffers.Binary;
using System.IO;

namespace GameEngine;

/// <summary>Reads the chunks of an AVI file one after another from a stream that cannot seek.</summary>
internal sealed class AviReader(Stream stream)
{
    // Names of chunks: four ASCII characters each, with the first one in the lowest byte.
    public const uint MainHeader = 0x68697661; // "avih"
    public const uint VideoFrame = 0x63643030; // "00dc"
    public const uint AudioSamples = 0x62773130; // "01wb"

    private const uint RiffList = 0x46464952; // "RIFF"
    private const uint NestedList = 0x5453494C; // "LIST"

    /// <summary>The header of a chunk, which consists of its name and its length.</summary>
    private readonly byte[] _chunkHeader = new byte[8];

    /// <summary>The name of the current chunk.</summary>
    public uint Name { get; private set; }

    /// <summary>The number of bytes in the current chunk.</summary>
    public int Length { get; private set; }

    /// <summary>Advances to the next chunk, after the current one has been read or skipped.</summary>
    /// <returns>False at the end of the file.</returns>
    public bool MoveNext()
    {
        while (stream.ReadAtLeast(_chunkHeader, _chunkHeader.Length, throwOnEndOfStream: false) == _chunkHeader.Length)
        {
            Name = BinaryPrimitives.ReadUInt32LittleEndian(_chunkHeader);
            Length = BinaryPrimitives.ReadInt32LittleEndian(_chunkHeader.AsSpan(4));
            if (Name is not (RiffList or NestedList))
            {
                if (Length < 0)
                    throw new InvalidDataException("The length of a chunk is negative.");
                return true;
            }

            // Enter the list: its chunks follow after its type. Its length is unknown when the file is written to a pipe.
            stream.ReadExactly(_chunkHeader, 0, 4);
        }

        return false;
    }

    /// <summary>Reads the current chunk into a span that is at least as long.</summary>
    public void Read(Span<byte> content)
    {
        stream.ReadExactly(content[..Length]);
        SkipPadding();
    }

    /// <summary>Skips the current chunk.</summary>
    public void Skip()
    {
        Span<byte> skipped = stackalloc byte[256];
        for (var left = Length; left > 0; left -= Math.Min(left, skipped.Length))
            stream.ReadExactly(skipped[..Math.Min(left, skipped.Length)]);
        SkipPadding();
    }

    private void SkipPadding()
    {
        if (Length % 2 != 0)
            stream.ReadExactly(_chunkHeader, 0, 1);
    }
}
