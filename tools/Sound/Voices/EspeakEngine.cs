using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;
using System.Text;
using System.Threading;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The speech engine of the package <c>libespeak-ng1</c>, which speaks languages other than English.</summary>
/// <remarks>
/// The result is that of the program "espeak-ng", whose start takes several times as long as speaking. Each text changes how the library speaks
/// the next one. Therefore it is loaded anew for each text, and speaks only one at a time.
/// </remarks>
internal static unsafe class EspeakEngine
{
    private const string Library = "libespeak-ng.so.1";

    // The values of the library's enumerations.
    private const int SynchronousRetrieval = 2;
    private const int RateParameter = 1;
    private const int PitchParameter = 3;
    private const int CharacterPosition = 1;
    private const int Phonemes = 0x100;
    private const int EndPause = 0x1000;

    /// <summary>Libraries on which the engine depends. They stay loaded, because loading them takes longer than loading the engine itself.</summary>
    private static readonly string[] Dependencies = ["libpcaudio.so.0", "libsonic.so.0"];

    private static readonly Lock Gate = new();
    private static readonly List<short> Samples = [];
    private static bool _hasDependencies;

    /// <param name="voice">The voice as the program's option "-v" expects it.</param>
    /// <param name="wordsPerMinute">The pace.</param>
    /// <param name="pitch">The pitch from 0 to 99.</param>
    /// <param name="text">The text to speak.</param>
    public static AudioClip Speak(string voice, int wordsPerMinute, int pitch, string text)
    {
        lock (Gate)
        {
            LoadDependencies();
            var library = Load(Library);
            try
            {
                return Speak(library, voice, wordsPerMinute, pitch, text);
            }
            finally
            {
                NativeLibrary.Free(library);
            }
        }
    }

    private static AudioClip Speak(nint library, string voice, int wordsPerMinute, int pitch, string text)
    {
        var initialize = (delegate* unmanaged<int, int, byte*, int, int>)Function("espeak_Initialize");
        var setCallback = (delegate* unmanaged<delegate* unmanaged<short*, int, void*, int>, void>)Function("espeak_SetSynthCallback");
        var setVoice = (delegate* unmanaged<byte*, int>)Function("espeak_SetVoiceByName");
        var setParameter = (delegate* unmanaged<int, int, int, int>)Function("espeak_SetParameter");
        var synthesize = (delegate* unmanaged<byte*, nuint, uint, int, uint, uint, void*, void*, int>)Function("espeak_Synth");
        var terminate = (delegate* unmanaged<int>)Function("espeak_Terminate");

        // The noise of consonants comes from the C library's random numbers, which begin like this in a new process.
        srand(1);
        Samples.Clear();
        var frequency = initialize(SynchronousRetrieval, 0, null, 0);
        int result;
        try
        {
            setCallback(&Receive);
            fixed (byte* name = ToNative(voice))
            {
                if (setVoice(name) != 0)
                    throw new ContentException($"the speech engine has no voice \"{voice}\"");
            }

            _ = setParameter(RateParameter, wordsPerMinute, 0);
            _ = setParameter(PitchParameter, pitch, 0);
            var characters = ToNative(text);
            fixed (byte* start = characters)
                result = synthesize(start, (nuint)characters.Length, 0, CharacterPosition, 0, Phonemes | EndPause, null, null);
        }
        finally
        {
            _ = terminate();
        }

        if (result != 0)
            throw new ContentException($"the speech engine could not say \"{text}\" (error {result})");
        return AudioClip.Decode(WaveFile.Write(CollectionsMarshal.AsSpan(Samples), 1, frequency));

        nint Function(string function) => NativeLibrary.GetExport(library, function);
    }

    /// <summary>Receives the next samples from the library, and returns 0 so that the library continues.</summary>
    [UnmanagedCallersOnly]
    private static int Receive(short* samples, int count, void* events)
    {
        if (samples != null)
            Samples.AddRange(new ReadOnlySpan<short>(samples, count));
        return 0;
    }

    private static void LoadDependencies()
    {
        if (_hasDependencies)
            return;
        foreach (var library in Dependencies)
            _ = Load(library);
        _hasDependencies = true;
    }

    private static nint Load(string library) => NativeLibrary.TryLoad(library, out var handle)
        ? handle
        : throw new ContentException($"the library \"{library}\" is missing: install the package espeak-ng");

    /// <summary>Converts a text to UTF-8 with a terminating zero.</summary>
    private static byte[] ToNative(string text) => Encoding.UTF8.GetBytes(text + '\0');

    [DllImport("libc")]
    private static extern void srand(uint seed);
}
