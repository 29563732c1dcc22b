using GameEngine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Activities.Monster.Inputs;

/// <summary>Plays the recording of a whole word.</summary>
public static class VocalisedWord
{
    /// <returns>A transient that ends with the sound. Deleting it stops the sound.</returns>
    public static Transient Vocalise(MonsterActivity activity, AudioClip clip) => FMODEvent.PlayOneShotWithAudioClip(activity, clip);
}
