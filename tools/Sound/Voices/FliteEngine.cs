using System;
using System.IO;
using System.Runtime.InteropServices;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The speech engine of the package <c>libflite1</c>, which speaks English with several voices.</summary>
/// <remarks>
/// The result is that of the program "flite", whose start takes as long as speaking a sentence. Only one thread of a process may use the engine,
/// because all threads share the random numbers that it needs. <see cref="FliteCommand"/> uses several processes.
/// </remarks>
internal static unsafe class FliteEngine
{
    private const string Library = "libflite.so.1";

    /// <summary>Speaks a text, and returns a WAV file.</summary>
    public static byte[] Speak(FliteText text)
    {
        var voice = LoadVoice(text.Voice);
        if (text.Lexicon != null)
            AddToLexicon(voice, text.Lexicon);
        // The noise of consonants comes from the C library's random numbers, which begin like this in a new process.
        srand(1);
        var utterance = new_utterance();
        utt_init(utterance, voice);
        Set(utterance, "duration_stretch", text.DurationStretch);
        if (text.Hertz > 0)
            Set(utterance, "int_f0_target_mean", text.Hertz);
        if (text.Text is ['/', .. var phonemes, '/'])
        {
            SetInput(utterance, $"pau {phonemes} pau");
            utt_synth_phones(utterance);
        }
        else
        {
            SetInput(utterance, text.Text);
            utt_synth(utterance);
        }

        var wave = utt_wave(utterance);
        var file = WaveFile.Write(new ReadOnlySpan<short>(wave->Samples, wave->SampleCount), 1, wave->Frequency);
        delete_utterance(utterance);
        return file;
    }

    private static void Set(Utterance* utterance, string name, float value) =>
        feat_set_float(utterance->Features, feat_own_string(utterance->Features, name), value);

    private static void SetInput(Utterance* utterance, string text) =>
        feat_set_string(utterance->Features, feat_own_string(utterance->Features, "input_text"), text);

    private static nint LoadVoice(string name)
    {
        if (!NativeLibrary.TryLoad($"libflite_cmu_us_{name}.so.1", out var library))
            throw new ContentException($"the voice \"{name}\" is missing: install the package libflite1");
        var register = (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(library, $"register_cmu_us_{name}");
        return register(null);
    }

    /// <summary>Adds a word to the lexicon, in place of the one that was added last.</summary>
    private static void AddToLexicon(nint voice, string entry)
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, entry + "\n");
        _ = flite_voice_add_lex_addenda(voice, file);
        File.Delete(file);
    }

    [DllImport("libc")]
    private static extern void srand(uint seed);

    [DllImport(Library)]
    private static extern int flite_voice_add_lex_addenda(nint voice, string file);

    [DllImport(Library)]
    private static extern Utterance* new_utterance();

    [DllImport(Library)]
    private static extern nint utt_init(Utterance* utterance, nint voice);

    [DllImport(Library)]
    private static extern nint utt_synth(Utterance* utterance);

    [DllImport(Library)]
    private static extern nint utt_synth_phones(Utterance* utterance);

    [DllImport(Library)]
    private static extern Wave* utt_wave(Utterance* utterance);

    [DllImport(Library)]
    private static extern void delete_utterance(Utterance* utterance);

    /// <summary>Copies a name into the features, which otherwise keep the caller's pointer.</summary>
    [DllImport(Library)]
    private static extern nint feat_own_string(nint features, string name);

    [DllImport(Library)]
    private static extern void feat_set_float(nint features, nint name, float value);

    [DllImport(Library)]
    private static extern void feat_set_string(nint features, nint name, string value);

    /// <summary>The beginning of the library's structure.</summary>
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Utterance
    {
        public readonly nint Features;
    }

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Wave
    {
        public readonly nint Type;
        public readonly int Frequency;
        public readonly int SampleCount;
        public readonly int Channels;
        public readonly short* Samples;
    }
}
