using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using GameEngine;
using Tech.Speech;
using Tech.Speech.Recognizers.Sphinx;
using Tests.Support;
using Xunit;

namespace Tests.Speech;

public sealed class SpeechRecognitionTests : SpeechTestBase
{
    /// <summary>Recognises another list of words first, whose grammar must not affect the second recognition.</summary>
    [Theory]
    [InlineData("tiger dog yellow apple", "TIGER | DOG | YELLOW | APPLE", "tiger", 0)]
    [InlineData("Tiger DOG blorple apple", "TIGER | DOG | APPLE", "tiger", 1)]
    [InlineData("blorple", "", "", 1)]
    [InlineData(");public", "", "", 1)]
    [InlineData("", "", "", 0)]
    public void SpeechRecognitionExpectsOnlyWordsOfItsDictionary(string expected, string words, string recognised, int errors)
    {
        Load();
        var clip = Say("tiger");
        Assert.Equal("tiger", Assert.Single(Recognition.Process(clip, ["tiger", "elephant", "window"])!).Word);
        var results = Recognition.Process(clip, expected.Split(' ', StringSplitOptions.RemoveEmptyEntries))!;
        Assert.Equal(words, SphinxWrapper.WordList);
        Assert.Equal(recognised, string.Join(' ', results.Select(static result => result.Word)));
        Assert.Equal(errors, TakeErrors().Count);
    }

    /// <param name="britishSounds">The British pronunciation in the notation of the speech synthesizer.</param>
    [Theory]
    [InlineData("six", null)]
    [InlineData("blue", null)]
    [InlineData("ball", null)]
    [InlineData("scissors", null)]
    [InlineData("fork", null)]
    [InlineData("fork", "f ao1 k")]
    [InlineData("hammer", null)]
    [InlineData("hammer", "hh ae1 m ax0")]
    [InlineData("pear", "p eh1 ax0")]
    [InlineData("bath", "b aa1 th")]
    public void SpeechRecognitionTellsWordsApartInBritishAndAmericanEnglish(string word, string? britishSounds)
    {
        string[] others = ["ten", "pink", "doll", "horse", "flower", "key", "camel", "head", "bee"];
        Load();
        var clip = SynthesizedSpeech.Say(word, britishSounds == null ? null : $"{word} nil : {britishSounds}");
        Assert.Equal(word, Assert.Single(Recognition.Process(clip, [word, .. others])!).Word);
        Assert.DoesNotContain(Recognition.Process(clip, others)!, result => Recognition.GetSpeakingAccuracy(word, [result]) > 0.6f);
    }

    [Theory]
    [InlineData("car", "K AA R", "K AA")]
    [InlineData("pear", "P EH R", "P EH AH")]
    [InlineData("hammer", "HH AE M ER", "HH AE M AH")]
    [InlineData("carrot", "K AE R AH T", "K EH R AH T")]
    [InlineData("zebra", "Z IY B R AH", "Z EH B R AH")]
    public void SpeechDictionaryHasBritishAndAmericanPronunciations(string word, params string[] phonemes)
    {
        Load();
        Assert.Equal(phonemes, Recognition.StringToPhonemes(word));
    }

    /// <param name="isLocked">Whether another program has locked the file, instead of having cut off its end.</param>
    [Theory]
    [InlineData("AcousticModel/mdef", false)]
    [InlineData("AcousticModel/sendump", false)]
    [InlineData("AcousticModel/sendump", true)]
    [InlineData("dictionary.dic", false)]
    public void DamagedSpeechModelIsReportedAndRecognisesNothing(string name, bool isLocked)
    {
        using var file = new FileStream(Path.Combine(ModelFolder, name), FileMode.Open, FileAccess.Write, isLocked ? FileShare.None : FileShare.ReadWrite);
        if (!isLocked)
            file.SetLength(file.Length - 1000);
        var recognizer = Load();
        Assert.Contains(name, Assert.Single(TakeErrors()));
        Assert.True(recognizer.Ready);
        Assert.False(SphinxWrapper.IsInitialized);
        Assert.Empty(Recognition.Process(Say("cat"), ["cat"])!);
        Assert.Equal("cat", new RecognitionResult("Cat").PhonemeString);
    }

    [Fact]
    public void SpeechModelIsCopiedOnceAndItsDecoderIsShared()
    {
        var first = Load();
        var copy = Path.Combine(Application.PersistentFolder, SphinxModelFiles.Folder);
        Assert.All(SphinxModelFiles.Names, name =>
            Assert.Equal(File.ReadAllBytes(Path.Combine(ModelFolder, name)), File.ReadAllBytes(Path.Combine(copy, name))));
        // The model is damaged now, but a second recogniser does not read it again.
        File.WriteAllText(Path.Combine(ModelFolder, "AcousticModel/feat.params"), "");
        Assert.Same(first.Pronunciations, Load().Pronunciations);
    }

    [Fact]
    public void SpeechRecogniserWhoseLoadingIsDeletedNeverBecomesReady()
    {
        var recognizer = new SphinxRecognizer();
        recognizer.Loading.Delete();
        StepFrame();
        Assert.False(recognizer.Ready);
        Assert.Null(recognizer.Process(Say("cat"), ["cat"]));
        Assert.Throws<InvalidOperationException>(static () => Recognition.StartListening(1));
        // The model's files must stay until the worker has read them, and recognisers open them one after the other.
        Load();
    }

    [Fact]
    public void SpeechLibraryReportsWholeLines()
    {
        Load();
        var lines = new List<string>();
        SphinxWrapper.RegisterDebugCallback(lines.Add);
        SphinxWrapper.AddWord("BLORPLE", "B L NOPHONE");
        SphinxWrapper.RegisterDebugCallback(static _ => { });

        Assert.Matches(@"^ERROR: ""\w+\.c"", line \d+: .*NOPHONE", Assert.Single(lines));
        TakeErrors();
    }

    [Fact]
    public void SilenceAndVeryShortClipsAreNotRecognisedAsWords()
    {
        Load();
        Assert.Empty(Recognition.Process(AudioClip.Create("silence", 16_000, 1, 16_000), ["cat", "dog", "elephant"])!);
        Assert.Empty(Recognition.Process(AudioClip.Create("short", 1_000, 1, 16_000), ["cat"])!);
    }

    [Fact]
    public void RepeatedRecordingsAreRecognisedAlikeAndLeaveNoFiles()
    {
        Load();
        var file = Path.Combine(ModelFolder, "tiger.wav");
        File.WriteAllBytes(file, WaveFile.Write(Say("tiger").Data, 1, Recognition.SampleRate));
        var before = PersistentFiles();
        Microphone.UseFile(file);
        for (var i = 0; i < 10; i++)
        {
            Assert.Equal(Recognition.RecordState.OK, Recognition.StartListening(2));
            Assert.Throws<InvalidOperationException>(static () => Recognition.StartListening(2));
            for (var frame = 0; frame < 90; frame++)
                StepFrame();
            var clip = Recognition.StopListening()!;
            Assert.False(Recognition.Listening);
            Assert.Equal(1.5f, Recognition.LastAudioClipDuration, 0.01f);
            Assert.Equal("T AY G ER", Assert.Single(Recognition.Process(clip, ["tiger", "dog", "yellow", "apple"])!).PhonemeString);
        }

        Assert.Null(Recognition.StopListening());
        Assert.Equal(before, PersistentFiles());
    }

    private static string[] PersistentFiles() =>
        [.. Directory.EnumerateFiles(Application.PersistentFolder, "*", SearchOption.AllDirectories).Order()];
}
