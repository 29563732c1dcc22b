using System;
using System.Collections.Generic;
using NVorbis;

namespace GameEngine;

/// <summary>Decodes many short Ogg Vorbis sounds, one at a time. Those with the same headers share a decoder.</summary>
/// <remarks>Reading the codebooks takes longer than decoding a second of sound, and leaves half a megabyte of garbage.</remarks>
internal sealed class VorbisDecoders
{
    private readonly List<(byte[] Headers, OggPackets Packets, StreamDecoder Decoder)> _known = [];

    /// <summary>A decoder at the start of a file. It is valid until the next call.</summary>
    public StreamDecoder Open(ReadOnlyMemory<byte> file)
    {
        var headers = OggPackets.HeadersOf(file);
        foreach (var known in _known)
        {
            if (!headers.AsSpan().SequenceEqual(known.Headers))
                continue;
            known.Packets.Open(file);
            known.Decoder.SeekTo(0L);
            return known.Decoder;
        }

        var packets = new OggPackets(file);
        var decoder = new StreamDecoder(packets);
        _known.Add((headers, packets, decoder));
        return decoder;
    }
}
