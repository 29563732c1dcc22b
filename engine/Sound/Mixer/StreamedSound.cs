using System;
using System.Buffers;
using System.IO;
using System.Threading;
using NVorbis;

namespace GameEngine;

/// <summary>
/// An Ogg Vorbis sound that is decoded while it plays. Only its beginning, with which it starts at once, and the blocks around its voices are in memory.
/// </summary>
/// <remarks>The mixer reads the blocks; <see cref="SoundStreamer"/> decodes and drops them. Neither waits for the other.</remarks>
/// <param name="file">The Ogg file.</param>
/// <param name="channels">One or two.</param>
/// <param name="frames">The length.</param>
/// <param name="keptBlocks">The blocks of the beginning that stay in memory.</param>
/// <param name="owner">The bank, for warnings.</param>
internal sealed class StreamedSound(ReadOnlyMemory<byte> file, int channels, int frames, int keptBlocks, string owner)
    : PlayableSound([], 0, channels, frames)
{
    /// <summary>
    /// The frames that are played from one block. They last 170 ms, within which the streamer must notice that a sound has begun. A block
    /// holds one frame more, so that its length is a power of two.
    /// </summary>
    public const int BlockFrames = 8191;

    /// <summary>How many blocks are decoded for each voice, counted from the one that it plays.</summary>
    private const int BlocksAhead = 4;

    /// <summary>How long a decoded block is kept after a voice last needed it. This way, short loops and repeated effects stay decoded.</summary>
    private const long KeptMilliseconds = 3000;

    private readonly short[]?[] _blocks = new short[]?[(frames + BlockFrames - 1) / BlockFrames];
    private readonly long[] _neededAt = new long[(frames + BlockFrames - 1) / BlockFrames];
    private readonly short[] _lastFrame = new short[channels];
    private StreamDecoder? _decoder;
    private int _nextBlock;
    private bool _staysWhole;
    private bool _isBroken;

    /// <inheritdoc/>
    public override bool SkipsMissingSamples => true;

    /// <inheritdoc/>
    public override SampleSpan SamplesAt(int frame)
    {
        var block = frame / BlockFrames;
        if (block >= _blocks.Length || Volatile.Read(ref _blocks[block]) is not { } samples)
            return default;
        var start = block * BlockFrames;
        return new SampleSpan(samples.AsSpan(0, LengthOf(block)), start, Math.Min(start + BlockFrames, Frames));
    }

    /// <summary>Decodes the beginning, which then stays in memory. Called once, on any thread.</summary>
    public void DecodeBeginning(VorbisDecoders decoders)
    {
        try
        {
            var decoder = Checked(decoders.Open(file));
            var lastFrame = Span<short>.Empty;
            for (var i = 0; i < Math.Min(keptBlocks, _blocks.Length); i++)
            {
                var samples = new short[LengthOf(i)];
                lastFrame.CopyTo(samples);
                Read(decoder, samples.AsSpan(lastFrame.Length));
                lastFrame = samples.AsSpan(samples.Length - Channels);
                Volatile.Write(ref _blocks[i], samples);
            }
        }
        catch (Exception exception)
        {
            Warn(exception);
            // A voice waits for the first block and would never end without it.
            Volatile.Write(ref _blocks[0], new short[LengthOf(0)]);
        }
    }

    /// <summary>Decodes a block if one is missing that a voice at this frame needs soon; streamer's thread only.</summary>
    /// <param name="frame">The frame that the voice plays.</param>
    /// <param name="loops">Whether the voice goes on at the beginning.</param>
    /// <param name="now">The time in milliseconds.</param>
    /// <returns>Whether a block was missing. There may be more.</returns>
    public bool DecodeNext(int frame, bool loops, long now)
    {
        var first = frame / BlockFrames;
        var missing = 0;
        for (var i = first + BlocksAhead - 1; i >= first; i--)
        {
            if (i >= _blocks.Length && !loops)
                continue;
            var block = i % _blocks.Length;
            _neededAt[block] = now;
            // DecodeBeginning provides the first blocks.
            if (block >= keptBlocks && _blocks[block] == null)
                missing = block;
        }

        if (missing == 0 || _isBroken)
            return false;
        try
        {
            DecodeTowards(missing, now);
        }
        catch (Exception exception)
        {
            // The decoder throws arbitrary exceptions on corrupt data.
            _isBroken = true;
            Warn(exception);
        }

        return true;
    }

    /// <summary>Drops the blocks that no voice has needed for a while; streamer's thread only.</summary>
    /// <returns>Whether any blocks are left besides the beginning.</returns>
    public bool DropUnneeded(long now)
    {
        var isInUse = false;
        foreach (var time in _neededAt)
            isInUse |= now - time < KeptMilliseconds;
        if (isInUse && _staysWhole)
            return true;
        for (var i = keptBlocks; i < _blocks.Length; i++)
        {
            if (_blocks[i] is not { } samples || now - _neededAt[i] < KeptMilliseconds)
                continue;
            // The mixer has left this block long ago, so that its memory can be used again.
            Volatile.Write(ref _blocks[i], null);
            ArrayPool<short>.Shared.Return(samples);
        }

        if (isInUse)
            return true;
        Close();
        _staysWhole = false;
        return false;
    }

    /// <summary>The samples of a block: one frame more than is played from it, except at the end of the sound.</summary>
    private int LengthOf(int block) => Math.Min(BlockFrames + 1, Frames - block * BlockFrames) * Channels;

    /// <summary>
    /// Decodes the next block on the way to a missing one. The decoder's own seek is not used: it is inexact in the first page, and near the end it can
    /// hang. One block at a time, so that other sounds need not wait for a long way.
    /// </summary>
    private void DecodeTowards(int missing, long now)
    {
        if (_decoder == null || _nextBlock > missing)
        {
            // Voices at different places would send the decoder back again and again, so from now on all blocks stay in memory.
            // A loop that has reached the end of the sound sends it back only once in a while.
            _staysWhole |= _decoder != null && _nextBlock < _blocks.Length;
            Close();
            _decoder = Checked(new VorbisDecoders().Open(file));
        }

        var block = _nextBlock;
        var samples = ArrayPool<short>.Shared.Rent((BlockFrames + 1) * Channels);
        var target = samples.AsSpan(0, LengthOf(block));
        var known = block == 0 ? 0 : Channels;
        _lastFrame.AsSpan(0, known).CopyTo(target);
        Read(_decoder, target[known..]);
        target[^Channels..].CopyTo(_lastFrame);
        _nextBlock++;
        if (block >= keptBlocks && _blocks[block] == null && (_staysWhole || _neededAt[block] == now))
            Volatile.Write(ref _blocks[block], samples);
        else
            ArrayPool<short>.Shared.Return(samples);
    }

    private StreamDecoder Checked(StreamDecoder decoder) =>
        decoder.Channels == Channels ? decoder : throw new InvalidDataException("The number of channels is wrong.");

    private void Close()
    {
        _decoder = null;
        _nextBlock = 0;
    }

    private void Warn(Exception exception) => EngineLog.Warning($"A sound of the bank {owner} is broken and stays silent: {exception.Message}");

    /// <summary>Fills the target. What a damaged file lacks is silent.</summary>
    private static void Read(StreamDecoder decoder, Span<short> target)
    {
        var block = ArrayPool<float>.Shared.Rent(target.Length);
        var done = 0;
        for (int read; done < target.Length && (read = decoder.Read(block, 0, target.Length - done)) > 0; done += read)
            WaveFile.ToShorts(block.AsSpan(0, read), target[done..]);
        target[done..].Clear();
        ArrayPool<float>.Shared.Return(block);
    }
}
