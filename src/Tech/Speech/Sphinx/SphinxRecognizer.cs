using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Runtime.InteropServices;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using GameEngine;
using Tech.Flow;
using Tech.General;

namespace Tech.Speech.Recognizers.Sphinx;

/// <summary>Recognises speech with the native speech decoder.</summary>
/// <remarks>It loads in the background and then replaces the current recogniser. If the decoder cannot start, it recognises nothing.</remarks>
public sealed class SphinxRecognizer : ISpeechRecognizer
{
    private const float MinLengthOfClipToRecognise = 0.1f;

    /// <summary>The highest pitch that the decoder understands well. Its model was trained with adults.</summary>
    private const double HighestPitchHertz = 250;

    /// <summary>The number of steps into which speeds from 0 to 1 are divided. Each speed needs a resampling filter, which is kept.</summary>
    private const double LoweringSteps = 20;

    // Two recognisers that load at once must not both start the decoder.
    private static readonly Lock Starting = new();

    /// <summary>The dictionary of the running decoder, shared by all later recognisers.</summary>
    private static SphinxDictionary? _current;

    private readonly string _dataFolder = $"{Application.StreamingFolder}/{SphinxModelFiles.Folder}/";
    private SphinxDictionary? _dictionary;
    private bool _isLoaded;

    public SphinxRecognizer()
    {
        Loading = new Coroutine(Load);
        Loading.Deleted += _ => FinishLoading();
    }

    public bool Ready { get; private set; }

    public Transient Loading { get; }

    public IReadOnlyDictionary<string, List<SpokenWord>> Homonyms => Dictionary.Homonyms;

    public IReadOnlyDictionary<string, List<string>> Pronunciations => Dictionary;

    /// <summary>The dictionary, which is empty until the recogniser has loaded.</summary>
    /// <remarks>The empty one is created only when it is needed, because compiling its code takes several milliseconds of the frame.</remarks>
    private SphinxDictionary Dictionary => _dictionary ??= new SphinxDictionary([]);

    /// <summary>Recognises speech in a clip. Yields no words if the last recording was shorter than 0.1 s.</summary>
    public List<RecognitionResult>? Process(AudioClip clip, IEnumerable<string> grammarList)
    {
        if (!Ready)
            return null;
        return Recognition.LastAudioClipDuration < MinLengthOfClipToRecognise ? [] : ProcessFile(WavHelper.ToShorts(clip), grammarList);
    }

    public List<RecognitionResult>? Process(byte[] data, IEnumerable<string> grammarList) =>
        Ready ? ProcessFile(MemoryMarshal.Cast<byte, short>(data), grammarList) : null;

    public List<RecognitionResult>? ProcessAnswer(AudioClip clip, IEnumerable<string> expected, IEnumerable<string> others)
    {
        if (!Ready)
            return null;
        if (Recognition.LastAudioClipDuration < MinLengthOfClipToRecognise)
            return [];
        SphinxWrapper.SetAnswers(AddAnswers(expected), AddAnswers(others));
        return Decode(WavHelper.ToShorts(clip));
    }

    internal List<RecognitionResult> ProcessRawResult(string output)
    {
        var results = new List<RecognitionResult>();
        foreach (var word in output.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            results.Add(new RecognitionResult(SphinxDictionary.CleanWord(word), Dictionary.EntriesOf(word).Find(entry => entry.Word == word).Phonemes));
        return results;
    }

    private List<RecognitionResult> ProcessFile(ReadOnlySpan<short> samples, IEnumerable<string> grammarList)
    {
        SphinxWrapper.SetWordList(string.Join(" | ", AddWords(grammarList)));
        return Decode(samples);
    }

    private List<RecognitionResult> Decode(ReadOnlySpan<short> samples)
    {
        if (VoicePitch.Measure(samples) is not { } pitch)
            return [];
        var speed = Math.Ceiling(Math.Min(HighestPitchHertz / pitch, 1) * LoweringSteps) / LoweringSteps;
        var decodedSamples = speed < 1 ? Slow(samples, speed) : samples;
        var output = new StringBuilder();
        SphinxWrapper.ProcessFile(decodedSamples.Length, decodedSamples, output);
        return ProcessRawResult(output.ToString());
    }

    /// <summary>Slows a recording down. Its pitch and its formants then are as low as those of a larger speaker.</summary>
    private static short[] Slow(ReadOnlySpan<short> samples, double speed)
    {
        var slow = new float[samples.Length];
        for (var i = 0; i < slow.Length; i++)
            slow[i] = (float)samples[i] / short.MaxValue;
        var frequency = (int)(Recognition.SampleRate * speed);
        var lowered = Resampler.ToMono(AudioClip.Create("", slow, 1, frequency), Recognition.SampleRate);
        return WavHelper.ToShorts(AudioClip.Create("", lowered, 1, Recognition.SampleRate));
    }

    /// <summary>Adds the words of answers to the decoder, and returns the answers that the dictionary has completely, in capitals.</summary>
    private List<string> AddAnswers(IEnumerable<string> answers)
    {
        var known = new List<string>();
        foreach (var answer in answers)
        {
            var words = answer.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length > 0 && AddWords(words).Count == words.Length)
                known.Add(answer.ToUpperInvariant());
        }

        return known;
    }

    /// <summary>Adds words to the decoder, and returns those that the dictionary has, in capitals.</summary>
    private List<string> AddWords(IEnumerable<string> words)
    {
        // Filter out unknown words, because one would make the decoder reject the whole list.
        var known = new List<string>();
        foreach (var word in words)
        {
            var capitals = word.ToUpperInvariant();
            var entries = Dictionary.EntriesOf(word);
            if (entries.Exists(entry => entry.Word == capitals))
            {
                known.Add(capitals);
                entries.ForEach(static entry => SphinxWrapper.AddWord(entry.Word, entry.Phonemes));
            }
            else if (SphinxWrapper.IsInitialized)
            {
                Log.Error($"[Speech] The dictionary lacks the word \"{word}\"");
            }
        }

        return known;
    }

    // Loads on a worker thread, because it takes several tenths of a second and the loading screen must keep animating.
    // In stepped time, GetResult blocks instead, so that every run is the same.
    private IEnumerator Load()
    {
        var copy = Path.Combine(Application.PersistentFolder, SphinxModelFiles.Folder);
        var errors = new List<string>();
        SphinxDictionary? dictionary = null;
        void OpenDecoder() => dictionary = Open(_dataFolder, copy, errors);
        // The task has no result, because preparing the types of one that has takes a third of a millisecond of the frame.
        var opening = Task.Run(OpenDecoder);
        do
            yield return null;
        while (!opening.IsCompleted && !Clock.IsStepped);
        opening.GetAwaiter().GetResult();
        _dictionary = dictionary;
        errors.ForEach(Log.Error);
        _isLoaded = true;
    }

    /// <summary>Starts the decoder if none is running, and reads its dictionary.</summary>
    private static SphinxDictionary Open(string folder, string copy, List<string> errors)
    {
        lock (Starting)
        {
            if (SphinxWrapper.IsInitialized && _current != null)
                return _current;
            var manifest = ContentPack.Load<TextAsset>(SphinxModelFiles.ListPath)?.Text;
            if (SphinxModelFiles.FindError(folder, manifest) is { } error)
            {
                errors.Add("[Speech] " + error);
                return new SphinxDictionary([]);
            }

            errors.AddRange(SphinxModelFiles.Copy(folder, copy, manifest!));
            SphinxWrapper.Startup(folder);
            _current = new SphinxDictionary(ReadInPieces(Path.Combine(folder, SphinxModelFiles.Dictionary)));
            return _current;
        }
    }

    /// <summary>Reads a large file, but lets other threads allocate memory in between, so that no frame has to wait for all of it.</summary>
    private static byte[] ReadInPieces(string path)
    {
        const int PieceBytes = 1 << 16;
        using var file = File.OpenRead(path);
        var bytes = new byte[file.Length];
        for (var start = 0; start < bytes.Length; start += PieceBytes)
            file.ReadExactly(bytes, start, Math.Min(PieceBytes, bytes.Length - start));
        return bytes;
    }

    // Loading may have been deleted before it finished.
    private void FinishLoading()
    {
        if (!_isLoaded)
            return;
        Recognition.Initialize(this);
        Ready = true;
    }
}
