using GameEngine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Activities.Monster.Inputs;

/// <summary>Says a whole word.</summary>
public static class VocalisedWord
{
    /// <returns>What ends with the sound. Deleting it stops the voice.</returns>
    public static Transient Vocalise(MonsterActivity activity, AudioClip clip) => FMODEvent.PlayOneShotWithAudioClip(activity, clip);
}
