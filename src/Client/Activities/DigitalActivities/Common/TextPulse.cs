using System.Collections;
using System.Numerics;
using GameEngine;
using Tech.Flow;

namespace Client.Activities.DigitalActivities.Common;

/// <summary>Enlarges a text while it is being read aloud.</summary>
public static class TextPulse
{
    private const float Scale = 1.25f;

    /// <summary>The time in which a text grows, and in which it shrinks back.</summary>
    private const float ScalingSeconds = 0.25f;

    /// <summary>Enlarges a text until a sound has ended, and then shrinks it back.</summary>
    public static IEnumerator Play(SceneObject text, Transient sound)
    {
        var growing = Glidex.ScaleTo(text, new Vector3(Scale), ScalingSeconds, Glidex.EaseType.linear);
        yield return sound;
        yield return growing;
        yield return Glidex.ScaleTo(text, Vector3.One, ScalingSeconds, Glidex.EaseType.linear);
    }

    /// <summary>Stops the animation of a text, and restores its normal size.</summary>
    public static void Reset(SceneObject text)
    {
        if (!text.Exists())
            return;
        Glidex.Stop(text);
        text.Transform.LocalScale = Vector3.One;
    }
}
