/*
 * Checks when a spoken line counts as recorded, missing or outdated, which recordings are removed,
 * and what the content build packs and reports. Tests write sources into a temporary content
 * folder, save a generated tone as the recording of an utterance, and then survey or build that
 * folder. A recording carries a description of the sources it was made from, so the order matters:
 * record first, change the sources afterwards.
 */
using System;
using System.IO;
using System.Linq;
using GameEngine;
using Tests.ContentBuilder;
using Tests.Support;
using WrenfoldTools.Code;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Voices;

/// <summary>Tests how the content build and the recorder find, compare and remove the recordings of what is said.</summary>
public sealed class RecordingTests : EngineTest
{
    private const string Cat = "Activities/VoiceOver/Narrator/Cat";
    private const string Mix = """{ "loudness": { "voice": -18 }, "rules": {} }""";
    private const string Pronunciations = "cat\tk ˈæ t\n";

    /// <summary>
    /// The narrator and the boy have a voice to record with, while the tutors have just an espeak
    /// language.
    /// </summary>
    private const string Cast = """
        { "narrator": { "voice": "any" }, "boy": { "voice": "any" }, "tutor.es": { "espeak": "es" }, "tutor.vi": { "espeak": "vi" } }
        """;
    private readonly ContentFolder _content = new();

    public RecordingTests()
    {
        _content.Write("sounds/cast.json", Cast);
        _content.Write("sounds/mix.json", Mix);
        _content.Write(PronunciationTable.File, Pronunciations);
        _content.Write("tables/asset-keys.json", """
            { "enumerations": [ { "type": "Client.Assets.Activities.VoiceOver.Narrator", "members": [
                { "member": "Cat", "assetType": "audioClip" }, { "member": "Hello", "assetType": "audioClip" } ] } ],
              "paths": [], "scenes": [] }
            """);
    }

    [Fact]
    public void RecordedLineIsPackedAsItIsAndEveryBuildNamesAMissingOne()
    {
        var recording = Record(new Utterance("narrator", "cat"));
        // A recording with the American culture does not serve the British line, so hello still
        // counts as missing below.
        Record(new Utterance("narrator", "hello", Cultures.American));

        // The second build finds nothing changed and must still repeat the note.
        for (var build = 0; build < 2; build++)
            Assert.Contains("1 without a recording, 0 outdated, such as \"narrator.en-UK: hello\"", Assert.Single(Build().Notes));

        ContentPack.Mount(Path.Combine(_content.Output, "content.pack"));
        Assert.Equal(recording.Decode().Data.ToArray(), ContentPack.Load<AudioClip>(Cat)!.Data.ToArray());
    }

    /// <summary>
    /// The Spanish tutor's line is due, but the Vietnamese one is not. Neither are the exclamation
    /// Brr! and the single sound /s/, although the narrator has a voice.
    /// </summary>
    [Theory]
    [InlineData("tutor.es: ¡Hola!, tutor.es: ¡Muy bien!, tutor.vi: Xin chào!", "tutor.es: ¡Hola!", "tutor.es: ¡Muy bien!")]
    [InlineData("narrator: cat, narrator: Brr!, narrator: /s/", "", "narrator: cat")]
    public void OnlyWhatCanBeRecordedIsMissing(string said, string recorded, string missing)
    {
        foreach (var utterance in Parse(recorded))
            Record(utterance);
        Assert.Equal(Parse(missing), Survey(said).Lines.Where(static line => line.IsDue).Select(static line => line.Utterance));
    }

    /// <summary>
    /// Just changes that affect this line make it outdated: the voice, its raise, the loudness or
    /// the sounds of cat. An espeak entry beside the voice or a row for dog leaves it as it is.
    /// </summary>
    [Theory]
    [InlineData("sounds/cast.json", Cast, false)]
    [InlineData("sounds/cast.json", """{ "narrator": { "voice": "other" } }""", true)]
    [InlineData("sounds/cast.json", """{ "narrator": { "voice": "any", "raise": 1.2 } }""", true)]
    [InlineData("sounds/cast.json", """{ "narrator": { "voice": "any", "espeak": "en" } }""", false)]
    [InlineData("sounds/mix.json", """{ "loudness": { "voice": -16 }, "rules": {} }""", true)]
    [InlineData(PronunciationTable.File, "cat\tk ˈɑː t\n", true)]
    [InlineData(PronunciationTable.File, "cat\tk ˈæ t\ndog\td ˈɒ ɡ\n", false)]
    public void RecordingIsOutdatedAfterAChangeToItsSources(string file, string text, bool isOutdated)
    {
        Record(new Utterance("narrator", "cat"));
        _content.Write(file, text);
        Assert.Equal(isOutdated, Survey("narrator: cat").Lines.Single().IsDue);
    }

    /// <summary>
    /// A recording is removed if its voice is selected, its line is no longer said and it could be
    /// made again. The third case meets all three conditions; each of the others fails one of them.
    /// </summary>
    [Theory]
    [InlineData("boy: Two toys", "boy.en-UK", "boy: Two toys", true)]
    [InlineData("boy: Two toys", "narrator.en-UK", "boy: Three toys", true)]
    [InlineData("boy: Two toys", "boy.en-UK", "boy: Three toys", false)]
    [InlineData("boy: Brr!", "boy.en-UK", "boy: Three toys", true)]
    [InlineData("tutor.vi: Xin chào!", "tutor.vi", "boy: Three toys", true)]
    public void RecordingsThatCannotBeMadeAgainAreKept(string recorded, string voice, string said, bool isKept)
    {
        var utterance = Parse(recorded).Single();
        Record(utterance);
        new RecordingFolder(_content.Sources).RemoveObsolete(Survey(said).Lines, name => name == voice);
        Assert.Equal(isKept, new RecordingStore(SoundSources.In(_content.Sources)).Find(utterance) != null);
    }

    [Fact]
    public void DamagedRecordingIsReportedWithItsFile()
    {
        var file = RecordingStore.FileOf(new Utterance("narrator", "cat"));
        _content.Write(file, [1, 200, 200, 1]);
        Assert.StartsWith($"content/{file}: ", Build().Problems[0].ToString());
    }

    public override void Dispose()
    {
        _content.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// Splits at a comma and a space, then at a colon and a space, so a text must contain neither.
    /// An empty string gives no utterances.
    /// </summary>
    private static Utterance[] Parse(string lines) =>
        [.. lines.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(static line => new Utterance(line.Split(": ")[0], line.Split(": ")[1]))];

    private WrenfoldTools.Content.ContentReport Build() => _content.Build(new SpeechClipStep(), new RecordingCountStep());

    /// <summary>
    /// Reads the sources anew on each call, so it sees what a test has written since the recording
    /// was made.
    /// </summary>
    private RecordingSurvey Survey(string said)
    {
        var sources = SoundSources.In(_content.Sources);
        return new RecordingSurvey(Parse(said), new RecordingSource(sources), new RecordingStore(sources));
    }

    private Recording Record(Utterance utterance)
    {
        var source = new RecordingSource(SoundSources.In(_content.Sources));
        var tone = Enumerable.Range(0, Recording.Frequency).Select(static frame => 0.3f * MathF.Sin(frame * 0.1f));
        var clip = AudioClip.Create("", [.. tone], 1, Recording.Frequency);
        // Stores the description of the sources as they are now. An utterance that cannot be
        // recorded gets an empty one, which lets tests save recordings that could not be made
        // again.
        var recording = RecordingEncoder.Encode(clip, utterance.Text, source.Loudness, source.CanRecord(utterance) ? source.Describe(utterance) : "");
        new RecordingFolder(_content.Sources).Save(utterance, recording);
        return recording;
    }
}
