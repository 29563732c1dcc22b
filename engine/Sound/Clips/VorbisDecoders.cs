using System;
using System.Collections.Generic;
using System.IO;
using System.Runtime.InteropServices;
using NVorbis;
using NVorbis.Contracts;
using NVorbis.Ogg;
using IPacketProvider = NVorbis.Contracts.IPacketProvider;

namespace GameEngine;

/// <summary>Decodes many short Ogg Vorbis sounds, one at a time. Those with the same headers share a decoder.</summary>
/// <remarks>Reading the codebooks takes longer than decoding a second of sound, and leaves half a megabyte of garbage.</remarks>
internal sealed class VorbisDecoders
{
    private readonly List<(byte[] Headers, SwitchedPackets Packets, StreamDecoder Decoder)> _known = [];

    /// <summary>A decoder at the start of a file. It is valid until the next call.</summary>
    public StreamDecoder Open(ReadOnlyMemory<byte> file)
    {
        var headers = SwitchedPackets.HeadersOf(file);
        foreach (var known in _known)
        {
            if (!headers.AsSpan().SequenceEqual(known.Headers))
                continue;
            known.Packets.File = file;
            known.Decoder.SeekTo(0L);
            return known.Decoder;
        }

        var packets = new SwitchedPackets(file);
        var decoder = new StreamDecoder(packets);
        _known.Add((headers, packets, decoder));
        return decoder;
    }

    /// <summary>The packets of a file that can be exchanged for another one. The decoder notices that only when it seeks the start.</summary>
    private sealed class SwitchedPackets(ReadOnlyMemory<byte> file) : IPacketProvider
    {
        private const int HeaderPackets = 3;

        private IPacketProvider _packets = PacketsOf(file);

        public ReadOnlyMemory<byte> File { get; set; } = file;

        public bool CanSeek => true;

        public int StreamSerial => _packets.StreamSerial;

        /// <summary>The headers on which decoding depends: the first packet, which holds the format, and the third, which holds the codebooks.</summary>
        public static byte[] HeadersOf(ReadOnlyMemory<byte> file)
        {
            var packets = PacketsOf(file);
            var headers = new List<byte>();
            for (var i = 0; i < HeaderPackets; i++)
            {
                var packet = packets.GetNextPacket() ?? throw new InvalidDataException("The Ogg file is cut.");
                if (i != 1)
                    headers.AddRange(packet.ReadBytes(packet.BitsRemaining / 8));
                packet.Done();
            }

            return [.. headers];
        }

        public IPacket? GetNextPacket() => _packets.GetNextPacket();

        public IPacket? PeekNextPacket() => _packets.PeekNextPacket();

        public long SeekTo(long granulePos, int preRoll, GetPacketGranuleCount getPacketGranuleCount)
        {
            ArgumentOutOfRangeException.ThrowIfNotEqual(granulePos, 0);
            _packets = PacketsOf(File);
            for (var i = 0; i < HeaderPackets; i++)
                _packets.GetNextPacket()?.Done();
            return 0;
        }

        public long GetGranuleCount() => _packets.GetGranuleCount();

        private static IPacketProvider PacketsOf(ReadOnlyMemory<byte> file)
        {
            MemoryMarshal.TryGetArray(file, out var bytes);
            var reader = new ContainerReader(new MemoryStream(bytes.Array!, bytes.Offset, bytes.Count, writable: false), closeOnDispose: true);
            return reader.TryInit() ? reader.GetStreams()[0] : throw new InvalidDataException("The Ogg file is broken.");
        }
    }
}
