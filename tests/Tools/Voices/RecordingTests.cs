using System;
using System.Linq;
using GameEngine;
using Tests.ContentBuilder;
using Tests.Support;
using WrenfoldTools.Code;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Voices;

/// <summary>Tests how the content build finds the recordings of spoken lines, and what it does without one.</summary>
public sealed class RecordingTests : EngineTest
{
    private const string Cat = "Activities/VoiceOver/Narrator/Cat";

    private readonly ContentFolder _content = new();

    public RecordingTests()
    {
        _content.Write("sounds/cast.json", """{ "narrator": { "voice": "any" } }""");
        _content.Write("sounds/mix.json", """{ "loudness": { "voice": -18 }, "rules": {} }""");
        _content.Write("tables/asset-keys.json", """
            { "enumerations": [ { "type": "Client.Assets.Activities.VoiceOver.Narrator", "members": [
                { "member": "Cat", "assetType": "audioClip" }, { "member": "Hello", "assetType": "audioClip" } ] } ],
              "paths": [], "scenes": [] }
            """);
    }

    [Fact]
    public void RecordedLineIsPackedAsItIsAndOthersAreCounted()
    {
        var british = Record("cat", Cultures.British, seconds: 0.7);
        Record("hello", Cultures.American, seconds: 0.9);

        var report = _content.Build(new SpeechClipStep(), new RecordingCountStep());
        ContentPack.Mount(System.IO.Path.Combine(_content.Output, "content.pack"));

        Assert.Equal(AudioClip.Decode(british).Data.ToArray(), ContentPack.Load<AudioClip>(Cat)!.Data.ToArray());
        Assert.Contains("without a recording: 1.", Assert.Single(report.Notes));
    }

    [Fact]
    public void LinesInOtherLanguagesAreOnlyCountedIfTheLanguageHasRecordings()
    {
        _content.Write("sounds/cast.json", """{ "tutor.es": { "espeak": "es" }, "tutor.vi": { "espeak": "vi" } }""");
        _content.Write("utterances/tutor", "tutor.es\ten-UK\t¡Hola!\t\ntutor.es\ten-UK\t¡Muy bien!\t\ntutor.vi\ten-UK\tXin chào!\t\n");
        Record("¡Hola!", Cultures.British, seconds: 0.7, speaker: "tutor.es");
        Assert.Contains("without a recording: 1.", Assert.Single(_content.Build(new RecordingCountStep()).Notes));
    }

    [Fact]
    public void FileAtThePathOfAClipTakesPrecedenceOverTheRecordingOfItsText()
    {
        Record("cat", Cultures.British, seconds: 0.7);
        _content.Write("assets/Activities/VoiceOver/Narrator/cat.wav", WaveFile.Write(Tone(1.5), 1, Recording.Frequency));
        _content.BuildAndMount(new SpeechClipStep());
        Assert.InRange(ContentPack.Load<AudioClip>(Cat)!.Length, 1.4, 1.7);
    }

    [Fact]
    public void DamagedRecordingsAreReportedWithTheirFile()
    {
        var file = RecordingStore.FileOf(new Utterance("narrator", "cat"));
        _content.Write(file, [1, 200, 200, 1]);
        Assert.StartsWith($"content/{file}: ", Assert.Single(_content.Build(new SpeechClipStep()).Problems).ToString());
    }

    public override void Dispose()
    {
        _content.Dispose();
        base.Dispose();
    }

    private static float[] Tone(double seconds) =>
        [.. Enumerable.Range(0, (int)(seconds * Recording.Frequency)).Select(static frame => 0.3f * MathF.Sin(frame * 0.1f))];

    /// <summary>Writes the recording of a text, and returns its Ogg file.</summary>
    private byte[] Record(string text, string culture, double seconds, string speaker = "narrator")
    {
        var clip = AudioClip.Create("", Tone(seconds), 1, Recording.Frequency);
        var recording = Recording.Create(text, "", clip.Samples, SoundPacker.EncodeSpeech(clip, -18));
        _content.Write(RecordingStore.FileOf(new Utterance(speaker, text, culture)), RecordingFile.Write([recording]));
        return recording.ToOgg();
    }
}
