using System.Collections;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.Learning;

/// <summary>One step when a word is sounded out: a sound or a pause.</summary>
public sealed class AudioQueueItem
{
    public QueuedAudioType Type;
    public AudioClip? Clip;

    /// <summary>Seconds.</summary>
    public float Duration;

    /// <summary>The part of the written word that belongs to the sound.</summary>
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

    public enum QueuedAudioType
    {
        Phoneme = 0,
        Word = 1,
        Pause = 2,
    }

    /// <summary>Set by <see cref="Preload"/>.</summary>
    public FMODEvent? FMODEvent { get; private set; }

    /// <summary>A routine that gets the sound ready, so that it starts without delay.</summary>
    public IEnumerator Preload(Scope scope)
    {
        if (Type == QueuedAudioType.Pause)
            yield break;
        var loading = FMODEvent.LoadProgrammerSound(scope, Clip!, null, isOneShot: false);
        yield return loading;
        if (loading.Available)
            FMODEvent = loading.Value;
    }

    /// <summary>A routine that lasts as long as the sound or the pause.</summary>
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
