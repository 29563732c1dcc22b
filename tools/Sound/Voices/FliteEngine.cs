using System;
using System.IO;
using System.Runtime.InteropServices;
using System.Threading;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The libraries of the program <c>flite</c>, which speak hundreds of lines in the time in which the program starts a few times.</summary>
public static unsafe class FliteEngine
{
    private const string Library = "libflite.so.1";

    /// <summary>The library is not made for several threads, and fast enough for one.</summary>
    private static readonly Lock Gate = new();

    /// <summary>Speaks a text, or phonemes between slashes.</summary>
    /// <param name="voice">The name of the voice, such as "rms".</param>
    /// <param name="text">Words, or phonemes between slashes, as in "/s/".</param>
    /// <param name="stretch">The factor by which the speech takes longer.</param>
    /// <param name="hertz">The mean pitch; 0 for that of the voice.</param>
    /// <param name="lexicon">An entry of the lexicon for a word in the text; null for none.</param>
    public static AudioClip Speak(string voice, string text, float stretch, float hertz, string? lexicon)
    {
        lock (Gate)
        {
            // The voices take their noise from this generator. Otherwise it would depend on the lines before.
            srand(1);
            var speaker = Load(voice);
            if (lexicon != null)
                AddToLexicon(speaker, lexicon);
            var utterance = new_utterance();
            try
            {
                utt_init(utterance, speaker);
                Set(utterance, "duration_stretch"u8, stretch);
                if (hertz > 0)
                    Set(utterance, "int_f0_target_mean"u8, hertz);
                var isPhonemes = text is ['/', .., '/'];
                utt_set_input_text(utterance, isPhonemes ? $"pau {text[1..^1]} pau" : text);
                if ((isPhonemes ? utt_synth_phones(utterance) : utt_synth(utterance)) == null)
                    throw new ContentException($"flite cannot speak \"{text}\"");
                return ToClip(utt_wave(utterance));
            }
            finally
            {
                delete_utterance(utterance);
            }
        }
    }

    /// <summary>Returns a voice, which its library creates only once.</summary>
    private static void* Load(string voice)
    {
        try
        {
            _ = flite_init();
            var library = NativeLibrary.Load($"libflite_cmu_us_{voice}.so.1");
            var register = (delegate* unmanaged<void*, void*>)NativeLibrary.GetExport(library, "register_cmu_us_" + voice);
            return register(null);
        }
        catch (DllNotFoundException)
        {
            throw new ContentException($"the voice \"{voice}\" is missing: install the package flite");
        }
    }

    private static void AddToLexicon(void* voice, string entry)
    {
        var file = Path.GetTempFileName();
        try
        {
            File.WriteAllText(file, entry + "\n");
            _ = flite_voice_add_lex_addenda(voice, file);
        }
        finally
        {
            File.Delete(file);
        }
    }

    /// <param name="utterance">The utterance to which the setting applies.</param>
    /// <param name="name">The name, which must be a literal: the library keeps the pointer.</param>
    /// <param name="value">The new value.</param>
    private static void Set(Utterance* utterance, ReadOnlySpan<byte> name, float value)
    {
        fixed (byte* literal = name)
            flite_feat_set_float(utterance->Features, literal, value);
    }

    private static AudioClip ToClip(Wave* wave)
    {
        var samples = new float[wave->SampleCount];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = wave->Samples[i] / 32768f;
        return AudioClip.Create("", samples, 1, wave->Frequency);
    }

    [DllImport("libc")]
    private static extern void srand(uint seed);

    [DllImport(Library)]
    private static extern int flite_init();

    [DllImport(Library)]
    private static extern int flite_voice_add_lex_addenda(void* voice, [MarshalAs(UnmanagedType.LPUTF8Str)] string file);

    [DllImport(Library)]
    private static extern Utterance* new_utterance();

    [DllImport(Library)]
    private static extern void delete_utterance(Utterance* utterance);

    [DllImport(Library)]
    private static extern int utt_init(Utterance* utterance, void* voice);

    [DllImport(Library)]
    private static extern void utt_set_input_text(Utterance* utterance, [MarshalAs(UnmanagedType.LPUTF8Str)] string text);

    [DllImport(Library)]
    private static extern void flite_feat_set_float(void* features, byte* name, float value);

    [DllImport(Library)]
    private static extern Utterance* utt_synth(Utterance* utterance);

    [DllImport(Library)]
    private static extern Utterance* utt_synth_phones(Utterance* utterance);

    [DllImport(Library)]
    private static extern Wave* utt_wave(Utterance* utterance);

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Utterance
    {
        public readonly void* Features;
    }

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Wave
    {
        public readonly byte* Type;
        public readonly int Frequency;
        public readonly int SampleCount;
        public readonly int Channels;
        public readonly short* Samples;
    }
}
