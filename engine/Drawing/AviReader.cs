using System;
using System.Buffers.Binary;
using System.IO;

namespace GameEngine;

/// <summary>Reads the chunks of an AVI file one after another from a stream that cannot seek.</summary>
internal sealed class AviReader(Stream stream)
{
    public const uint MainHeader = 0x68697661;
    public const uint VideoFrame = 0x63643030;
    public const uint AudioSamples = 0x62773130;

    private const uint RiffList = 0x46464952;
    private const uint NestedList = 0x5453494C;

    private readonly byte[] _head = new byte[8];

    /// <summary>The name of the current chunk: four ASCII letters, the first one lowest.</summary>
    public uint Name { get; private set; }

    /// <summary>The bytes in the current chunk.</summary>
    public int Length { get; private set; }

    /// <summary>Goes to the next chunk, after the current one has been read or skipped.</summary>
    /// <returns>False at the end of the file.</returns>
    public bool MoveNext()
    {
        while (stream.ReadAtLeast(_head, _head.Length, throwOnEndOfStream: false) == _head.Length)
        {
            Name = BinaryPrimitives.ReadUInt32LittleEndian(_head);
            Length = BinaryPrimitives.ReadInt32LittleEndian(_head.AsSpan(4));
            if (Name is not (RiffList or NestedList))
                return Length >= 0 ? true : throw new InvalidDataException("A chunk has no length.");
            // Step into a list: only its type stands before its chunks. Its length is unknown when the file is written to a pipe.
            stream.ReadExactly(_head, 0, 4);
        }

        return false;
    }

    /// <summary>Reads the whole chunk.</summary>
    public void Read(Span<byte> content)
    {
        stream.ReadExactly(content[..Length]);
        SkipPadding();
    }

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
            stream.ReadExactly(_head, 0, 1);
    }
}
