using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Screens;
using Client.UIs.DebugMenu;
using GameEngine;
using Tech.FMOD;
using Tech.General;
using Tech.Speech;
using SongParameters = Client.FMOD.Generated.BankEvents.FMODBanks.OldMacdonald_Bank.bgm_OldMacdonald.Parameters;

namespace Client.UIs;

// The operations behind the music, audio event and speech recognition tests.
public sealed partial class DebugMenuController
{
    private const int SongAnimalCount = 7;
    private const int LongestRecordingSeconds = 3;

    private static readonly string[] DistractorWords = ["apple", "monkey", "banana", "hello", "bye bye", "dog", "cat", "yellow"];

    private static FMODEvent? _dbgFMODEvent;
    private static int _dbgFMODAnimal;
    private static bool _audioMuted;

    /// <summary>One line for each word of the last test recognition; null before the first.</summary>
    public static string? _speechResultString { get; private set; }

    /// <summary>The music that <see cref="PlayBGM"/> started.</summary>
    public static FMODEvent? _bgm { get; private set; }

    public static bool _dbgFMODIsGroupOn { get; private set; }

    public static bool _dbgFMODHasChosen { get; private set; }

    public static bool _dbgFMODIsPaused { get; private set; }

    /// <summary>A routine that starts music which outlasts area changes and restarts.</summary>
    public static IEnumerator PlayBGM()
    {
        var music = new FMODEvent(FMOD.Banks.Mushroom.bgm.Activities.Mushroom.bgm_MushroomActivity, FMODIndependentScope.Instance, fadeOutOnStop: true);
        _bgm = music;
        yield return music.Loading;
        if (!music.IsDeleted)
            music.Play();
    }

    public static void StopBGM()
    {
        _bgm?.Delete();
        _bgm = null;
    }

    /// <summary>Plays the test song, loading it first if necessary.</summary>
    public static void Play()
    {
        if (_dbgFMODEvent is { IsDeleted: false })
        {
            _dbgFMODEvent.Play();
            return;
        }

        var song = new FMODEvent(FMOD.Banks.OldMacdonald.bgm.Songs.bgm_OldMacdonald, RuntimeInstance.Runtime, fadeOutOnStop: true);
        _dbgFMODEvent = song;
        song.OnFinishedLoad += () =>
        {
            // After a Stop during loading, Play would create the song all over again.
            if (_dbgFMODEvent == song)
                Play();
        };
    }

    public static void Pause(bool pause)
    {
        _dbgFMODIsPaused = pause;
        _dbgFMODEvent?.Pause(pause);
    }

    public static void Stop()
    {
        _dbgFMODEvent?.StopEvent();
        _dbgFMODEvent = null;
    }

    /// <param name="response">Not used: each call switches to the other value.</param>
    public static void ToggleGroup(bool response)
    {
        _dbgFMODIsGroupOn = !_dbgFMODIsGroupOn;
        _dbgFMODEvent?.SetBool(SongParameters.Group, _dbgFMODIsGroupOn);
    }

    /// <param name="response">Not used: each call switches to the other value.</param>
    public static void ToggleHasChosen(bool response)
    {
        _dbgFMODHasChosen = !_dbgFMODHasChosen;
        _dbgFMODEvent?.SetBool(SongParameters.ChosenBool, _dbgFMODHasChosen);
    }

    public static void DbgChangeFMODAnimal()
    {
        _dbgFMODAnimal = (_dbgFMODAnimal + 1) % SongAnimalCount;
        _dbgFMODEvent?.SetFloat(SongParameters.Animal_Type, _dbgFMODAnimal);
    }

    public static void ToggleAudio()
    {
        _audioMuted = !_audioMuted;
        FMODController.Instance!.SetAllAudioMute(_audioMuted, doMuteImmediate: true);
    }

    public static void StartListening()
    {
        _state = MenuState.SpeechRecognitionStop;
        Recognition.StartListening(LongestRecordingSeconds);
    }

    public static void StopListening()
    {
        _state = MenuState.SpeechRecognitionStart;
        TestSpeechRecClip(Recognition.StopListening());
    }

    public static void TestLastAudio() => TestSpeechRecClip(Recognition.LastAudioClip);

    /// <summary>Recognises a clip against the debug speech text and a few other words, and keeps the result for the page.</summary>
    public static void TestSpeechRecClip(AudioClip? clip)
    {
        if (clip == null)
            return;
        _speechResultString = "";
        foreach (var result in Recognition.Process(clip, WordsToListenFor()) ?? [])
            _speechResultString += $"{result.Word} {result.PhonemeString}\n";
    }

    private static HashSet<string> WordsToListenFor()
    {
        var words = DistractorWords.Where(Recognition.IsValidWord).ToHashSet();
        foreach (var word in CurrentSpeechText.ToLowerInvariant().Split(' '))
        {
            if (Recognition.IsValidWord(word))
                words.Add(word);
            else
                Log.Error("word is not valid for speech rec: " + word);
        }

        return words;
    }
}
