/*
 * Runs recordings and synthetic sounds through Recognition and the real Sphinx decoder, and checks
 * what is heard, refused or reported. A typical test calls Load first, which steps frames until
 * the recogniser has finished loading, then makes a clip with Say and passes it to
 * Recognition.Process or ProcessAnswer with the words to expect. Other tests damage or lock the
 * test's own model copy before loading, or delete the loading itself. The decoder behind
 * SphinxWrapper is static and shared by recognisers, so earlier calls can influence later ones,
 * and several tests check just that.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using GameEngine;
using Tech.Speech;
using Tech.Speech.Recognizers.Sphinx;
using Tests.Support;
using WrenfoldTools.Code;
using Xunit;

namespace Tests.Speech;

public sealed class SpeechRecognitionTests : SpeechTestBase
{
    /// <summary>Recognises another list of words first, whose grammar must not affect the second recognition.</summary>
    [Theory]
    [InlineData("tiger dog yellow apple", "tiger", 0)]
    [InlineData("Tiger DOG blorple apple", "tiger", 1)]
    [InlineData("blorple", "", 1)]
    [InlineData(");public", "", 1)]
    [InlineData("", "", 0)]
    public void SpeechRecognitionExpectsOnlyWordsOfItsDictionary(string expected, string recognised, int errors)
    {
        Load();
        var clip = Say("tiger");
        Assert.Equal("tiger", Assert.Single(Recognition.Process(clip, ["tiger", "elephant", "window"])!).Word);
        var results = Recognition.Process(clip, expected.Split(' ', StringSplitOptions.RemoveEmptyEntries))!;
        Assert.Equal(recognised, string.Join(' ', results.Select(static result => result.Word)));
        // An unknown word costs one logged error but does not spoil the rest of the list: "Tiger
        // DOG blorple apple" still recognises "tiger" and reports one error. The text ");public"
        // must be treated as such a word too, and not as grammar syntax.
        var logged = TakeErrors();
        Assert.True(logged.Count == errors, string.Join('\n', logged));
    }

    [Theory]
    [InlineData("six", Cultures.British)]
    [InlineData("scissors", Cultures.British)]
    [InlineData("fork", Cultures.American)]
    [InlineData("shirt", Cultures.American)]
    [InlineData("shirt", Cultures.British)]
    [InlineData("hammer", Cultures.American)]
    [InlineData("hammer", Cultures.British)]
    [InlineData("pear", Cultures.British)]
    [InlineData("bath", Cultures.British)]
    public void SpeechRecognitionTellsWordsApartInBritishAndAmericanEnglish(string word, string culture)
    {
        string[] others = ["ten", "pink", "doll", "horse", "flower", "key", "camel", "head", "bee"];
        Load();
        var clip = MicrophoneSpeech.Say(word, culture: culture);
        Assert.Equal(word, Assert.Single(Recognition.Process(clip, [word, .. others])!).Word);
        // The clip is heard again with the right word missing from the list. The decoder may then
        // return a wrong word, but it must not score above 0.6 as the word that was really said.
        Assert.DoesNotContain(Recognition.Process(clip, others)!, result => Recognition.GetSpeakingAccuracy(word, [result]) > 0.6f);
    }

    /// <summary>The same decoder hears all sentences. It adapts to each of them, which must not make it misunderstand the later ones.</summary>
    /// <param name="raise">The factor by which the child's voice is higher than that of the recorded student.</param>
    [Theory]
    [InlineData(1)]
    [InlineData(1.08)]
    public void SpeechRecognitionUnderstandsChildrenAndRefusesWrongAnswers(double raise)
    {
        string[] words =
        [
            "cat", "dog", "cow", "pig", "duck", "horse", "sheep", "ball", "car", "train", "robot", "teddy", "doll", "kite", "drum", "fish", "bird", "hen",
            "frog", "rabbit",
        ];
        // The seed comes from the factor, so a case has the same order in every run. The order
        // matters, because it decides what the decoder has adapted to before a word and which
        // wrong picture the word is tested against.
        new Random((int)(raise * 100)).Shuffle(words);
        Load();
        var misunderstood = new List<string>();
        var wronglyAccepted = new List<string>();
        foreach (var (index, word) in words.Index())
        {
            var student = MicrophoneSpeech.Say($"It's a {word}.", "student");
            // Declaring the same samples at a higher rate makes them play faster and higher. With
            // a factor of 1.08, one second of speech lasts about 0.93 seconds, and resampling then
            // brings the clip back to the rate the decoder expects.
            var faster = AudioClip.Create("", student.Data.ToArray(), 1, (int)(Recognition.SampleRate * raise));
            var clip = AudioClip.Create("", Resampler.ToMono(faster, Recognition.SampleRate), 1, Recognition.SampleRate);
            if (!Hears(clip, word))
                misunderstood.Add(word);
            // The next word in the shuffled list serves as the wrong picture, and the remainder
            // wraps the last word round to the first. The word really said is then among the other
            // answers, so the decoder has a better choice than the picture.
            var picture = words[(index + 1) % words.Length];
            if (Hears(clip, picture))
                wronglyAccepted.Add($"{word} for {picture}");
        }

        // Some words sound nearly alike, such as "ball" and "doll".
        Assert.True(misunderstood.Count <= 1, string.Join(", ", misunderstood));
        Assert.True(wronglyAccepted.Count <= 1, string.Join(", ", wronglyAccepted));

        // The answers for the expected word are left out of the others, so that no phrase is both
        // right and wrong. A result must equal the word itself, so hearing no more than "it's a"
        // does not count.
        bool Hears(AudioClip clip, string expected)
        {
            var others = words.Where(word => word != expected).SelectMany(Answers);
            return Recognition.ProcessAnswer(clip, Answers(expected), others)!.Exists(result => result.Word == expected);
        }

        static string[] Answers(string word) => [$"it's a {word}", word];
    }

    [Fact]
    public void ClapsAndBreathAreNotRecognisedAsWords()
    {
        Load();
        var random = new Random(1);
        foreach (var fadeSeconds in new[] { 0.02, 0.1, 0.5 })
        {
            // Two seconds of noise hold two bursts, because the remainder restarts the fading
            // after one second. A fade of 0.02 seconds gives a sharp clap, which drops to under 1
            // % after 0.1 seconds. With 0.5 seconds the noise sounds like a breath and still has
            // about 14 % of its strength when the second burst begins.
            var samples = new float[2 * Recognition.SampleRate];
            for (var i = 0; i < samples.Length; i++)
            {
                var seconds = i % Recognition.SampleRate / (double)Recognition.SampleRate;
                samples[i] = (float)((random.NextDouble() - 0.5) * Math.Exp(-seconds / fadeSeconds));
            }

            Assert.Empty(Recognition.ProcessAnswer(AudioClip.Create("noise", samples, 1, Recognition.SampleRate), ["fish"], ["cat", "hen"])!);
        }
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
        // The comparison includes the order of the pronunciations, with the one ending in "R" or
        // "ER" first where the two differ in that.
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
        // The file must be damaged or locked before Load reads it. The stream stays open to the
        // end of the method, so the lock lasts during loading, while the shared mode lets the
        // cut-off file be read.
        using var file = new FileStream(Path.Combine(ModelFolder, name), FileMode.Open, FileAccess.Write, isLocked ? FileShare.None : FileShare.ReadWrite);
        if (!isLocked)
            file.SetLength(file.Length - 1000);
        var recognizer = Load();
        Assert.Contains(name, Assert.Single(TakeErrors()));
        // A failed load still ends in a ready recogniser without a decoder. Game code that waits
        // for Ready therefore goes on, and Process returns an empty list instead of null.
        Assert.True(recognizer.Ready);
        Assert.False(SphinxWrapper.IsInitialized);
        Assert.Empty(Recognition.Process(Say("cat"), ["cat"])!);
        // Without a dictionary, a word stands for its own pronunciation.
        Assert.Equal("cat", new RecognitionResult("Cat").PhonemeString);
    }

    [Fact]
    public void SpeechModelIsCopiedToTheFolderForSavedData()
    {
        Load();
        var copy = Path.Combine(Application.PersistentFolder, SphinxModelFiles.Folder);
        // The model is compared byte by byte, so a copy that is incomplete or has other contents
        // fails.
        Assert.All(SphinxModelFiles.Names, name =>
            Assert.Equal(File.ReadAllBytes(Path.Combine(ModelFolder, name)), File.ReadAllBytes(Path.Combine(copy, name))));
    }

    [Fact]
    public void SecondSpeechRecogniserSharesTheDecoderOfTheFirst()
    {
        var first = Load();
        // The model is damaged now, but the second recogniser does not read it again.
        File.WriteAllText(Path.Combine(ModelFolder, "AcousticModel/feat.params"), "");
        Assert.Same(first.Pronunciations, Load().Pronunciations);
    }

    [Fact]
    public void SpeechRecogniserWhoseLoadingIsDeletedNeverBecomesReady()
    {
        var recognizer = new SphinxRecognizer();
        // Deleting before the first frame means that the recogniser never gets to its ready state,
        // although its worker may already run. Process then returns null, unlike the empty list of
        // a ready recogniser that heard nothing.
        recognizer.Loading.Delete();
        StepFrame();
        Assert.False(recognizer.Ready);
        Assert.Null(recognizer.Process(Say("cat"), ["cat"]));
        Assert.Throws<InvalidOperationException>(static () => Recognition.StartListening(1));
        // The worker goes on, and the test must not delete the model before it has finished.
        // Once the decoder runs, a second recogniser has to wait for that worker.
        RealTimeWait.Until(static () => SphinxWrapper.IsInitialized);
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

        // NOPHONE is no phoneme of the model, so the library rejects the word. Exactly one entry
        // may arrive, which proves that the message is not handed over in pieces.
        Assert.Matches(@"^ERROR: ""\w+\.c"", line \d+: .*NOPHONE", Assert.Single(lines));
        ClaimErrors("rejects the word BLORPLE");
    }

    [Fact]
    public void SilenceIsNotRecognisedAsAWord()
    {
        Load();
        // The clip has 16,000 samples at 16,000 Hz, so it is one second long and cannot be refused
        // for being too short.
        Assert.Empty(Recognition.Process(AudioClip.Create("silence", 16_000, 1, 16_000), ["cat", "dog", "elephant"])!);
    }

    [Fact]
    public void SpeechRecogniserIgnoresRecordingsBelowATenthOfASecond()
    {
        var recognizer = Load();
        string[] words = ["tiger", "elephant", "window"];
        var clip = Say("tiger");
        // 1,500 samples at 16,000 Hz last about 0.094 seconds, just below the limit of 1,600
        // samples. Going through Recognition stores this length, which the direct calls to the
        // recogniser below then meet.
        Recognition.Process(AudioClip.Create("short", 1_500, 1, 16_000), words);
        // The length of the last recording counts, not that of the clip.
        Assert.Empty(recognizer.Process(clip, words)!);
        Assert.Empty(recognizer.ProcessAnswer(clip, words, [])!);
        // This call goes through Recognition again, which stores the length of the good clip, so
        // the same words are recognised.
        Assert.Equal("tiger", Assert.Single(Recognition.Process(clip, words)!).Word);
    }

    [Fact]
    public void RepeatedRecordingsAreRecognisedAlikeAndLeaveNoFiles()
    {
        Load();
        var file = Path.Combine(ModelFolder, "tiger.wav");
        File.WriteAllBytes(file, WaveFile.Write(Say("tiger").Data, 1, Recognition.SampleRate));
        // The list is taken after Load, because loading itself copies the model to the persistent
        // folder. Taken earlier, it would differ at the end even if recording left nothing behind.
        var before = PersistentFiles();
        Microphone.UseFile(file);
        for (var i = 0; i < 10; i++)
        {
            Assert.Equal(Recognition.RecordState.OK, Recognition.StartListening(2));
            Assert.Throws<InvalidOperationException>(static () => Recognition.StartListening(2));
            // 90 frames give a recording of 1.5 seconds, so a step stands for 1/60 second. If the
            // frame time of the test host changes, the duration below changes with it.
            for (var frame = 0; frame < 90; frame++)
                StepFrame();
            var clip = Recognition.StopListening()!;
            Assert.False(Recognition.Listening);
            Assert.Equal(1.5f, Recognition.LastAudioClipDuration, 0.01f);
            Assert.Equal("T AY G AH", Assert.Single(Recognition.Process(clip, ["tiger", "dog", "yellow", "apple"])!).PhonemeString);
        }

        // Stopping without a running recording returns null and does not throw.
        Assert.Null(Recognition.StopListening());
        Assert.Equal(before, PersistentFiles());
    }

    /// <summary>
    /// Sorting makes the two lists comparable, since the file system guarantees no order.
    /// </summary>
    private static string[] PersistentFiles() =>
        [.. Directory.EnumerateFiles(Application.PersistentFolder, "*", SearchOption.AllDirectories).Order()];
}
