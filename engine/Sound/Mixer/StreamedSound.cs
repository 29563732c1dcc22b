using System;
using System.Buffers;
using System.IO;
using System.Threading;
using NVorbis;

namespace GameEngine;

/// <summary>
/// An Ogg Vorbis sound that is decoded in blocks while it plays. The first blocks stay in memory, so that it can start without a delay.
/// </summary>
/// <remarks>The <see cref="SoundStreamer"/> decodes and releases the blocks that the mixer plays. Neither waits for the other.</remarks>
/// <param name="file">The Ogg file.</param>
/// <param name="channels">The number of channels, which is 1 or 2.</param>
/// <param name="frames">The length in frames.</param>
/// <param name="keptBlocks">The number of blocks at the beginning that stay in memory.</param>
/// <param name="bankName">The bank, for warnings.</param>
internal sealed class StreamedSound(ReadOnlyMemory<byte> file, int channels, int frames, int keptBlocks, string bankName)
    : PlayableSound([], 0, channels, frames)
{
    /// <summary>
    /// The number of frames that are played from one block. They last 170 ms, in which the streamer must notice a new sound that keeps only
    /// its first block. A block contains one additional frame for interpolation, so that its length is a power of two.
    /// </summary>
    private const int BlockFrames = 8191;

    /// <summary>The number of blocks that are decoded for each voice, including the one that it is playing.</summary>
    private const int BlocksAhead = 4;

    /// <summary>The time for which a block is kept after its last use, so that short loops and repeated effects are decoded only once.</summary>
    private const long KeptMilliseconds = 3000;

    private readonly short[]?[] _blocks = new short[]?[(frames + BlockFrames - 1) / BlockFrames];
    private readonly long[] _neededAt = new long[(frames + BlockFrames - 1) / BlockFrames];
    private readonly short[] _lastFrame = new short[channels];
    private StreamDecoder? _decoder;
    private int _nextBlock;
    private bool _keepsAllBlocks;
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
            var decoder = CheckChannels(decoders.Open(file));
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
            _isBroken = true;
            Warn(exception);
            // Without a first block, voices would wait for it for ever.
            Volatile.Write(ref _blocks[0], new short[LengthOf(0)]);
        }
    }

    /// <summary>Decodes a block if a voice will soon need one that is missing; streamer's thread only.</summary>
    /// <param name="frame">The voice's current frame.</param>
    /// <param name="loops">Whether the voice continues at the beginning.</param>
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
            DecodeNextBlockTowards(missing, now);
        }
        catch (Exception exception)
        {
            // The decoder throws all kinds of exceptions on corrupt data.
            _isBroken = true;
            Warn(exception);
        }

        return true;
    }

    /// <summary>Releases the blocks that no voice has needed for a while; streamer's thread only.</summary>
    /// <returns>False if no block is needed any more, so that only the first ones are left.</returns>
    public bool DropUnneeded(long now)
    {
        var isInUse = false;
        foreach (var time in _neededAt)
            isInUse |= now - time < KeptMilliseconds;
        if (isInUse && _keepsAllBlocks)
            return true;
        for (var i = keptBlocks; i < _blocks.Length; i++)
        {
            if (_blocks[i] is not { } samples || now - _neededAt[i] < KeptMilliseconds)
                continue;
            // The mixer stopped playing this block seconds ago, so its memory can be reused safely.
            Volatile.Write(ref _blocks[i], null);
            ArrayPool<short>.Shared.Return(samples);
        }

        if (isInUse)
            return true;
        ResetDecoder();
        _keepsAllBlocks = false;
        return false;
    }

    /// <summary>Returns the number of samples in a block. Except at the end of the sound, there is one frame more than is played.</summary>
    private int LengthOf(int block) => Math.Min(BlockFrames + 1, Frames - block * BlockFrames) * Channels;

    /// <summary>
    /// Decodes the next block in the file, in order to reach a missing one. It decodes only one, so that other sounds do not wait too long. The
    /// decoder's own seek is not used, because it is inexact in the first page, and can hang near the end.
    /// </summary>
    private void DecodeNextBlockTowards(int missing, long now)
    {
        if (_decoder == null || _nextBlock > missing)
        {
            // If voices at different positions need blocks, the decoder would start again each time, so keep all blocks from now on.
            // A loop that has reached the end of the sound is no reason for that.
            _keepsAllBlocks |= _decoder != null && _nextBlock < _blocks.Length;
            ResetDecoder();
            _decoder = CheckChannels(new VorbisDecoders().Open(file));
        }

        var block = _nextBlock;
        var samples = ArrayPool<short>.Shared.Rent((BlockFrames + 1) * Channels);
        var target = samples.AsSpan(0, LengthOf(block));
        var known = block == 0 ? 0 : Channels;
        _lastFrame.AsSpan(0, known).CopyTo(target);
        Read(_decoder, target[known..]);
        target[^Channels..].CopyTo(_lastFrame);
        _nextBlock++;
        if (block >= keptBlocks && _blocks[block] == null && (_keepsAllBlocks || _neededAt[block] == now))
            Volatile.Write(ref _blocks[block], samples);
        else
            ArrayPool<short>.Shared.Return(samples);
    }

    private StreamDecoder CheckChannels(StreamDecoder decoder) =>
        decoder.Channels == Channels ? decoder : throw new InvalidDataException("The number of channels is wrong.");

    private void ResetDecoder()
    {
        _decoder = null;
        _nextBlock = 0;
    }

    private void Warn(Exception exception) => EngineLog.Warning($"A sound of the bank {bankName} is corrupt and stays silent: {exception.Message}");

    /// <summary>Fills the target with decoded samples. The missing part of a corrupt file is silent.</summary>
    private static void Read(StreamDecoder decoder, Span<short> target)
    {
        var block = ArrayPool<float>.Shared.Rent(target.Length);
        var done = 0;
        while (done < target.Length)
        {
            var read = decoder.Read(block, 0, target.Length - done);
            if (read <= 0)
                break;
            WaveFile.ToShorts(block.AsSpan(0, read), target[done..]);
            done += read;
        }

        target[done..].Clear();
        ArrayPool<float>.Shared.Return(block);
    }
}
