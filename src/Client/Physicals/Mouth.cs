using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Physicals;

/// <summary>Moves the mouth of a character while its voice is heard, whatever its body does.</summary>
/// <remarks>The content build adds a layer for this to the animator controllers of all characters that speak.</remarks>
public static class Mouth
{
    /// <summary>The animator parameter that is 1 while a voice of the character is heard, and otherwise 0.</summary>
    public const string VoicesParameter = "Voices";

    /// <summary>Moves the mouth while a sound event plays. Call it when the event starts, or before it has loaded.</summary>
    public static void SpeakWhile(this Animator speaker, FMODEvent voice) => voice.OnFinishedLoad += () =>
        speaker.SpeakWhile(voice.NewCoroutine(() => new WaitUntil(() => !voice.IsPlaying), startImmediate: false));

    /// <summary>Moves the mouth until a routine that plays a recording ends.</summary>
    public static void SpeakWhile(this Animator speaker, Transient playback)
    {
        Speak();
        // Repeated in every frame, because a change of the controller resets the parameter, and so does the end of another voice.
        playback.NewService().Tick += Speak;
        playback.Deleted += _ => speaker.SetFloat(VoicesParameter, 0);

        void Speak() => speaker.SetFloat(VoicesParameter, 1);
    }

    /// <summary>Moves the mouth whenever the character's own sound player plays, which a timeline starts and stops.</summary>
    public static void SpeakWith(this Animator speaker, SoundPlayer voice, Scope scope) =>
        scope.NewService().Tick += () => speaker.SetFloat(VoicesParameter, voice.IsPlaying ? 1 : 0);

    public static bool IsSpeaking(this Animator animator) => animator.GetFloat(VoicesParameter) > 0;
}
