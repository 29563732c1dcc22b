using System;
using System.Collections;
using Tech.Flow;

namespace Client.TeacherPlatform.Utility;

/// <summary>Changes that take a while, such as the way of a panel.</summary>
public static class Gliding
{
    /// <summary>Calls a step in each frame with the share of the time that has passed: at once with 0, and last with exactly 1.</summary>
    public static Transient Glide(this Transient owner, float seconds, Action<float> step) => owner.NewCoroutine(() => Steps(seconds, step));

    /// <summary>A routine that calls a step in each frame with the progress from 0 to 1.</summary>
    public static IEnumerator Steps(float seconds, Action<float> step)
    {
        for (var passed = 0f; passed < seconds; passed += Transient.DeltaTimeSeconds)
        {
            step(passed / seconds);
            yield return null;
        }

        step(1);
    }
}
