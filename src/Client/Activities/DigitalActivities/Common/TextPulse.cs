using System.Collections;
using System.Numerics;
using GameEngine;
using Tech.Flow;

namespace Client.Activities.DigitalActivities.Common;

/// <summary>Shows which text is being heard: it is larger for as long as the sound lasts.</summary>
public static class TextPulse
{
    public const float Scale = 1.25f;

    /// <summary>How long a text takes to grow, and to shrink back, in seconds.</summary>
    public const float Time = 0.25f;

    /// <summary>A routine that waits for a sound that has started, and for the text to have grown and shrunk again.</summary>
    public static IEnumerator Play(SceneObject text, float scale, float time, Transient sound)
    {
        var growing = Glidex.ScaleTo(text, new Vector3(scale), time, Glidex.EaseType.linear);
        yield return sound;
        yield return growing;
        yield return Glidex.ScaleTo(text, Vector3.One, time, Glidex.EaseType.linear);
    }

    /// <summary>Gives a text its normal size at once, whatever was going on.</summary>
    public static void Reset(SceneObject text)
    {
        if (!text.Exists())
            return;
        Glidex.Stop(text);
        text.Transform.LocalScale = Vector3.One;
    }
}
