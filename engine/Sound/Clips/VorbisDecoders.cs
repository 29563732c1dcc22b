using System;
using System.Collections.Generic;
using System.IO;
using System.Runtime.InteropServices;
using NVorbis;
using NVorbis.Contracts;
using NVorbis.Ogg;
using IPacketProvider = NVorbis.Contracts.IPacketProvider;

namespace GameEngine;

/// <summary>Provides decoders for many short Ogg Vorbis files, one at a time. Files with the same headers share a decoder.</summary>
/// <remarks>Sharing matters, because creating a decoder takes longer than decoding a second of sound, and allocates half a megabyte.</remarks>
internal sealed class VorbisDecoders
{
    private readonly List<(byte[] Headers, ReplaceablePackets Packets, StreamDecoder Decoder)> _decoders = [];

    /// <summary>Returns a decoder at the start of a file. It is valid until the next call.</summary>
    public StreamDecoder Open(ReadOnlyMemory<byte> file)
    {
        var headers = ReplaceablePackets.HeadersOf(file);
        foreach (var cached in _decoders)
        {
            if (!headers.AsSpan().SequenceEqual(cached.Headers))
                continue;
            cached.Packets.File = file;
            cached.Decoder.SeekTo(0L);
            return cached.Decoder;
        }

        var packets = new ReplaceablePackets(file);
        var decoder = new StreamDecoder(packets);
        _decoders.Add((headers, packets, decoder));
        return decoder;
    }

    /// <summary>The packets of an Ogg file, which can be replaced by another one. The decoder then reads the new file after a seek to the start.</summary>
    private sealed class ReplaceablePackets(ReadOnlyMemory<byte> file) : IPacketProvider
    {
        private const int HeaderPackets = 3;

        private IPacketProvider _packets = PacketsOf(file);

        public ReadOnlyMemory<byte> File { get; set; } = file;

        public bool CanSeek => true;

        public int StreamSerial => _packets.StreamSerial;

        /// <summary>Returns the headers that the decoder depends on: the first packet with the format, and the third with the codebooks.</summary>
        public static byte[] HeadersOf(ReadOnlyMemory<byte> file)
        {
            var packets = PacketsOf(file);
            var headers = new List<byte>();
            for (var i = 0; i < HeaderPackets; i++)
            {
                var packet = packets.GetNextPacket() ?? throw new InvalidDataException("The Ogg file is incomplete.");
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
            return reader.TryInit() ? reader.GetStreams()[0] : throw new InvalidDataException("The Ogg file is corrupt.");
        }
    }
}
