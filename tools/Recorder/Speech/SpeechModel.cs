using System;
using System.Collections.Concurrent;
using System.IO;
using System.Linq;
using System.Runtime.InteropServices;
using Microsoft.ML.OnnxRuntime;
using WrenfoldTools.Sound;

namespace Recorder.Speech;

/// <summary>Speaks phonemes with the neural speech model.</summary>
internal sealed class SpeechModel : IDisposable
{
    /// <summary>The number of values in each row of a voice. The number of phonemes selects the row.</summary>
    private const int StyleLength = 256;

    // Two results inside the model, under their names in this model file: how long each phoneme lasts, and the pitch.
    private const string LengthOutput = "/encoder/Clip_output_0";
    private const string PitchOutput = "/encoder/Squeeze_output_0";

    private readonly SpeechModelFolder _folder;
    private readonly InferenceSession _session;
    private readonly ConcurrentDictionary<string, float[]> _voices = new();

    public SpeechModel(SpeechModelFolder folder)
    {
        _folder = folder;
        // Every worker speaks a text of its own, which is faster than several threads for one text.
        using var options = new SessionOptions { IntraOpNumThreads = 1, InterOpNumThreads = 1 };
        _session = new InferenceSession(OnnxOutputs.Add(File.ReadAllBytes(folder.SpeechModel), LengthOutput, PitchOutput), options);
    }

    /// <param name="phonemes">Phonemes and punctuation marks. Unknown characters are skipped.</param>
    /// <param name="voice">The names of one or more voices, whose mean speaks.</param>
    /// <param name="speed">The speed compared with that of the model's recordings.</param>
    public TimedSpeech Speak(string phonemes, string voice, double speed)
    {
        long[] symbols = [0, .. phonemes.Where(ModelPhonemes.Numbers.ContainsKey).Select(static phoneme => ModelPhonemes.Numbers[phoneme]), 0];
        var values = _voices.GetOrAdd(voice, LoadMean);
        var row = Math.Min(symbols.Length - 2, values.Length / StyleLength - 1);
        using var tokens = OrtValue.CreateTensorValueFromMemory(symbols, [1, symbols.Length]);
        using var style = OrtValue.CreateTensorValueFromMemory(values.AsSpan(row * StyleLength, StyleLength).ToArray(), [1, StyleLength]);
        using var speeds = OrtValue.CreateTensorValueFromMemory([(float)speed], [1]);
        using var run = new RunOptions();
        using var results = _session.Run(run, ["tokens", "style", "speed"], [tokens, style, speeds], ["audio", LengthOutput, PitchOutput]);
        var starts = FindStarts(phonemes, results[1].GetTensorDataAsSpan<float>());
        return new TimedSpeech(results[0].GetTensorDataAsSpan<float>().ToArray(), starts, results[2].GetTensorDataAsSpan<float>().ToArray());
    }

    public void Dispose() => _session.Dispose();

    /// <param name="lengths">The length of each symbol, in pairs of steps. The first and the last are silence.</param>
    private double[] FindStarts(string phonemes, ReadOnlySpan<float> lengths)
    {
        var starts = new double[phonemes.Length + 1];
        var steps = 2 * lengths[0];
        var symbol = 1;
        for (var i = 0; i < phonemes.Length; i++)
        {
            starts[i] = steps * TimedSpeech.StepSeconds;
            if (ModelPhonemes.Numbers.ContainsKey(phonemes[i]))
                steps += 2 * lengths[symbol++];
        }

        starts[^1] = steps * TimedSpeech.StepSeconds;
        return starts;
    }

    private float[] LoadMean(string voice)
    {
        var voices = voice.Split(' ').Select(name => MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(_folder.VoiceFile(name))).ToArray()).ToArray();
        return [.. Enumerable.Range(0, voices[0].Length).Select(index => voices.Average(values => values[index]))];
    }
}
