using System;
using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Activities.Monster.Inputs;

/// <summary>Says the phonemes of a word one by one and then the whole word. Deleting it stops the voice.</summary>
public sealed class VocalisedPhonics : Transient
{
    private VocalisedPhonics(Scope scope, List<AudioClip> phonics, AudioClip wordAudio, float interval, string name) : base(name)
    {
        PhonicsScope = scope;
        Phonics = phonics;
        WordAudio = wordAudio;
        Interval = interval;
    }

    /// <summary>Raised with the index of the phoneme that begins.</summary>
    public event Action<int>? PunchPhoneme;

    /// <summary>Raised when the whole word begins.</summary>
    public event Action? PunchWord;

    public List<AudioClip> Phonics { get; }

    public AudioClip WordAudio { get; }

    public Scope PhonicsScope { get; }

    /// <summary>The silence after each phoneme, in seconds.</summary>
    public float Interval { get; }

    /// <param name="startImmediate">False lets the caller subscribe to <see cref="PunchPhoneme"/> before the first phoneme begins.</param>
    public static VocalisedPhonics Vocalise(Scope scope, List<AudioClip> phonics, AudioClip wordAudio, float interval, string name, bool startImmediate)
    {
        var vocaliser = scope.SetDependant(new VocalisedPhonics(scope, phonics, wordAudio, interval, name));
        vocaliser.NewCoroutine(vocaliser.Perform, startImmediate);
        return vocaliser;
    }

    /// <summary>Plays a single recording, of a phoneme or of a word.</summary>
    public static Transient Vocalise(Scope scope, AudioClip clip) => FMODEvent.PlayOneShotWithAudioClip(scope, clip);

    private IEnumerator Perform()
    {
        for (var i = 0; i < Phonics.Count; i++)
        {
            PunchPhoneme?.Invoke(i);
            yield return SetDependant(Vocalise(PhonicsScope, Phonics[i]));
            yield return Interval;
        }

        PunchWord?.Invoke();
        yield return SetDependant(Vocalise(PhonicsScope, WordAudio));
        Delete();
    }
}
