/*
 * Checks what SpeechClipStep makes of a recording and how long the sounds of SynthesizedSpeech
 * last. The recording tests write a small content folder with WriteRecording, build it with that
 * step alone, and then either load the clip from the mounted pack or read the problems of the
 * build. The speech tests build no content and measure the clip that Say returns. xUnit creates an
 * instance for each test case, so no case sees the content folder of another.
 */
using System;
using System.Linq;
using GameEngine;
using Tests.ContentBuilder;
using Tests.Support;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Voices;

/// <summary>Tests the clips of spoken lines: recordings, and synthetic speech.</summary>
public sealed class SpeechClipTests : EngineTest
{
    private const int Frequency = 16_000;

    private readonly ContentFolder _content = new();

    [Theory]
    [InlineData("wav")]
    [InlineData("flac")]
    [InlineData("ogg")]
    public void RecordingReplacesASynthesizedClipTrimmedAndAtTheLoudnessOfSpeech(string format)
    {
        WriteRecording(format, Encode(QuietToneBetweenSilences(), format));
        _content.BuildAndMount(new SpeechClipStep());

        var clip = ContentPack.Load<AudioClip>("Activities/VoiceOver/Narrator/Cat")!;

        // The input lasts 2.5 seconds and peaks at 0.01. Trimming must leave little more than the
        // 0.5 seconds of tone, and the gain must be at least tenfold to reach 0.1.
        Assert.InRange(clip.Length, 0.5, 0.65);
        Assert.InRange(clip.Data.ToArray().Max(), 0.1f, 0.7f);
    }

    [Theory]
    [InlineData("wav")]
    [InlineData("flac")]
    public void DamagedRecordingIsReportedWithItsName(string format)
    {
        if (format != "wav")
            TestFilm.RequireFfmpeg();
        // Three bytes are too few for the header of either format, so decoding has to fail.
        WriteRecording(format, [1, 2, 3]);
        var problem = Assert.Single(_content.Build(new SpeechClipStep()).Problems);
        Assert.StartsWith($"content/assets/Activities/VoiceOver/Narrator/cat.{format}: ", problem.ToString());
    }

    [Fact]
    public void SynthesizedSentencesAreSeparatedByAPause() =>
        Assert.InRange(LongestPause(SynthesizedSpeech.Say("Ada has a banana. Is it yellow?")), 0.45, 0.7);

    [Fact]
    public void SynthesizedNoisesAreNotSpelledLetterByLetter() => Assert.InRange(SynthesizedSpeech.Say("Brr!").Length, 0.3, 0.7);

    public override void Dispose()
    {
        _content.Dispose();
        base.Dispose();
    }

    private void WriteRecording(string format, byte[] recording)
    {
        _content.Write("sounds/cast.json", "{}");
        _content.Write("sounds/mix.json", """{ "loudness": { "voice": -18 }, "rules": {} }""");
        // The clip is loaded by the member name "Cat", while the file is called "cat", which is
        // also how a problem names it.
        _content.Write("tables/asset-keys.json", """
            { "enumerations": [ { "type": "Client.Assets.Activities.VoiceOver.Narrator", "members": [ { "member": "Cat", "assetType": "audioClip" } ] } ],
              "paths": [], "scenes": [] }
            """);
        _content.Write($"assets/Activities/VoiceOver/Narrator/cat.{format}", recording);
    }

    private static byte[] Encode(float[] samples, string format)
    {
        var wave = WaveFile.Write(samples, 1, Frequency);
        if (format == "wav")
            return wave;
        TestFilm.RequireFfmpeg();
        // The wave enters through standard input and the result leaves through standard output.
        // The format is both the file extension and the name by which ffmpeg knows the container.
        return ExternalProgram.RunWith(wave, "ffmpeg", "ffmpeg", "-v", "error", "-i", "pipe:0", "-f", format, "pipe:1");
    }

    /// <summary>Half a second of a quiet tone, with one second of silence on both sides.</summary>
    private static float[] QuietToneBetweenSilences() =>
        [.. Enumerable.Range(0, Frequency * 5 / 2).Select(static frame => frame is >= Frequency and < Frequency * 3 / 2 ? 0.01f * MathF.Sin(frame * 0.2f) : 0)];

    /// <summary>The seconds of the longest silence.</summary>
    private static double LongestPause(AudioClip clip)
    {
        var longest = 0;
        var silent = 0;
        foreach (var sample in clip.Data)
        {
            // One sample at 0.01 or above ends a run. Silence at the start or end of the clip
            // counts as well.
            silent = Math.Abs(sample) < 0.01f ? silent + 1 : 0;
            longest = Math.Max(longest, silent);
        }

        return (double)longest / clip.Frequency;
    }
}
