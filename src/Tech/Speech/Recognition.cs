using System;
using System.Collections.Generic;
using GameEngine;

namespace Tech.Speech;

/// <summary>Records the player's speech, runs the recogniser on it, and scores the result.</summary>
/// <remarks>This class keeps only the last recording, in memory. The program can upload recordings of signed-in users; see <c>VoiceSamples</c>.</remarks>
public static partial class Recognition
{
    /// <summary>The result of starting a recording.</summary>
    public enum RecordState
    {
        OK = 0,
        NoMicrophone = 1,
        Failed = 2,
    }

    public const int SampleRate = 16_000;

    private static ISpeechRecognizer? _recognizer;
    private static double _lastAudioClipStartTime;

    public static bool Listening { get; private set; }

    /// <summary>The clip that was recorded or processed last, or that is being recorded.</summary>
    public static AudioClip? LastAudioClip { get; private set; }

    /// <summary>The seconds between start and stop of the recording, or the length of the clip that was processed last.</summary>
    public static float LastAudioClipDuration { get; private set; }

    /// <summary>The words recognised in the clip that was processed last; null before the first one, or if the recogniser wasn't ready.</summary>
    public static List<RecognitionResult>? LastResult { get; private set; }

    private static ISpeechRecognizer Recognizer => _recognizer ?? throw new InvalidOperationException("Recognizer not initialized.");

    /// <summary>Replaces the current recogniser.</summary>
    public static void Initialize(ISpeechRecognizer recognizer) => _recognizer = recognizer;

    /// <exception cref="InvalidOperationException">The recogniser isn't ready, or a recording is running.</exception>
    public static RecordState StartListening(int lengthSec)
    {
        if (!Recognizer.Ready)
            throw new InvalidOperationException("Wait for recognizer to be ready.");
        if (Listening)
            throw new InvalidOperationException("Already listening, call StopListening first.");
        if (!HasMicrophone())
            return RecordState.NoMicrophone;
        try
        {
            LastAudioClip = Microphone.Start(Microphone.Devices[0], lengthSec, SampleRate);
        }
        catch (Exception exception)
        {
            EngineLog.Error("Failed to start microphone with exception: " + exception.Message);
            LastAudioClip = null;
            return RecordState.Failed;
        }

        Listening = true;
        _lastAudioClipStartTime = Clock.Real;
        return RecordState.OK;
    }

    /// <returns>The recording; null if there was none or the microphone has been unplugged.</returns>
    public static AudioClip? StopListening()
    {
        if (!Listening)
            return null;
        Listening = false;
        // Close the microphone even if it has been unplugged.
        Microphone.End();
        if (!HasMicrophone())
            return null;
        LastAudioClipDuration = (float)(Clock.Real - _lastAudioClipStartTime);
        return LastAudioClip;
    }

    /// <summary>Recognises the expected words in a clip at <see cref="SampleRate"/>, and keeps the clip and the result.</summary>
    public static List<RecognitionResult>? Process(AudioClip clip, IEnumerable<string> grammarList)
    {
        Keep(clip);
        LastResult = Recognizer.Process(clip, grammarList);
        return LastResult;
    }

    /// <summary>Recognises which one of several answers was spoken in a clip at <see cref="SampleRate"/>, and keeps the clip and the result.</summary>
    public static List<RecognitionResult>? ProcessAnswer(AudioClip clip, IEnumerable<string> expected, IEnumerable<string> others)
    {
        Keep(clip);
        LastResult = Recognizer.ProcessAnswer(clip, expected, others);
        return LastResult;
    }

    /// <summary>Recognises the expected words in 16-bit samples, without keeping them or the result. Not used at present.</summary>
    public static List<RecognitionResult>? Process(byte[] bytes, IEnumerable<string> grammarList)
    {
        if (bytes is not { Length: > 0 })
            throw new ArgumentNullException(nameof(bytes));
        return Recognizer.Process(bytes, grammarList);
    }

    private static void Keep(AudioClip clip)
    {
        ArgumentNullException.ThrowIfNull(clip);
        LastAudioClip = clip;
        LastAudioClipDuration = clip.Length;
    }

    /// <summary>Whether there is a microphone. Logs a warning if there is none.</summary>
    private static bool HasMicrophone()
    {
        if (Microphone.Devices.Count > 0)
            return true;
        EngineLog.Warning("[Recognition] No Microphone");
        return false;
    }
}
