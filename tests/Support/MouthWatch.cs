using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Layouts.World.Physicals.Actors.Kid;
using GameEngine;
using Tech.FMOD;

namespace Tests.Support;

/// <summary>Checks that the mouth of a character moves for as long as the next speech is heard, and rests afterwards.</summary>
/// <remarks>Sounds with a place of their own, such as the exclamations of the children around, don't count as speech.</remarks>
public sealed class MouthWatch
{
    private const float FrameSeconds = 1f / 30;

    /// <summary>The longest time for which a speaking mouth may stay shut, or a resting one open.</summary>
    private const float ToleranceSeconds = 0.3f;

    /// <summary>The time after the speech for which its speaker's mouth is watched, unless somebody answers earlier.</summary>
    private const float SilenceSeconds = 0.6f;

    private const float LongestWaitSeconds = 60;

    /// <summary>The beginning of the names of the mouth shapes with which a child speaks.</summary>
    private const string SpeakingShape = "Mouth10";

    private readonly List<FMODEvent> _sounds = [];
    private readonly Func<bool> _isOpen;

    private MouthWatch(SceneObject speaker)
    {
        _isOpen = MouthOf(speaker);
        FMODEvent.EventAdded += _sounds.Add;
    }

    private FMODEvent? Speech => _sounds.Find(static sound => sound is { EventTransform: null, IsVoice: true, IsPlaying: true });

    /// <param name="speaker">The model of the character who is about to speak.</param>
    public static void AssertSpeaks(EndToEndTestBase test, SceneObject speaker)
    {
        var watch = new MouthWatch(speaker);
        test.Until(() => watch.Speech != null, LongestWaitSeconds);
        var speech = watch.Speech!;
        test.Until(watch._isOpen, ToleranceSeconds, $"the mouth of {speaker.Name} to open");
        test.ShotAfter("speaks-" + speaker.Name, FrameSeconds);
        var wrongSeconds = 0f;
        for (var quietSeconds = 0f; quietSeconds < SilenceSeconds && (speech.IsPlaying || watch.Speech == null);)
        {
            var speaks = speech.IsPlaying;
            wrongSeconds = watch._isOpen() == speaks ? 0 : wrongSeconds + FrameSeconds;
            Assert.True(wrongSeconds < ToleranceSeconds, $"The mouth of {speaker.Name} {(speaks ? "is shut while it speaks" : "moves without a voice")}.");
            quietSeconds = speaks ? 0 : quietSeconds + FrameSeconds;
            test.Wait(FrameSeconds);
        }
    }

    private static Func<bool> MouthOf(SceneObject speaker)
    {
        if (speaker.Find("kid_anim_default") != null)
        {
            var mouth = new KidLayout(speaker).MouthRenderer;
            return () => mouth.SharedMaterial!.Name.StartsWith(SpeakingShape, StringComparison.Ordinal);
        }

        var joint = speaker.GetBelow<Transform>().First(static part => part.SceneObject.Name == "skin_mouth_jnt");
        var (place, scale) = (joint.LocalPosition, joint.LocalScale.X);
        return () => Vector3.Distance(joint.LocalPosition, place) > 0.005f || joint.LocalScale.X > 2 * scale;
    }
}
