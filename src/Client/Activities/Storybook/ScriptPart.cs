using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Assets.Activities.VoiceOver;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;

namespace Client.Activities.Storybook;

/// <summary>The script of one page: its sentence, what is said, and the question that it asks.</summary>
public sealed partial class ScriptPart
{
    private readonly List<FMODEvent> _currentlyPlayingFMODEvents = [];
    private List<AudioPlaybackData> _audioPlaybackData = [];

    public string Text { get; set; } = "";

    /// <summary>The parts of the speech, in the order in which they are spoken.</summary>
    public List<ScriptPartSpeechData> SpeechParts { get; set; } = [];

    /// <summary>The asset keys of the pictures to choose from. The first is the answer.</summary>
    public List<object> PictureButtons { get; set; } = [];

    /// <summary>Whether any picture counts as the answer.</summary>
    public bool AllowMultipleAnswers { get; set; }

    /// <summary>The spoken answers that are accepted. If there are any, the page asks for speech instead of a picture.</summary>
    /// <remarks>Empty at present: the JSON form of a script has no such field.</remarks>
    public List<string> SpeechAnswers { get; set; } = [];

    /// <summary>The entry of <see cref="PictureButtons"/> that is the answer; null if any picture counts.</summary>
    public object? ButtonAnswer => AllowMultipleAnswers ? null : PictureButtons.FirstOrDefault();

    /// <summary>The enumerations of recorded voices. Not used at present.</summary>
    public static IEnumerable<Type> GetVoiceOverTypes() => typeof(Narrator).GetEnumTypesInTypeNamespace();

    /// <summary>A routine that prepares the speech. The scope must already have loaded the clips.</summary>
    public IEnumerator LoadAudio(Scope scope)
    {
        _audioPlaybackData = [];
        foreach (var part in SpeechParts)
        {
            if (part.IsPhonospell)
            {
                yield return part.AudioQueueLoader;
                var queue = part.AudioQueueLoader!.Value;
                foreach (var item in queue)
                    yield return item.Preload(scope);
                _audioPlaybackData.Add(new AudioPlaybackData(IsPhonospell: true, part, FMODEvent: null, queue));
                continue;
            }

            var clip = scope.Assets.Get<AudioClip>(part.ClipKey!)!;
            var loading = FMODEvent.LoadProgrammerSound(scope, clip, transform: null, isOneShot: false);
            yield return loading;
            part.SetClipDuration((int)(clip.Length * 1000));
            _audioPlaybackData.Add(new AudioPlaybackData(IsPhonospell: false, part, loading.StoredValue, PhonospellQueue: null));
        }
    }

    /// <summary>A routine that plays the speech. The offset of a part is the pause before it; if it is negative, the part overlaps the previous one.</summary>
    /// <param name="scope">The owner of the sounds.</param>
    /// <param name="parent">Deleting it drops the parts that have not begun. <see cref="StopAllCurrentlyPlayingAudio"/> ends the others.</param>
    public IEnumerator PlayAudio(Scope scope, Transient parent)
    {
        var start = 0;
        var playing = new List<Transient>();
        foreach (var entry in _audioPlaybackData)
        {
            start = Math.Max(start + (int)(entry.SpeechData.AudioOffset * 1000), 0);
            var offset = start;
            playing.Add(parent.NewCoroutine(() => entry.PhonospellQueue is { } queue
                ? PlayPhonospell(queue, scope, offset)
                : PlayFMODEVentWithOffset(offset, entry.FMODEvent)));
            start += entry.SpeechData.Duration;
        }

        yield return parent.NewBarrier([.. playing]);
    }

    public void StopAllCurrentlyPlayingAudio()
    {
        foreach (var sound in _currentlyPlayingFMODEvents)
        {
            if (sound.IsPlaying)
                sound.StopEvent();
        }

        _currentlyPlayingFMODEvents.Clear();
    }

    private IEnumerator PlayPhonospell(Queue<AudioQueueItem> queue, Scope scope, int offset)
    {
        yield return queue.PlayAudioQueue(scope, item => PlayFMODEVentWithOffset(0, item.FMODEvent), offset);

        // The queue ends as soon as its last sound has started.
        do
            yield return null;
        while (queue.Any(static item => item.FMODEvent is { IsPlaying: true }));
    }

    /// <param name="offset">The delay in milliseconds.</param>
    /// <param name="sound">Null if its clip could not be loaded.</param>
    private IEnumerator PlayFMODEVentWithOffset(int offset, FMODEvent? sound)
    {
        if (offset > 0)
            yield return offset;
        if (sound == null)
            yield break;
        _currentlyPlayingFMODEvents.Add(sound);
        sound.Play();
        while (sound.IsPlaying)
            yield return null;
        _currentlyPlayingFMODEvents.Remove(sound);
    }

    /// <summary>One part of the speech, ready to be played.</summary>
    /// <param name="FMODEvent">The sound of a recorded clip.</param>
    /// <param name="PhonospellQueue">The sounds of a word that is spelt sound by sound.</param>
    public readonly record struct AudioPlaybackData(
        bool IsPhonospell, ScriptPartSpeechData SpeechData, FMODEvent? FMODEvent, Queue<AudioQueueItem>? PhonospellQueue);
}
