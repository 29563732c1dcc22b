using System;
using Tech.Flow;

namespace Client;

/// <summary>Animations over time that belong to an owner, and pause and end with it.</summary>
public static class GlideExtensions
{
    /// <param name="show">Receives the progress: 0 immediately, a larger value each frame, and 1 at the end.</param>
    public static Timer NewGlide(this Transient owner, float seconds, Action<float> show)
    {
        var timer = owner.NewTimerf(seconds);
        show(0);
        timer.Tick += () => show(timer.PercentageComplete);
        timer.Deleted += _ =>
        {
            if (timer.TimedOut)
                show(1);
        };
        return timer;
    }
}
