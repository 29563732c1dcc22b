/*
 * Checks how sound files become samples, and how long sounds are decoded late or streamed. Test
 * files are made in memory by WaveFile.Write or SoundPacker.EncodeMusic, so the expected samples
 * are known. AudioClip.Decode reads everything at once, while AudioClip.Open may keep the data
 * compressed, and the tests hold the second to the results of the first. The streaming test plays
 * a decoded and a streamed sound through the same mixer steps and compares the blocks.
 */
using System;
using System.IO;
using System.Linq;
using GameEngine;
using Tests.Support;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Sound;

public sealed class AudioClipTests
{
    // The positions in bytes of the fields in the header of a wave file.
    private const int FormatOffset = 20;
    private const int ChannelsOffset = 22;
    private const int FrequencyOffset = 24;
    private const int SampleBitsOffset = 34;

    // The length of the comparison with a streamed sound, and where it seeks.
    private const int PlayedBlocks = 300;
    private const int FirstSeekBlock = 120;
    private const int SecondSeekBlock = 150;

    private static readonly float[] Samples = [0, 0.5f, -0.5f, 1, -1, 0.25f];

    [Fact]
    public void AudioClipDecodesWaveFiles()
    {
        var clip = AudioClip.Decode(WaveFile.Write(Samples, 2, 16_000));
        // Six values in two channels make three samples per channel.
        Assert.Equal(3, clip.Samples);
        Assert.Equal(2, clip.Channels);
        Assert.Equal(16_000, clip.Frequency);
        Assert.All(clip.Data.ToArray().Zip(Samples), static pair => Assert.Equal(pair.Second, pair.First, 1e-3));
    }

    [Fact]
    public void AudioClipRefusesInvalidWaveFilesAndShortensCutOnes()
    {
        var whole = WaveFile.Write(Samples, 2, 16_000);
        // The last 4 bytes hold one 16-bit value for each of the two channels, so one sample of
        // three is lost.
        Assert.Equal(2, AudioClip.Decode(whole[..^4]).Samples);

        AssertRefused([]);
        AssertRefused("ID3 is no sound that we know"u8.ToArray());
        AssertRefused("OggS and then nonsense that no decoder takes"u8.ToArray());
        AssertRefused(whole[..(WaveFile.HeaderBytes - 4)]);
        AssertRefused(WaveWith(ChannelsOffset, 9));
        AssertRefused(WaveWith(ChannelsOffset, 0));
        AssertRefused(WaveWith(FrequencyOffset, 0));
        AssertRefused(WaveWith(SampleBitsOffset, 12));
        AssertRefused(whole, AudioType.OggVorbis);

        // Clears two bytes and then sets the low one, as the fields are little-endian. That also
        // does for the frequency, which has four bytes: 16,000 fits in the lower two, so clearing
        // them leaves 0.
        byte[] WaveWith(int at, byte value)
        {
            var changed = whole.ToArray();
            changed.AsSpan(at, 2).Clear();
            changed[at] = value;
            return changed;
        }

        static void AssertRefused(byte[] bytes, AudioType? type = null) =>
            Assert.Throws<InvalidDataException>(() => AudioClip.Decode(bytes, type: type));
    }

    [Fact]
    public void AudioClipReplacesInvalidSamplesWithSilence()
    {
        // Four 16-bit zeros take up 8 bytes, which the changed header then declares to be two
        // 32-bit floats.
        var bytes = WaveFile.Write([0, 0, 0, 0], 1, 8000);
        const byte FloatFormat = 3;
        bytes[FormatOffset] = FloatFormat;
        bytes[SampleBitsOffset] = 32;
        BitConverter.TryWriteBytes(bytes.AsSpan(WaveFile.HeaderBytes), float.NaN);
        BitConverter.TryWriteBytes(bytes.AsSpan(WaveFile.HeaderBytes + sizeof(float)), 0.5f);
        Assert.Equal([0, 0.5f], AudioClip.Decode(bytes).Data.ToArray());
    }

    [Fact]
    public void LongAudioClipPlaysLikeADecodedOne()
    {
        var file = EncodeTone(seconds: 11);
        var song = AudioClip.Open(file, "song");
        var decoded = AudioClip.Decode(file);
        Assert.Equal((decoded.Samples, 1, decoded.Frequency), (song.Samples, song.Channels, song.Frequency));
        Assert.Equal(decoded.ToPlayable(complete: true).Data, song.ToPlayable(complete: true).Data);

        var playing = song.ToPlayable(complete: false);
        // Without complete, the sound is returned before all its frames are decoded, so its data
        // may be compared only once the count has reached the end.
        RealTimeWait.Until(() => playing.DecodedFrames == playing.Frames);
        Assert.Equal(song.ToPlayable(complete: true).Data, playing.Data);
    }

    [Fact]
    public void LongAudioClipPlaysSamplesThatWereSet()
    {
        var song = AudioClip.Open(EncodeTone(seconds: 11), "song");
        song.SetData([1], 0);
        // The tone itself starts at 0, so full scale here can only come from SetData.
        Assert.Equal(short.MaxValue, song.ToPlayable(complete: false).Data[0]);
    }

    /// <summary>
    /// The limit for staying compressed lies between 9 and 11 seconds. Reading Data allocates
    /// memory only where decoding is still to be done.
    /// </summary>
    [Fact]
    public void OnlyLongAudioClipsStayCompressedUntilTheirSamplesAreNeeded()
    {
        Assert.NotEqual(0, AllocatedByDecoding(AudioClip.Open(EncodeTone(seconds: 11), "song")));
        Assert.Equal(0, AllocatedByDecoding(AudioClip.Open(EncodeTone(seconds: 9), "speech")));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1.3f)]
    public void StreamedSoundPlaysLikeADecodedOne(float pitch)
    {
        // The pitch rises steadily, so that samples from a wrong position differ.
        var rising = Enumerable.Range(0, 7 * BankFile.Frequency).Select(static i => MathF.Sin(i * (0.01f + i * 1e-7f)) / 2);
        var file = SoundPacker.EncodeMusic(AudioClip.Create("", rising.ToArray(), 1, BankFile.Frequency));
        var whole = AudioClip.Decode(file).ToPlayable(complete: true);
        var streamed = new StreamedSound(file, 1, whole.Frames, keptBlocks: 2, "");
        // Reuse a decoder that has read another sound before.
        var decoders = new VorbisDecoders();
        decoders.Open(EncodeTone(seconds: 1)).Read(new float[5000], 0, 5000);
        // Decodes the start of the sound before playback, with the decoder that has just read the
        // other tone. State left over from that tone would show up as differences below.
        streamed.DecodeBeginning(decoders);

        var expected = PlayWithTwoSeeks(whole, pitch);
        var actual = PlayWithTwoSeeks(streamed, pitch);
        for (var block = 0; block < PlayedBlocks; block++)
        {
            // Right after a seek the streamed sound may lag behind, so blocks 120 to 122 and 150
            // to 152 are not compared. After that it must match again.
            if (IsSilentAfterSeek(block))
                continue;
            for (var i = 0; i < expected[block].Length; i++)
                Assert.Equal(expected[block][i], actual[block][i], 1e-4f);
        }
    }

    [Fact]
    public void LongAudioClipRefusesBrokenFilesAndShortensCutOnes()
    {
        var file = EncodeTone(seconds: 22);
        Assert.Throws<InvalidDataException>(() => AudioClip.Open(file[..100], ""));
        Assert.Throws<InvalidDataException>(static () => AudioClip.Open("OggS and then nonsense that no decoder takes"u8.ToArray(), ""));

        var cut = AudioClip.Open(file[..(file.Length * 3 / 4)], "");
        // Three quarters of 22 s would be 16.5 s, but compressed size does not grow evenly with
        // time, hence the wide range. The length given before decoding must agree with the number
        // of samples decoded.
        Assert.InRange(cut.Length, 10, 20);
        Assert.Equal(cut.Samples, cut.Data.Length);
    }

    [Theory]
    [InlineData(16_000)]
    [InlineData(44_100)]
    [InlineData(96_000)]
    public void PlayableSoundKeepsItsToneWhenResampled(int frequency)
    {
        var tone = Enumerable.Range(0, frequency).Select(i => MathF.Sin(i * MathF.Tau * 1000 / frequency) * 0.5f).ToArray();
        var sound = PlayableSound.From(tone, 1, frequency);
        Assert.Equal(BankFile.Frequency, sound.Frames);
        var data = sound.Data;
        // One second of tone must fill one second at the new frequency. The first and last 1000
        // samples are left out, since resampling lacks neighbours there. Data holds 16-bit values,
        // so 32767 stands for 1.
        for (var i = 1000; i < data.Length - 1000; i++)
            Assert.Equal(MathF.Sin(i * MathF.Tau * 1000 / BankFile.Frequency) * 0.5f, data[i] / 32767f, 0.01f);
    }

    /// <summary>Whether a streamed sound may still be silent because it has just sought.</summary>
    private static bool IsSilentAfterSeek(int block) =>
        block is >= FirstSeekBlock and < FirstSeekBlock + 3 or >= SecondSeekBlock and < SecondSeekBlock + 3;

    /// <summary>Plays a sound, seeks far ahead and then back, and returns the mixed blocks.</summary>
    private static float[][] PlayWithTwoSeeks(PlayableSound sound, float pitch)
    {
        var core = new SoundCore();
        using var streamer = new SoundStreamer(core.Voices);
        var head = SoundPlayers.NewHead();
        head.Pitch = pitch;
        core.Send(new(SoundCommandKind.Start, head, 0, 1, sound));
        var blocks = new float[PlayedBlocks][];
        // The jump is sent before the block is mixed, so it takes effect from that block on. The
        // streamer is updated after each block with the playing time in milliseconds, which keeps
        // the run independent of the real clock. Each block gets its own array of two values per
        // frame, because all of them are returned.
        for (var block = 0; block < PlayedBlocks; block++)
        {
            if (block is FirstSeekBlock or SecondSeekBlock)
                core.Send(new(SoundCommandKind.Jump, head, block == FirstSeekBlock ? 250_000 : 20_000));
            blocks[block] = new float[VoiceMixer.MaxFrames * 2];
            core.Advance(VoiceMixer.MaxFrames, blocks[block]);
            streamer.Update(block * 1000L * VoiceMixer.MaxFrames / BankFile.Frequency);
        }

        return blocks;
    }

    /// <summary>The memory in bytes that reading the samples takes. It is 0 if they are already decoded.</summary>
    private static long AllocatedByDecoding(AudioClip clip)
    {
        // The counter covers the current thread alone, so tests running in parallel do not disturb
        // it. It sees the decoding because that happens within the call to Data.
        var before = GC.GetAllocatedBytesForCurrentThread();
        _ = clip.Data;
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    private static byte[] EncodeTone(int seconds)
    {
        // A tone of 440 Hz at half of full scale, in one channel.
        var samples = Enumerable.Range(0, seconds * BankFile.Frequency).Select(static i => MathF.Sin(i * MathF.Tau * 440 / BankFile.Frequency) / 2);
        return SoundPacker.EncodeMusic(AudioClip.Create("", samples.ToArray(), 1, BankFile.Frequency));
    }
}
