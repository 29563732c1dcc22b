using System;
using System.Collections.Generic;
using GameEngine;
using Tech.General;

namespace Tech.Speech;

/// <summary>Records the child, has the recording understood, and judges what was said.</summary>
/// <remarks>What a child says stays here: the last recording is kept in memory, and is neither written nor sent.</remarks>
public static partial class Recognition
{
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

    /// <summary>The clip that is being recorded or was processed last.</summary>
    public static AudioClip? LastAudioClip { get; private set; }

    /// <summary>The seconds between start and stop of the recording, or the length of the clip that was processed last.</summary>
    public static float LastAudioClipDuration { get; private set; }

    /// <summary>What was heard in the last clip; null if the recogniser wasn't ready.</summary>
    public static List<RecognitionResult>? LastResult { get; private set; }

    private static ISpeechRecognizer Recognizer => _recognizer ?? throw new InvalidOperationException("Recognizer not initialized.");

    /// <summary>Puts a recogniser in place of the one before it.</summary>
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

    /// <returns>The recording; null if there was none or the microphone has gone.</returns>
    public static AudioClip? StopListening()
    {
        if (!Listening)
            return null;
        Listening = false;
        // Even one that was unplugged must be closed.
        Microphone.End();
        if (!HasMicrophone())
            return null;
        LastAudioClipDuration = (float)(Clock.Real - _lastAudioClipStartTime);
        return LastAudioClip;
    }

    /// <summary>Listens to a clip of <see cref="SampleRate"/> for the expected words, and keeps clip and result.</summary>
    public static List<RecognitionResult>? Process(AudioClip clip, IEnumerable<string> grammarList)
    {
        ArgumentNullException.ThrowIfNull(clip);
        LastAudioClip = clip;
        LastAudioClipDuration = clip.Length;
        return LastResult = Recognizer.Process(clip, grammarList);
    }

    /// <summary>The same for samples of 16 bits, of which nothing is kept.</summary>
    public static List<RecognitionResult>? Process(byte[] bytes, IEnumerable<string> grammarList)
    {
        if (bytes is not { Length: > 0 })
            throw new ArgumentNullException(nameof(bytes));
        return Recognizer.Process(bytes, grammarList);
    }

    static Recognition() => StaticState.Register(ResetStatics);

    private static void ResetStatics()
    {
        _recognizer = null;
        Listening = false;
        LastAudioClip = null;
        LastAudioClipDuration = 0;
        LastResult = null;
    }

    private static bool HasMicrophone()
    {
        if (Microphone.Devices.Count > 0)
            return true;
        EngineLog.Warning("[Recognition] No Microphone");
        return false;
    }
}
