using System.Collections;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.Learning;

/// <summary>One step in sounding out a word: a clip or a pause.</summary>
public sealed class AudioQueueItem
{
    public QueuedAudioType Type;
    public AudioClip? Clip;

    /// <summary>The length in seconds.</summary>
    public float Duration;

    /// <summary>The index of the text on a flash card that grows while this sound plays.</summary>
    public int TextIndex;

    public AudioQueueItem(float duration)
    {
        Type = QueuedAudioType.Pause;
        Duration = duration;
    }

    public AudioQueueItem(QueuedAudioType type, AudioClip clip, int textIndex)
    {
        Type = type;
        Clip = clip;
        Duration = clip.Length;
        TextIndex = textIndex;
    }

    /// <summary>The kinds of item in a queue.</summary>
    public enum QueuedAudioType
    {
        Phoneme = 0,
        Word = 1,
        Pause = 2,
    }

    /// <summary>The loaded sound. It is null before <see cref="Preload"/> has run, for a pause, and if the sound could not be loaded.</summary>
    public FMODEvent? FMODEvent { get; private set; }

    /// <summary>A routine that loads the sound, so that it can start without delay.</summary>
    public IEnumerator Preload(Scope scope)
    {
        if (Type == QueuedAudioType.Pause)
            yield break;
        var loading = FMODEvent.LoadProgrammerSound(scope, Clip!, null, isOneShot: false);
        yield return loading;
        if (loading.Available)
            FMODEvent = loading.Value;
    }

    /// <summary>A routine that plays the sound or waits out the pause.</summary>
    public IEnumerator Play(Scope scope)
    {
        if (Type == QueuedAudioType.Pause)
        {
            yield return Duration;
        }
        else if (FMODEvent == null)
        {
            yield return FMODEvent.PlayOneShotWithAudioClip(scope, Clip!);
        }
        else
        {
            FMODEvent.Play();
            while (FMODEvent.IsPlaying)
                yield return null;
        }
    }
}
