using System;
using Tech.Flow;

namespace Client;

/// <summary>Changes that take a while and belong to an owner: they pause and end with it.</summary>
public static class GlideExtensions
{
    /// <param name="show">Gets the share of the time that has passed: 0 at once, then more each frame, and 1 at the end.</param>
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
