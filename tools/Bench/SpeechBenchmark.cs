using System;
using System.Collections;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using GameEngine;
using Tech.Flow;
using Tech.Speech;
using Tech.Speech.Recognizers.Sphinx;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;
using WrenfoldTools.Sound;
using WrenfoldTools.Speech;

namespace WrenfoldTools.Bench;

/// <summary>Measures how soon the speech recogniser is ready, how long it needs for an answer, and how many words it misses.</summary>
public sealed class SpeechBenchmark : Benchmark
{
    private const int SpokenWords = 70;
    private const int Choices = 8;
    private const int WarmUpFrames = 30;

    /// <summary>The speakers, and how many of their words the recogniser may miss. Only the narrator has recorded single words.</summary>
    private static readonly (string Speaker, int MissedLimit)[] Speakers = [("narrator", 8), ("tutor", 8), ("girl", 18), ("boy", 18)];

    private double _readySeconds;
    private double _longestFrame;

    public override string Area => "speech";

    public override IEnumerable<Figure> Measure()
    {
        var build = SoundCommand.OpenBuild();
        var words = WordCatalog.Read(ContentContext.OfProject).Select(static row => row.Word)
            .Where(static word => !word.Contains(' ')).Distinct().Take(SpokenWords).ToArray();
        var clips = Speakers.ToDictionary(static speaker => speaker.Speaker, speaker => words.AsParallel().AsOrdered()
            .Select(word => SimulatedRecording.Create(build.Say(new Utterance(speaker.Speaker, word)))).ToArray());

        using var host = new SpeechRecognitionHost();
        var memory = Memory();
        _ = new Coroutine(() => WatchFrames(host.Engine));
        host.Engine.Run();
        yield return new Figure("The recogniser, from construction to ready", _readySeconds, 1, "s");
        yield return new Figure("Longest frame while the recogniser loads", _longestFrame, 5, "ms");
        yield return new Figure("Decoder and tables in memory", (Memory() - memory) / 1e6, 100, "MB");

        var fiveSeconds = CreateFiveSeconds(clips["narrator"]);
        var recognition = Stopwatches.MedianMilliseconds(() => Recognition.Process(fiveSeconds, words.Take(Choices)));
        yield return new Figure("Five seconds against eight words", recognition, 60, "ms");

        // "Either" has four pronunciations, so twelve of them have millions. The program compares only the first 4,096.
        var sentence = string.Join(' ', Enumerable.Repeat("either", 12)) + " butterfly";
        var heard = new List<RecognitionResult> { new("x", Recognition.StringToPhonemes(sentence)[0]) };
        var comparison = Stopwatches.MedianMilliseconds(() => Recognition.DidSay(sentence, heard));
        yield return new Figure("A sentence with millions of pronunciations", comparison, 60, "ms");

        foreach (var (speaker, missedLimit) in Speakers)
        {
            var title = $"Words of {words.Length} missed when the {speaker} says them, each among {Choices}";
            yield return new Figure(title, CountMissed(words, clips[speaker]), missedLimit, "words");
        }
    }

    /// <summary>Creates a recording of five seconds, with a word at the beginning of each of the first four.</summary>
    private static AudioClip CreateFiveSeconds(AudioClip[] words)
    {
        var recording = AudioClip.Create("five seconds", 5 * Recognition.SampleRate, 1, Recognition.SampleRate);
        for (var second = 0; second < 4; second++)
            recording.SetData(words[second].Data, second * Recognition.SampleRate);
        return recording;
    }

    /// <summary>Counts the words that the recogniser misses when it has to choose each from a few.</summary>
    private static int CountMissed(string[] words, AudioClip[] clips) => words.Index().Count(word =>
    {
        var choices = words.Concat(words).Skip(word.Index).Take(Choices);
        return Recognition.Process(clips[word.Index], choices)?.Exists(result => result.Word == word.Item) != true;
    });

    private IEnumerator WatchFrames(EngineHost engine)
    {
        // The first frames are slow because the engine's code is still being compiled. The program does not create its recogniser that early either.
        for (var i = 0; i < WarmUpFrames; i++)
            yield return null;

        var start = Stopwatch.GetTimestamp();
        var frameStart = start;
        var recognizer = new SphinxRecognizer();
        while (!recognizer.Ready)
        {
            yield return null;
            _longestFrame = Math.Max(_longestFrame, Stopwatch.GetElapsedTime(frameStart).TotalMilliseconds);
            frameStart = Stopwatch.GetTimestamp();
        }

        _readySeconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        engine.Quit();
    }

    private static long Memory()
    {
        GC.Collect();
        return Environment.WorkingSet;
    }
}
