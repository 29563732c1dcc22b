using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Creates arrays of clips for callers, and only allocates a new one when the clips have changed.</summary>
internal static class ClipArray
{
    /// <summary>Returns the clips of some items: the previous array if it still has the same clips, or else a new one.</summary>
    public static AnimationClip[] Update<T>(AnimationClip[] previous, List<T> items, Func<T, AnimationClip> clipOf)
    {
        if (previous.Length != items.Count)
            return Create(items, clipOf);
        for (var i = 0; i < previous.Length; i++)
        {
            if (previous[i] != clipOf(items[i]))
                return Create(items, clipOf);
        }

        return previous;
    }

    private static AnimationClip[] Create<T>(List<T> items, Func<T, AnimationClip> clipOf)
    {
        var clips = new AnimationClip[items.Count];
        for (var i = 0; i < clips.Length; i++)
            clips[i] = clipOf(items[i]);
        return clips;
    }
}
