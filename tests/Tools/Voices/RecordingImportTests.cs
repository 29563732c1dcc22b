/*
 * Imports small generated sound files and reads the resulting recordings back, to check trimming,
 * loudness, pauses and the reporting of unusable files. A helper writes the sound and a list that
 * pairs it with its text, runs the import on that folder and decodes what the store then finds.
 */
using System;
using System.IO;
using System.Linq;
using GameEngine;
using Tests.ContentBuilder;
using Tests.Support;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Voices;

/// <summary>Tests how people's own sound files become recordings.</summary>
public sealed class RecordingImportTests : IDisposable
{
    private const int Frequency = 16_000;

    private readonly ContentFolder _content = new();
    private readonly TemporaryFolder _files = new();

    public RecordingImportTests()
    {
        _content.Write("sounds/cast.json", """{ "narrator": { "voice": "any" } }""");
        _content.Write("sounds/mix.json", """{ "loudness": { "voice": -18 }, "rules": {} }""");
    }

    [Theory]
    [InlineData("wav")]
    [InlineData("flac")]
    [InlineData("ogg")]
    public void FileIsTrimmedAndGetsTheLoudnessOfSpeech(string format)
    {
        // The file lasts 1 + 0.5 + 0.1 + 1 = 2.6 s, so nearly all of its silence must go. The peak
        // has to rise from 0.01 to at least 0.1.
        var clip = Import("cat", format, Encode(QuietTones(1), format));
        Assert.InRange(clip.Length, 0.6, 0.75);
        Assert.InRange(clip.Data.ToArray().Max(), 0.1f, 0.7f);
    }

    /// <summary>
    /// The tones are 0.1 s apart, so trimming alone would leave about 1.2 to 1.35 s. The expected
    /// length shows that the gap between the two sentences is widened.
    /// </summary>
    [Fact]
    public void SentencesAreSeparatedByAPause() => Assert.InRange(Import("One. Two.", "wav", Encode(QuietTones(2), "wav")).Length, 1.6, 1.75);

    [Theory]
    [InlineData("wav")]
    [InlineData("flac")]
    public void DamagedFileIsReportedWithItsName(string format)
    {
        if (format != "wav")
            TestFilm.RequireFfmpeg();
        var fault = Assert.Throws<ContentException>(() => Import("cat", format, [1, 2, 3]));
        Assert.StartsWith(Path.Combine(_files.Path, $"mine.{format}: "), fault.Message);
    }

    [Fact]
    public void SilentFileReplacesNoRecording()
    {
        // This recording has to survive the failed import below, which uses the same text and file
        // name.
        Import("cat", "wav", Encode(QuietTones(1), "wav"));
        Assert.Throws<ContentException>(() => Import("cat", "wav", Encode(new float[Frequency], "wav")));
        Assert.True(new RecordingStore(SoundSources.In(_content.Sources)).Find(new Utterance("narrator", "cat"))!.Decode().Data.ToArray().Max() > 0);
    }

    public void Dispose()
    {
        _content.Dispose();
        _files.Dispose();
    }

    private AudioClip Import(string text, string format, byte[] file)
    {
        File.WriteAllBytes(Path.Combine(_files.Path, $"mine.{format}"), file);
        File.WriteAllText(Path.Combine(_files.Path, "lines.tsv"), $"mine.{format}\t{text}\n");
        var utterance = new Utterance("narrator", text);
        var recordings = new RecordingFolder(_content.Sources);
        // Run returns the number of imported recordings. Faults in the file are thrown from here,
        // before anything is read back.
        Assert.Equal(1, RecordingImport.Run(recordings, "narrator.en-UK", _files.Path, [utterance]));
        return new RecordingStore(recordings.Sources).Find(utterance)!.Decode();
    }

    private static byte[] Encode(float[] samples, string format)
    {
        var wave = WaveFile.Write(samples, 1, Frequency);
        if (format == "wav")
            return wave;
        TestFilm.RequireFfmpeg();
        // Sends the wave through the standard input of ffmpeg and takes the converted file from
        // its standard output.
        return ExternalProgram.RunWith(wave, "ffmpeg", "ffmpeg", "-v", "error", "-i", "pipe:0", "-f", format, "pipe:1");
    }

    /// <summary>Quiet tones of half a second, separated by a tenth of a second, with one second of silence on both sides.</summary>
    private static float[] QuietTones(int count)
    {
        const int Tone = Frequency / 2;
        var silence = new float[Frequency];
        var tone = Enumerable.Range(0, Tone).Select(static frame => 0.01f * MathF.Sin(frame * 0.2f));
        return [.. silence, .. Enumerable.Repeat(tone.Concat(new float[Frequency / 10]), count).SelectMany(static part => part), .. silence];
    }
}
