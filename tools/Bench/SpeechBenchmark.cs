using System;
using System.Collections;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using GameEngine;
using Tech.Flow;
using Tech.Speech;
using Tech.Speech.Recognizers.Sphinx;
using WrenfoldTools.Sound;
using WrenfoldTools.Speech;

namespace WrenfoldTools.Bench;

/// <summary>How soon the program listens, how long it thinks about an answer, and how many words it understands.</summary>
public sealed class SpeechBenchmark : Benchmark
{
    private const int Spoken = 70;
    private const int Choices = 8;
    private const int FramesBefore = 30;

    /// <summary>Each of the four says seventy words; so many may be missed.</summary>
    private static readonly (string Speaker, int Missed)[] Speakers = [("narrator", 8), ("tutor", 8), ("girl", 18), ("boy", 18)];

    private double _ready;
    private double _longest;

    public override string Area => "speech";

    public override IEnumerable<Figure> Measure()
    {
        var build = SoundCommand.OpenBuild();
        var words = File.ReadLines("content/words.tsv").Where(static line => !line.StartsWith('#')).Select(static line => line.Split('\t')[2])
            .Where(static word => !word.Contains(' ')).Distinct().Take(Spoken).ToArray();
        var clips = Speakers.ToDictionary(static speaker => speaker.Speaker, speaker => words.AsParallel().AsOrdered()
            .Select(word => SpokenClip.Record(build.Speech.Speak(build.Cast[speaker.Speaker], word))).ToArray());

        using var host = new ListeningHost();
        var memory = Memory();
        _ = new Coroutine(() => WatchFrames(host.Engine));
        host.Engine.Run();
        yield return new Figure("From construction to ready", _ready, 1, "s");
        yield return new Figure("Longest frame meanwhile", _longest, 5, "ms");
        yield return new Figure("Decoder and tables in memory", (Memory() - memory) / 1e6, 100, "MB");

        var long5 = AudioClip.Create("five seconds", 5 * Recognition.SampleRate, 1, Recognition.SampleRate);
        for (var i = 0; i < 4; i++)
            long5.SetData(clips["narrator"][i].Data, i * Recognition.SampleRate);
        var recognition = Stopwatches.MedianMilliseconds(() => Recognition.Process(long5, words.Take(Choices)));
        yield return new Figure("Five seconds against eight words", recognition, 60, "ms");

        // Twelve words with two pronunciations make 4,096 spellings.
        var sentence = string.Join(' ', Enumerable.Repeat("either", 12)) + " butterfly";
        var heard = new List<RecognitionResult> { new("x", Recognition.StringToPhonemes(sentence)[0]) };
        yield return new Figure("A sentence with 4,096 spellings", Stopwatches.MedianMilliseconds(() => Recognition.DidSay(sentence, heard)), 60, "ms");

        foreach (var (speaker, missed) in Speakers)
        {
            var understood = words.Index().Count(word =>
            {
                var choices = words.Concat(words).Skip(word.Index).Take(Choices);
                return Recognition.Process(clips[speaker][word.Index], choices) is { Count: > 0 } results && results.Exists(result => result.Word == word.Item);
            });
            var title = $"Words of {words.Length} missed when the {speaker} says them, each among {Choices}";
            yield return new Figure(title, words.Length - understood, missed, "words");
        }
    }

    private IEnumerator WatchFrames(EngineHost engine)
    {
        // The first frames of any program compile the engine. The recogniser comes when a loading screen has moved for long.
        for (var i = 0; i < FramesBefore; i++)
            yield return null;

        var started = Stopwatch.GetTimestamp();
        var began = started;
        var recognizer = new SphinxRecognizer();
        while (!recognizer.Ready)
        {
            yield return null;
            _longest = Math.Max(_longest, Stopwatch.GetElapsedTime(began).TotalMilliseconds);
            began = Stopwatch.GetTimestamp();
        }

        _ready = Stopwatch.GetElapsedTime(started).TotalSeconds;
        engine.Quit();
    }

    private static long Memory()
    {
        GC.Collect();
        return Environment.WorkingSet;
    }
}
