using System;
using System.Buffers.Binary;
using System.IO;
using NVorbis;
using NVorbis.Contracts;

namespace GameEngine;

/// <summary>Reads the packets of an Ogg Vorbis file in memory, one after another.</summary>
internal sealed class OggPackets(ReadOnlyMemory<byte> file) : NVorbis.Contracts.IPacketProvider
{
    private const int HeaderPackets = 3;
    private const int PageHeaderLength = 27;
    private const int LastPageFlag = 4;

    /// <summary>A segment of this length is continued by the next one.</summary>
    private const int FullSegment = 255;

    // The decoder is done with a packet before it asks for the next.
    private readonly Packet _packet = new();
    private bool _hasPeeked;
    private ReadOnlyMemory<byte> _file = file;
    private int _page;
    private int _nextPage;
    private int _segment;
    private int _body;

    public bool CanSeek => true;

    public int StreamSerial => 0;

    private ReadOnlySpan<byte> Segments => _file.Span.Slice(_page + PageHeaderLength, _file.Span[_page + PageHeaderLength - 1]);

    /// <summary>The headers on which decoding depends: the first packet, which holds the format, and the third, which holds the codebooks.</summary>
    public static byte[] HeadersOf(ReadOnlyMemory<byte> file)
    {
        var packets = new OggPackets(file);
        using var headers = new MemoryStream();
        for (var i = 0; i < HeaderPackets; i++)
        {
            if (!packets.Read())
                throw new InvalidDataException("The Ogg file is cut.");
            if (i != 1)
                headers.Write(packets._packet.Bytes);
        }

        return headers.ToArray();
    }

    /// <summary>Goes on with the first packet of another file.</summary>
    public void Open(ReadOnlyMemory<byte> file)
    {
        _file = file;
        _page = _nextPage = _segment = _body = 0;
        _hasPeeked = false;
    }

    public IPacket? GetNextPacket()
    {
        var packet = PeekNextPacket();
        _hasPeeked = false;
        return packet;
    }

    public IPacket? PeekNextPacket()
    {
        _hasPeeked = _hasPeeked || Read();
        return _hasPeeked ? _packet : null;
    }

    /// <summary>Goes to the start of the sound, which is the only place that this provider can find.</summary>
    public long SeekTo(long granulePos, int preRoll, GetPacketGranuleCount getPacketGranuleCount)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(granulePos, 0);
        Open(_file);
        for (var i = 0; i < HeaderPackets; i++)
            Read();
        return 0;
    }

    public long GetGranuleCount() => throw new NotSupportedException();

    private bool Read()
    {
        _packet.Clear();
        for (var length = FullSegment; length == FullSegment;)
        {
            if (_segment == (_nextPage == 0 ? 0 : Segments.Length) && !OpenNextPage())
                return false;
            length = Segments[_segment++];
            _packet.Add(_file.Span.Slice(_body, length));
            _body += length;
        }

        var isLastOfPage = !Segments[_segment..].ContainsAnyInRange((byte)0, (byte)(FullSegment - 1));
        _packet.GranulePosition = isLastOfPage ? BinaryPrimitives.ReadInt64LittleEndian(_file.Span[(_page + 6)..]) : null;
        _packet.IsEndOfStream = isLastOfPage && (_file.Span[_page + 5] & LastPageFlag) != 0;
        return true;
    }

    /// <summary>Opens the next page that has segments.</summary>
    private bool OpenNextPage()
    {
        do
        {
            if (_nextPage >= _file.Length)
                return false;
            _page = _nextPage;
            if (!_file.Span[_page..].StartsWith("OggS"u8))
                throw new InvalidDataException("The Ogg file is broken.");
            _segment = 0;
            _body = _page + PageHeaderLength + Segments.Length;
            _nextPage = _body;
            foreach (var length in Segments)
                _nextPage += length;
        }
        while (Segments.IsEmpty);
        return true;
    }

    private sealed class Packet : DataPacket
    {
        private byte[] _bytes = new byte[4096];
        private int _length;
        private int _next;

        public ReadOnlySpan<byte> Bytes => _bytes.AsSpan(0, _length);

        protected override int TotalBits => _length * 8;

        public void Clear()
        {
            _length = 0;
            Reset();
        }

        public void Add(ReadOnlySpan<byte> bytes)
        {
            if (_length + bytes.Length > _bytes.Length)
                Array.Resize(ref _bytes, _bytes.Length * 2);
            bytes.CopyTo(_bytes.AsSpan(_length));
            _length += bytes.Length;
        }

        public override void Reset()
        {
            _next = 0;
            base.Reset();
        }

        protected override int ReadNextByte() => _next < _length ? _bytes[_next++] : -1;
    }
}
